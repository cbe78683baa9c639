import { type Browser, chromium } from 'playwright-core'

let opened: Promise<Browser> | undefined

/** One for all journeys of a worker, which share nothing in it; it ends with the worker. */
export function openBrowser(): Promise<Browser> {
  opened ??= chromium
    .launch({
      executablePath: process.env.CHROMIUM_PATH || '/usr/bin/chromium',
      args: ['--disable-background-networking', '--disable-component-update', '--disable-sync'],
    })
    .then((browser) => browser.once('disconnected', () => (opened = undefined)))
  return opened
}
