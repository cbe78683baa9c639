/*
 * Takes the inbox's place while nobody is logged in. Inbox renders it instead of UserInbox, so the
 * fetching and live messages that UserInbox starts are not begun from here.
 */
import { StyleSheet, View } from 'react-native'

import { TopBar } from '../../common/blocks/screen/TopBar'
import { SignInState } from '../../common/blocks/states/SignInState'
import { useLocalizationContext } from '../../core/stores/LocalizationContext'
import { AppColors } from '../../core/style/AppColors'
import { Spacings } from '../../core/style/Spacings'

export function SignedOutInbox() {
  const { t } = useLocalizationContext()
  return (
    <View style={styles.screen}>
      <TopBar title={t('inbox.inbox')} onBack={null} />
      <SignInState icon="chatbubbles-outline" text={t('login.placeholder.messages')} />
    </View>
  )
}

/**
 * The bottom padding keeps the sign-in prompt centred in the space above the tab bar.
 */
const styles = StyleSheet.create({
  screen: { flex: 1, paddingBottom: Spacings.TAB_BAR, backgroundColor: AppColors.WHITE },
})
