/*
 * Finds the economic indicator that prices are compared with and writes its values. The config
 * entry decides the form: `chart` holds the settings for the axis, `infobox` those for a single
 * value. A comparison with another period yields no indicator.
 */
import { AppConfig } from '../../core/config/AppConfig'
import type { TransactionCriteria } from '../../core/records'
import { NumberFormat } from '../format/NumberFormat'

const { COMPARISON_CATEGORIES, ECONOMIC_INDICATORS } = AppConfig.transactions

/**
 * Drawn from the config, so a new entry there joins this union by itself.
 */
export type Indicator = (typeof ECONOMIC_INDICATORS)[keyof typeof ECONOMIC_INDICATORS]

/** How the figures of the indicator are written that the prices are compared with, if with one. */
export const indicatorOf = ({ comparison }: TransactionCriteria): Indicator | undefined =>
  comparison?.category === COMPARISON_CATEGORIES.economic_indicators
    ? ECONOMIC_INDICATORS[comparison.identifier as keyof typeof ECONOMIC_INDICATORS]
    : undefined

export function indicatorAxisText(value: number, { chart }: Indicator, locale: string): string {
  // A precision of 0 counts as unset here and becomes 1.
  const precision = chart.precision || 1
  if (chart.use_percentage) {
    return NumberFormat.number_to_percentage(value, { precision, always_show_decimal: chart.always_show_decimal })
  }
  // Reached only without percentages, which win over shortening.
  return chart.use_shortened
    ? NumberFormat.number_to_shortened_with_locale_for_charts(value, locale, { precision })
    : NumberFormat.number_to_rounded(value, { precision })
}

/** For an axis whose short texts would read alike. */
export const exactIndicatorText = (value: number, indicator: Indicator): string =>
  indicator.infobox.use_percentage
    ? NumberFormat.number_to_percentage(value, { precision: 2 })
    : indicatorValueText(value, indicator)

/**
 * Takes the precision as configured, with no fallback of its own; `exactIndicatorText` relies on
 * it for values that aren't percentages.
 */
export const indicatorValueText = (value: number, { infobox: { precision, use_percentage } }: Indicator): string =>
  use_percentage
    ? NumberFormat.number_to_percentage(value, { precision })
    : NumberFormat.number_to_rounded(value, { precision })
