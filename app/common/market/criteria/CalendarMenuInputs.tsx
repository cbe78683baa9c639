/*
 * Shows two text fields for the ends of the draft range and the errors found in them. Neither
 * field keeps a text of its own: typing goes through withTyped into the shared draft, leaving a
 * field goes through withFieldLeft, and the new text comes back as a prop. A press on the empty
 * area around the fields closes the keyboard.
 */
import { type Dispatch, type SetStateAction, useRef } from 'react'
import { Keyboard, StyleSheet, Text, type TextInput, View } from 'react-native'

import { useLocalizationContext } from '../../../core/stores/LocalizationContext'
import { AppColors } from '../../../core/style/AppColors'
import { Spacings } from '../../../core/style/Spacings'
import { TextStyles } from '../../../core/style/TextStyles'
import { caretToEnd } from '../../../platform/caret'
import { Pressable } from '../../blocks/buttons/Pressable'
import { TextField } from '../../blocks/fields/TextField'
import { type RangeDraft, rangeError, type RangeSide, withFieldLeft, withTyped } from './monthRange'

type Props = { draft: RangeDraft; setDraft: Dispatch<SetStateAction<RangeDraft>> }

/** The two ends of the range, to be typed. */
export function CalendarMenuInputs({ draft, setDraft }: Props) {
  const { t } = useLocalizationContext()
  // The set merges equal errors, so when both ends have the same one its message appears once and
  // the keys below stay distinct. An end without an error gives undefined, which renders as
  // nothing.
  const errors = [...new Set([rangeError(draft, 'start_date'), rangeError(draft, 'end_date')])]
  return (
    <View style={styles.area}>
      <Pressable aria-hidden tabIndex={-1} onPress={Keyboard.dismiss} style={StyleSheet.absoluteFill} />
      <View style={styles.row}>
        <MonthField label={t('filters.calendar_menu.from')} side="start_date" draft={draft} setDraft={setDraft} />
        <MonthField label={t('filters.calendar_menu.to')} side="end_date" draft={draft} setDraft={setDraft} />
      </View>
      {errors.map((error) =>
        error ? (
          <Text key={error} role="alert" style={styles.error}>
            {t(`transactions.${error}`)}
          </Text>
        ) : null,
      )}
    </View>
  )
}

function MonthField({ label, side, draft, setDraft }: Props & { label: string; side: RangeSide }) {
  // Needed only for the caret, which is moved behind the last character on focus.
  const field = useRef<TextInput>(null)
  // Both updates of the draft take the present one as their argument, so a change and a blur that
  // come close together don't overwrite each other.
  const text = draft.texts[side]
  return (
    <TextField
      ref={field}
      label={label}
      value={text}
      placeholder="MM/YYYY"
      maxLength={7}
      inputMode="numeric"
      error={rangeError(draft, side) !== undefined}
      onChangeText={(typed) => setDraft((present) => withTyped(present, side, typed))}
      onFocus={() => caretToEnd(field.current, text.length)}
      onBlur={() => setDraft((present) => withFieldLeft(present, side))}
      style={styles.field}
    />
  )
}

const styles = StyleSheet.create({
  area: {
    gap: Spacings.S,
    padding: Spacings.L,
    paddingTop: Spacings.M,
    borderBottomWidth: StyleSheet.hairlineWidth,
    borderBottomColor: AppColors.GRAY_FOR_BORDER,
  },
  row: { flexDirection: 'row', gap: Spacings.L },
  field: { flex: 1 },
  error: { ...TextStyles.caption, color: AppColors.CAUTION_RED },
})
