/*
 * Shows pictures as 4:3 pages to swipe through, where a tap opens the full-screen photos at that
 * page's index unless onPress takes its place. The page width comes from the window, so the margin
 * the caller leaves at each side has to be passed in as horizontalOffset. A picture and its shade
 * are mounted just for pages the carousel reports as near; the others keep their size and a plain
 * background.
 */
import { LinearGradient } from 'expo-linear-gradient'
import { Pressable, StyleSheet, useWindowDimensions, View } from 'react-native'

import { useLocalizationContext } from '../../core/contexts/LocalizationContext'
import { NavigationHelpers } from '../../core/navigation/NavigationHelpers'
import type { Id } from '../../core/records'
import { AppColors } from '../../core/style/AppColors'
import { Carousel } from '../blocks/pictures/Carousel'
import { Picture } from '../blocks/pictures/Picture'

type Props = {
  images: string[]
  /** The margin to the window's edges. */
  horizontalOffset?: number
  /**
   * Handed to the carousel as hasCounter.
   */
  showIntervals?: boolean
  /** How far above the lower edge the dots stand. */
  bulletOffset?: number
  /** In place of the full-screen photos; whoever gives it says what a screen reader hears. */
  onPress?: () => void
  /** For rows that are recycled: whose pictures these are. */
  recyclingKey?: Id
}

/**
 * Also stands in for a bulletOffset of 0, since the fallback is taken with ||.
 */
const DOTS_OFFSET = 50

/** Pictures to swipe through. */
export function ImageCarousel({
  images,
  horizontalOffset = 0,
  showIntervals,
  bulletOffset,
  onPress,
  recyclingKey,
}: Props) {
  const { t } = useLocalizationContext()
  // The margin counts twice: a window 390 wide with a horizontalOffset of 16 gives pages of 358.
  const { width } = useWindowDimensions()
  const openPhoto = (index: number) => NavigationHelpers.navigate('Photos', { images, index })

  // With onPress given, the pictures are hidden from screen readers and left out of the focus
  // order, so the caller has to offer the same action elsewhere.
  return (
    <View style={[styles.carousel, images.length === 0 && styles.unloaded]} aria-hidden={onPress !== undefined}>
      <Carousel
        items={images}
        pageWidth={width - 2 * horizontalOffset}
        dotsInset={bulletOffset || DOTS_OFFSET}
        dotsColor="#F7F7F7"
        hasCounter={showIntervals}
        recyclingKey={recyclingKey}
        renderItem={(address, index, isNear) => (
          <Pressable
            role="button"
            aria-label={`${t('commons.photos')} ${index + 1}/${images.length}`}
            tabIndex={onPress ? -1 : 0}
            onPress={onPress ?? (() => openPhoto(index))}
            style={[styles.page, !isNear && styles.unloaded]}
          >
            {isNear ? (
              <>
                <Picture uri={address} style={styles.picture} />
                <LinearGradient colors={['#00000000', AppColors.BLACK_OPACITY_50]} style={styles.shade} />
              </>
            ) : null}
          </Pressable>
        )}
      />
    </View>
  )
}

const styles = StyleSheet.create({
  carousel: { width: '100%', aspectRatio: 4 / 3 },
  page: { aspectRatio: 4 / 3 },
  unloaded: { backgroundColor: AppColors.SCROLLABLE_BG_COLOR },
  picture: { position: 'absolute', inset: 0 },
  shade: { position: 'absolute', left: 0, right: 0, bottom: 0, height: 100, pointerEvents: 'none' },
})
