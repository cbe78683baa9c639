/*
 * Shows a lister's name and ways to get in touch: call, e-mail, WhatsApp, copying, or adding them
 * to the phone's contacts. The listing comes with the route, and the phone number is derived from
 * it and the current city. Each way appears only if the number or address it needs is there.
 * Calling and writing are each offered twice, as a button and as a row, through the same handler.
 */
import { useState } from 'react'
import { ScrollView, StyleSheet, Text, View } from 'react-native'
import { useSafeAreaInsets } from 'react-native-safe-area-context'

import { Button } from '../../common/blocks/buttons/Button'
import { Touchable } from '../../common/blocks/buttons/Touchable'
import { Icon, type IconName } from '../../common/blocks/pictures/Icon'
import { TopBar } from '../../common/blocks/screen/TopBar'
import { openLink } from '../../common/links/openLink'
import { dialLink, whatsAppLink } from '../../common/phone/phoneLinks'
import { useCityContext } from '../../core/stores/CityContext'
import { useLocalizationContext } from '../../core/stores/LocalizationContext'
import type { ScreenProps } from '../../core/navigation/RouteParams'
import { useBackHandler } from '../../core/navigation/useBackHandler'
import { AppColors } from '../../core/style/AppColors'
import { Spacings } from '../../core/style/Spacings'
import { TextStyles } from '../../core/style/TextStyles'
import { copyText } from '../../platform/clipboard'
import { openContactForm } from '../../platform/contacts'
import { ListerAvatar } from '../ListerAvatar'
import { ActionSheet, type ActionSheetContent } from './ActionSheet'
import { listerAsContact, listerPhone, listingMessage } from './listerContact'

/** What the phone can't open is at least there to be pasted. */
async function openOrCopy(link: string, text: string): Promise<void> {
  // The link and the text differ: for a call the link is what dialLink makes of the number, but
  // the bare number is what gets copied.
  if (!(await openLink(link))) await copyText(text)
}

export function ChatProfile({ route }: ScreenProps<'ChatProfile'>) {
  const { t } = useLocalizationContext()
  const { bottom } = useSafeAreaInsets()
  // The route brings only the listing, so the city that listerPhone needs comes from the store.
  const city = useCityContext((state) => state.currentCity)
  const [sheet, setSheet] = useState<ActionSheetContent | null>(null)
  useBackHandler()

  const { listing } = route.params
  const phone = listerPhone(listing.contact_phone, city)
  // Null becomes an empty string, so that one truthiness check below covers both a missing and an
  // empty address.
  const email = listing.contact_email ?? ''
  const call = () => void openOrCopy(dialLink(phone), phone)
  const write = () => void openOrCopy(`mailto:${email}`, email)
  // Unlike call and write this copies nothing when the link can't be opened.
  const openWhatsApp = () =>
    void openLink(whatsAppLink(phone, listingMessage(listing, t('chat.whatsapp_preloaded_message'))))
  // Returns a handler for one text: offerCopy(phone) only prepares it, and the long press opens
  // the sheet. The sheet's title shows what would be copied, and the sheet closes before the
  // copying begins, as the action has no keepsOpen.
  const offerCopy = (text: string) => () =>
    setSheet({
      title: text,
      actions: [{ icon: 'copy-outline', label: t('chat.profile.copy'), onPress: () => void copyText(text) }],
    })

  // With neither number nor address just the picture and name remain, without the button that adds
  // a contact. A failure of the contact form is swallowed, so that it doesn't surface as an
  // unhandled rejection. The bottom padding adds the tab bar's height and the safe area, so the
  // last button can be scrolled clear of them.
  return (
    <View style={styles.screen}>
      <TopBar title={t('chat.profile.heading')} />
      <ScrollView contentContainerStyle={[styles.content, { paddingBottom: Spacings.TAB_BAR + bottom + Spacings.L }]}>
        <ListerAvatar contactName={listing.contact_name} size={80} />
        <Text style={styles.name}>{listing.contact_name}</Text>
        {phone || email ? (
          <>
            <View style={styles.actions}>
              {phone ? <Action icon="call-outline" label={t('chat.profile.call')} onPress={call} /> : null}
              {email ? <Action icon="mail-outline" label={t('chat.profile.message')} onPress={write} /> : null}
              {phone ? <Action icon="logo-whatsapp" label={t('chat.profile.whatsapp')} onPress={openWhatsApp} /> : null}
            </View>
            <View style={styles.facts}>
              {phone ? (
                <Fact label={t('chat.profile.telephone')} value={phone} onPress={call} onLongPress={offerCopy(phone)} />
              ) : null}
              {email ? (
                <Fact label={t('chat.profile.email')} value={email} onPress={write} onLongPress={offerCopy(email)} />
              ) : null}
            </View>
            <Button
              kind="outlined"
              icon="person-add-outline"
              title={t('chat.profile.add')}
              onPress={() => void openContactForm(listerAsContact(listing, phone)).catch(() => {})}
              style={styles.add}
            />
          </>
        ) : null}
      </ScrollView>
      <ActionSheet content={sheet} onClose={() => setSheet(null)} />
    </View>
  )
}

/**
 * Each button takes an equal share of the row: three if there are a number and an address, two
 * with only a number, and the full width with only an address.
 */
const Action = ({ icon, label, onPress }: { icon: IconName; label: string; onPress: () => void }) => (
  <Touchable onPress={onPress} style={styles.action}>
    <Icon name={icon} size={24} color={AppColors.NAV_BAR_COLOR} />
    <Text style={styles.actionLabel}>{label}</Text>
  </Touchable>
)

type FactProps = { label: string; value: string; onPress: () => void; onLongPress: () => void }

/**
 * A press acts on the value as the button above does; a long press is the way to copy it.
 */
const Fact = ({ label, value, onPress, onLongPress }: FactProps) => (
  <Touchable onPress={onPress} onLongPress={onLongPress} style={styles.fact}>
    <Text style={TextStyles.caption}>{label}</Text>
    <Text style={styles.value}>{value}</Text>
  </Touchable>
)

/**
 * Buttons and rows have a minHeight and no fixed height, so they can grow with larger text. The
 * content is centred, so whatever is to span the full width needs alignSelf: 'stretch'.
 */
const styles = StyleSheet.create({
  screen: { flex: 1, backgroundColor: AppColors.WHITE },
  content: { alignItems: 'center', paddingTop: Spacings.XL, paddingHorizontal: Spacings.L },
  name: { ...TextStyles.title, marginTop: Spacings.M, textAlign: 'center' },
  actions: { alignSelf: 'stretch', flexDirection: 'row', gap: Spacings.S, marginTop: Spacings.XL },
  action: {
    flex: 1,
    minHeight: 68,
    alignItems: 'center',
    justifyContent: 'center',
    gap: Spacings.XS,
    borderRadius: Spacings.CORNER,
    backgroundColor: '#F1F4F8',
  },
  actionLabel: { ...TextStyles.caption, fontWeight: '500', color: AppColors.NAV_BAR_COLOR },
  facts: { alignSelf: 'stretch', marginTop: Spacings.L },
  fact: {
    minHeight: 64,
    justifyContent: 'center',
    borderBottomWidth: StyleSheet.hairlineWidth,
    borderBottomColor: AppColors.GRAY_FOR_BORDER,
  },
  value: { ...TextStyles.body, color: AppColors.HYPERLINK_BLUE },
  add: { alignSelf: 'stretch', marginTop: Spacings.XL },
})
