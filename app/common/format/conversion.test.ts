/*
 * Pins down currency and area conversion and the path of the day's rates: the registered
 * initializer asks the feed, accepted entries go into `AppConfig.currencyConversion`, and
 * `useRates` then holds an equal object. The tests share that configuration, so a copy of the
 * built-in rates is taken before the first test and put back after each one.
 */
import { afterEach, beforeEach, expect, it } from 'vitest'

import { AppConfig } from '../../core/config/AppConfig'
import { AppInitializers } from '../../core/start/AppInitializers'
import { fakeService } from '../../core/web/fakeService.fixture'
import { AreaUnits } from './AreaUnits'
import { convertBound } from './convertBound'
import { CurrencyConverter } from './CurrencyConverter'
import { useRates } from './useRates'

const { convert } = CurrencyConverter
const { changeUnitAccordingToPreference, changeUnitToSqft } = AreaUnits
const builtInRates = structuredClone(AppConfig.currencyConversion)

CurrencyConverter.add_initializer()

beforeEach(() => AppInitializers.reset_state())
afterEach(() => {
  // `Object.assign` puts back overwritten rates but removes no added key, and the feed test adds
  // KRW.
  delete AppConfig.currencyConversion.KRW
  Object.assign(AppConfig.currencyConversion, structuredClone(builtInRates))
  service.reset()
})

it.each([
  [1_000_000, 'USD', 'HKD', 127399.29762362],
  [1_000_000, 'USD', 'TWD', 33432.14],
  [1_000_000, 'HKD', 'TWD', 262420.14],
  ['1000', 'CNY', 'HKD', 916.71],
])('converts %s to %s from %s', (amount, to, from, result) => expect(convert(amount, to, from)).toBeCloseTo(result, 1))

it('hands back what needs no conversion and null for what can’t be converted', () => {
  expect(convert('100', 'USD', 'USD')).toBe('100')
  expect([convert(null), convert(undefined, 'USD', 'USD'), convert('abc', 'USD'), convert(1, 'XXX')]).toEqual([
    null,
    null,
    null,
    null,
  ])
})

it.each([
  [30_000, 'TWD', 'HKD'],
  [10_000_000, 'JPY', 'HKD'],
  [5_250_000, 'HKD', 'TWD'],
  [12_345, 'HKD', 'HKD'],
])('shows a bound of %i %s that is held in %s as it was typed', (typed, currency, held) => {
  // 30,000 TWD are about 7,872.6 HKD and held as 7,873. Converted back that is about 30,001.5, but
  // 30,000 also rounds to 7,873 and is rounder, so it is what the user sees.
  expect(convertBound(Math.round(convert(typed, held, currency)!), currency, held)).toBe(typed)
})

const service = fakeService()
const feed = `${AppConfig.CURRENCY_RATES_URL}/daily/hkd.json`

it('takes sound rates from the daily feed, also for currencies that nobody can choose', async () => {
  const rates = {
    usd: { code: 'USD', rate: 0.125 },
    eur: { code: 'EUR', rate: 0 },
    gbp: { code: 'GBP', rate: '0.1' },
    krw: { code: 'KRW', rate: 170 },
    odd: null,
    lower: { code: 'brl', rate: 0.7 },
    proto: { code: '__proto__', rate: 2 },
  }
  service.answer(feed, rates)
  await AppInitializers.run_initializers_promise(true)
  expect(convert(1000, 'USD')).toBe(125)
  // 17,000 / 170 = 100 HKD, times 0.125 = 12.5 USD.
  expect(convert(17_000, 'USD', 'KRW')).toBe(12.5)
  // The entries with a zero rate, a rate as text, null, a lowercase code or `__proto__` leave no
  // trace.
  expect(AppConfig.currencyConversion).toEqual({
    ...builtInRates,
    USD: { ...builtInRates.USD, ratio_from_hkd: 0.125 },
    KRW: { ratio_from_hkd: 170 },
  })

  // Whatever shows prices is drawn again for other rates, and only for those.
  const inForce = useRates.getState()
  expect(inForce).toEqual(AppConfig.currencyConversion)
  // The reset lets the initializer ask the feed again, hence two requests. Equal rates must leave
  // the very same object in the store, or its subscribers would be drawn again for nothing.
  AppInitializers.reset_state()
  await AppInitializers.run_initializers_promise(true)
  expect(service.requests).toHaveLength(2)
  expect(useRates.getState()).toBe(inForce)
})

it('keeps its rates when the feed fails', async () => {
  service.answer(feed, new Response('', { status: 500 }))
  await AppInitializers.run_initializers_promise(true)
  expect(AppConfig.currencyConversion).toEqual(builtInRates)
})

it('changes areas into whole units and back', () => {
  expect([
    changeUnitAccordingToPreference(1000),
    changeUnitAccordingToPreference(1000, 'sqm'),
    changeUnitAccordingToPreference(1000, 'ping'),
  ]).toEqual([1000, 93, 28])
  // Rounding to whole units costs a little on the way back: 1000 sq. ft. become 93 sqm, and those
  // become 1001.
  expect([changeUnitToSqft(93, 'sqm'), changeUnitToSqft(28, 'ping')]).toEqual([1001, 996])
  expect([changeUnitAccordingToPreference(null, 'sqm'), changeUnitToSqft('abc', 'sqm')]).toEqual([null, null])
  expect(changeUnitAccordingToPreference(1e10, 'sqm')).toBe(929_030_000)
})
