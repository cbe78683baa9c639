import { yupResolver } from '@hookform/resolvers/yup'
import { useState } from 'react'
import { FormProvider, useForm } from 'react-hook-form'
import { Text } from 'react-native'
import { object } from 'yup'

import { Button } from '../../common/blocks/buttons/Button'
import { showToast } from '../../common/blocks/sheets/toast'
import { tellFailure } from '../../common/feedback/tellFailure'
import { useSend } from '../../common/feedback/useSend'
import { ContactForm } from '../../common/forms/ContactForm'
import { contactOf, contactRules, type ContactValues } from '../../common/forms/contactRules'
import { useCallingCountry } from '../../common/phone/useCallingCountry'
import { useLocalizationContext } from '../../core/stores/LocalizationContext'
import { UserContext, useUserContext } from '../../core/stores/UserContext'
import { closeScreen } from '../../core/navigation/closeScreen'
import type { ScreenProps } from '../../core/navigation/RouteParams'
import { TextStyles } from '../../core/style/TextStyles'
import { ErrorCodes } from '../../core/web/ErrorCodes'
import { reportError } from '../../platform/crashReporter'
import { requestBrochure } from './requestBrochure'
import { FAILURE_SHOWN_MS, sendingFailureText } from './sendingFailureText'

export function BrochureRequest({ route, navigation }: ScreenProps<'BrochureRequest'>) {
  const { project, isTopLevel } = route.params
  const { t } = useLocalizationContext()
  const loggedIn = useUserContext((state) => state.loggedIn)
  const [profile] = useState(() => UserContext.getState().userProfile)
  const calling = useCallingCountry(profile?.contact_phone)
  const form = useForm<ContactValues>({
    mode: 'onTouched',
    defaultValues: contactOf(profile, calling.phoneBody),
    resolver: yupResolver(object(contactRules(calling.iso2))),
  })
  const { isSending, send } = useSend(`brochure ${project.id}`)

  const request = async (values: ContactValues) => {
    if (!project.id) return showToast('Missing Project ID')
    try {
      await requestBrochure(project.id, values, calling.iso2)
    } catch (error) {
      tellFailure(error, sendingFailureText(error), { duration: FAILURE_SHOWN_MS })
      if ((error as Error).message !== ErrorCodes.FORBIDDEN) reportError(error)
      return
    }
    showToast(t('brochure_request.request_sent'))
    closeScreen({ route, navigation })
  }
  const submit = form.handleSubmit((values) => send(() => request(values)))

  return (
    <FormProvider {...form}>
      <ContactForm
        title={t('singular_detail_pages.brochure.request_brochure')}
        calling={calling}
        isSending={isSending}
        // What the profile lacks can only be given here.
        fixed={{ name: loggedIn && !!profile?.full_name, email: loggedIn && !!profile?.email }}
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
