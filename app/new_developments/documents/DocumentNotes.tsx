/*
 * Puts the date of the latest printing above three standing disclaimers. The date is worked out
 * from the documents themselves by `lastPrinted`.
 */
import { StyleSheet, Text, View } from 'react-native'

import { TextHelpers } from '../../common/format/TextHelpers'
import { useLocalizationContext } from '../../core/stores/LocalizationContext'
import type { DeveloperDocument } from '../../core/records'
import { Spacings } from '../../core/style/Spacings'
import { TextStyles } from '../../core/style/TextStyles'
import { lastPrinted } from './documentOrder'

/**
 * Asks only for the printing date, so lists of different kinds of document can be passed.
 */
type Props = { documents: readonly Pick<DeveloperDocument, 'printed_at'>[] | null | undefined }

/** How new a list of the developer's documents is, and what it is worth. */
export function DocumentNotes({ documents }: Props) {
  const { t, locale } = useLocalizationContext()
  // A missing list is treated as an empty one. If no date comes out, its line is left out, but the
  // disclaimers still show.
  const date = lastPrinted(documents ?? [])
  return (
    <View style={styles.notes}>
      {date ? (
        <Text style={styles.date}>
          {t('commons.last_updated', { updated_date: TextHelpers.standard_date_format(date, locale) })}
        </Text>
      ) : null}
      <Text style={TextStyles.note}>{t('singular_detail_pages.disclaimer.summaries')}</Text>
      <Text style={TextStyles.note}>{t('singular_detail_pages.disclaimer.source_developer')}</Text>
      <Text style={TextStyles.note}>{t('singular_detail_pages.disclaimer.synchronization')}</Text>
    </View>
  )
}

/**
 * The bottom margin sets the notes apart from what the parent places below them.
 */
const styles = StyleSheet.create({
  notes: { gap: Spacings.XS, marginBottom: Spacings.L },
  date: { ...TextStyles.caption, fontWeight: '600' },
})
