/*
 * Draws the app's text input in a bordered box, with an optional label above, an error below and
 * slots at both sides. Props it doesn't use itself pass on to the `TextInput`. While the field is
 * empty and has one line, the placeholder is drawn twice: transparent in the input, and visibly as
 * a text over it that can shrink to fit. Focus and the revealing of a password are the only state
 * kept here; the text belongs to the caller.
 */
import { type ReactNode, type Ref, useState } from 'react'
import {
  type StyleProp,
  StyleSheet,
  Text,
  TextInput,
  type TextInputProps,
  type TextStyle,
  View,
  type ViewStyle,
} from 'react-native'

import { AppColors } from '../../../core/style/AppColors'
import { Spacings } from '../../../core/style/Spacings'
import { TextStyles } from '../../../core/style/TextStyles'
import { IconButton } from '../buttons/IconButton'
import { FittingText } from '../texts/FittingText'

/** Of enlarged text; beyond it, two lines of a hint wouldn't fit into the field. */
const MOST_HINT_SCALE = 1.15

type Props = Omit<TextInputProps, 'style'> & {
  ref?: Ref<TextInput>
  /** Above the field; also its accessible name. */
  label?: string
  /** True where the words for it stand elsewhere. */
  error?: string | boolean | null
  /**
   * Drawn inside the border, before the text.
   */
  left?: ReactNode
  /**
   * Drawn inside the border at the far end, after the eye button if there is one.
   */
  right?: ReactNode
  style?: StyleProp<ViewStyle>
  /**
   * Goes to the typed text and to the drawn hint, so that both keep the same size and place.
   */
  textStyle?: StyleProp<TextStyle>
}

export function TextField({
  ref,
  label,
  error,
  left,
  right,
  style,
  textStyle,
  secureTextEntry,
  multiline,
  onFocus,
  onBlur,
  ...input
}: Props) {
  // Needed only for the colour of the border. `styles.wrong` comes after `styles.focused`, so a
  // field with an error stays red while it has the focus.
  const [isFocused, setIsFocused] = useState(false)
  // Matters only with `secureTextEntry`: the text is masked while that is set and this is false.
  const [isRevealed, setIsRevealed] = useState(false)
  // The system's own hint can't get smaller where it doesn't fit.
  const ownHint = multiline || input.value ? undefined : input.placeholder
  // A message as `error` gives a red border and a line of text, `true` the border alone, and an
  // empty string, null or undefined neither.
  return (
    <View style={[styles.field, style]}>
      {label ? <Text style={styles.label}>{label}</Text> : null}
      <View style={[styles.box, multiline && styles.tallBox, isFocused && styles.focused, error ? styles.wrong : null]}>
        {left}
        <View style={styles.entry}>
          <TextInput
            ref={ref}
            aria-label={label ?? input.placeholder}
            aria-invalid={Boolean(error)}
            placeholderTextColor={ownHint ? AppColors.TRANSPARENT : AppColors.GRAY_FOR_TEXT_LIGHT}
            multiline={multiline}
            secureTextEntry={secureTextEntry && !isRevealed}
            {...input}
            style={[styles.text, styles.input, multiline && styles.tallInput, textStyle]}
            onFocus={(event) => {
              // `onFocus` and `onBlur` are taken out of the passed props, as the input needs its
              // handlers for the border. Each therefore has to call the caller's one; without
              // that, a form would not hear of the blur.
              setIsFocused(true)
              onFocus?.(event)
            }}
            onBlur={(event) => {
              setIsFocused(false)
              onBlur?.(event)
            }}
          />
          {ownHint ? (
            <View aria-hidden style={styles.hint}>
              <FittingText
                numberOfLines={2}
                maxFontSizeMultiplier={MOST_HINT_SCALE}
                style={[styles.text, textStyle, styles.hintText]}
              >
                {ownHint}
              </FittingText>
            </View>
          ) : null}
        </View>
        {secureTextEntry ? (
          <IconButton
            icon={isRevealed ? 'eye-off-outline' : 'eye-outline'}
            label={label ?? input.placeholder ?? ''}
            color={AppColors.LABEL_GRAY}
            onPress={() => setIsRevealed(!isRevealed)}
          />
        ) : null}
        {right}
      </View>
      {typeof error === 'string' && error ? (
        <Text role="alert" style={styles.error}>
          {error}
        </Text>
      ) : null}
    </View>
  )
}

/**
 * `hint` covers the input but lets touches through, so a tap on it still focuses the field.
 * `input` drops the browser's outline, since the box shows the focus by its border. `minWidth: 0`
 * lets the entry get narrower than its content, which leaves room for what stands beside it.
 */
const styles = StyleSheet.create({
  field: { gap: 6 },
  label: { ...TextStyles.caption, fontWeight: '500', color: AppColors.ENQUIRIES_GRAY },
  box: {
    minHeight: 48,
    flexDirection: 'row',
    alignItems: 'center',
    borderWidth: 1,
    borderRadius: Spacings.CORNER,
    borderColor: AppColors.GRAY_FOR_BORDER,
    backgroundColor: AppColors.WHITE,
  },
  tallBox: { alignItems: 'flex-start' },
  focused: { borderColor: AppColors.DOMIVERA_BLUE },
  wrong: { borderColor: AppColors.CAUTION_RED },
  entry: { flex: 1, minWidth: 0, alignSelf: 'stretch' },
  text: {
    paddingHorizontal: Spacings.M,
    // A smaller size makes some browsers zoom in on the field.
    fontSize: 16,
    color: AppColors.GRAY_FOR_TEXT_DEFAULT,
  },
  input: { flexGrow: 1, outlineWidth: 0, outlineStyle: 'solid' },
  hint: { position: 'absolute', inset: 0, justifyContent: 'center', pointerEvents: 'none' },
  hintText: { color: AppColors.GRAY_FOR_TEXT_LIGHT },
  tallInput: { minHeight: 110, paddingVertical: Spacings.M, textAlignVertical: 'top' },
  error: { ...TextStyles.caption, color: AppColors.CAUTION_RED },
})
