/*
 * Shows a message's text with its links and phone numbers open to taps. The text is cut into parts
 * with the help of the current city's country; plain parts stay strings inside one Text, so that
 * everything wraps as a single paragraph. A link opens at once, while a phone number first brings
 * up a sheet with the choice to call or to text.
 */
import { StyleSheet, Text } from 'react-native'

import { PressableText } from '../../common/blocks/buttons/PressableText'
import { openLink } from '../../common/links/openLink'
import { CountryCallingCodeHelpers } from '../../common/phone/CountryCallingCodeHelpers'
import { dialLink, smsLink } from '../../common/phone/phoneLinks'
import { useCityContext } from '../../core/stores/CityContext'
import { t } from '../../core/i18n'
import { AppColors } from '../../core/style/AppColors'
import { TextStyles } from '../../core/style/TextStyles'
import { type ActionSheetContent, cancelAction } from './ActionSheet'
import { textParts } from './textParts'

/** Keeps the end of the last line free, where the time stands. */
const ROOM_FOR_TIME = ` ${'\u00A0'.repeat(8)}`

type Props = { text: string; openSheet: (content: ActionSheetContent) => void }

export function MessageText({ text, openSheet }: Props) {
  const city = useCityContext((state) => state.currentCity)
  const offerCall = (phone: string) =>
    openSheet({
      title: phone,
      actions: [
        {
          icon: 'call-outline',
          label: t('chat.option_titles.message_text.call'),
          onPress: () => void openLink(dialLink(phone)),
        },
        {
          icon: 'chatbox-ellipses-outline',
          label: t('chat.option_titles.message_text.text'),
          onPress: () => void openLink(smsLink(phone)),
        },
        cancelAction(),
      ],
    })
  // The filler after the parts is a normal space and eight non-breaking ones. The line can break
  // before the eight but not within them, so if they don't fit they move down together and open a
  // new line for the time.
  return (
    <Text style={styles.text}>
      {textParts(text, CountryCallingCodeHelpers.getCountryCodeIdentifier(city)).map((part, index) => {
        const { link, phone } = part
        // A plain part needs no element and so no key. In the others the phone is asked for first,
        // so a part with both a phone and a link offers the call.
        if (!link && !phone) return part.text
        return (
          <PressableText
            key={index}
            role="link"
            style={styles.link}
            onPress={() => (phone ? offerCall(phone) : void openLink(link))}
          >
            {part.text}
          </PressableText>
        )
      })}
      {ROOM_FOR_TIME}
    </Text>
  )
}

const styles = StyleSheet.create({
  text: { ...TextStyles.body, fontSize: 16 },
  link: { color: AppColors.HYPERLINK_BLUE, textDecorationLine: 'underline' },
})
