/*
 * Builds the budget answers from one list of steps, scaled to the user's currency for display and
 * converted to the city's for sending. Neighbouring bands share a bound, so no amount falls
 * between them.
 */
import { CurrencyConverter } from '../../common/format/CurrencyConverter'
import { NumberFormat } from '../../common/format/NumberFormat'
import type { Reading } from '../../common/format/Reading'
import { AppConfig } from '../../core/config/AppConfig'
import { t } from '../../core/i18n'
import type { City } from '../../core/records'
import type { Choice } from './conciergeChoices'

/**
 * In Hong Kong dollars and in rising order, as each step is the top of one band and the bottom of
 * the next.
 */
const STEPS = [15000, 20000, 25000, 30000, 40000, 50000]

interface Bound {
  /** With its currency: the same step is another amount in each. */
  id: string
  text: string
  /** In the city's currency. */
  amount: number | null
}

/**
 * An open end leaves its side of the id empty and sends null: "HKD 15000-HKD 20000" is a band,
 * "-HKD 15000" lies below the lowest step, and "-" is any budget.
 */
const budget = (text: string, min?: Bound, max?: Bound): Choice => ({
  id: `${min?.id ?? ''}-${max?.id ?? ''}`,
  text,
  sent: { budget_range_min: min?.amount ?? null, budget_range_max: max?.amount ?? null },
})

/** Bands of round amounts in the user's currency, or in Hong Kong dollars where it has none. */
export function budgetChoices(
  city: City | null | undefined,
  { currency, rates }: Pick<Reading, 'currency' | 'rates'>,
): Choice[] {
  // A currency without a ratio falls back to HKD with the steps unscaled. With a ratio of 0.1, the
  // step of 15000 becomes 1500.
  const ratio = AppConfig.currencyConversion[currency]?.ratio_price_array
  const shown = ratio ? currency : 'HKD'
  const bounds = STEPS.map((step): Bound => {
    const amount = step * (ratio ?? 1)
    return {
      id: `${shown} ${amount}`,
      text: NumberFormat.number_to_currency_w_symbol(amount, shown),
      amount: CurrencyConverter.convert(amount, city?.currency_code || 'HKD', shown, rates),
    }
  })
  const [lowest, highest] = [bounds[0]!, bounds.at(-1)!]
  return [
    budget(t('concierge.form.options.budget_range.any')),
    budget(t('concierge.form.options.budget_range.below', { value: lowest.text }), undefined, lowest),
    ...bounds.slice(1).map((max, index) => {
      // The slice starts one further on, so the same index finds the lower bound: index 0 pairs
      // 15000 with 20000.
      const min = bounds[index]!
      return budget(`${min.text} - ${max.text}`, min, max)
    }),
    budget(t('concierge.form.options.budget_range.above', { value: highest.text }), highest),
  ]
}
