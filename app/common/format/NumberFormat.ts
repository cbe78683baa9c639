/**
 * Turns amounts into display text: grouped digits, rounded figures, short forms such as "1.2M" or
 * "1.2億", prices, percentages and signed changes, and also looks up near numbers in a list.
 * Rounding hands its result on to digit grouping, and the short forms divide by a power of ten
 * before they round. Locales starting with "zh" take their own path, which counts in 萬 and 億
 * instead of thousands and millions. Symbols and unit labels are put in last, through a format
 * text. The functions share only constant tables, so calls do not depend on each other.
 */
export type NumberFormatOptions = {
  precision?: number
  always_show_decimal?: boolean
  without_delimiter?: boolean
  separator?: string
  delimiter?: string
  /** "%n" stands for the number, "%u" for its unit or currency symbol. */
  format?: string
  units?: UnitLabels
  /** Power of ten used when the value is too small for any labelled unit. */
  smallest_decimal_unit?: number
  fallback?: string
}

type Options = Readonly<NumberFormatOptions>
type Amount = number | string | null | undefined
/** A missing value comes back as it is; anything else becomes a text. */
type Shown<Value> = Value extends number | string ? string : Value
type CurrencyCode = string | null

/**
 * Must stay in descending order: number_to_human takes the first entry the value reaches. The
 * names also define the keys of UnitLabels.
 */
const POWERS_OF_TEN = [
  [15, 'quadrillion'],
  [12, 'trillion'],
  [9, 'billion'],
  [8, 'hundred_million'],
  [6, 'million'],
  [4, 'ten_thousand'],
  [3, 'thousand'],
  [2, 'hundred'],
  [1, 'ten'],
  [0, 'unit'],
  [-1, 'deci'],
  [-2, 'centi'],
  [-3, 'mili'],
  [-6, 'micro'],
  [-9, 'nano'],
  [-12, 'pico'],
  [-15, 'femto'],
] as const

/**
 * An empty label still counts as labelled, because the lookup only passes over names that are
 * undefined.
 */
export type UnitLabels = { readonly [Name in (typeof POWERS_OF_TEN)[number][1]]?: string }

const LONG_LABELS: UnitLabels = {
  unit: '',
  thousand: 'Thousand',
  million: 'Million',
  billion: 'Billion',
  trillion: 'Trillion',
  quadrillion: 'Quadrillion',
}
const SHORT_LABELS: UnitLabels = { unit: '', thousand: 'K', million: 'M', billion: 'B', trillion: 'T' }

/**
 * Descending, as the first size reached is taken. Keep these in step with SHORT_LABELS: the
 * sometimes-shortened form tests a number here but writes it with those labels.
 */
const SHORT_UNITS = [1e12, 1e9, 1e6, 1e3]
/**
 * Shares its index with both word lists below, so the three must keep the same length and order.
 */
const CHINESE_UNITS = [1e12, 1e8, 1e4]
const TRADITIONAL_WORDS = ['萬億', '億', '萬']
const SIMPLIFIED_WORDS = ['万亿', '亿', '万']

const CURRENCY_CODE_TO_CURRENCY_SYMBOL_MAPPINGS: Readonly<Record<string, string>> = {
  HKD: 'HK$',
  TWD: 'NT$',
  SGD: 'S$',
  CNY: 'CN¥',
  USD: 'US$',
  CAD: 'C$',
  GBP: '£',
  AUD: 'AU$',
  EUR: '€',
  THB: '฿',
  JPY: 'JP¥',
  VND: '₫',
  KHR: '៛',
  MYR: 'RM',
  AED: 'AED',
  PHP: '₱',
  IDR: 'Rp',
  MMK: 'K',
  VUV: 'VT',
  MAD: 'DH',
  ZAR: 'R',
  CHF: 'CHF',
  XTS: 'XTS',
}

const isChinese = (locale: string) => locale.startsWith('zh')
/**
 * Only "zh-CN" gets the simplified words; a bare "zh" gets the traditional ones.
 */
const chineseWords = (locale: string) => (locale === 'zh-CN' ? SIMPLIFIED_WORDS : TRADITIONAL_WORDS)
/**
 * parseFloat reads a leading number, so "12abc" passes, while null, "", NaN and Infinity do not.
 */
const isNumeric = (value: unknown) => Number.isFinite(parseFloat(value as string))
const isNumberOrText = (value: unknown) => typeof value === 'number' || typeof value === 'string'

const getCurrentCurrencyLabel = (code: string) => CURRENCY_CODE_TO_CURRENCY_SYMBOL_MAPPINGS[code] ?? code
/**
 * The default covers undefined and the ?? covers null. Codes match in either case, so "usd" gives
 * "US$", and an unlisted code stands for itself.
 */
const symbolOf = (code: CurrencyCode = 'HKD') => getCurrentCurrencyLabel((code ?? 'HKD').toUpperCase())

/**
 * One pass with a function: a "$" in a symbol stays literal, and a marker inside an inserted text
 * is not replaced again.
 */
const placed = (format: string, number: string, unit: string) =>
  format.replace(/%[nu]/g, (marker) => (marker === '%n' ? number : unit))

/** The digits of a number, also where JavaScript would write "1e-7". */
const plainText = (value: number | string) => {
  const text = String(value)
  // Group 1 holds the decimals of the mantissa, group 2 the exponent. Texts are left as they came.
  const small = typeof value === 'number' && /^-?\d(?:\.(\d+))?e-(\d+)$/.exec(text)
  // 1.5e-7 has one decimal and exponent 7, so toFixed(8) gives "0.00000015". toFixed throws above
  // 100 digits, hence the cap.
  return small ? value.toFixed(Math.min(100, Number(small[2]) + (small[1]?.length ?? 0))) : text
}

function number_to_delimited<Value extends Amount>(value: Value, options: Options = {}): Shown<Value> {
  if (!isNumeric(value)) return value as Shown<Value>
  const { separator = '.', delimiter = ',' } = options
  const [whole = '', fraction] = plainText(value as number | string).split('.')
  // Marks each digit that has a multiple of three digits after it: 1234567 becomes "1,234,567". A
  // minus sign is no digit, so -123 gets no comma.
  const grouped = whole.length < 4 ? whole : whole.replace(/\d(?=(?:\d{3})+(?!\d))/g, (digit) => digit + delimiter)
  // An empty fraction, as in "5.", drops the separator too.
  return (fraction ? grouped + separator + fraction : grouped) as Shown<Value>
}

/**
 * Math.round sends halves upwards: 1.25 at precision 1 becomes 12.5, then 13, then 1.3, but -2.5
 * at precision 0 becomes -2. toFixed clears leftovers of the division, and Number drops trailing
 * zeros.
 */
const rounded = (value: number, precision: number) => {
  const scale = 10 ** precision
  return Number((Math.round(value * scale) / scale).toFixed(precision))
}

/**
 * Without a delimiter the result skips the grouping step: it is a number, or a text when
 * always_show_decimal is set.
 */
function number_to_rounded(value: number, options: Options & { without_delimiter: true }): number | string
function number_to_rounded<Value extends Amount>(value: Value, options?: Options): Shown<Value>
function number_to_rounded(value: Amount, options: Options = {}) {
  if (!isNumeric(value)) return value
  // A missing or NaN precision means three decimals; 0 is kept as a real choice.
  const precision = Number.isFinite(options.precision) ? options.precision! : 3
  const number = parseFloat(value as string)
  // At precision 3, the number 5 reads "5.000" with always_show_decimal and "5" without.
  const result = options.always_show_decimal ? number.toFixed(precision) : rounded(number, precision)
  return options.without_delimiter ? result : number_to_delimited(result, options)
}

/** Rounded to six decimals, so that 1000 counts as exactly 3 and 999,999 already as 6. */
const _log10 = (value: number) => Math.round(Math.log10(value) * 1e6) / 1e6

function number_to_human<Value extends Amount>(value: Value, options: Options = {}): Shown<Value> {
  if (!isNumeric(value)) return value as Shown<Value>
  const number = parseFloat(value as string)
  const labels = options.units ?? LONG_LABELS
  // The logarithm of 0 is -Infinity, which would reach no power at all, so zero is given the
  // magnitude of a plain unit.
  const magnitude = number === 0 ? 0 : _log10(number)
  // Powers without a label are passed over: 12,000 reaches ten_thousand, but with the short labels
  // it settles on thousand and reads "12K".
  const reached = POWERS_OF_TEN.find(([power, name]) => magnitude >= power && labels[name] !== undefined)
  // With || an exponent of 0 also gives way to smallest_decimal_unit: when that is 3, 500 is
  // written as 0.5 thousand.
  const exponent = reached?.[0] || (options.smallest_decimal_unit ?? 0)
  // Looked up anew, since the exponent may have come from the option and not from the search
  // above.
  const unit = POWERS_OF_TEN.find(([power]) => power === exponent)?.[1]
  // Whole numbers unless asked otherwise, so the usual three decimals of number_to_rounded do not
  // apply. 999,999 has magnitude 6 and comes out as 1 million, not 1,000 thousand.
  const scaled = number_to_rounded(number / 10 ** exponent, { ...options, precision: options.precision ?? 0 })
  return placed(options.format ?? '%n%u', scaled, (unit && labels[unit]) ?? '') as Shown<Value>
}

/**
 * Passes on only the options named here. A currency format such as "%u%n" must not get through, or
 * the unit letter would land before the number, as in "M1.3".
 */
const number_to_shortened = <Value extends Amount>(value: Value, options: Options = {}) =>
  number_to_human(value, {
    units: SHORT_LABELS,
    precision: options.precision ?? 1,
    always_show_decimal: options.always_show_decimal,
    smallest_decimal_unit: options.smallest_decimal_unit,
  })

function number_to_delimited_in_chinese(value: Amount, locale: string, options: Options = {}): string {
  // The fallback applies only when one was given; otherwise a missing value counts as 0 below.
  if (value == null && options.fallback !== undefined) return options.fallback
  const number = Number(value ?? 0)
  if (Number.isNaN(number)) return String(value)
  const unit = CHINESE_UNITS.findIndex((size) => number >= size)
  // Amounts under 10,000 are still told in 萬, the last word: 5,000 gives "0.5萬".
  const word = chineseWords(locale)[unit === -1 ? 2 : unit]
  if (unit === -1) return number_to_rounded(number / 1e4, { precision: 1 }) + word
  // Amounts in 萬 are whole whatever precision was asked: 12,345,000 gives "1,235萬". The option
  // counts from 億 upwards, where 150,000,000 at precision 1 gives "1.5億".
  const precision = unit === 2 ? 0 : options.precision || 0
  return number_to_rounded(number / CHINESE_UNITS[unit]!, { precision }) + word
}

/**
 * Tests for the fallback itself, although the inner function does too, so that no currency symbol
 * is put in front of it.
 */
const number_to_currency_in_chinese = (
  value: Amount,
  code: CurrencyCode | undefined,
  locale: string,
  options: Options = {},
) =>
  value == null && options.fallback !== undefined
    ? options.fallback
    : symbolOf(code) + number_to_delimited_in_chinese(value, locale, options)

const number_to_shortened_with_locale = <Value extends Amount>(value: Value, locale: string) =>
  isChinese(locale) ? number_to_delimited_in_chinese(value, locale) : number_to_shortened(value)

const number_to_shortened_with_locale_for_charts = <Value extends Amount>(
  value: Value,
  locale: string,
  options: Options = {},
) => {
  // A precision of 0 counts as not given and becomes 1.
  const precision = options.precision || 1
  return isChinese(locale)
    ? number_to_delimited_in_chinese(value, locale, { precision })
    : number_to_shortened(value, { precision })
}

/**
 * For fields that show what was typed: short only where one decimal says the whole amount,
 * so that 1,250,000,000 never reads "1.3B".
 */
function number_to_sometimes_shortened_with_locale<Value extends Amount>(value: Value, locale: string): Shown<Value> {
  const chinese = isChinese(locale)
  const units = chinese ? CHINESE_UNITS : SHORT_UNITS
  const number = Number(value)
  const unit = units.findIndex((size) => number >= size)
  // The amount must be a multiple of a tenth of its unit: 1,200,000 leaves nothing over 100,000
  // and becomes "1.2M", while 1,250,000 leaves 50,000 and stays in full. Small amounts and texts
  // that are no number find no unit and stay in full too.
  if (unit === -1 || number % (units[unit]! / 10) !== 0) return number_to_delimited(value)
  if (!chinese) return number_to_shortened(value)
  // Not done by number_to_delimited_in_chinese, which would round 12,000 to "1萬" where "1.2萬" is
  // meant.
  return (number_to_rounded(number / units[unit]!, { precision: 1 }) + chineseWords(locale)[unit]) as Shown<Value>
}

/** Rents are shown in full, sale prices short. */
function number_with_locale<Value extends Amount>(
  value: Value,
  locale: string,
  is_rental?: boolean,
  options: Options = {},
) {
  // The caller's options reach rents only; the sale forms below have fixed precision.
  if (is_rental) return number_to_rounded(value, options)
  // Outside Chinese, prices under a thousand are still told in thousands: 500 gives "0.5K" and
  // 1,234,567 gives "1.23M".
  return isChinese(locale)
    ? number_to_delimited_in_chinese(value, locale, { precision: 2 })
    : number_to_shortened(value, { precision: 2, smallest_decimal_unit: 3 })
}

/**
 * Puts the symbol before the text of number_with_locale. Zero goes round that step, which would
 * give a sale price of "0K" or "0萬"; here it reads "HK$0".
 */
function number_with_locale_and_symbol<Value extends Amount>(
  value: Value,
  code: CurrencyCode | undefined,
  locale: string,
  is_rental?: boolean,
  options: Options = {},
): Shown<Value> {
  if (!isNumberOrText(value)) return value as Shown<Value>
  // Nothing has no thousands.
  const number =
    parseFloat(String(value)) === 0 ? '0' : number_with_locale(value as number | string, locale, is_rental, options)
  return placed(options.format ?? '%u%n', number, symbolOf(code)) as Shown<Value>
}

function number_to_currency<Value extends Amount>(value: Value, unit: string, options: Options = {}): Shown<Value> {
  if (!isNumberOrText(value)) return value as Shown<Value>
  // A text is taken as already formatted and only trimmed. That lets number_to_shortened_currency
  // hand in "1M" without having it parsed again.
  const number = typeof value === 'string' ? value.trim() : number_to_rounded(value as number, options)
  return placed(options.format ?? '%u %n', number, unit) as Shown<Value>
}

const number_to_currency_w_symbol = <Value extends Amount>(value: Value, code?: CurrencyCode, options: Options = {}) =>
  number_to_currency(value, symbolOf(code), { ...options, format: options.format ?? '%u%n' })

/**
 * Shortens first, then adds the unit exactly as given, with no symbol lookup: 1,250,000 reads "HKD
 * 1M". The explicit precision of 0 keeps the one-decimal default of number_to_shortened out.
 */
function number_to_shortened_currency(value: Amount, unit = 'HKD', options: Options = {}): string {
  if (value == null) return options.fallback ?? ''
  return number_to_currency(
    number_to_shortened(value, { ...options, precision: options.precision || 0 }),
    unit,
    options,
  )
}

const number_to_shortened_currency_w_symbol = (value: Amount, code?: CurrencyCode, options: Options = {}) =>
  number_to_shortened_currency(value, symbolOf(code), { ...options, format: options.format ?? '%u%n' })

function number_to_currency_with_locale<Value extends Amount>(
  value: Value,
  code: CurrencyCode | undefined,
  locale: string,
  exact?: boolean,
  options: Options = {},
) {
  // Exact amounts keep up to three decimals and ignore the options, the fallback included.
  if (exact) return number_to_currency_w_symbol(value, code)
  return isChinese(locale)
    ? number_to_currency_in_chinese(value, code, locale, options)
    : number_to_shortened_currency_w_symbol(value, code, options)
}

const number_to_currency_with_locale_for_charts = (value: Amount, code: CurrencyCode | undefined, locale: string) =>
  isChinese(locale)
    ? number_to_currency_in_chinese(value, code, locale, { precision: 1 })
    : number_to_shortened_currency_w_symbol(value, code)

/**
 * Expects a value already in percent, not a fraction: 71.4 gives "71.4%". The last "%" of the
 * format is no marker and stays.
 */
const number_to_percentage = (value: Amount, options: Options = {}) =>
  isNumberOrText(value)
    ? placed(options.format ?? '%n%', number_to_rounded(value as number | string, options), '')
    : (options.fallback ?? '')

function getRelativeChange(from: unknown, to: unknown): number | undefined {
  if (typeof from !== 'number' || typeof to !== 'number' || Number.isNaN(from) || Number.isNaN(to)) return undefined
  // Comes before the division and before the test for a zero start, so 0 to 0 is no change and not
  // Infinity.
  if (to === 0) return from === 0 ? 0 : -1
  // A fraction of the starting value: 200 to 250 gives 0.25.
  return from === 0 ? Infinity : (to - from) / from
}

const signedPercentage = (change: unknown, shown: (percent: string) => string) => {
  if (typeof change !== 'number' || Number.isNaN(change)) return ''
  if (change === Infinity) return '+∞%'
  // toFixed brings its own minus sign, so only the plus is added: 0.25 gives "+25.0%".
  return `${change >= 0 ? '+' : ''}${shown((change * 100).toFixed(1))}%`
}

const trendText = (change: unknown) => signedPercentage(change, (percent) => percent)
/**
 * Differs from trendText only in grouping: a change of 12.5 reads "+1,250.0%" here and "+1250.0%"
 * there.
 */
const compareText = (change: unknown) => signedPercentage(change, (percent) => number_to_delimited(percent))

/**
 * The list must be sorted upwards. A value beyond the last element gives the last, one before the
 * first gives the first, and an empty list gives undefined.
 */
function closestInArray(ascending: readonly number[] | null | undefined, value: number): number | undefined {
  if (!ascending?.length) return undefined
  // Index 0 is skipped so that next - 1 below is a valid index.
  const next = ascending.findIndex((element, index) => index > 0 && element > value)
  if (next === -1) return ascending.at(-1)
  const [below, above] = [ascending[next - 1]!, ascending[next]!]
  // A tie goes to the higher neighbour: 15 between 10 and 20 gives 20.
  return above - value <= value - below ? above : below
}

/**
 * The list may be in any order. Infinity comes back when no element is high enough, and for an
 * empty list.
 */
const findClosestOrHigherNumberInArray = (list: readonly number[] = [], value: number) =>
  list.reduce((best, element) => (element >= value && element < best ? element : best), Infinity)

/**
 * The search starts from 0, so 0 comes back when nothing fits, and a negative element is found
 * only by an exact match.
 */
const findClosestOrLowerNumberInArray = (list: readonly number[] = [], value: number) =>
  list.includes(value) ? value : list.reduce((best, element) => (element < value && element > best ? element : best), 0)

/**
 * The functions call each other directly and not through this object, so replacing a member here
 * does not change what the others do.
 */
export const NumberFormat = {
  CURRENCY_CODE_TO_CURRENCY_SYMBOL_MAPPINGS,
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
  getCurrentCurrencyLabel,
  getRelativeChange,
  trendText,
  compareText,
  closestInArray,
  findClosestOrHigherNumberInArray,
  findClosestOrLowerNumberInArray,
  _log10,
}
