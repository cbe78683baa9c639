import { StyleSheet, View } from 'react-native'

import { TopBar } from '../../common/blocks/screen/TopBar'
import { EmptyState } from '../../common/blocks/states/EmptyState'
import { useLocalizationContext } from '../../core/contexts/LocalizationContext'
import { NavigationHelpers } from '../../core/navigation/NavigationHelpers'
import { AppColors } from '../../core/style/AppColors'
import { Spacings } from '../../core/style/Spacings'

const openSignIn = () => NavigationHelpers.navigate('SignIn', { show_sign_in: true })

export function SignedOutInbox() {
  const { t } = useLocalizationContext()
  return (
    <View style={styles.screen}>
      <TopBar title={t('inbox.inbox')} onBack={null} />
      <EmptyState
        icon="chatbubbles-outline"
        title={t('login.placeholder.sign_in')}
        text={t('login.placeholder.messages')}
        action={{ title: t('login.sign_in'), onPress: openSignIn }}
      />
    </View>
  )
}

const styles = StyleSheet.create({
  screen: { flex: 1, paddingBottom: Spacings.TAB_BAR, backgroundColor: AppColors.WHITE },
})
