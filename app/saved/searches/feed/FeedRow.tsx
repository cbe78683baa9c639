/*
 * Draws one listing of the feed, with a labelled line above the card where separatorAbove gave a
 * separator for its row. The separator comes in ready made, so the row knows nothing of its index
 * or of the unseen counts.
 */
import { StyleSheet, Text, View } from 'react-native'

import { NumberFormat } from '../../../common/format/NumberFormat'
import { ListingCardItem } from '../../../common/listings/ListingCardItem'
import type { ListingItem } from '../../../common/listings/useFetchListingsData'
import { useLocalizationContext } from '../../../core/stores/LocalizationContext'
import { AppColors } from '../../../core/style/AppColors'
import { Spacings } from '../../../core/style/Spacings'
import { TextStyles } from '../../../core/style/TextStyles'
import type { Separator } from './reading'

export const FeedRow = ({ item, separator }: { item: ListingItem; separator?: Separator }) => (
  <View>
    {separator ? <SeparatorLine separator={separator} /> : null}
    <ListingCardItem
      opens="listing"
      isFollows
      listing={item.listing}
      building={item.building}
      neighbourhood={item.neighbourhood}
      city={item.city}
    />
  </View>
)

function SeparatorLine({ separator }: { separator: Separator }) {
  const { t } = useLocalizationContext()
  // With 25 unseen listings of which 5 are not loaded, row 10 gets the count 15 and row 20, the
  // first seen one, gets seenBelow. The count is formatted as text before t puts it into the
  // phrase.
  const text =
    separator.kind === 'seenBelow'
      ? t('my_saved_search.unseen_listing')
      : t('my_saved_search.new_listings_above', { count: NumberFormat.number_to_delimited(separator.count) })
  return (
    <View style={styles.separator}>
      <View style={styles.line} />
      <Text style={styles.text}>{text}</Text>
      <View style={styles.line} />
    </View>
  )
}

const styles = StyleSheet.create({
  separator: {
    flexDirection: 'row',
    alignItems: 'center',
    gap: Spacings.M,
    paddingHorizontal: Spacings.L,
    paddingBottom: Spacings.L,
  },
  line: { flex: 1, height: 1, backgroundColor: AppColors.GRAY_FOR_BORDER },
  text: { ...TextStyles.caption, flexShrink: 1, textAlign: 'center' },
})
