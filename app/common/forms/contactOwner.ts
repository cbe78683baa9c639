import type { UserProfile } from '../../core/records'
import { UserContext } from '../../core/stores/UserContext'

const normal = (email: string) => email.trim().toLowerCase()

/** Who is signed in, whatever becomes of his address; nobody for a guest. */
export const accountOf = ({ loggedIn, userProfile }: { loggedIn: boolean; userProfile: UserProfile | null }) =>
  loggedIn ? `account ${userProfile?.id}` : undefined

/** Whose the contact details are that are typed now: the account's, else the guest's who gives this address. */
export const contactOwner = (typedEmail: string): string => accountOf(UserContext.getState()) ?? normal(typedEmail)

/** What a guest typed follows him into the account with his address, and into no other. A sign-out wipes all of it. */
export function isOwnContact(owner: unknown): boolean {
  const user = UserContext.getState()
  const email = user.userProfile?.email
  return !user.loggedIn || owner === accountOf(user) || (!!email && owner === normal(email))
}
