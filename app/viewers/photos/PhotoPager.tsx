/*
 * Sets the pictures in a row and moves them by shared values that usePhotoGestures changes, so a
 * drag needs no render. `page` decides which pictures are mounted, `place` where they stand. The
 * sizes learnt on loading go back into the hook as limits for zooming and moving. The transforms
 * are nested: the pull on the whole row, the turn on each page, the zoom on the picture within.
 */
import { useState } from 'react'
import { StyleSheet, useWindowDimensions, View } from 'react-native'
import { GestureDetector } from 'react-native-gesture-handler'
import Animated, { type SharedValue, useAnimatedStyle } from 'react-native-reanimated'

import { Picture } from '../../common/blocks/pictures/Picture'
import { PAGE_GAP, shownSize, type Size } from '../../common/media/photoSizes'
import { usePhotoGestures } from './usePhotoGestures'

type Props = {
  addresses: readonly string[]
  page: number
  onPageChange: (page: number) => void
  /** After a tap or a pull downwards. */
  onClose: () => void
  /** Moves every picture down. */
  shift?: number
}

/** Pictures side by side, one at a time, to be enlarged by pinching or a double tap. */
export function PhotoPager({ addresses, page, onPageChange, onClose, shift = 0 }: Props) {
  const window = useWindowDimensions()
  // Keyed by page index and filled as pictures load. Neighbours may load at nearly the same time,
  // so onLoad builds on the latest state, or one size could overwrite the other.
  const [ownSizes, setOwnSizes] = useState<Record<number, Size>>({})
  // `startPage` only seeds the hook's shared values. A later `page` that didn't come from
  // onPageChange would change what is mounted without moving the row.
  const { gesture, place, zoomedPage, drop, ...zoom } = usePhotoGestures({
    startPage: page,
    lastPage: addresses.length - 1,
    window,
    shown: shownSize(ownSizes[page], window),
    middle: window.height / 2 + shift,
    onTurn: onPageChange,
    onClose,
  })
  const pull = useAnimatedStyle(() => ({ transform: [{ translateY: drop.get() }] }))

  // The page in view and its direct neighbours are mounted: at page 4 these are 3, 4 and 5, ready
  // for a turn either way.
  return (
    <GestureDetector gesture={gesture}>
      <View style={styles.pager} collapsable={false}>
        <Animated.View style={[styles.pager, pull]}>
          {addresses.map((address, index) =>
            Math.abs(index - page) > 1 ? null : (
              <Page key={index} index={index} place={place} zoomedPage={zoomedPage} zoom={zoom} shift={shift}>
                <Picture
                  uri={address}
                  label={`${index + 1}/${addresses.length}`}
                  fit="contain"
                  keepsDetail
                  style={[styles.picture, shownSize(ownSizes[index], window)]}
                  onLoad={(size) => setOwnSizes((sizes) => ({ ...sizes, [index]: size }))}
                />
              </Page>
            ),
          )}
        </Animated.View>
      </View>
    </GestureDetector>
  )
}

type PageProps = {
  index: number
  place: SharedValue<number>
  zoomedPage: SharedValue<number>
  zoom: Record<'scale' | 'x' | 'y', SharedValue<number>>
  shift: number
  children: React.ReactNode
}

function Page({ index, place, zoomedPage, zoom: { scale, x, y }, shift, children }: PageProps) {
  const { width } = useWindowDimensions()
  // At place 1.5, page 2 stands half a step to the right and page 1 half a step to the left.
  const turn = useAnimatedStyle(() => ({ transform: [{ translateX: (index - place.get()) * (width + PAGE_GAP) }] }))
  // The pages share one scale, x and y, so those other than zoomedPage must rest at 1 and 0. Scale
  // comes last in the list, which keeps the offsets in window points.
  const enlarge = useAnimatedStyle(() =>
    zoomedPage.get() === index
      ? { transform: [{ translateX: x.get() }, { translateY: y.get() + shift }, { scale: scale.get() }] }
      : { transform: [{ translateX: 0 }, { translateY: shift }, { scale: 1 }] },
  )
  return (
    <Animated.View style={[styles.page, turn]}>
      <Animated.View style={enlarge}>{children}</Animated.View>
    </Animated.View>
  )
}

const styles = StyleSheet.create({
  pager: { flex: 1, overflow: 'hidden' },
  // A browser would drag the picture itself along with the mouse.
  page: { position: 'absolute', inset: 0, alignItems: 'center', justifyContent: 'center', pointerEvents: 'none' },
  picture: { backgroundColor: 'transparent' },
})
