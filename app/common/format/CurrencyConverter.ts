import { isEqual } from 'es-toolkit'

import { AppConfig } from '../../core/config/AppConfig'
import { AppInitializers } from '../../core/start/AppInitializers'
import { loadAgainWhenConnected } from '../../core/start/loadAgainWhenConnected'
import { ajax_with_promise } from '../../core/web/ajax_with_promise'
import { type Rates, useRates } from './useRates'

type Amount = number | string | null | undefined
/** Of a currency; Hong Kong dollars when missing. */
type Code = string | null

const { currencyConversion } = AppConfig

/** Null where the amount is missing or a currency has no rate. */
function convert(amount: number | null | undefined, to?: Code, from?: Code, rates?: Rates): number | null
function convert(amount: Amount, to?: Code, from?: Code, rates?: Rates): number | string | null
function convert(amount: Amount, given?: Code, givenFrom?: Code, rates: Rates = currencyConversion) {
  const [to, from] = [given ?? 'HKD', givenFrom ?? 'HKD']
  if (amount == null || amount === '' || Number.isNaN(Number(amount))) return null
  if (to === from) return amount
  const [target, source] = [rates[to], rates[from]]
  if (!target || !source) return null
  return (Number(amount) / source.ratio_from_hkd) * target.ratio_from_hkd
}

const CODE = /^[A-Z]{3}$/

/** Also of currencies that no reader can choose, since prices come in them. */
async function refreshRates() {
  const reply: unknown = await ajax_with_promise({ url: `${AppConfig.CURRENCY_RATES_URL}/daily/hkd.json` })
  for (const record of Object.values(reply ?? {})) {
    const { code, rate } = (record ?? {}) as { code?: unknown; rate?: unknown }
    const isSound =
      typeof code === 'string' && CODE.test(code) && typeof rate === 'number' && rate > 0 && rate < Infinity
    if (isSound) currencyConversion[code] = { ...currencyConversion[code], ratio_from_hkd: rate }
  }
  if (!isEqual(currencyConversion, useRates.getState())) useRates.setState({ ...currencyConversion }, true)
}

export const CurrencyConverter = {
  convert,

  /** Without the feed the rates stay as they are. */
  add_initializer() {
    const load = loadAgainWhenConnected(refreshRates)
    AppInitializers.add_post_initializer(() => load().catch(() => undefined))
  },
}
