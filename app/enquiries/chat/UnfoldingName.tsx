/*
 * Shows a name on one line and unfolds it to at most three when it is cut off. The name is laid
 * out three times: short, long, and as an invisible ruler; their measured sizes tell whether it is
 * cut off and how far to open. One shared progress from 0 to 1 drives the height and the fading
 * between the short and the long copy.
 */
import { type ReactNode, useState } from 'react'
import { StyleSheet, Text, useWindowDimensions, View } from 'react-native'
import Animated, { useAnimatedStyle, useSharedValue, withTiming } from 'react-native-reanimated'

import { Touchable } from '../../common/blocks/buttons/Touchable'
import { Icon } from '../../common/blocks/pictures/Icon'
import { AppColors } from '../../core/style/AppColors'
import { Spacings } from '../../core/style/Spacings'

const LINE = 18
const UNFOLD = { duration: 250 }

type Props = {
  name: string
  /** After a tap on a name that is already there in full. */
  onPress: () => void
  /** Stands beside the name, and below it once it is unfolded. */
  children: ReactNode
}

/** One line of a name; a tap on one that is cut off shows the rest. */
export function UnfoldingName({ name, onPress, children }: Props) {
  const line = LINE * useWindowDimensions().fontScale
  const [isUnfolded, setIsUnfolded] = useState(false)
  const [room, setRoom] = useState(0)
  const [wanted, setWanted] = useState(0)
  const [fullHeight, setFullHeight] = useState(0)
  const progress = useSharedValue(0)
  // Nothing counts as cut off before the first layout, when room is 0. With a room of 120, a name
  // of 180 is cut off and one of 120 fits. The chevron lies inside the measured box, so showing it
  // doesn't change the room.
  const isCutOff = room > 0 && wanted > room

  const toggle = () => {
    // The second condition lets an unfolded name be folded again even if the room has since grown
    // enough for all of it.
    if (!isCutOff && !isUnfolded) return onPress()
    progress.set(withTiming(isUnfolded ? 0 : 1, UNFOLD))
    setIsUnfolded(!isUnfolded)
  }
  // With a line of 18 and a full height of 36, the box goes from 18 to 54. The line is fixed to
  // the bottom, so the children slide down below the long copy.
  const box = useAnimatedStyle(() => ({ height: line + progress.get() * fullHeight }))
  const folded = useAnimatedStyle(() => ({ opacity: 1 - progress.get() }))
  const unfolded = useAnimatedStyle(() => ({ opacity: progress.get() }))

  return (
    <Animated.View style={box}>
      <View style={[styles.line, { height: line }]}>
        <Animated.View style={[styles.short, folded]} onLayout={({ nativeEvent }) => setRoom(nativeEvent.layout.width)}>
          <Text numberOfLines={1} style={styles.name}>
            {name}
          </Text>
          {isCutOff ? <Icon name="chevron-down" size={14} color={AppColors.LABEL_GRAY} /> : null}
        </Animated.View>
        {children}
      </View>
      <Animated.View
        aria-hidden={!isUnfolded}
        style={[styles.long, unfolded]}
        onLayout={({ nativeEvent }) => setFullHeight(nativeEvent.layout.height)}
      >
        <Text numberOfLines={3} style={styles.name}>
          {name} <Icon name="chevron-up" size={14} color={AppColors.LABEL_GRAY} />
        </Text>
      </Animated.View>
      <View aria-hidden style={styles.ruler}>
        <Text style={styles.name} onLayout={({ nativeEvent }) => setWanted(nativeEvent.layout.width)}>
          {name}
        </Text>
      </View>
      <Touchable
        aria-label={name}
        aria-expanded={isCutOff ? isUnfolded : undefined}
        hitSlop={Spacings.S}
        onPress={toggle}
        style={[styles.touch, { width: isUnfolded ? '100%' : room }]}
      />
    </Animated.View>
  )
}

/**
 * In the ruler, 2000 keeps the name from wrapping at the parent's width, and flex-start keeps its
 * Text from stretching; stretched, it would report 2000 for any name and each one would seem cut
 * off.
 */
const styles = StyleSheet.create({
  line: {
    position: 'absolute',
    left: 0,
    right: 0,
    bottom: 0,
    flexDirection: 'row',
    alignItems: 'center',
    gap: Spacings.S,
  },
  short: { flex: 1, minWidth: 0, flexDirection: 'row', alignItems: 'center' },
  long: { position: 'absolute', top: 0, left: 0, right: 0, pointerEvents: 'none' },
  name: { flexShrink: 1, fontSize: 13, lineHeight: LINE, fontWeight: '600', color: AppColors.GRAY_FOR_TEXT_DEFAULT },
  // As wide as the name would like to be.
  ruler: { position: 'absolute', width: 2000, alignItems: 'flex-start', opacity: 0, pointerEvents: 'none' },
  touch: { position: 'absolute', top: 0, left: 0, bottom: 0 },
})
