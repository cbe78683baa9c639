/*
 * Fills an `EmptyState` with the caller's icon and text and a button that leads to signing in.
 */
import { useLocalizationContext } from '../../../core/stores/LocalizationContext'
import { NavigationHelpers } from '../../../core/navigation/NavigationHelpers'
import type { IconName } from '../pictures/Icon'
import { EmptyState } from './EmptyState'

/**
 * Needs nothing from the component, so it stands outside and is the same function at every
 * drawing.
 */
const openSignIn = () => NavigationHelpers.navigate('SignIn', { show_sign_in: true })

/** In place of what only a signed-in user has. */
export function SignInState({ icon, text }: { icon: IconName; text?: string }) {
  const { t } = useLocalizationContext()
  return (
    <EmptyState
      icon={icon}
      title={t('login.placeholder.sign_in')}
      text={text}
      action={{ title: t('login.sign_in'), onPress: openSignIn }}
    />
  )
}
