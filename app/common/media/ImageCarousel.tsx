import { LinearGradient } from 'expo-linear-gradient'
import { useEffect, useState } from 'react'
import { StyleSheet, useWindowDimensions, View } from 'react-native'

import { useLocalizationContext } from '../../core/stores/LocalizationContext'
import { NavigationHelpers } from '../../core/navigation/NavigationHelpers'
import type { Id } from '../../core/records'
import { AppColors } from '../../core/style/AppColors'
import { Pressable } from '../blocks/buttons/Pressable'
import { Carousel } from '../blocks/pictures/Carousel'
import { PageDotsOver } from '../blocks/pictures/PageDotsOver'
import { Picture } from '../blocks/pictures/Picture'
import { whenCardsRest } from './whenCardsRest'

type Props = {
  images: string[]
  /** The margin to the window's edges. */
  horizontalOffset?: number
  showIntervals?: boolean
  /** How far above the lower edge the dots stand. */
  bulletOffset?: number
  /** In place of the full-screen photos; whoever gives it says what a screen reader hears. */
  onPress?: () => void
}

const DOTS_OFFSET = 50
const DOTS_COLOR = '#F7F7F7'

/** Pictures to swipe through. */
export function ImageCarousel({ images, horizontalOffset = 0, showIntervals, bulletOffset, onPress }: Props) {
  const { t } = useLocalizationContext()
  const { width } = useWindowDimensions()
  const openPhoto = (index: number) => NavigationHelpers.push('Photos', { images, index })

  return (
    <View style={[styles.carousel, images.length === 0 && styles.unloaded]} aria-hidden={onPress !== undefined}>
      <Carousel
        items={images}
        pageWidth={width - 2 * horizontalOffset}
        dotsInset={bulletOffset || DOTS_OFFSET}
        dotsColor={DOTS_COLOR}
        hasCounter={showIntervals}
        renderItem={(address, index, isNear) => (
          <Pressable
            role="button"
            aria-label={`${t('commons.photos')} ${index + 1}/${images.length}`}
            tabIndex={onPress ? -1 : 0}
            onPress={onPress ?? (() => openPhoto(index))}
            style={[styles.page, !isNear && styles.unloaded]}
          >
            {isNear ? <ShadedPicture uri={address} /> : null}
          </Pressable>
        )}
      />
    </View>
  )
}

type CardProps = Pick<Props, 'images' | 'horizontalOffset' | 'bulletOffset'> & {
  /** Whose pictures these are: a list uses its rows again. */
  recyclingKey: Id
}

/**
 * The same for a card in a list, which is pressed as a whole. Most cards are only passed, and show their first
 * picture alone. One that stays can be swiped, and the first touch fetches its other pictures.
 */
export function CardImageCarousel({ images, horizontalOffset = 0, bulletOffset, recyclingKey }: CardProps) {
  const { width } = useWindowDimensions()
  const [met, setMet] = useState<{ key: Id; isTouched: boolean }>()
  const isMet = met?.key === recyclingKey
  const isTouched = isMet && met.isTouched
  const hasMore = images.length > 1
  const dots = { dotsInset: bulletOffset || DOTS_OFFSET, dotsColor: DOTS_COLOR }

  useEffect(() => {
    if (!hasMore) return
    const meet = () => setMet((last) => (last?.key === recyclingKey ? last : { key: recyclingKey, isTouched: false }))
    return whenCardsRest(meet)
  }, [recyclingKey, hasMore])
  const touch = () => {
    if (!isTouched) setMet({ key: recyclingKey, isTouched: true })
  }

  return (
    <View
      style={styles.carousel}
      onTouchStart={touch}
      // Not on entering: cards that scroll past under a resting mouse stay light.
      onPointerMove={({ nativeEvent }) => {
        if (nativeEvent.pointerType === 'mouse') touch()
      }}
    >
      <ShadedPicture uri={images[0]} />
      {isMet && hasMore ? (
        <Carousel
          key={recyclingKey}
          items={images}
          pageWidth={width - 2 * horizontalOffset}
          {...dots}
          style={styles.picture}
          renderItem={(address, index, isNear) => (
            <View style={[styles.page, index > 0 && styles.unloaded]}>
              {isTouched && isNear ? <ShadedPicture uri={address} isOverItself={index === 0} /> : null}
            </View>
          )}
        />
      ) : (
        <PageDotsOver count={images.length} current={0} color={dots.dotsColor} inset={dots.dotsInset} />
      )}
    </View>
  )
}

/** Dots stay legible on the shade. A picture that comes over itself isn't seen to load. */
const ShadedPicture = ({ uri, isOverItself = false }: { uri: string | undefined; isOverItself?: boolean }) => (
  <>
    <Picture
      uri={uri}
      placeholderIcon={isOverItself ? null : undefined}
      style={[styles.picture, isOverItself && styles.clear]}
    />
    <LinearGradient colors={['#00000000', AppColors.BLACK_OPACITY_50]} style={styles.shade} />
  </>
)

const styles = StyleSheet.create({
  carousel: { width: '100%', aspectRatio: 4 / 3 },
  page: { aspectRatio: 4 / 3 },
  unloaded: { backgroundColor: AppColors.SCROLLABLE_BG_COLOR },
  picture: { position: 'absolute', inset: 0 },
  clear: { backgroundColor: 'transparent' },
  shade: { position: 'absolute', left: 0, right: 0, bottom: 0, height: 100, pointerEvents: 'none' },
})
