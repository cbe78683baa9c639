/*
 * Shows the current shortlist, with a row above it that leads to the expired one when that has
 * entries. Both sets of ids are read from the user store and counted for the title, but only the
 * current ones go to ShortlistList. Without a login, the sign-in state replaces the list and the
 * row is hidden.
 */
import { StyleSheet, View } from 'react-native'

import { MenuRow } from '../../common/blocks/lists/MenuRow'
import { TopBar } from '../../common/blocks/screen/TopBar'
import { EmptyState } from '../../common/blocks/states/EmptyState'
import { SignInState } from '../../common/blocks/states/SignInState'
import { useLocalizationContext } from '../../core/stores/LocalizationContext'
import { useUserContext } from '../../core/stores/UserContext'
import { NavigationHelpers } from '../../core/navigation/NavigationHelpers'
import { useBackHandler } from '../../core/navigation/useBackHandler'
import { AppColors } from '../../core/style/AppColors'
import { ShortlistList } from './ShortlistList'
import { countIds, useExpiredIds, useShortlistIds } from './useShortlistIds'

/**
 * It needs nothing from a render, so it stands outside the component and stays the same function
 * throughout.
 */
const openExpired = () => NavigationHelpers.navigate('ShortlistExpired')

/** All that the user has shortlisted. */
export function ShortlistScreen() {
  const { t } = useLocalizationContext()
  const loggedIn = useUserContext((user) => user.loggedIn)
  const ids = useShortlistIds()
  // The expired ids are read whether or not the user is logged in, because React needs the same
  // hooks in the same order on each render.
  const expiredCount = countIds(useExpiredIds())
  // Expired entries count too: 3 current and 2 expired give "(5)" in the title, though the list
  // below is asked for only the 3. A total of 0 leaves the number out.
  const total = countIds(ids) + expiredCount
  useBackHandler()

  return (
    <View style={styles.screen}>
      <TopBar title={t('shortlist.shortlist') + (total ? ` (${total})` : '')} onBack={null} />
      {loggedIn && expiredCount ? (
        <MenuRow icon="time-outline" label={t('shortlist.expired_listings')} onPress={openExpired} />
      ) : null}
      {loggedIn ? (
        <ShortlistList
          ids={ids}
          empty={
            <EmptyState
              icon="heart-outline"
              title={t('shortlist.empty')}
              text={t('shortlist.tap_to_add')}
              action={{ title: t('commons.search_listings'), kind: 'outlined', onPress: NavigationHelpers.popToHome }}
              style={styles.empty}
            />
          }
        />
      ) : (
        <SignInState icon="heart-outline" text={t('shortlist.sign_in')} />
      )}
    </View>
  )
}

const styles = StyleSheet.create({
  screen: { flex: 1, backgroundColor: AppColors.WHITE },
  empty: { paddingTop: 96 },
})
