/*
 * Shows floor plans as swipeable pages, each with an optional caption above its picture. Plans
 * without a URL are dropped first, and the page count, the labels and the full-screen viewer all
 * work from what remains. A press runs the caller's `onPress` if there is one, and otherwise
 * pushes the `Photos` screen at the pressed page.
 */
import { LinearGradient } from 'expo-linear-gradient'
import { StyleSheet, Text, useWindowDimensions, View } from 'react-native'

import { Touchable } from '../../common/blocks/buttons/Touchable'
import { Carousel } from '../../common/blocks/pictures/Carousel'
import { Picture } from '../../common/blocks/pictures/Picture'
import { useLocalizationContext } from '../../core/stores/LocalizationContext'
import { NavigationHelpers } from '../../core/navigation/NavigationHelpers'
import { AppColors } from '../../core/style/AppColors'
import { Spacings } from '../../core/style/Spacings'
import { TextStyles } from '../../core/style/TextStyles'

type Plan = { url?: string | null; caption?: string | null }

type Props = {
  plans: readonly Plan[]
  /** Opens the plans full-screen when not given. */
  onPress?: () => void
}

const DOTS_INSET = 20

/** Floor plans side by side, each with its name. */
export function PlanCarousel({ plans, onPress }: Props) {
  const { t } = useLocalizationContext()
  const { width } = useWindowDimensions()
  // Filtering before the carousel gets its items keeps one index valid everywhere: of plans with
  // URLs a, none and b, the second page is b, and index 1 also finds b among the images.
  const pages = plans.filter(({ url }) => url)
  // The cast holds because `pages` has only plans with a URL.
  const open = (index: number) =>
    NavigationHelpers.push('Photos', { index, images: pages.map(({ url }) => url) as string[] })
  // Pages that are not near get no URL, so their pictures are not fetched yet. The picture is as
  // wide as the window and three quarters as high, 300 for a width of 400, so its size is known
  // before it loads. The shade comes only with a second page.
  return (
    <Carousel
      // Other plans start at their first.
      key={pages.length}
      items={pages}
      dotsInset={DOTS_INSET}
      dotsColor={AppColors.WHITE}
      hasCounter
      renderItem={({ url, caption }, index, isNear) => (
        <Touchable
          aria-label={caption || `${t('new_development.layout.floor_plan')} ${index + 1}/${pages.length}`}
          onPress={onPress ?? (() => open(index))}
          style={styles.page}
        >
          {caption ? (
            <Text numberOfLines={2} style={styles.caption}>
              {caption}
            </Text>
          ) : null}
          <Picture
            uri={isNear ? url : undefined}
            fit="contain"
            placeholderIcon="image-outline"
            style={{ width, height: (width * 3) / 4 }}
          />
          {pages.length > 1 ? <Shade /> : null}
        </Touchable>
      )}
    />
  )
}

/** Lets the dots be seen on a white plan. */
const Shade = () => (
  <View style={styles.shade}>
    <LinearGradient colors={['#00000000', '#00000080']} style={styles.gradient} />
  </View>
)

const styles = StyleSheet.create({
  page: { flex: 1, justifyContent: 'flex-end' },
  caption: { ...TextStyles.strong, paddingHorizontal: Spacings.L, paddingVertical: Spacings.S, textAlign: 'center' },
  shade: { position: 'absolute', left: 0, right: 0, bottom: 0, height: 70, pointerEvents: 'none' },
  gradient: { flex: 1 },
})
