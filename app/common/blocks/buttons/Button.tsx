/*
 * Draws a titled button in one of four looks and passes its taps on through Touchable to
 * Pressable, which drops the stray ones. Its content is built in two states: the current one, and
 * one with a spinner that Pressable swaps in by itself while a page is on its way. The caller's
 * isBusy gives that same look from outside.
 */
import { ActivityIndicator, type StyleProp, StyleSheet, Text, View, type ViewStyle } from 'react-native'

import { AppColors } from '../../../core/style/AppColors'
import { Spacings } from '../../../core/style/Spacings'
import { TextStyles } from '../../../core/style/TextStyles'
import { Icon, type IconName } from '../pictures/Icon'
import { FittingText } from '../texts/FittingText'
import { Touchable } from './Touchable'

export type ButtonKind = 'main' | 'outlined' | 'plain' | 'danger'

type Props = {
  title: string
  onPress: () => void
  kind?: ButtonKind
  icon?: IconName
  /** Shows a spinner and takes no taps. */
  isBusy?: boolean
  disabled?: boolean
  /** For a bar: a title that is too long gets smaller in place of taking a second line. */
  isOneLine?: boolean
  style?: StyleProp<ViewStyle>
}

/**
 * Colours the icon and the spinner as well as the title. The styles need an entry of the same name
 * for each kind.
 */
const LABEL_COLORS: Record<ButtonKind, string> = {
  main: AppColors.WHITE,
  outlined: AppColors.CALL_TO_ACTION,
  plain: AppColors.HYPERLINK_BLUE,
  danger: AppColors.WHITE,
}

export function Button({
  title,
  onPress,
  kind = 'main',
  icon,
  isBusy = false,
  disabled = false,
  isOneLine = false,
  style,
}: Props) {
  const Title = isOneLine ? FittingText : Text
  const color = LABEL_COLORS[kind]
  // The title is hidden by opacity and stays in the layout, so the button keeps its size while the
  // spinner lies over it.
  const content = (showsSpinner: boolean) => (
    <>
      <View style={[styles.content, showsSpinner && styles.hidden]}>
        {icon ? <Icon name={icon} size={20} color={color} /> : null}
        <Title style={[styles.title, { color }]}>{title}</Title>
      </View>
      {showsSpinner ? <ActivityIndicator style={styles.spinner} color={color} /> : null}
    </>
  )
  // Being busy blocks taps at full opacity; only disabled fades the button. The caller's style
  // comes last and wins over both.
  return (
    <Touchable
      aria-busy={isBusy}
      disabled={disabled || isBusy}
      onPress={onPress}
      busyChildren={content(true)}
      style={[styles.button, styles[kind], disabled && styles.disabled, style]}
    >
      {content(isBusy)}
    </Touchable>
  )
}

const styles = StyleSheet.create({
  button: {
    minHeight: 48,
    paddingHorizontal: Spacings.L,
    paddingVertical: Spacings.S,
    alignItems: 'center',
    justifyContent: 'center',
    borderRadius: Spacings.CORNER,
  },
  main: { backgroundColor: AppColors.CALL_TO_ACTION },
  outlined: { borderWidth: 1, borderColor: AppColors.CALL_TO_ACTION, backgroundColor: AppColors.WHITE },
  plain: {},
  danger: { backgroundColor: AppColors.CAUTION_RED },
  disabled: { opacity: 0.4 },
  content: { maxWidth: '100%', flexDirection: 'row', alignItems: 'center', gap: Spacings.S },
  hidden: { opacity: 0 },
  title: { ...TextStyles.title, flexShrink: 1, textAlign: 'center' },
  spinner: { position: 'absolute' },
})
