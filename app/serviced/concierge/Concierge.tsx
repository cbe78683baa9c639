/*
 * Builds the request form for both kinds of home and sends it. The values live in the form,
 * prefilled from the profile and from an unsent form, while local state tracks just which sheet or
 * calendar is open. The questions come from conciergeChoices, and the same choiceOf supplies the
 * text in the field, the selected row in the sheet and the answer in the request. A sent form is
 * closed through closeSent.
 */
import { yupResolver } from '@hookform/resolvers/yup'
import { useState } from 'react'
import { FormProvider, useForm, useWatch } from 'react-hook-form'
import { StyleSheet, View } from 'react-native'

import { Button } from '../../common/blocks/buttons/Button'
import { RadioSelectionFilter } from '../../common/blocks/sheets/RadioSelectionFilter'
import { showToast } from '../../common/blocks/sheets/toast'
import { useSend } from '../../common/feedback/useSend'
import { TextHelpers } from '../../common/format/TextHelpers'
import { useReading } from '../../common/format/useReading'
import { ContactForm } from '../../common/forms/ContactForm'
import { contactOf } from '../../common/forms/contactRules'
import { contactScreen, type Writer } from '../../common/forms/contactScreen'
import { MessageField } from '../../common/forms/MessageField'
import { useUnsentForm } from '../../common/forms/useUnsentForm'
import { useCallingCountry } from '../../common/phone/useCallingCountry'
import { useCityContext } from '../../core/stores/CityContext'
import { useLocalizationContext } from '../../core/stores/LocalizationContext'
import type { ScreenProps } from '../../core/navigation/RouteParams'
import { CheckInCalendar } from './CheckInCalendar'
import { ChoiceField } from './ChoiceField'
import { conciergeChoices, type ConciergeKind, type Question } from './conciergeChoices'
import { ConciergeConsent } from './ConciergeConsent'
import {
  conciergeRequest,
  conciergeRules,
  type ConciergeValues,
  sendConciergeRequest,
  unlessPast,
} from './conciergeRequest'

type Props = ScreenProps<'ServicedApartmentConcierge' | 'ColivingSpaceConcierge'> & { kind: ConciergeKind }

/** Hands the search for a serviced apartment or co-living space to the concierge. */
export const Concierge = contactScreen(ConciergeForm)

function ConciergeForm({ route, navigation, kind, profile }: Props & Writer) {
  const { t, locale } = useLocalizationContext()
  const reading = useReading()
  const city = useCityContext((state) => state.currentCity)
  // Names the form by kind and city, so that an unsent form for one isn't found under the other.
  // The sending state goes by the same name.
  const about = `concierge ${kind} ${city?.id}`
  const { unsent, closeSent } = useUnsentForm<ConciergeValues>(about, { route, navigation })
  const calling = useCallingCountry(profile?.contact_phone, unsent.calling_country)
  // The order of the defaults matters: an unsent form overrides the profile, and the check-in day
  // comes after it so that a day gone by is dropped. The defaults count on the first render,
  // whereas the resolver is made anew on each, so the phone number is checked against the calling
  // country chosen now.
  const form = useForm<ConciergeValues>({
    mode: 'onTouched',
    defaultValues: {
      ...contactOf(profile, calling.phoneBody),
      message: '',
      chosen: {},
      ...unsent,
      check_in_date: unlessPast(unsent.check_in_date),
    },
    resolver: yupResolver(conciergeRules(calling.iso2)),
  })
  const { isSending, send } = useSend(about)

  const choices = conciergeChoices(kind, { city, regions: route.params.regions, reading })
  // The keys keep the order in which conciergeChoices adds them, which is the order of the fields.
  // For 'cls' there is no bedroom question.
  const questions = Object.keys(choices) as Question[]
  const [chosen, checkInDay] = useWatch({ control: form.control, name: ['chosen', 'check_in_date'] })
  // Has to be a question that both kinds have, since the sheet reads its answers even while it is
  // closed.
  const [asked, setAsked] = useState<Question>('stay_range')
  const [isAsking, setIsAsking] = useState(false)
  const [isCalendarShown, setIsCalendarShown] = useState(false)
  // Falls back to the first answer when none was picked or the picked id is no longer offered. A
  // stored "neighbourhoods 4" becomes "any" if the route brings no such region.
  const choiceOf = (question: Question) =>
    choices[question]!.find(({ id }) => id === chosen[question]) ?? choices[question]![0]!

  // Runs once the rules are met. If the request fails, the lines after it are skipped, so the form
  // stays open with what was written.
  const submit = form.handleSubmit((values) =>
    send(async () => {
      // Takes an answer for every question, including those left untouched, so the defaults on
      // show are also what is sent.
      const request = conciergeRequest(values, calling.iso2, questions.map(choiceOf))
      await sendConciergeRequest(kind, city?.id, request)
      showToast(t('concierge.form.buttons.sent'))
      closeSent()
    }),
  )

  return (
    <View style={styles.screen}>
      <FormProvider {...form}>
        <ContactForm
          title={t('concierge.domivera_concierge')}
          about={about}
          calling={calling}
          isSending={isSending}
          placeholders={{
            name: t('concierge.form.placeholders.contact_name'),
            email: t('concierge.form.placeholders.contact_email'),
            phone: t('concierge.form.placeholders.contact_phone'),
          }}
          foot={<Button title={t('concierge.form.buttons.send')} onPress={() => void submit()} />}
        >
          {kind === 'sa' ? (
            <ChoiceField
              label={t('concierge.form.check_in_date')}
              value={TextHelpers.standard_date_format(checkInDay, locale, 'day_of_week') || undefined}
              placeholder={t('concierge.form.placeholders.please_select')}
              icon="calendar-outline"
              onPress={() => setIsCalendarShown(true)}
            />
          ) : null}
          {questions.map((question) => (
            <ChoiceField
              key={question}
              label={t(`concierge.form.${question}`)}
              value={choiceOf(question).text}
              onPress={() => {
                // The question stays set after the sheet closes, so its heading and rows don't
                // change while it goes away.
                setAsked(question)
                setIsAsking(true)
              }}
            />
          ))}
          <MessageField label={t('concierge.form.additional_message')} />
          <ConciergeConsent />
        </ContactForm>
      </FormProvider>
      <RadioSelectionFilter
        showOverlay={isAsking}
        setShowOverlay={setIsAsking}
        headingText={t(`concierge.form.${asked}`)}
        data={choices[asked]!.map(({ id, text }) => ({ id, displayText: text }))}
        selectedItem={choiceOf(asked).id}
        setSelectedItem={(id) => form.setValue('chosen', { ...chosen, [asked]: id })}
      />
      {isCalendarShown ? (
        <CheckInCalendar
          day={checkInDay}
          onPick={(day) => {
            // Set through the form, so useWatch brings the new day to the field and the calendar
            // alike.
            form.setValue('check_in_date', day)
            setIsCalendarShown(false)
          }}
          onClose={() => setIsCalendarShown(false)}
        />
      ) : null}
    </View>
  )
}

const styles = StyleSheet.create({ screen: { flex: 1 } })
