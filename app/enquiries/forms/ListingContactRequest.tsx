/*
 * Sends an enquiry about a listing from a contact form with a message, other ways to reach the
 * lister, and the consent texts. Profile and unsent entries fill the form, and valid values go
 * through enquiryToSend to the send function of useEnquiry, which gets onSent for what follows a
 * sent enquiry. The list of enquired listings decides whether the button still works and whether
 * leftover entries are deleted.
 */
import { yupResolver } from '@hookform/resolvers/yup'
import { useEffect, useState } from 'react'
import { FormProvider, useForm } from 'react-hook-form'
import { StyleSheet, Text, View } from 'react-native'
import { useSafeAreaFrame, useSafeAreaInsets } from 'react-native-safe-area-context'

import { Button } from '../../common/blocks/buttons/Button'
import { ContactForm } from '../../common/forms/ContactForm'
import { contactOf } from '../../common/forms/contactRules'
import { contactScreen, type Writer } from '../../common/forms/contactScreen'
import { MessageField } from '../../common/forms/MessageField'
import { unsentForms } from '../../common/forms/unsentForms'
import { useUnsentForm } from '../../common/forms/useUnsentForm'
import { listing_contact_name } from '../../common/listings/listingTexts'
import { useCallingCountry } from '../../common/phone/useCallingCountry'
import { useLocalizationContext } from '../../core/stores/LocalizationContext'
import { useUserContext } from '../../core/stores/UserContext'
import type { ScreenProps } from '../../core/navigation/RouteParams'
import type { Id } from '../../core/records'
import { TextStyles } from '../../core/style/TextStyles'
import { EnquiryConsent } from './EnquiryConsent'
import { enquiryRules, enquiryToSend, type EnquiryValues } from './enquiryValues'
import { showInboxTutorialOnce } from './inboxTutorial'
import { ListerContacts } from './ListerContacts'
import { reportEnquirySent } from './reportEnquirySent'
import { useEnquiredListings } from './useEnquiredListings'
import { useEnquiry } from './useEnquiry'

export const ListingContactRequest = contactScreen(EnquiryForm)

function EnquiryForm({ route, navigation, profile }: ScreenProps<'ListingContactRequest'> & Writer) {
  const { listing, serviced_resource_name, phone_num_mandatory, fromSelectionScreen } = route.params
  // Must be the same key for useUnsentForm, the contact form and the deletion below, or entries of
  // a sent enquiry would stay behind.
  const about = `enquiry ${listing.id}`
  const { t } = useLocalizationContext()
  const frame = useSafeAreaFrame()
  const insets = useSafeAreaInsets()
  const loggedIn = useUserContext((state) => state.loggedIn)
  // Kept outside the form values, so it is neither validated nor part of the unsent entries.
  // Starting at true leaves the guest's row unticked.
  const [receive_promotions, setReceivePromotions] = useState(true)
  const closing = fromSelectionScreen ? 2 : 1
  const { unsent, closeSent } = useUnsentForm<EnquiryValues>(about, { route, navigation }, closing)
  const calling = useCallingCountry(profile?.contact_phone, unsent.calling_country)
  // Unsent entries are spread last and so win over the profile: "Bob" typed earlier replaces the
  // profile's "Ann". The empty message gives the field a string when no unsent one exists.
  // phone_num_mandatory goes to the rules here and to ContactForm below, which keeps the two in
  // agreement.
  const form = useForm<EnquiryValues>({
    mode: 'onTouched',
    defaultValues: { ...contactOf(profile, calling.phoneBody), message: '', ...unsent },
    resolver: yupResolver(enquiryRules(calling.iso2, phone_num_mandatory)),
  })
  // Only null or undefined falls back to the listing's contact name. An empty result leaves the
  // recipient block out of the head.
  const recipient = serviced_resource_name ?? listing_contact_name(listing)
  const isSent = useEnquiredListings().includes(listing.id)
  // The app may have ended before it heard that the enquiry had arrived.
  useEffect(() => {
    // Also runs when the listing joins the enquired ones while this screen is mounted, not just
    // when it opens.
    if (isSent) unsentForms.delete(about)
  }, [isSent, about])

  // Without an id the form is still closed and the enquiry reported; only the tutorial is skipped,
  // as it needs the id.
  const onSent = (id: Id | undefined) => {
    closeSent()
    reportEnquirySent()
    // The tutorial gets the frame's measures together with the top and bottom insets. Enquiries
    // with a serviced_resource_name don't show it.
    if (id && !serviced_resource_name) showInboxTutorialOnce(id, { ...frame, top: insets.top, bottom: insets.bottom })
  }
  // isFocused is passed as a function, not called here, so useEnquiry can ask for the focus at the
  // moment it matters instead of getting the answer from this render.
  const { isSending, send } = useEnquiry(listing, { isOpen: navigation.isFocused, onSent })
  // Runs only after validation. The promotions choice travels as a separate argument because it
  // isn't among the form's values.
  const submit = form.handleSubmit((values) =>
    send(enquiryToSend(listing.id, values, calling.iso2), receive_promotions),
  )

  return (
    <FormProvider {...form}>
      <ContactForm
        title={t('listing_contact_request.heading')}
        about={about}
        calling={calling}
        isSending={isSending}
        isPhoneRequired={phone_num_mandatory}
        isTopLevel={route.params.isTopLevel}
        head={
          <>
            {recipient ? (
              <View>
                <Text style={TextStyles.secondary}>{t('listing_contact_request.form.send_enquiry_to')}</Text>
                <Text style={TextStyles.title}>{recipient}</Text>
              </View>
            ) : null}
            <Text role="heading" style={[TextStyles.title, styles.heading]}>
              {t('listing_contact_request.form.contact_information')}
            </Text>
          </>
        }
        foot={
          <Button
            title={t(
              isSent ? 'singular_detail_pages.alerts.enquiry_sent' : 'listing_contact_request.form.send_enquiry',
            )}
            disabled={isSent}
            onPress={() => void submit()}
          />
        }
      >
        <MessageField />
        <ListerContacts listing={listing} isWhatsAppOffered={route.params.displayWhatsAppIfAvailable} />
        <EnquiryConsent
          isGuest={!loggedIn}
          receive_promotions={receive_promotions}
          setReceivePromotions={setReceivePromotions}
        />
      </ContactForm>
    </FormProvider>
  )
}

const styles = StyleSheet.create({ heading: { marginTop: 8 } })
