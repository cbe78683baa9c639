/*
 * Asks for a project's brochure through a shared contact form. The user's profile and any unsent
 * entries fill the fields, yup rules built for the calling country check them, and a valid submit
 * runs the request through the send function from useSend. A request that succeeds ends in a toast
 * and closeSent; one that fails is told to the user and leaves the form as it is.
 */
import { yupResolver } from '@hookform/resolvers/yup'
import { FormProvider, useForm } from 'react-hook-form'
import { Text } from 'react-native'
import { object } from 'yup'

import { Button } from '../../common/blocks/buttons/Button'
import { showToast } from '../../common/blocks/sheets/toast'
import { tellFailure } from '../../common/feedback/tellFailure'
import { useSend } from '../../common/feedback/useSend'
import { ContactForm } from '../../common/forms/ContactForm'
import { contactOf, contactRules, type ContactValues } from '../../common/forms/contactRules'
import { contactScreen, type Writer } from '../../common/forms/contactScreen'
import { useUnsentForm } from '../../common/forms/useUnsentForm'
import { useCallingCountry } from '../../common/phone/useCallingCountry'
import { useLocalizationContext } from '../../core/stores/LocalizationContext'
import { useUserContext } from '../../core/stores/UserContext'
import type { ScreenProps } from '../../core/navigation/RouteParams'
import { TextStyles } from '../../core/style/TextStyles'
import { ErrorCodes } from '../../core/web/ErrorCodes'
import { reportError } from '../../platform/crashReporter'
import { requestBrochure } from './requestBrochure'
import { FAILURE_SHOWN_MS, sendingFailureText } from './sendingFailureText'

/**
 * BrochureForm can be passed before its own declaration because function declarations are hoisted.
 * As a const arrow function it would throw while the module loads.
 */
export const BrochureRequest = contactScreen(BrochureForm)

function BrochureForm({ route, navigation, profile }: ScreenProps<'BrochureRequest'> & Writer) {
  const { project, isTopLevel } = route.params
  // One key ties the unsent entries, the sending state and the contact form together. It holds the
  // project's id, so project 12 gives "brochure 12" and shares nothing with project 13.
  const about = `brochure ${project.id}`
  const { t } = useLocalizationContext()
  const loggedIn = useUserContext((state) => state.loggedIn)
  const { unsent, closeSent } = useUnsentForm<ContactValues>(about, { route, navigation })
  // Has to come before the form is set up: contactOf needs its phoneBody, and the validation rules
  // need its iso2.
  const calling = useCallingCountry(profile?.contact_phone, unsent.calling_country)
  const contact = contactOf(profile, calling.phoneBody)
  // What the profile lacks can only be given here.
  const fixed = { name: loggedIn && !!profile?.full_name, email: loggedIn && !!profile?.email }
  // Later spreads win. With "Ann" in the profile and "Bob" among the unsent entries, a logged-in
  // user gets "Ann", as that name is fixed, while without a login "Bob" stays. Spreading false
  // adds nothing.
  const form = useForm<ContactValues>({
    mode: 'onTouched',
    defaultValues: {
      ...contact,
      ...unsent,
      ...(fixed.name && { name: contact.name }),
      ...(fixed.email && { email: contact.email }),
    },
    resolver: yupResolver(object(contactRules(calling.iso2))),
  })
  const { isSending, send } = useSend(about)

  const request = async (values: ContactValues) => {
    if (!project.id) return showToast('Missing Project ID')
    try {
      await requestBrochure(project.id, values, calling.iso2)
    } catch (error) {
      // A FORBIDDEN error is told to the user but kept out of the crash reports; other errors go
      // to both.
      tellFailure(error, sendingFailureText(error), { duration: FAILURE_SHOWN_MS })
      if ((error as Error).message !== ErrorCodes.FORBIDDEN) reportError(error)
      // Leaves before the success toast and closeSent, so what was typed is still there for
      // another try.
      return
    }
    showToast(t('brochure_request.request_sent'))
    closeSent()
  }
  // handleSubmit calls back only with values that pass the resolver, so send isn't started for an
  // invalid form. As request catches a failed call itself, send gets no rejection from it.
  const submit = form.handleSubmit((values) => send(() => request(values)))

  return (
    <FormProvider {...form}>
      <ContactForm
        title={t('singular_detail_pages.brochure.request_brochure')}
        about={about}
        calling={calling}
        isSending={isSending}
        fixed={fixed}
        isTopLevel={isTopLevel}
        head={
          <Text role="heading" style={TextStyles.title}>
            {t('brochure_request.request_brochure_for_project', { project: project.name })}
          </Text>
        }
        foot={<Button title={t('brochure_request.send_request')} onPress={() => void submit()} />}
      />
    </FormProvider>
  )
}
