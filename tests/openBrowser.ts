import { type Browser, chromium } from 'playwright-core'

// Chromium heeds the last list it is given, so this repeats what Playwright leaves out and matters here. The address
// bar's suggestions are pages of their own, which every journey's window would load: a quarter of its work.
const unneeded = [
  'AvoidCorsURLLoaderRestartOnRedirect',
  'AvoidUnnecessaryBeforeUnloadCheckSync',
  'DestroyProfileOnBrowserClose',
  'HttpsFirstBalancedModeAutoEnable',
  'HttpsUpgrades',
  'MediaRouter',
  'OptimizationHints',
  'PaintHolding',
  'PreconnectToSearch',
  'ThirdPartyStoragePartitioning',
  'WebUIOmniboxAimPopup',
  'WebUIOmniboxFullPopup',
  'WebUIOmniboxPopup',
]

let opened: Promise<Browser> | undefined

/** One for all journeys of a worker, which share nothing in it; it ends with the worker. */
export function openBrowser(): Promise<Browser> {
  opened ??= chromium
    .launch({
      executablePath: process.env.CHROMIUM_PATH || '/usr/bin/chromium',
      args: [
        '--disable-background-networking',
        '--disable-component-update',
        '--disable-sync',
        `--disable-features=${unneeded.join()}`,
      ],
    })
    .then((browser) => browser.once('disconnected', () => (opened = undefined)))
  return opened
}
