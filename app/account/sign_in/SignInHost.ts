import type { IconName } from '../../common/blocks/pictures/Icon'
import type { useSend } from '../../common/feedback/useSend'
import type { SocialProvider } from '../../common/forms/signUpButtonNames'

/** What differs between the screens on which a user can sign up. */
export interface SignInHost {
  send: ReturnType<typeof useSend>['send']
  /** Of the toast that tells of the success. */
  toastDuration: number
  /** In place of the provider's own. */
  toastIcons?: Partial<Record<SocialProvider, IconName>>
  /** Leaves the screen and goes on where the user was. Comes after the sign-in's own toast, which may be followed by another. */
  onSignedIn: () => void
}
