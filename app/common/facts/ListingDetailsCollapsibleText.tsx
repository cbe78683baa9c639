/*
 * Shows Markdown in a clipped box that grows and shrinks with an animation. The inner view reports
 * its full height on layout, and that height alone decides whether there is anything to expand.
 * The clip, the fade over its lower edge and the toggle button all follow from the height and the
 * expanded state.
 */
import { LinearGradient } from 'expo-linear-gradient'
import { useState } from 'react'
import { StyleSheet, View } from 'react-native'
import Animated, { useAnimatedStyle, withTiming } from 'react-native-reanimated'

import { useLocalizationContext } from '../../core/stores/LocalizationContext'
import { AppColors } from '../../core/style/AppColors'
import { TextButton } from '../blocks/buttons/TextButton'
import { MarkdownText } from './MarkdownText'

const REDUCED_MARKDOWN_HEIGHT = 80
const DURATION = 300

/** A Markdown text of which only the beginning shows until the reader asks for more. */
export function ListingDetailsCollapsibleText({ label_text }: { label_text: string }) {
  const { t } = useLocalizationContext()
  const [isExpanded, setIsExpanded] = useState(false)
  // Stays 0 until the first layout, so a text starts out clipped, without fade or button.
  const [fullHeight, setFullHeight] = useState(0)
  const isLong = fullHeight > REDUCED_MARKDOWN_HEIGHT
  // A text 200 high gets 80 when folded and 200 when expanded. One of 60 keeps the limit of 80,
  // which cuts nothing.
  const room = isExpanded && isLong ? fullHeight : REDUCED_MARKDOWN_HEIGHT
  // A maximum rather than a fixed height, so that a short text takes only the space it needs.
  const clip = useAnimatedStyle(() => ({ maxHeight: withTiming(room, { duration: DURATION }) }))
  const isCut = isLong && !isExpanded
  const fade = useAnimatedStyle(() => ({ opacity: withTiming(isCut ? 1 : 0, { duration: DURATION }) }))

  return (
    <View>
      <Animated.View style={[styles.clip, clip]}>
        <View onLayout={({ nativeEvent }) => setFullHeight(nativeEvent.layout.height)} style={styles.text}>
          <MarkdownText text={label_text} />
        </View>
        <Animated.View aria-hidden style={[styles.fade, fade]}>
          <LinearGradient colors={['#FFFFFF00', AppColors.WHITE]} style={styles.fill} />
        </Animated.View>
      </Animated.View>
      {isLong ? (
        <TextButton
          title={t(isExpanded ? 'commons.see_less' : 'commons.see_more')}
          onPress={() => setIsExpanded(!isExpanded)}
          style={styles.toggle}
          textStyle={styles.toggleText}
        />
      ) : null}
    </View>
  )
}

const styles = StyleSheet.create({
  clip: { overflow: 'hidden' },
  /** Never squeezed into the clip, so that its height is the whole text's. */
  text: { flexShrink: 0 },
  fade: { position: 'absolute', left: 0, right: 0, bottom: 0, height: 28, pointerEvents: 'none' },
  fill: { flex: 1 },
  toggle: { alignSelf: 'flex-start' },
  toggleText: { fontSize: 14, color: AppColors.CALL_TO_ACTION },
})
