/*
 * Lets the user report a problem with a listing. The form starts from fixed defaults, the
 * profile's contact details and whatever was left unsent, and is checked by the rules in
 * reportRules. A valid submit goes through useSend to ListingModel, and then the user is told and
 * the form is closed. The calling country links the steps, as both the rules and the sent phone
 * number depend on it.
 */
import { yupResolver } from '@hookform/resolvers/yup'
import { FormProvider, useForm } from 'react-hook-form'

import { Button } from '../../common/blocks/buttons/Button'
import { showToast } from '../../common/blocks/sheets/toast'
import { useSend } from '../../common/feedback/useSend'
import { ContactForm } from '../../common/forms/ContactForm'
import { contactOf } from '../../common/forms/contactRules'
import { contactScreen, type Writer } from '../../common/forms/contactScreen'
import { MessageField } from '../../common/forms/MessageField'
import { useUnsentForm } from '../../common/forms/useUnsentForm'
import { useCallingCountry } from '../../common/phone/useCallingCountry'
import { useLocalizationContext } from '../../core/stores/LocalizationContext'
import { ListingModel } from '../../core/models/ListingModel'
import type { ScreenProps } from '../../core/navigation/RouteParams'
import { ProblemTypes } from './ProblemTypes'
import { reportRules, reportToSend, type ReportValues } from './reportRules'

/**
 * ReportForm can be wrapped before it appears because function declarations are hoisted.
 */
export const ListingReport = contactScreen(ReportForm)

function ReportForm({ route, navigation, profile }: ScreenProps<'ListingReport'> & Writer) {
  const { listing, isTopLevel } = route.params
  // One name for both the unsent form and the sending. It contains the id, so reports on different
  // listings stay apart: listing 5 gives "report 5".
  const about = `report ${listing.id}`
  const { t } = useLocalizationContext()
  const { unsent, closeSent } = useUnsentForm<ReportValues>(about, { route, navigation })
  const calling = useCallingCountry(profile?.contact_phone, unsent.calling_country)
  // Later spreads win: contact details replace fixed defaults, and unsent values replace both. The
  // resolver is built anew on each render, so it follows a change of calling country.
  const form = useForm<ReportValues>({
    mode: 'onTouched',
    defaultValues: {
      problem_type: 'not_available',
      ...contactOf(profile, calling.phoneBody),
      message: '',
      ...unsent,
    },
    resolver: yupResolver(reportRules(calling.iso2)),
  })
  const { isSending, send } = useSend(about)

  // The callback runs only once the rules have passed. The request is awaited first, so if it
  // fails, neither the toast nor closeSent is reached and the form is not treated as sent.
  const submit = form.handleSubmit((values) =>
    send(async () => {
      await ListingModel.report_listing(reportToSend(listing.id, values, calling.iso2))
      showToast(t('report_listing.successfully_reported'))
      closeSent()
    }),
  )

  return (
    <FormProvider {...form}>
      <ContactForm
        title={t('report_listing.title')}
        about={about}
        calling={calling}
        isSending={isSending}
        isTopLevel={isTopLevel}
        head={<ProblemTypes control={form.control} />}
        foot={<Button title={t('report_listing.submit_button')} onPress={() => void submit()} />}
      >
        <MessageField />
      </ContactForm>
    </FormProvider>
  )
}
