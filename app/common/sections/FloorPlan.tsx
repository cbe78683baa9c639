import { ScrollView, StyleSheet, type ViewStyle } from 'react-native'

import { useLocalizationContext } from '../../core/stores/LocalizationContext'
import { NavigationHelpers } from '../../core/navigation/NavigationHelpers'
import { AppColors } from '../../core/style/AppColors'
import { Spacings } from '../../core/style/Spacings'
import { Touchable } from '../blocks/buttons/Touchable'
import { Picture } from '../blocks/pictures/Picture'

const MOST_CARDS = 10

/** Floor plans side by side; each opens full-screen, where all of them can be leafed through. */
export function FloorPlan({ image_urls }: { image_urls: readonly string[] }) {
  const { t } = useLocalizationContext()
  return (
    <ScrollView
      horizontal
      pagingEnabled
      // A phone would otherwise go on by its own width.
      snapToInterval={CARD_WIDTH + Spacings.M}
      decelerationRate="fast"
      showsHorizontalScrollIndicator={false}
      contentContainerStyle={styles.strip}
      style={styles.scroller}
    >
      {image_urls.slice(0, MOST_CARDS).map((address, index) => (
        <Touchable
          key={address}
          aria-label={`${t('singular_detail_pages.floor_plan.floor_plan')} ${index + 1}/${image_urls.length}`}
          onPress={() => NavigationHelpers.push('Photos', { index, images: image_urls })}
          style={styles.card}
        >
          <Picture uri={address} fit="fill" placeholderIcon="image-outline" style={styles.picture} />
        </Touchable>
      ))}
    </ScrollView>
  )
}

const HEIGHT = 172
const CARD_WIDTH = 230

const styles = StyleSheet.create({
  // A browser would settle on the first card without the margin before it.
  scroller: { scrollPaddingLeft: Spacings.L } as ViewStyle,
  strip: { paddingLeft: Spacings.L, paddingRight: Spacings.XS, paddingVertical: Spacings.XS },
  card: {
    width: CARD_WIDTH,
    height: HEIGHT,
    marginRight: Spacings.M,
    borderRadius: 3,
    backgroundColor: AppColors.WHITE,
    boxShadow: '0 1px 4px #00000033',
  },
  picture: { width: (HEIGHT * 4) / 3, height: HEIGHT, borderRadius: 3 },
})
