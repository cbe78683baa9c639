/*
 * Shows an avatar with either the user's name or a sign-in button under it. Which of the two
 * appears follows the user store, so the header changes by itself on signing in or out.
 */
import { StyleSheet, Text, View } from 'react-native'

import { Button } from '../../common/blocks/buttons/Button'
import { Avatar } from '../../common/blocks/pictures/Avatar'
import { useLocalizationContext } from '../../core/stores/LocalizationContext'
import { useUserContext } from '../../core/stores/UserContext'
import { NavigationHelpers } from '../../core/navigation/NavigationHelpers'
import { Spacings } from '../../core/style/Spacings'
import { TextStyles } from '../../core/style/TextStyles'

/**
 * Shared by both states, so the avatar keeps its size when the user signs in or out.
 */
const SIZE = 80

/** Who is signed in, or the way to sign in. */
export function ProfileHeader() {
  const { t } = useLocalizationContext()
  const loggedIn = useUserContext((state) => state.loggedIn)
  // Can be missing even when loggedIn is true, hence the optional reads below: the avatar is then
  // drawn without name or picture, and no name line appears.
  const profile = useUserContext((state) => state.userProfile)
  if (!loggedIn)
    return (
      <View style={styles.header}>
        <Avatar name={null} size={SIZE} />
        <Button title={t('login.sign_in')} onPress={() => NavigationHelpers.navigate('SignIn')} style={styles.signIn} />
      </View>
    )
  return (
    <View style={styles.header}>
      <Avatar name={profile?.full_name} uri={profile?.image_url} size={SIZE} />
      {profile?.full_name ? <Text style={styles.name}>{profile.full_name}</Text> : null}
    </View>
  )
}

const styles = StyleSheet.create({
  header: { alignItems: 'center', gap: Spacings.M, paddingVertical: Spacings.S },
  signIn: { minWidth: 180 },
  name: { ...TextStyles.title, textAlign: 'center' },
})
