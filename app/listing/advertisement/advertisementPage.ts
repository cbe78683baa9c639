import { AppConfig } from '../../core/config/AppConfig'
import type { InterfaceLocale } from '../../core/records'

const AUDIENCES: Partial<Record<InterfaceLocale, string>> = { 'zh-HK': 'hk', 'zh-TW': 'hk', 'zh-CN': 'cn' }

/** The network's name for the place in the app. */
export const adUnitPath = (isRental: boolean, locale: InterfaceLocale) =>
  `/${AppConfig.AD_NETWORK_CODE}/hk-app-commercial-listing-${isRental ? 'rent' : 'sale'}-top-${AUDIENCES[locale] ?? 'en'}`

/** The advertising network fills its places by a script in a page. */
export const advertisementPage = (unitPath: string) => `<!doctype html>
<meta name="viewport" content="width=device-width">
<style>body { margin: 0 }</style>
<script async src="https://securepubads.g.doubleclick.net/tag/js/gpt.js"></script>
<div id="slot"></div>
<script>
  window.googletag = window.googletag || { cmd: [] }
  googletag.cmd.push(function () {
    googletag.defineSlot(${JSON.stringify(unitPath)}, [[320, 100]], 'slot').addService(googletag.pubads())
    googletag.enableServices()
    googletag.display('slot')
  })
</script>`
