/*
 * Draws the bar in which a message is written, with one place at its end that changes between a
 * spinner, a send button and a camera button. The text isn't kept in the component: it is read
 * from the unsent texts by thread id, and each change is written back there. Sending hands the
 * current text to onSend and leaves the field as it is; emptying it is a matter for whoever
 * changes the stored text.
 */
import { ActivityIndicator, StyleSheet, TextInput, View, type TextStyle } from 'react-native'

import { IconButton } from '../../common/blocks/buttons/IconButton'
import { useLocalizationContext } from '../../core/stores/LocalizationContext'
import type { Id } from '../../core/records'
import { AppColors } from '../../core/style/AppColors'
import { Spacings } from '../../core/style/Spacings'
import { dropChangedText } from '../messages/unanswered'
import { setUnsentText, useUnsentText } from './unsentTexts'

const MOST_LETTERS = 3000

type Props = {
  threadId: Id
  isArchived: boolean
  isSending: boolean
  onFocus: () => void
  onSend: (text: string) => void
  onAddPhoto: () => void
}

export function MessageInput({ threadId, isArchived, isSending, onFocus, onSend, onAddPhoto }: Props) {
  const { t } = useLocalizationContext()
  const text = useUnsentText(threadId)
  const write = (changed: string) => {
    // The text of this render is still the old one here, so this call gets the field before and
    // after the change.
    dropChangedText(threadId, text, changed)
    // The updater ignores the stored value: what the field now holds replaces it as a whole.
    setUnsentText(threadId, () => changed)
  }
  const placeholder = t(isArchived ? 'chat.archived' : 'chat.enter_your_message')
  // A running send wins over the text, and the text over the camera: "Hi" shows the spinner while
  // isSending is true and the arrow otherwise, and an empty field shows the camera.
  return (
    <View style={styles.bar}>
      <TextInput
        multiline
        value={text}
        onChangeText={write}
        onFocus={onFocus}
        readOnly={isArchived}
        maxLength={MOST_LETTERS}
        placeholder={placeholder}
        placeholderTextColor={AppColors.GRAY}
        aria-label={placeholder}
        style={[styles.input, growing]}
      />
      {isSending ? (
        <View style={styles.button}>
          <ActivityIndicator color={AppColors.WHITE} />
        </View>
      ) : text ? (
        <IconButton
          icon="arrow-up"
          label={t('chat.send')}
          color={AppColors.WHITE}
          onPress={() => onSend(text)}
          style={styles.button}
        />
      ) : (
        <IconButton
          icon="camera-outline"
          size={26}
          label={t('chat.add_photo')}
          color={AppColors.NAV_BAR_COLOR}
          onPress={onAddPhoto}
        />
      )}
    </View>
  )
}

/** A phone's input grows with its text by itself; a browser's has to be told. */
const growing = { fieldSizing: 'content' } as TextStyle

/**
 * One line makes the input 9 + 22 + 9 = 40 high, the same as the button, and both have a margin of
 * 2 above and below. Aligned at the bottom, the button therefore stays level with the last line as
 * the input grows to its limit of 132.
 */
const styles = StyleSheet.create({
  bar: {
    flexDirection: 'row',
    alignItems: 'flex-end',
    gap: Spacings.XS,
    paddingLeft: Spacings.M,
    paddingRight: Spacings.S,
    paddingVertical: 6,
    backgroundColor: AppColors.WHITE,
  },
  input: {
    flex: 1,
    minWidth: 0,
    minHeight: 40,
    maxHeight: 132,
    marginVertical: 2,
    paddingHorizontal: 14,
    paddingTop: 9,
    paddingBottom: 9,
    borderRadius: 20,
    // A smaller size makes some browsers zoom in on the field.
    fontSize: 16,
    lineHeight: 22,
    color: AppColors.GRAY_FOR_TEXT_DEFAULT,
    backgroundColor: AppColors.GRAY_FOR_BODY_BACKGROUND2,
    outlineWidth: 0,
    outlineStyle: 'solid',
  },
  button: {
    width: 40,
    height: 40,
    margin: 2,
    alignItems: 'center',
    justifyContent: 'center',
    borderRadius: 20,
    backgroundColor: AppColors.CALL_TO_ACTION,
  },
})
