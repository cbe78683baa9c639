/*
 * Runs the onboarding as one screen with a counter from 1 to 5: bedrooms, price, area, location
 * and sign-up. The first four write straight into the city store's shared filter, so nothing has
 * to be gathered at the end. What is no criterion, such as the e-mail address, the search text and
 * the consent, is state of this component and outlives a change of step. Cancelling and signing up
 * both lead to the Search screen, but only a finished sign-up also saves the search.
 */
import { type ReactNode, useState } from 'react'
import { Keyboard, ScrollView, StyleSheet, Text, View } from 'react-native'

import { Button } from '../../common/blocks/buttons/Button'
import { IconButton } from '../../common/blocks/buttons/IconButton'
import { TopBar } from '../../common/blocks/screen/TopBar'
import { BusyLayer } from '../../common/blocks/states/BusyLayer'
import { useSend } from '../../common/feedback/useSend'
import { useIsThere } from '../../common/loading/useIsThere'
import { openWhenReady } from '../../common/opening/openWhenReady'
import { CityContext, useCityContext } from '../../core/stores/CityContext'
import { useLocalizationContext } from '../../core/stores/LocalizationContext'
import { NavigationHelpers } from '../../core/navigation/NavigationHelpers'
import type { ScreenProps } from '../../core/navigation/RouteParams'
import { useBackHandler } from '../../core/navigation/useBackHandler'
import type { ListingSearchFilter } from '../../core/records'
import { AppColors } from '../../core/style/AppColors'
import { Spacings } from '../../core/style/Spacings'
import { TextStyles } from '../../core/style/TextStyles'
import type { FilterSetter } from '../../filters/options/filterOptions'
import { AreaFilter } from '../../filters/price/AreaFilter'
import { PriceFilter } from '../../filters/price/PriceFilter'
import type { TranslationKey } from '../../translations'
import { useConsent } from '../sign_in/useConsent'
import { BedroomChoices } from './BedroomChoices'
import { CriteriaSummary } from './CriteriaSummary'
import { LocationStep } from './location/LocationStep'
import { saveOnboardingSearch } from './saveOnboardingSearch'
import { SignUpStep } from './SignUpStep'

/**
 * The sign-up. Title and progress bar count against it: step 2 shows 2/5 and a bar of 40%.
 */
const LAST_STEP = 5

/** A field tells what was typed when it is left, a moment after the keyboard was told to go. */
const KEYBOARD_MS = 50

const openSearch = () => NavigationHelpers.popTo('Search')

/** Leads a newcomer through a few questions to the first search. Every answer goes straight into its criteria. */
export function Onboarding({ navigation }: ScreenProps<'Onboarding'>) {
  const { t } = useLocalizationContext()
  const filter = useCityContext((state) => state.globalFilter)
  const city = useCityContext((state) => state.currentCity)
  const section = useCityContext((state) => state.currentSearchSection)
  const setFilter = useSetterWhileOpen()
  const [step, setStep] = useState(1)
  const { isSending, send } = useSend()
  // Of the last steps, kept here for whoever goes back to them.
  const [searchText, setSearchText] = useState('')
  const [isMapShown, setIsMapShown] = useState(false)
  const [email, setEmail] = useState('')
  const consent = useConsent()

  // Nothing comes before step 1, so going back from there leaves for the search. The bar's arrow
  // and the back handler share this function and so act alike.
  const goBack = () => (step === 1 ? openSearch() : setStep(step - 1))
  useBackHandler(goBack)
  // The next step takes the current field off the screen. With the keyboard up, the change
  // therefore waits for KEYBOARD_MS, so that the field can still hand over its text; otherwise it
  // happens at once.
  const goOn = () => {
    // Counts from the step of the render in which the button was pressed: two calls from the same
    // render of step 2 both lead to 3, not to 4.
    const next = () => setStep(Math.min(step + 1, LAST_STEP))
    if (!Keyboard.isVisible()) return next()
    Keyboard.dismiss()
    setTimeout(next, KEYBOARD_MS)
  }
  // Answers given until then stay in the filter, as nothing here resets it.
  const leaveOnboarding = () => openWhenReady(openSearch)
  // Of the moment of the press: the user may be at another search by the time the sign-up is through.
  const finish = () => {
    // Saving needs a city and is not waited for; the way to the search opens while it may still be
    // running.
    if (city) void saveOnboardingSearch({ filter, city, section })
    // Whoever has gone to another screen meanwhile is left there, though the search is saved all
    // the same.
    if (navigation.isFocused()) leaveOnboarding()
  }

  // Price and area filter get the same filter and setter as the other steps, so they too work on
  // the store directly.
  const range = { city, opened: true, renderAsSectionOnly: true, selectedFilter: filter, setSelectedFilter: setFilter }
  return (
    <View style={styles.screen}>
      <TopBar
        title={`${step}/${LAST_STEP}`}
        onBack={goBack}
        right={<IconButton icon="close" size={26} label={t('commons.cancel')} onPress={leaveOnboarding} />}
      />
      <View style={[styles.progress, { width: `${(step / LAST_STEP) * 100}%` }]} />

      <View style={styles.page}>
        {step === 1 ? (
          <Question step={step} title="mobile_on_boarding.titles.required_bedrooms">
            <BedroomChoices filter={filter} setFilter={setFilter} />
          </Question>
        ) : step === 2 ? (
          <Question step={step} title="mobile_on_boarding.titles.budget">
            <PriceFilter {...range} marginHorizontal={0} isRental={filter.is_rental} />
          </Question>
        ) : step === 3 ? (
          <Question step={step} title="mobile_on_boarding.titles.area_range.residential">
            <AreaFilter {...range} marginHorizontal={0} />
          </Question>
        ) : step === 4 ? (
          <Question step={step} title="mobile_on_boarding.titles.near_neighbourhoods">
            <LocationStep {...{ filter, setFilter, searchText, setSearchText, isMapShown, setIsMapShown }} />
          </Question>
        ) : (
          <SignUpStep
            {...{ email, setEmail, consent, leaveOnboarding }}
            host={{ send, toastDuration: 5000, toastIcons: { facebook: 'mail' }, onSignedIn: finish }}
          />
        )}

        {step < LAST_STEP ? (
          <View style={styles.foot}>
            {/* Another button for each question: a double tap doesn't leave one out. */}
            <Button key={step} title={t('commons.next')} onPress={goOn} />
          </View>
        ) : null}
        <BusyLayer isBusy={isSending} isDark />
      </View>
    </View>
  )
}

/** An answer that comes late, as a place that is looked up, is no part of the search that the user has gone on to. */
function useSetterWhileOpen(): FilterSetter<ListingSearchFilter> {
  const isOpen = useIsThere()
  // The ref is read when the change arrives, not when the setter is made, so a setter still held
  // by a pending look-up is stopped as well.
  return (change) => {
    if (isOpen.current) CityContext.getState().setGlobalFilter(change)
  }
}

/**
 * The frame of the four criteria steps. With the step as its key, React builds a new ScrollView
 * each time; without it, the scroll offset of the last question would carry over to the next.
 */
function Question({ step, title, children }: { step: number; title: TranslationKey; children: ReactNode }) {
  const { t } = useLocalizationContext()
  return (
    <ScrollView
      // Each begins at its top.
      key={step}
      style={styles.page}
      contentContainerStyle={styles.content}
      keyboardShouldPersistTaps="handled"
    >
      <CriteriaSummary step={step} />
      <Text role="heading" aria-level={2} style={styles.title}>
        {t(title)}
      </Text>
      {children}
    </ScrollView>
  )
}

/**
 * The content grows to at least the height of the page, which gives LocationStep room to stretch
 * for its results and its map.
 */
const styles = StyleSheet.create({
  screen: { flex: 1, backgroundColor: AppColors.WHITE },
  progress: { height: 3, backgroundColor: AppColors.DOMIVERA_BLUE },
  page: { flex: 1 },
  content: { flexGrow: 1, padding: Spacings.L, paddingTop: Spacings.XL },
  title: { ...TextStyles.heading, marginTop: Spacings.S, marginBottom: Spacings.L },
  foot: { paddingVertical: Spacings.M, paddingHorizontal: Spacings.L },
})
