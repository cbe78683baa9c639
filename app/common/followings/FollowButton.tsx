/*
 * Draws a button that says whether something is followed and turns that round on a press. It holds
 * no state of its own: `useFollowing` supplies both the present state, which picks label and
 * colours, and the `toggle` that a press runs. Texts and styles given by the caller take the place
 * of the defaults or are laid over them.
 */
import { type StyleProp, StyleSheet, type TextStyle, type ViewStyle } from 'react-native'

import { useLocalizationContext } from '../../core/stores/LocalizationContext'
import { AppColors } from '../../core/style/AppColors'
import { Spacings } from '../../core/style/Spacings'
import { TextSizes } from '../../core/style/TextSizes'
import { Touchable } from '../blocks/buttons/Touchable'
import { FittingText } from '../blocks/texts/FittingText'
import type { Followable } from './Followable'
import { useFollowing } from './useFollowing'

export type FollowButtonLook = {
  follow_button_style?: StyleProp<ViewStyle>
  follow_text_style?: StyleProp<TextStyle>
  custom_follow_text?: string
  custom_following_text?: string
  /** Told what a tap asks for, before it is done. */
  onAsk?: (isFollowing: boolean) => void
  /** Has whoever is signed out sign in rather than up. */
  show_sign_in?: boolean
}

export function FollowButton({
  place,
  follow_button_style,
  follow_text_style,
  custom_follow_text,
  custom_following_text,
  onAsk,
  show_sign_in,
}: FollowButtonLook & { place: Followable }) {
  const { t } = useLocalizationContext()
  const { isFollowed, toggle } = useFollowing(place, { show_sign_in })
  const label = isFollowed
    ? (custom_following_text ?? t('singular_detail_pages.commons.following'))
    : (custom_follow_text ?? t('singular_detail_pages.commons.follow'))
  // `onAsk` hears the opposite of what is drawn, so a press on a followed place gives it false. It
  // comes before `toggle`, and its result isn't looked at, so it can't hold the toggle back.
  const press = () => {
    onAsk?.(!isFollowed)
    toggle()
  }
  // The button is lower than a comfortable touch target, so half of the missing height is added
  // around it: a target of 44 would give (44 - 32) / 2 = 6.
  return (
    <Touchable
      aria-label={`${label} ${place.name}`}
      hitSlop={(Spacings.TOUCH_TARGET - HEIGHT) / 2}
      onPress={press}
      style={[styles.button, isFollowed && styles.followed, follow_button_style]}
    >
      <FittingText style={[styles.label, isFollowed && styles.followedLabel, follow_text_style]}>{label}</FittingText>
    </Touchable>
  )
}

/**
 * Used for both the drawn height and the touch area, which have to change together.
 */
const HEIGHT = 32

const styles = StyleSheet.create({
  button: {
    minHeight: HEIGHT,
    paddingHorizontal: Spacings.M,
    alignItems: 'center',
    justifyContent: 'center',
    borderWidth: 1,
    borderRadius: Spacings.CORNER_SMALL,
    borderColor: AppColors.CALL_TO_ACTION,
  },
  followed: { borderColor: AppColors.GRAY_FOR_SHADOW_LIGHT, backgroundColor: '#f7f7f7' },
  label: { fontSize: TextSizes.SMALL, lineHeight: 18, fontWeight: '600', color: AppColors.CALL_TO_ACTION },
  followedLabel: { color: '#AEAEAE' },
})
