/*
 * Shows tags in a horizontal scroller and lays a white fade over an edge beyond which tags may be
 * hidden. Scroll events feed two flags, one per edge, and each flag removes the fade on its side
 * once that edge is reached.
 */
import { LinearGradient } from 'expo-linear-gradient'
import { useState } from 'react'
import { type NativeScrollEvent, type NativeSyntheticEvent, ScrollView, StyleSheet, Text, View } from 'react-native'

import { AppColors } from '../../core/style/AppColors'
import { Spacings } from '../../core/style/Spacings'
import { TextSizes } from '../../core/style/TextSizes'

/**
 * Starts from white with zero alpha, so that only the opacity changes along the gradient.
 */
const FADE = ['#FFFFFF00', AppColors.WHITE] as const

/** A post's tags on one line, fading where there are more. */
export function TagStrip({ tags }: { tags: readonly string[] }) {
  const [isAtStart, setIsAtStart] = useState(true)
  const [isAtEnd, setIsAtEnd] = useState(false)
  const follow = ({ nativeEvent }: NativeSyntheticEvent<NativeScrollEvent>) => {
    const { contentOffset, layoutMeasurement, contentSize } = nativeEvent
    // Some platforms let the content be pulled past its start, which gives a negative offset; that
    // still counts as the start.
    setIsAtStart(contentOffset.x <= 0)
    // The one unit of slack absorbs fractional sizes. With an offset of 180, a width of 320 and
    // content 500.5 wide, 500 >= 499.5 holds and the right fade goes.
    setIsAtEnd(contentOffset.x + layoutMeasurement.width >= contentSize.width - 1)
  }
  return (
    <View>
      <ScrollView
        horizontal
        nestedScrollEnabled
        showsHorizontalScrollIndicator={false}
        scrollEventThrottle={100}
        onScroll={follow}
        contentContainerStyle={styles.tags}
      >
        {tags.map((tag) => (
          <Text key={tag} style={styles.tag}>{`#${tag}`}</Text>
        ))}
      </ScrollView>
      {isAtStart ? null : <LinearGradient colors={FADE} start={END} end={START} style={[styles.fade, styles.left]} />}
      {isAtEnd ? null : <LinearGradient colors={FADE} start={START} end={END} style={[styles.fade, styles.right]} />}
    </View>
  )
}

/**
 * The left fade runs from END to START and the right one from START to END, so the opaque side
 * lies at the outer edge in both.
 */
const START = { x: 0, y: 0 }
const END = { x: 1, y: 0 }

const styles = StyleSheet.create({
  tags: { gap: Spacings.XS, paddingRight: Spacings.L },
  tag: {
    paddingHorizontal: Spacings.S,
    borderRadius: 11,
    overflow: 'hidden',
    fontSize: TextSizes.TINY,
    lineHeight: 22,
    color: AppColors.TEXT_COUNTERBOX,
    backgroundColor: '#EEF2F7',
  },
  fade: { position: 'absolute', top: 0, bottom: 0, width: 20, pointerEvents: 'none' },
  left: { left: 0 },
  right: { right: 0 },
})
