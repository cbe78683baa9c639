/*
 * Lists the kinds of market news with their state per channel, and lets the user change them in a
 * sheet. The service's reply and the changes made since are kept apart and merged at each render,
 * with the changes on top. marketNews turns the merged booleans into settings, which go through
 * NotificationLines to the sheet, and the sheet reports back through setChanges.
 */
import { useState } from 'react'
import { ScrollView, StyleSheet, Text, View } from 'react-native'
import { useSafeAreaInsets } from 'react-native-safe-area-context'

import { TopBar } from '../../common/blocks/screen/TopBar'
import { BusyLayer } from '../../common/blocks/states/BusyLayer'
import { FailedState } from '../../common/blocks/states/FailedState'
import { SignInState } from '../../common/blocks/states/SignInState'
import { useLoader } from '../../common/loading/useLoader'
import { UpdateSubscriptionOverlay } from '../../common/notifications/UpdateSubscriptionOverlay'
import { useSubscriptionSheet } from '../../common/notifications/useSubscriptionSheet'
import { useLocalizationContext } from '../../core/stores/LocalizationContext'
import { useUserContext } from '../../core/stores/UserContext'
import { useBackHandler } from '../../core/navigation/useBackHandler'
import { AppColors } from '../../core/style/AppColors'
import { Spacings } from '../../core/style/Spacings'
import { TextStyles } from '../../core/style/TextStyles'
import { fetchNotificationSettings } from './fetchNotificationSettings'
import { marketNews, type NotificationSettings } from './marketNews'
import { NotificationLines } from './NotificationLines'

export function ManageNotificationsMarketNews() {
  const { t } = useLocalizationContext()
  const { bottom } = useSafeAreaInsets()
  const loggedIn = useUserContext((user) => user.loggedIn)
  // Wins over the reply: if the reply has a field as true and this has it as false, the line reads
  // "off" without loading again.
  const [changes, setChanges] = useState<NotificationSettings>({})
  // Clearing the changes at the start of each load keeps an old one from hiding what the new reply
  // says.
  const { data, isLoading, hasFailed, retry } = useLoader(loggedIn, async () => {
    // What was changed before is in the reply.
    setChanges({})
    // Signed out, this resolves to undefined without a request, so there is no data and no list,
    // only the request to sign in.
    return loggedIn ? fetchNotificationSettings() : undefined
  })
  const sheet = useSubscriptionSheet()
  useBackHandler()

  // Data and failure are tested separately, so lines that are at hand aren't taken away by the
  // failed state. The busy layer comes last in the page and so is drawn over them.
  return (
    <View style={styles.screen}>
      <TopBar title={t('my_notifications.market_news')} />
      <View style={styles.page}>
        {loggedIn ? null : <SignInState icon="notifications-outline" />}
        {loggedIn && hasFailed ? <FailedState onRetry={retry} /> : null}
        {data ? (
          <ScrollView contentContainerStyle={{ paddingBottom: bottom }}>
            {marketNews({ ...data, ...changes }).map((setting) => {
              // The id doubles as the last part of the translation key, so a new kind of news
              // needs a text under its id. The name serves as heading and, further down, in the
              // button's label.
              const name = t(`my_notifications.${setting.id}`)
              return (
                <View key={setting.id} style={styles.item}>
                  <Text style={styles.name}>{name}</Text>
                  <NotificationLines name={name} setting={setting} onChange={sheet.open} />
                </View>
              )
            })}
          </ScrollView>
        ) : null}
        <BusyLayer isBusy={isLoading} />
      </View>
      <UpdateSubscriptionOverlay nullValueEqDisabled setNotificationSettingsObj={setChanges} {...sheet.props} />
    </View>
  )
}

const styles = StyleSheet.create({
  screen: { flex: 1, backgroundColor: AppColors.WHITE },
  page: { flex: 1 },
  item: {
    paddingTop: Spacings.M,
    paddingHorizontal: Spacings.L,
    borderBottomWidth: StyleSheet.hairlineWidth,
    borderBottomColor: AppColors.GRAY_FOR_BORDER,
  },
  name: { ...TextStyles.strong, paddingBottom: Spacings.XS },
})
