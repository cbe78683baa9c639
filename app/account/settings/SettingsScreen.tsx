/*
 * Builds the settings menu out of grouped rows, most of which lead to a screen of their own. The
 * user and city stores decide which rows appear and which present values stand beside them.
 * Signing out is the exception among the account rows: it asks first and then acts right here.
 */
import { ScrollView, StyleSheet, View } from 'react-native'

import { MenuRow } from '../../common/blocks/lists/MenuRow'
import { TopBar } from '../../common/blocks/screen/TopBar'
import { confirmAlert } from '../../common/blocks/sheets/confirmAlert'
import { FeedbackEmail } from '../../common/feedback/FeedbackEmail'
import { shareOnce } from '../../common/links/openShareSheet'
import { useCityContext } from '../../core/stores/CityContext'
import { useLocalizationContext } from '../../core/stores/LocalizationContext'
import { useUserContext } from '../../core/stores/UserContext'
import { t as textOf } from '../../core/i18n'
import { NavigationHelpers } from '../../core/navigation/NavigationHelpers'
import type { PlainRoute } from '../../core/navigation/RouteParams'
import { useBackHandler } from '../../core/navigation/useBackHandler'
import { AuthenticationUtils } from '../../core/session/AuthenticationUtils'
import { AppColors } from '../../core/style/AppColors'
import { Spacings } from '../../core/style/Spacings'
import { device } from '../../platform/device'
import { hasSocialIdentity } from '../profile/hasSocialIdentity'
import { NotificationReminder } from './NotificationReminder'
import { ProfileHeader } from './ProfileHeader'
import { RowGroup } from './RowGroup'

/**
 * Returns a handler and doesn't navigate by itself, so it can be called during render. It takes
 * only routes of the PlainRoute type and passes no parameters; the language row, which sends some,
 * navigates directly.
 */
const opens = (route: PlainRoute) => () => NavigationHelpers.navigate(route)

/**
 * Runs outside any component, so it takes its texts from the i18n module and not from the hook.
 */
async function askToSignOut() {
  const text = textOf('singular_detail_pages.alerts.sign_out')
  // Nothing is signed out until the dialog has been answered, and a refusal ends the function
  // without effect.
  if (await confirmAlert({ text, confirm: textOf('more.sign_out'), isDestructive: true }))
    AuthenticationUtils.sign_out()
}

/** The identity is there before the session is, and goes with it. */
const hasPassword = (loggedIn: boolean) => loggedIn && !hasSocialIdentity()

export function SettingsScreen() {
  const { t } = useLocalizationContext()
  // Besides hiding rows, this brings the password row up to date: the social identity is read
  // during render without a subscription, so the change of session is what causes a new look at
  // it.
  const loggedIn = useUserContext((state) => state.loggedIn)
  // Any falsy value, also one not yet set, shows the reminder.
  const isPermitted = useUserContext((state) => state.isPushNotificationPermissionGranted)
  // Doubles as the end of a translation key under "commons", so each unit the store can hold needs
  // a text there.
  const unit = useCityContext((state) => state.currentAreaSizeUnit)
  // Selects the name alone, so other changes to the city object don't redraw the screen; without a
  // city the row has no value.
  const cityName = useCityContext((state) => state.currentCity?.name)
  const currency = useCityContext((state) => state.currentCurrencyCode)
  useBackHandler()

  // A plain function called during render and not a component. Declared as a component in here, it
  // would be a new type on each render, and React would mount its rows afresh.
  const row = (label: string, onPress: () => void) => (
    <RowGroup>
      <MenuRow label={label} onPress={onPress} />
    </RowGroup>
  )
  return (
    <View style={styles.screen}>
      <TopBar title={t('more.profile_settings')} onBack={null} />
      <ScrollView contentContainerStyle={styles.content}>
        <ProfileHeader />
        {isPermitted ? null : <NotificationReminder />}
        {row(t('more.list_now'), opens('BuildYourBusiness'))}
        {loggedIn ? row(t('my_notifications.manage_your_notifications'), opens('ManageNotifications')) : null}
        {loggedIn ? row(t('edit_contact_details.title'), opens('EditContactDetails')) : null}
        {hasPassword(loggedIn) ? row(t('edit_password.edit_password'), opens('EditPassword')) : null}
        <RowGroup>
          <MenuRow
            label={t('more.language')}
            value={t('commons.current_language')}
            onPress={() => NavigationHelpers.navigate('ChangeLanguage', { isInitialLoad: false })}
          />
          <MenuRow label={t('more.unit')} value={t(`commons.${unit}`)} onPress={opens('ChangeAreaSizeUnit')} />
          <MenuRow label={t('more.city')} value={cityName} onPress={opens('ChangeCity')} />
          <MenuRow label={t('filters.currency_switcher.currency')} value={currency} onPress={opens('ChangeCurrency')} />
        </RowGroup>
        {row(t('more.feedback'), () => void shareOnce(async () => FeedbackEmail.sendFeedbackEmail()))}
        {row(t('more.privacy_and_terms'), opens('PrivacyAndTerms'))}
        {loggedIn ? (
          <RowGroup>
            <MenuRow label={t('more.sign_out')} right={null} onPress={() => void askToSignOut()} />
          </RowGroup>
        ) : null}
        <RowGroup>
          <MenuRow label={t('more.version')} value={device.version} />
        </RowGroup>
      </ScrollView>
    </View>
  )
}

/**
 * The gap sets the groups apart, so a row left out for a signed-out user leaves no double space.
 */
const styles = StyleSheet.create({
  screen: { flex: 1, backgroundColor: AppColors.GRAY_FOR_BODY_BACKGROUND2 },
  content: { gap: Spacings.S, padding: Spacings.L },
})
