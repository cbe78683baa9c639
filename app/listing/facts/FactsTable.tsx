/*
 * Turns the listing and its places into labelled rows through listingFacts and draws them under a
 * thin line, followed by a button that opens the report screen for this listing.
 */
import { StyleSheet, View } from 'react-native'

import { TextButton } from '../../common/blocks/buttons/TextButton'
import { FactRows } from '../../common/facts/FactRows'
import { useReading } from '../../common/format/useReading'
import { useLocalizationContext } from '../../core/stores/LocalizationContext'
import { NavigationHelpers } from '../../core/navigation/NavigationHelpers'
import { AppColors } from '../../core/style/AppColors'
import { Spacings } from '../../core/style/Spacings'
import type { SectionProps } from '../listingPage'
import { listingFacts } from './listingFacts'

/** What is known of the flat, line by line, with the link that reports the listing. */
export function FactsTable(section: SectionProps) {
  const { t } = useLocalizationContext()
  // Carries the unit and language in which listingFacts words its values, so the same flat reads
  // differently for different readers.
  const reading = useReading()
  const { listing } = section
  return (
    <View style={styles.table}>
      <FactRows facts={listingFacts(section, reading)} />
      <TextButton
        title={t('singular_detail_pages.commons.report_listing')}
        onPress={() => NavigationHelpers.push('ListingReport', { listing })}
        style={styles.report}
      />
    </View>
  )
}

/**
 * hairlineWidth is the thinnest line the device can draw, so it varies with the pixel density.
 */
const styles = StyleSheet.create({
  table: {
    gap: Spacings.M,
    paddingTop: Spacings.L,
    borderTopWidth: StyleSheet.hairlineWidth,
    borderTopColor: AppColors.GRAY_FOR_BORDER,
  },
  report: { alignSelf: 'center' },
})
