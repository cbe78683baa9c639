/*
 * Shows the outcome of a search for further listings, shared by the building and neighbourhood
 * sections. The callers run the search and pass its state in; this component picks the rows and
 * then settles on one of four views: rows, spinner, retry row, or a text with a follow button. The
 * order of the checks decides which view wins when several would fit.
 */
import type { ReactNode } from 'react'
import { ActivityIndicator, StyleSheet, Text, View } from 'react-native'

import { FailedRow } from '../../common/blocks/states/FailedRow'
import { SelectedSliderListItem } from '../../common/listings/SelectedSliderListItem'
import type { useFetchListingsData } from '../../common/listings/useFetchListingsData'
import { useLocalizationContext } from '../../core/stores/LocalizationContext'
import type { Listing } from '../../core/records'
import { AppColors } from '../../core/style/AppColors'
import { Spacings } from '../../core/style/Spacings'
import { TextStyles } from '../../core/style/TextStyles'
import { othersThan } from './otherListingsSearch'

/**
 * Taking the type from the hook keeps these props in step with what it returns.
 */
type Props = {
  listing: Listing
  found: Pick<ReturnType<typeof useFetchListingsData>, 'items' | 'shouldFetch' | 'hasFailed' | 'retry'>
  /** Of the place that was searched. */
  name: string
  /** Offered where nothing was found. */
  followButton: ReactNode
}

/** Up to three further listings of a place. */
export function OtherListings({ listing, found, name, followButton }: Props) {
  const { t } = useLocalizationContext()
  const others = othersThan(listing, found.items)
  // Tested first, so that listings already at hand stay on screen while a fetch is due or after
  // one has failed.
  if (others.length > 0) {
    return (
      <View style={styles.rows}>
        {others.map((item) => (
          <SelectedSliderListItem key={item.id} {...item} showShortlistButton={false} />
        ))}
      </View>
    )
  }
  if (found.shouldFetch) {
    return (
      <View role="progressbar" aria-label={t('commons.loading')} style={styles.loading}>
        <ActivityIndicator color={AppColors.NAV_BAR_COLOR} />
      </View>
    )
  }
  if (found.hasFailed) return <FailedRow onRetry={found.retry} />
  // Reached only when no fetch is due and none has failed, so the text doesn't claim too early
  // that there is nothing. A result with just the open listing ends here too, since nothing is
  // left after the filter.
  return (
    <View style={styles.empty}>
      <Text style={styles.text}>
        {t('list_views.no_other_listings', {
          name,
          property_type: t(listing.is_rental ? 'commons.rent' : 'commons.sale'),
        })}
      </Text>
      {followButton}
    </View>
  )
}

/** The look of a follow button beside the text. */
export const smallButton = {
  follow_button_style: { minHeight: 26 },
  follow_text_style: { fontSize: 12, textAlign: 'center' },
} as const

const styles = StyleSheet.create({
  rows: { gap: Spacings.M },
  loading: { height: 82, justifyContent: 'center' },
  empty: { flexDirection: 'row', alignItems: 'center', gap: Spacings.M },
  text: { ...TextStyles.secondary, flex: 1 },
})
