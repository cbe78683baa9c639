/*
 * Shows a chat's photo over the whole window, starting from the place it had in the conversation.
 * The route brings the photo's address and its measured frame; usePhotoFlight turns that frame and
 * the window's size into a gesture and the animated styles. Without an address or a complete frame
 * nothing is shown.
 */
import { Modal, StyleSheet, useWindowDimensions, View } from 'react-native'
import { GestureDetector, GestureHandlerRootView } from 'react-native-gesture-handler'
import Animated from 'react-native-reanimated'
import { useSafeAreaInsets } from 'react-native-safe-area-context'

import { IconButton } from '../../common/blocks/buttons/IconButton'
import { Picture } from '../../common/blocks/pictures/Picture'
import { useAttachment } from '../../common/media/useAttachment'
import { NavigationHelpers } from '../../core/navigation/NavigationHelpers'
import type { RouteParams, ScreenProps } from '../../core/navigation/RouteParams'
import { AppColors } from '../../core/style/AppColors'
import { usePhotoFlight } from './usePhotoFlight'

const goBack = () => NavigationHelpers.pop(1)

export function ChatPhoto({ route }: ScreenProps<'ChatPhoto'>) {
  const { mediaUrl, mediaSpecs } = route.params
  // A pageX or pageY of 0 is a valid place at the window's edge, hence the comparison with null. A
  // width or height of 0 counts as missing.
  const isPlaced = mediaSpecs?.width && mediaSpecs.height && mediaSpecs.pageX != null && mediaSpecs.pageY != null
  if (!mediaUrl || !isPlaced) return null
  // A Modal has a native view tree of its own on Android, so gestures inside it need their own
  // root view.
  return (
    // The tab bar lies over all screens of the inbox but this.
    <Modal transparent statusBarTranslucent navigationBarTranslucent onRequestClose={goBack}>
      <GestureHandlerRootView style={styles.window}>
        <Photo mediaUrl={mediaUrl} mediaSpecs={mediaSpecs} />
      </GestureHandlerRootView>
    </Modal>
  )
}

function Photo({ mediaUrl, mediaSpecs }: RouteParams['ChatPhoto']) {
  const window = useWindowDimensions()
  const { top } = useSafeAreaInsets()
  const { data } = useAttachment(mediaUrl)
  // The close button calls the flight's close, while the system's back button calls goBack
  // directly, without the flight.
  const { gesture, photo, backdrop, close } = usePhotoFlight(mediaSpecs, window, goBack)
  // The plain View must stay a native view for the gesture to attach to, which collapsable={false}
  // ensures on Android. Backdrop and close button share one animated style and so change together.
  return (
    <>
      <Animated.View style={[styles.backdrop, backdrop]} />
      <GestureDetector gesture={gesture}>
        <View style={styles.window} collapsable={false}>
          <Animated.View style={[styles.photo, photo]}>
            <Picture uri={data} fit="contain" keepsDetail placeholderIcon={null} style={styles.picture} />
          </Animated.View>
        </View>
      </GestureDetector>
      <Animated.View style={[styles.close, { top }, backdrop]}>
        <IconButton icon="close-outline" size={22} color={AppColors.WHITE} label="Close photo viewer" onPress={close} />
      </Animated.View>
    </>
  )
}

const styles = StyleSheet.create({
  window: { flex: 1 },
  backdrop: { position: 'absolute', inset: 0, backgroundColor: AppColors.BLACK },
  // A browser would drag the picture itself along with the mouse.
  photo: { position: 'absolute', overflow: 'hidden', pointerEvents: 'none' },
  picture: { flex: 1, backgroundColor: 'transparent' },
  close: { position: 'absolute', right: 5 },
})
