/*
 * Formats numbers and prices for a locale. Both exported functions go through one cache of
 * formatters, since creating one costs far more than using it.
 */
import type { Locale } from './messages'

const formats = new Map<string, Intl.NumberFormat>()

function formatted(value: number, locale: Locale, options: Intl.NumberFormatOptions): string {
  // The options are part of the key, so "12" and "12.0" come from separate formatters.
  const key = locale + JSON.stringify(options)
  let format = formats.get(key)
  if (!format) formats.set(key, (format = new Intl.NumberFormat(locale, options)))
  return format.format(value)
}

/**
 * Pads as well as rounds: 12 with one decimal gives "12.0".
 */
export const number = (value: number, locale: Locale, decimals = 0) =>
  formatted(value, locale, { minimumFractionDigits: decimals, maximumFractionDigits: decimals })

/** "HK$25K", "HK$2.5萬" */
export const shortPrice = (value: number, locale: Locale, currency: string) =>
  formatted(value, locale, {
    style: 'currency',
    currency,
    notation: 'compact',
    minimumFractionDigits: 0,
    maximumSignificantDigits: 3,
  })
