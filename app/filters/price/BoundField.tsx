import { type RefObject, useState } from 'react'
import { StyleSheet, Text, TextInput, useWindowDimensions } from 'react-native'

import { Pressable } from '../../common/blocks/buttons/Pressable'
import { textWidth } from '../../common/blocks/texts/textWidth'
import { NumberFormat } from '../../common/format/NumberFormat'
import { AppColors } from '../../core/style/AppColors'
import { Spacings } from '../../core/style/Spacings'
import { caretToEnd, keepCaret } from '../../platform/caret'
import { hasNumberEnd, typedNumber } from './typedNumber'

type Props = {
  ref: RefObject<TextInput | null>
  name: string
  value: number | null
  isFocused: boolean
  /** The longest number that can be typed, counting its thousands separators. */
  limit: number
  onType: (value: number | null) => void
  onFocus: () => void
  onBlur: () => void
  /** What the field shows while it isn't being edited; the number with its separators when left out. */
  shownText?: (value: number) => string
  prefix?: string
  suffix?: string
  align?: 'left' | 'right'
  borderColor: string
}

/** One end of a range: a whole number with its unit, or the end's name while it is open. */
export function BoundField({
  ref,
  name,
  value,
  isFocused,
  limit,
  onType,
  onFocus,
  onBlur,
  shownText = NumberFormat.number_to_delimited,
  prefix,
  suffix,
  align = 'left',
  borderColor,
}: Props) {
  /** A text that is more than one whole number, as it was typed. */
  const [draft, setDraft] = useState<string | null>(null)
  const editedText = value === null ? '' : NumberFormat.number_to_delimited(value)
  const isOpen = value === null && !isFocused
  const fieldText = isFocused || value === null ? (draft ?? editedText) : shownText(value)
  const [width, setWidth] = useState(Infinity)
  const { fontScale } = useWindowDimensions()
  // A field would hide the end of a long number.
  const room = (width - AROUND_TEXT) / fontScale
  const shown = isOpen ? name : [prefix, fieldText, suffix].filter(Boolean).join('')
  const size = { fontSize: Math.min(TEXT_SIZE, room / textWidth(`${shown}0`, 1)) }
  return (
    <Pressable
      accessible={false}
      tabIndex={-1}
      onPress={() => ref.current?.focus()}
      onLayout={({ nativeEvent }) => setWidth(nativeEvent.layout.width)}
      style={[styles.box, { borderColor }]}
    >
      {prefix && !isOpen ? <Text style={[styles.unit, size]}>{prefix}</Text> : null}
      <TextInput
        ref={ref}
        aria-label={name}
        inputMode="numeric"
        returnKeyType="done"
        placeholder={isOpen ? name : undefined}
        placeholderTextColor={AppColors.GRAY_FOR_TEXT_LIGHT}
        value={fieldText}
        onChangeText={(text) => {
          const isDraft = hasNumberEnd(text)
          setDraft(isDraft ? text : null)
          if (!isDraft) keepCaret(ref.current)
          onType(typedNumber(text, value, limit))
        }}
        onFocus={() => {
          caretToEnd(ref.current, editedText.length)
          onFocus()
        }}
        onBlur={() => {
          setDraft(null)
          onBlur()
        }}
        style={[styles.input, { textAlign: isOpen ? 'left' : align }, size]}
      />
      {suffix && !isOpen ? <Text style={[styles.unit, size]}>{suffix}</Text> : null}
    </Pressable>
  )
}

// A smaller size makes some browsers zoom in on the field.
const TEXT_SIZE = 16
/** The box's edges, and the gap between a number and its unit. */
const AROUND_TEXT = 2 * (Spacings.M + 1) + Spacings.XS

const styles = StyleSheet.create({
  box: {
    flex: 1,
    height: Spacings.TOUCH_TARGET,
    flexDirection: 'row',
    alignItems: 'center',
    gap: Spacings.XS,
    paddingHorizontal: Spacings.M,
    borderWidth: 1,
    borderRadius: Spacings.CORNER_SMALL,
    backgroundColor: AppColors.WHITE,
  },
  unit: { color: AppColors.LABEL_GRAY },
  input: {
    flex: 1,
    minWidth: 0,
    alignSelf: 'stretch',
    padding: 0,
    color: AppColors.GRAY_FOR_TEXT_DEFAULT,
    outlineWidth: 0,
    outlineStyle: 'solid',
  },
})
