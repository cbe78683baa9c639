/*
 * Pins down the texts that `NumberFormat` gives for plain numbers, Chinese units, prices and
 * changes, and how it picks neighbouring options from a list. Most cases stand in tables of input
 * and expected text, and many sit on a boundary where rounding, the choice of a unit or a missing
 * value decides. Read the expected texts as the contract: several functions treat the same amount
 * differently on purpose of their place, such as a price, a chart axis or a typed number.
 */
import { describe, expect, it } from 'vitest'
import { NumberFormat } from './NumberFormat'

/**
 * Taken out of the object, so these functions have to work without `this`.
 */
const {
  number_to_delimited,
  number_to_rounded,
  number_to_human,
  number_to_shortened,
  number_to_shortened_with_locale,
  number_to_shortened_with_locale_for_charts,
  number_to_sometimes_shortened_with_locale,
  number_to_delimited_in_chinese,
  number_to_currency_in_chinese,
  number_with_locale,
  number_with_locale_and_symbol,
  number_to_currency,
  number_to_currency_w_symbol,
  number_to_shortened_currency,
  number_to_shortened_currency_w_symbol,
  number_to_currency_with_locale,
  number_to_currency_with_locale_for_charts,
  number_to_percentage,
} = NumberFormat

describe('plain numbers', () => {
  // Text keeps its trailing zero, and a tiny number is written out instead of in exponent form.
  it.each([
    [1234567, '1,234,567'],
    ['1234.50', '1,234.50'],
    [-1234, '-1,234'],
    [-123456.789, '-123,456.789'],
    [999, '999'],
    [0.00000012, '0.00000012'],
  ])('delimits %s', (value, text) => expect(number_to_delimited(value)).toBe(text))

  // Decimals at the end are dropped unless asked for, so 1.005 gives '1' or '1.00'; its binary
  // value lies just under the half. Halves go upwards, 2.5 to 3 and -2.5 to -2, and a precision of
  // NaN falls back to three decimals.
  it.each([
    [1234.5678, {}, '1,234.568'],
    [1.005, { precision: 2 }, '1'],
    [1.005, { precision: 2, always_show_decimal: true }, '1.00'],
    [2, { precision: 2, always_show_decimal: true }, '2.00'],
    [2.5, { precision: 0 }, '3'],
    [-2.5, { precision: 0 }, '-2'],
    [1234.5, { separator: ',', delimiter: '.' }, '1.234,5'],
    ['1234.5678', { precision: NaN }, '1,234.568'],
  ])('rounds %s with %o', (value, options, text) => expect(number_to_rounded(value, options)).toBe(text))

  it('gives the rounded number itself where asked', () => {
    expect(number_to_rounded(1234.567, { precision: 1, without_delimiter: true })).toBe(1234.6)
  })

  // What isn't a number comes back as it is, so callers may get null or undefined instead of a
  // text.
  it.each([null, undefined, 'n/a'])('returns %s unchanged', (value) => {
    for (const format of [number_to_delimited, number_to_rounded, number_to_human, number_to_shortened]) {
      expect(format(value)).toBe(value)
    }
  })

  // Near a million the unit depends on closeness: 999,950 still reads '1,000K' while 999,999 is
  // '1M'. Negative numbers aren't shortened, and past the largest unit the number in front grows.
  it.each([
    [999, '999'],
    [1000, '1K'],
    [1234, '1.2K'],
    [999950, '1,000K'],
    [999999, '1M'],
    [5e15, '5,000T'],
    [-1500000, '-1,500,000'],
    [0, '0'],
  ])('shortens %s', (value, text) => expect(number_to_shortened(value)).toBe(text))

  // Without a `format` number and unit touch. A smallest unit of 3 forces thousands, so 500
  // becomes 0.5K.
  it('scales to the caller’s own units', () => {
    expect(number_to_human(5_000_000)).toBe('5Million')
    expect(number_to_human(25_000, { units: { ten_thousand: 'w' }, precision: 1, format: '%n %u' })).toBe('2.5 w')
    expect(number_to_shortened(500, { smallest_decimal_unit: 3 })).toBe('0.5K')
  })

  // A missing value gives the fallback or an empty text, without a percent sign.
  it.each([
    [12.345, {}, '12.345%'],
    [12.345, { precision: 0 }, '12%'],
    [7, { precision: 1, always_show_decimal: true }, '7.0%'],
    [null, {}, ''],
    [null, { fallback: '-' }, '-'],
  ])('shows %s percent with %o', (value, options, text) => expect(number_to_percentage(value, options)).toBe(text))
})

describe('Chinese units', () => {
  // Under one 萬 a decimal stays even at precision 0: 500 is 0.05萬 and rounds to 0.1萬, 400 is 0.04萬
  // and rounds to 0萬. 5,555,555 comes as whole 萬 in spite of precision 2, which does show in 億 and
  // 萬億.
  it.each([
    [8000, 0, '0.8萬'],
    [500, 0, '0.1萬'],
    [400, 2, '0萬'],
    [5555555, 2, '556萬'],
    [123456789, 2, '1.23億'],
    [12345678900000, 2, '12.35萬億'],
  ])('writes %s with precision %s', (value, precision, text) => {
    expect(number_to_delimited_in_chinese(value, 'zh-HK', { precision })).toBe(text)
  })

  // Zero is a real amount and ignores the fallback; null without a fallback reads like zero.
  it('uses the fallback only for a missing value', () => {
    expect(number_to_currency_in_chinese(null, 'HKD', 'zh-HK', { fallback: '-' })).toBe('-')
    expect(number_to_currency_in_chinese(null, 'HKD', 'zh-HK')).toBe('HK$0萬')
    expect(number_to_currency_in_chinese(0, 'HKD', 'zh-HK', { fallback: '-' })).toBe('HK$0萬')
  })
})

describe('prices', () => {
  // Sale prices keep up to two decimals in English even though the call asks for precision 0, so
  // 5,555,555 reads 5.56M.
  it.each([
    [0, '0K', '0萬', '0万'],
    [500, '0.5K', '0.1萬', '0.1万'],
    [5500000, '5.5M', '550萬', '550万'],
    [5555555, '5.56M', '556萬', '556万'],
    [123456789, '123.46M', '1.23億', '1.23亿'],
    [2500000000000, '2.5T', '2.5萬億', '2.5万亿'],
  ])('shortens a sale price of %s', (price, en, hk, cn) => {
    expect(number_with_locale(price, 'en', false, { precision: 0 })).toBe(en)
    expect(number_with_locale(price, 'zh-HK', false)).toBe(hk)
    expect(number_with_locale(price, 'zh-CN', false)).toBe(cn)
  })

  // The third argument marks a rent, which is rounded to whole units but never shortened here.
  it('shows a rent in full in every language', () => {
    for (const locale of ['en', 'zh-HK'])
      expect(number_with_locale(15000.6, locale, true, { precision: 0 })).toBe('15,001')
  })

  // The code may be in lower case, one without a symbol stands before the amount itself, and a
  // missing one means HKD. Zero drops its unit here, unlike the '0K' above.
  it.each([
    ['HKD', 5500000, 'HK$5.5M', 'HK$550萬'],
    ['twd', 25000000, 'NT$25M', 'NT$2,500萬'],
    ['MUR', 5500000, 'MUR5.5M', 'MUR550萬'],
    ['HKD', 0, 'HK$0', 'HK$0'],
    [undefined, 5500000, 'HK$5.5M', 'HK$550萬'],
  ])('puts the symbol of %s before %s', (code, price, en, hk) => {
    expect(number_with_locale_and_symbol(price, code, 'en', false)).toBe(en)
    expect(number_with_locale_and_symbol(price, code, 'zh-HK', false)).toBe(hk)
  })

  // Text is trimmed before it is shown. The shortened forms round to whole units, so 5.5 million
  // becomes 6M, and `true` as the fourth argument keeps the full amount.
  it('writes amounts with unit or symbol', () => {
    expect(number_to_currency(1234.5, 'HK$')).toBe('HK$ 1,234.5')
    expect(number_to_currency(' 12 ', 'HK$')).toBe('HK$ 12')
    expect(number_to_currency_w_symbol(1234.5)).toBe('HK$1,234.5')
    expect(number_to_currency_w_symbol(1234567, 'USD', { precision: 0 })).toBe('US$1,234,567')
    expect(number_to_shortened_currency(5500000)).toBe('HKD 6M')
    expect(number_to_shortened_currency(null, 'HKD', { fallback: '-' })).toBe('-')
    expect(number_to_shortened_currency_w_symbol(1234567, 'GBP')).toBe('£1M')
    expect(number_to_currency_with_locale(5555555, 'HKD', 'zh-HK', true)).toBe('HK$5,555,555')
    expect(number_to_currency_with_locale(5555555, 'HKD', 'zh-HK')).toBe('HK$556萬')
    expect(number_to_currency_with_locale(5555555, 'HKD', 'en', false, { precision: 1 })).toBe('HK$5.6M')
  })

  // English labels round to whole units, 2,500 to 3K and 1,250,000 to 1M, while 億 keeps one
  // decimal, so 1.25億 becomes 1.3億.
  it.each([
    [500, 'HK$500', 'HK$0.1萬'],
    [2500, 'HK$3K', 'HK$0.3萬'],
    [1250000, 'HK$1M', 'HK$125萬'],
    [125000000, 'HK$125M', 'HK$1.3億'],
  ])('labels the price axis at %s', (value, en, hk) => {
    expect(number_to_currency_with_locale_for_charts(value, 'HKD', 'en')).toBe(en)
    expect(number_to_currency_with_locale_for_charts(value, 'HKD', 'zh-HK')).toBe(hk)
  })

  // Without the variant for charts, 125 million in Chinese rounds to a whole 億.
  it('labels other axes and ranges', () => {
    expect(number_to_shortened_with_locale_for_charts(25400, 'en')).toBe('25.4K')
    expect(number_to_shortened_with_locale_for_charts(1260000, 'en', { precision: 2 })).toBe('1.26M')
    expect(number_to_shortened_with_locale(125000000, 'en')).toBe('125M')
    expect(number_to_shortened_with_locale(125000000, 'zh-HK')).toBe('1億')
  })

  // A number is shortened where one decimal is enough to give it back exactly: 1,500 is 1.5K, but
  // 1,550 would need 1.55K and stays in full. The unit is picked first, so 105,000,000 would be
  // 1.05億 and isn't tried in 萬. Below one 萬 Chinese stays in full, even for 9,000.
  it.each([
    [999, '999', '999'],
    [1500, '1.5K', '1,500'],
    [1550, '1,550', '1,550'],
    [9000, '9K', '9,000'],
    [15000, '15K', '1.5萬'],
    [15500, '15.5K', '15,500'],
    [1250000, '1,250,000', '125萬'],
    [12340000, '12,340,000', '1,234萬'],
    [105000000, '105M', '105,000,000'],
    [250000000, '250M', '2.5億'],
    [1250000000, '1,250,000,000', '12.5億'],
    [1250000000000, '1,250,000,000,000', '1,250,000,000,000'],
  ])('shortens a typed %s only where nothing is lost', (value, en, hk) => {
    expect(number_to_sometimes_shortened_with_locale(value, 'en')).toBe(en)
    expect(number_to_sometimes_shortened_with_locale(value, 'zh-HK')).toBe(hk)
  })

  // Writing to a frozen object throws in a module, so the calls themselves are the check and no
  // `expect` is needed.
  it('leaves the caller’s options as they are', () => {
    const options = Object.freeze({})
    number_with_locale_and_symbol(1, 'HKD', 'en', true, options)
    number_to_currency_w_symbol(1, 'HKD', options)
    number_to_shortened_currency_w_symbol(1, 'HKD', options)
    number_to_currency_in_chinese(1, 'HKD', 'zh-HK', options)
    number_to_human(1, options)
    number_to_percentage(null, options)
  })
})

describe('changes', () => {
  const { getRelativeChange, trendText, compareText } = NumberFormat

  // The change is a fraction of the old value: 80 to 100 is 20 / 80 = 0.25. From zero it is
  // Infinity, except that zero to zero is 0, and a missing or NaN start gives undefined.
  it.each([
    [0, 5, Infinity],
    [100, 0, -1],
    [0, 0, 0],
    [80, 100, 0.25],
    [null, 5, undefined],
    [NaN, 5, undefined],
  ])('from %s to %s', (from, to, change) => expect(getRelativeChange(from, to)).toBe(change))

  // The two differ in the thousands separator. The sign comes from the value before rounding, so
  // -0.0001 reads '-0.0%'.
  it.each([
    [0.1234, '+12.3%', '+12.3%'],
    [-0.05, '-5.0%', '-5.0%'],
    [0, '+0.0%', '+0.0%'],
    [-0.0001, '-0.0%', '-0.0%'],
    [12.345, '+1234.5%', '+1,234.5%'],
    [Infinity, '+∞%', '+∞%'],
    [undefined, '', ''],
  ])('%s in words', (change, trend, comparison) => {
    expect(trendText(change)).toBe(trend)
    expect(compareText(change)).toBe(comparison)
  })
})

describe('neighbouring options', () => {
  const { closestInArray, findClosestOrHigherNumberInArray, findClosestOrLowerNumberInArray } = NumberFormat

  // 5 lies exactly between 0 and 10 and goes to 10. Values beyond the ends give the end, and an
  // empty list gives undefined.
  it.each([
    [[], 5, undefined],
    [[3], 5, 3],
    [[0, 10, 20], -4, 0],
    [[0, 10, 20], 4, 0],
    [[0, 10, 20], 5, 10],
    [[0, 10, 20], 99, 20],
  ])('nearest in %j to %s', (list, value, nearest) => expect(closestInArray(list, value)).toBe(nearest))

  // An equal number counts in both directions. With nothing high enough the answer is Infinity,
  // not the last option.
  it.each([
    [[-5, 0, 10], 3, 10, 0],
    [[-5, 0, 10], -5, -5, -5],
    [[5, 10, 20], 12, 20, 10],
    [[5, 10], 12, Infinity, 10],
  ])('around %s in %j', (list, value, higher, lower) => {
    expect(findClosestOrHigherNumberInArray(list, value)).toBe(higher)
    expect(findClosestOrLowerNumberInArray(list, value)).toBe(lower)
  })
})
