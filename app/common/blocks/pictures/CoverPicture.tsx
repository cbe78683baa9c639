/*
 * Lays a picture of a given height behind a screen's top, out of the layout's flow, and blends its
 * lower edge into white.
 */
import { Image } from 'expo-image'
import { LinearGradient } from 'expo-linear-gradient'
import { StyleSheet, View, type ViewStyle } from 'react-native'
import Animated, { type AnimatedStyle } from 'react-native-reanimated'

/**
 * The last stop lies at 0.7779 of this, about 47 of the 60 points, so the lowest 13 are plain
 * white.
 */
const FADE_HEIGHT = 60

/**
 * The animated style reaches the picture alone; the fade stays still at the bottom.
 */
type Props = { height: number; pictureStyle?: AnimatedStyle<ViewStyle> }

/** The city at dusk, fading into the white page below it. */
export const CoverPicture = ({ height, pictureStyle }: Props) => (
  <View style={[styles.cover, { height }]} aria-hidden>
    <Animated.View style={[styles.picture, pictureStyle]}>
      <Image source={require('../../../assets/images/launchpad_cover.svg')} contentFit="cover" style={styles.picture} />
    </Animated.View>
    <LinearGradient
      colors={['#FFFFFF00', '#FFFFFF66', '#FFFFFF']}
      locations={[0, 0.4529, 0.7779]}
      style={styles.fade}
    />
  </View>
)

const styles = StyleSheet.create({
  cover: { position: 'absolute', top: 0, left: 0, right: 0 },
  picture: { position: 'absolute', inset: 0 },
  fade: { position: 'absolute', left: 0, right: 0, bottom: 0, height: FADE_HEIGHT },
})
