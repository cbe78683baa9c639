import { StyleSheet, Text, View } from 'react-native'

import { AppColors } from '../../core/style/AppColors'
import { TextSizes } from '../../core/style/TextSizes'
import { type SectionProps, useListingPrice } from '../listingPage'

/** The price, and where the listing is. */
export function PriceBlock({ listing, building, neighbourhood, city }: SectionProps) {
  const { text } = useListingPrice(listing, city)
  return (
    <View>
      <Text style={styles.price}>{text}</Text>
      <Text style={styles.place}>{`${building.name}, ${neighbourhood.name}`}</Text>
    </View>
  )
}

const styles = StyleSheet.create({
  price: { fontSize: TextSizes.HEADING, lineHeight: 32, fontWeight: '700', color: AppColors.GRAY_FOR_TEXT_DEFAULT },
  place: { fontSize: TextSizes.BODY, lineHeight: 22, color: AppColors.LABEL_GRAY },
})
