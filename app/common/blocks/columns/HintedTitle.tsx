/*
 * Shows a label with a help sign, and on a tap a small bubble with the hint just below it. The tap
 * measures where the label stands in the window, and that position both opens the bubble and
 * places it. Any tap on the layer over the whole window clears the position and so closes it.
 */
import { useRef, useState } from 'react'
import { Modal, StyleSheet, Text, View } from 'react-native'

import { AppColors } from '../../../core/style/AppColors'
import { Spacings } from '../../../core/style/Spacings'
import { TextStyles } from '../../../core/style/TextStyles'
import { Pressable } from '../buttons/Pressable'
import { Touchable } from '../buttons/Touchable'
import { Icon } from '../pictures/Icon'

type Props = { label: string; hint: string }

/** A label that explains itself when tapped, until the next tap anywhere. */
export function HintedTitle({ label, hint }: Props) {
  // Measured natively, which is why the view below must not be collapsed out of the native tree.
  const place = useRef<View>(null)
  const [position, setPosition] = useState<{ left: number; top: number }>()
  const close = () => setPosition(undefined)
  // The position arrives in a callback, so the bubble opens a little after the tap. A label at y
  // 100 with a height of 16 puts it at 116 plus the gap.
  const open = () =>
    place.current?.measureInWindow((x, y, _, height) => setPosition({ left: x, top: y + height + Spacings.XS }))
  return (
    <View ref={place} collapsable={false}>
      <Touchable aria-label={`${label.replaceAll('\n', ' ')}: ${hint}`} onPress={open}>
        <Text style={TextStyles.note}>
          {label} <Icon name="help-circle-outline" size={13} color={AppColors.LABEL_GRAY} />
        </Text>
      </Touchable>
      {position ? (
        // Over the phone's bars, too, as the label was measured from the window's very top.
        <Modal transparent statusBarTranslucent navigationBarTranslucent animationType="fade" onRequestClose={close}>
          <Pressable onPress={close} style={StyleSheet.absoluteFill}>
            <Text numberOfLines={2} style={[styles.hint, position]}>
              {hint}
            </Text>
          </Pressable>
        </Modal>
      ) : null}
    </View>
  )
}

const styles = StyleSheet.create({
  hint: {
    ...TextStyles.caption,
    position: 'absolute',
    maxWidth: 150,
    fontSize: 12,
    lineHeight: 16,
    paddingHorizontal: Spacings.S,
    paddingVertical: 6,
    borderRadius: Spacings.CORNER_SMALL,
    color: AppColors.WHITE,
    backgroundColor: AppColors.NAV_BAR_COLOR,
  },
})
