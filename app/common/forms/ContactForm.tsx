/*
 * Draws the name, email and phone fields with slots for the caller's own content, and stores what
 * is typed as it changes. The values live in the surrounding react-hook-form context, the calling
 * country in the caller's `calling` object. Each reported change goes to `unsentForms` under
 * `about` and to `typedContact`, from where a later form can start. Validation and sending are
 * left to the caller, who reports the latter through `isSending`.
 */
import { type ReactNode, useEffect, useState } from 'react'
import { useFormContext } from 'react-hook-form'
import { ScrollView, StyleSheet, View } from 'react-native'
import { useSafeAreaInsets } from 'react-native-safe-area-context'

import { useLocalizationContext } from '../../core/stores/LocalizationContext'
import { useBackHandler } from '../../core/navigation/useBackHandler'
import { AppColors } from '../../core/style/AppColors'
import { Spacings } from '../../core/style/Spacings'
import { FormField } from '../blocks/fields/FormField'
import { TopBar } from '../blocks/screen/TopBar'
import { BusyLayer } from '../blocks/states/BusyLayer'
import { CountryCallingCodePicker } from '../phone/CountryCallingCodePicker'
import { PhoneFormField } from '../phone/PhoneFormField'
import type { useCallingCountry } from '../phone/useCallingCountry'
import type { ContactValues } from './contactRules'
import { typedContact } from './typedContact'
import { unsentForms } from './unsentForms'

type Props = {
  title: string
  /** What the whole form holds is kept under this name among the `unsentForms`. */
  about: string
  /**
   * Held by the caller: it supplies the dial code and country shown here and takes the country
   * that is picked.
   */
  calling: ReturnType<typeof useCallingCountry>
  /** Above the contact fields. */
  head?: ReactNode
  /** Below them. */
  children?: ReactNode
  /** Stays in sight below the form: its button. */
  foot: ReactNode
  isSending: boolean
  /**
   * Changes the phone's placeholder only; `contactRules` needs its own flag to enforce it.
   */
  isPhoneRequired?: boolean
  /** In place of whether a field is required. */
  placeholders?: { name: string; email: string; phone: string }
  /** Fields that can be read only. */
  fixed?: { name?: boolean; email?: boolean }
  /**
   * Adds the bottom safe-area inset to the padding of the foot.
   */
  isTopLevel?: boolean
}

/** A screen with a form that asks who writes. It stands in the form's `FormProvider`. */
export function ContactForm({ title, about, calling, head, children, foot, isSending, ...options }: Props) {
  const { isPhoneRequired, placeholders, fixed, isTopLevel } = options
  const { t } = useLocalizationContext()
  const { bottom } = useSafeAreaInsets()
  const form = useFormContext<ContactValues>()
  const { control, subscribe } = form
  const { iso2 } = calling
  // `subscribe` reports the values without drawing this component again, and returns the function
  // that ends the subscription, which the effect hands on as its cleanup. `iso2` is a dependency
  // because the callback closes over it: otherwise a number could be kept with the former country.
  useEffect(
    () =>
      subscribe({
        formState: { values: true },
        // While the phone is as the form found it and no country was picked, the country is
        // undefined, which `keep` drops. Once "7400 123456" is typed with "gb" selected, "gb" is
        // kept beside it.
        callback({ values, defaultValues }) {
          // A typed number belongs to the country it was typed for, whoever's number the form starts with next time.
          const calling_country =
            values.calling_country ?? (values.phone_body === defaultValues?.phone_body ? undefined : iso2)
          unsentForms.keep(about, { ...values, calling_country }, defaultValues)
          typedContact.set(values)
        },
      }),
    [subscribe, about, iso2],
  )
  const [isPickingCountry, setIsPickingCountry] = useState(false)
  useBackHandler()

  return (
    <View style={styles.screen}>
      <TopBar title={title} />
      <View style={styles.page}>
        <ScrollView style={styles.page} contentContainerStyle={styles.content} keyboardShouldPersistTaps="handled">
          {head}
          <FormField
            control={control}
            name="name"
            label={t('listing_contact_request.form.contact_name')}
            placeholder={placeholders?.name ?? t('commons.required')}
            autoComplete="name"
            maxLength={255}
            readOnly={fixed?.name}
          />
          <FormField
            control={control}
            name="email"
            label={t('listing_contact_request.form.contact_email')}
            placeholder={placeholders?.email ?? t('commons.required')}
            inputMode="email"
            autoComplete="email"
            autoCapitalize="none"
            autoCorrect={false}
            maxLength={255}
            readOnly={fixed?.email}
          />
          <PhoneFormField
            form={form}
            name="phone_body"
            label={t('listing_contact_request.form.contact_phone')}
            placeholder={placeholders?.phone ?? t(isPhoneRequired ? 'commons.required' : 'commons.optional')}
            maxLength={20}
            dialCode={calling.dialCode}
            onPressDialCode={() => setIsPickingCountry(true)}
          />
          {children}
        </ScrollView>
        <View style={[styles.foot, isTopLevel && { paddingBottom: bottom + Spacings.M }]}>{foot}</View>
        <BusyLayer isBusy={isSending} />
      </View>
      {isPickingCountry ? (
        <CountryCallingCodePicker
          selected={calling.iso2}
          closeCallback={(iso2) => {
            // Closing the picker without a choice leaves the former country in place.
            if (iso2) {
              calling.pick(iso2)
              // `pick` changes the dial code on the screen; this makes the choice part of the
              // form's values, so it is kept even if no number is typed. It also takes precedence
              // over the `iso2` that the subscription closed over.
              form.setValue('calling_country', iso2)
            }
            setIsPickingCountry(false)
          }}
        />
      ) : null}
    </View>
  )
}

const styles = StyleSheet.create({
  screen: { flex: 1, backgroundColor: AppColors.WHITE },
  page: { flex: 1 },
  content: { gap: Spacings.L, padding: Spacings.L },
  foot: {
    paddingHorizontal: Spacings.L,
    paddingVertical: Spacings.M,
    borderTopWidth: StyleSheet.hairlineWidth,
    borderTopColor: AppColors.GRAY_FOR_BORDER,
  },
})
