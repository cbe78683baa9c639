import { t, type TranslationKey } from '../../../core/i18n'
import type { TransactionComparison } from '../../../core/records'

/** In the chart's small print an indicator has a shorter name. */
export const comparisonName = ({ category, identifier }: TransactionComparison, isShort = false): string =>
  t(`transactions.comparison.${category}.${isShort ? 'abbreviated.' : ''}${identifier}` as TranslationKey)
