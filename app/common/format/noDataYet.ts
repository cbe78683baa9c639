import type { InterfaceLocale } from '../../core/records'
import type { TranslationKey } from '../../translations'

/** The text where flats, layouts or sales will stand; the Chinese one of `commons.coming_soon` is about documents. */
export const noDataYet = (locale: InterfaceLocale): TranslationKey =>
  locale.startsWith('zh') ? 'transactions.no_history' : 'commons.coming_soon'
