import { yupResolver } from '@hookform/resolvers/yup'
import { useEffect, useRef, useState } from 'react'
import { useForm } from 'react-hook-form'
import { ScrollView, StyleSheet, View } from 'react-native'
import { useSafeAreaInsets } from 'react-native-safe-area-context'

import { Button } from '../../common/blocks/buttons/Button'
import { FormField } from '../../common/blocks/fields/FormField'
import { TopBar } from '../../common/blocks/screen/TopBar'
import { showToast } from '../../common/blocks/sheets/toast'
import { BusyLayer } from '../../common/blocks/states/BusyLayer'
import { CountryCallingCodePicker } from '../../common/phone/CountryCallingCodePicker'
import { PhoneFormField } from '../../common/phone/PhoneFormField'
import { useCallingCountry } from '../../common/phone/useCallingCountry'
import { useLocalizationContext } from '../../core/contexts/LocalizationContext'
import { UserContext } from '../../core/contexts/UserContext'
import { ListingModel } from '../../core/models/ListingModel'
import { NavigationHelpers } from '../../core/navigation/NavigationHelpers'
import type { ScreenProps } from '../../core/navigation/RouteParams'
import { useBackHandler } from '../../core/navigation/useBackHandler'
import { AppColors } from '../../core/style/AppColors'
import { Spacings } from '../../core/style/Spacings'
import { reportError } from '../../platform/crashReporter'
import { ProblemTypes } from './ProblemTypes'
import { reportRules, reportToSend, type ReportValues } from './reportRules'

export function ListingReport({ route, navigation }: ScreenProps<'ListingReport'>) {
  const { listing, isTopLevel } = route.params
  const { t } = useLocalizationContext()
  const { bottom } = useSafeAreaInsets()
  const form = useRef<ScrollView>(null)
  const [profile] = useState(() => UserContext.getState().userProfile)
  const [isPickingCountry, setIsPickingCountry] = useState(false)
  const calling = useCallingCountry(profile?.contact_phone)
  const { control, handleSubmit, trigger, formState } = useForm<ReportValues>({
    mode: 'onTouched',
    defaultValues: {
      problem_type: 'not_available',
      name: profile?.full_name ?? '',
      email: profile?.email ?? '',
      phone_body: calling.phoneBody,
      message: '',
    },
    resolver: yupResolver(reportRules(calling.iso2)),
  })
  const { picked } = calling
  useBackHandler()

  useEffect(() => {
    if (picked) void trigger('phone_body')
  }, [picked, trigger])

  const send = handleSubmit(async (values) => {
    try {
      await ListingModel.report_listing(reportToSend(listing.id, values, calling.iso2))
    } catch (error) {
      showToast(t('commons.errors.try_again'))
      return reportError(error)
    }
    showToast(t('report_listing.successfully_reported'))
    // Whoever went back in the meantime stays where he is.
    if (navigation.isFocused()) NavigationHelpers.pop()
  })

  return (
    <View style={styles.screen}>
      <TopBar title={t('report_listing.title')} />
      <View style={styles.page}>
        <ScrollView
          ref={form}
          style={styles.page}
          contentContainerStyle={styles.content}
          keyboardShouldPersistTaps="handled"
        >
          <ProblemTypes control={control} />
          <FormField
            control={control}
            name="name"
            label={t('listing_contact_request.form.contact_name')}
            placeholder={t('commons.required')}
            autoComplete="name"
            maxLength={255}
          />
          <FormField
            control={control}
            name="email"
            label={t('listing_contact_request.form.contact_email')}
            placeholder={t('commons.required')}
            inputMode="email"
            autoComplete="email"
            autoCapitalize="none"
            autoCorrect={false}
            maxLength={255}
          />
          <PhoneFormField
            control={control}
            name="phone_body"
            label={t('listing_contact_request.form.contact_phone')}
            placeholder={t('commons.optional')}
            maxLength={20}
            dialCode={calling.dialCode}
            onPressDialCode={() => setIsPickingCountry(true)}
          />
          <FormField
            control={control}
            name="message"
            label={t('listing_contact_request.form.additional_message')}
            placeholder={t('commons.optional')}
            multiline
            numberOfLines={3}
            maxLength={255}
            onFocus={() => form.current?.scrollToEnd()}
          />
        </ScrollView>
        <View style={[styles.foot, isTopLevel && { paddingBottom: bottom + Spacings.M }]}>
          <Button title={t('report_listing.submit_button')} onPress={() => void send()} />
        </View>
        <BusyLayer isBusy={formState.isSubmitting} isDark />
      </View>
      {isPickingCountry ? (
        <CountryCallingCodePicker
          selected={calling.iso2}
          closeCallback={(iso2) => {
            if (iso2) calling.pick(iso2)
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
    padding: Spacings.M,
    paddingHorizontal: Spacings.L,
    borderTopWidth: StyleSheet.hairlineWidth,
    borderTopColor: AppColors.GRAY_FOR_BORDER,
  },
})
