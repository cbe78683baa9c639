/*
 * Offers WhatsApp and phone calls to a listing's lister. Depending on the listing and
 * isWhatsAppOffered it renders nothing, a single phone line, or a WhatsApp button with the call
 * buttons beside it. Links come from dialLink or whatsAppLink and are opened by openLink.
 */
import { useState } from 'react'
import { StyleSheet, Text, View } from 'react-native'

import { Button } from '../../common/blocks/buttons/Button'
import { PressableText } from '../../common/blocks/buttons/PressableText'
import { openLink } from '../../common/links/openLink'
import { dialLink, whatsAppLink } from '../../common/phone/phoneLinks'
import { useLocalizationContext } from '../../core/stores/LocalizationContext'
import type { Listing } from '../../core/records'
import { Spacings } from '../../core/style/Spacings'
import { TextStyles } from '../../core/style/TextStyles'

type Props = { listing: Listing; isWhatsAppOffered?: boolean }

/** Other ways to the lister than the form. */
export function ListerContacts({ listing, isWhatsAppOffered }: Props) {
  const { contact_phone, contact_phone_2, whatsapp_contact_phone, is_contact_info_preferred_hidden } = listing
  const { t } = useLocalizationContext()
  // Comes before the other cases so that a lister who prefers hidden contact info has WhatsApp
  // withheld too, even where it is offered.
  if (is_contact_info_preferred_hidden) return null
  // Both the offer and a WhatsApp number are needed for the columns. Otherwise only contact_phone
  // counts, and without it nothing is shown.
  if (!isWhatsAppOffered || !whatsapp_contact_phone) return contact_phone ? <PhoneLine phone={contact_phone} /> : null
  // Drops missing numbers, so the call column is left out when none remain. A truthiness filter
  // doesn't narrow the element type, hence the cast.
  const phones = [contact_phone, contact_phone_2].filter((phone) => !!phone) as string[]
  return (
    <View style={styles.columns}>
      <View style={styles.column}>
        <Button
          title="WhatsApp"
          icon="logo-whatsapp"
          onPress={() => void openLink(whatsAppLink(whatsapp_contact_phone))}
          style={styles.whatsApp}
        />
      </View>
      {phones.length ? (
        <View style={styles.column}>
          {phones.map((contact_number) => (
            <Button
              key={contact_number}
              kind="outlined"
              title={t('listing_contact_request.call', { contact_number })}
              onPress={() => void openLink(dialLink(contact_number))}
            />
          ))}
        </View>
      ) : null}
    </View>
  )
}

function PhoneLine({ phone }: { phone: string }) {
  const { t } = useLocalizationContext()
  // The first tap only reveals the number, and the next one dials it. A newly mounted line starts
  // hidden again.
  const [isRevealed, setIsRevealed] = useState(false)
  // The whole line takes the tap, as a word alone is hard to hit.
  return isRevealed ? (
    <PressableText role="link" style={styles.line} onPress={() => void openLink(dialLink(phone))}>
      <Text style={TextStyles.link}>{phone}</Text>
      {t('listing_contact_request.inform_lister')}
    </PressableText>
  ) : (
    <PressableText role="button" style={styles.line} onPress={() => setIsRevealed(true)}>
      {t('listing_contact_request.contact_via')}
      <Text style={TextStyles.link}>{t('listing_contact_request.phone')}</Text>
    </PressableText>
  )
}

/**
 * The padding of `line` splits what TOUCH_TARGET has beyond 22 between top and bottom, so content
 * 22 high fills the target exactly. A target of 44 would give 11 on each side.
 */
const styles = StyleSheet.create({
  columns: { flexDirection: 'row', alignItems: 'flex-start', gap: Spacings.M },
  column: { flex: 1, gap: Spacings.S },
  line: { ...TextStyles.body, paddingVertical: (Spacings.TOUCH_TARGET - 22) / 2 },
  whatsApp: { backgroundColor: '#25D366' },
})
