import { useUserContext } from '../../core/stores/UserContext'
import type { ScreenProps } from '../../core/navigation/RouteParams'
import { SignedOutInbox } from './SignedOutInbox'
import { UserInbox } from './UserInbox'

export interface InboxEditMode {
  isInboxInEditMode: boolean
  setIsInboxInEditMode: (isInEditMode: boolean) => void
}

/** Created when the app starts, so that messages arrive wherever the user is. */
export function Inbox({ route, ...editMode }: ScreenProps<'Inbox'> & InboxEditMode) {
  const loggedIn = useUserContext((user) => user.loggedIn)
  return loggedIn ? <UserInbox redirectId={route.params?.redirect_lcr_id} {...editMode} /> : <SignedOutInbox />
}
