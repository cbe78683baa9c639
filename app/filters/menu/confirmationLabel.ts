/*
 * Chooses the text of the confirm button from the result count.
 */
import { NumberFormat } from '../../common/format/NumberFormat'
import type { t as translate } from '../../core/i18n'

export function confirmationLabel(t: typeof translate, resultCount: number | undefined, showResultLabel: boolean) {
  // An unknown count must be caught first: NaN would fail the comparison below and end up in the
  // label.
  if (typeof resultCount !== 'number' || Number.isNaN(resultCount)) return t('commons.confirm')
  if (resultCount <= 0) return t('commons.no_matches')
  return t(showResultLabel ? 'commons.confirm_result_count' : 'commons.confirm_listing_count', {
    count: NumberFormat.number_to_delimited(resultCount),
  })
}
