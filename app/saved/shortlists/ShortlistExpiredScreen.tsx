/*
 * Shows the expired part of the shortlist under a top bar, or the sign-in state when nobody is
 * logged in. The ids come from the user store, and ShortlistList turns them into cards. No empty
 * element is passed to it, so the list adds none of its own when there is nothing to show.
 */
import { StyleSheet, View } from 'react-native'

import { TopBar } from '../../common/blocks/screen/TopBar'
import { SignInState } from '../../common/blocks/states/SignInState'
import { useLocalizationContext } from '../../core/stores/LocalizationContext'
import { useUserContext } from '../../core/stores/UserContext'
import { useBackHandler } from '../../core/navigation/useBackHandler'
import { AppColors } from '../../core/style/AppColors'
import { ShortlistList } from './ShortlistList'
import { useExpiredIds } from './useShortlistIds'

/** What the user once shortlisted and is no longer on offer. */
export function ShortlistExpiredScreen() {
  const { t } = useLocalizationContext()
  const loggedIn = useUserContext((user) => user.loggedIn)
  const ids = useExpiredIds()
  useBackHandler()

  return (
    <View style={styles.screen}>
      <TopBar title={t('shortlist.expired_listings')} />
      {loggedIn ? <ShortlistList ids={ids} /> : <SignInState icon="heart-outline" text={t('shortlist.sign_in')} />}
    </View>
  )
}

const styles = StyleSheet.create({ screen: { flex: 1, backgroundColor: AppColors.WHITE } })
