import { UserContext } from '../../core/stores/UserContext'

const normal = (email: string) => email.trim().toLowerCase()

function account(): string | undefined {
  const { loggedIn, userProfile } = UserContext.getState()
  return loggedIn ? normal(userProfile?.email || `account ${userProfile?.id}`) : undefined
}

/** Whose the contact details are that are typed now: the account's, else the guest's who gives this address. */
export const contactOwner = (typedEmail: string): string => account() ?? normal(typedEmail)

/** What a guest typed follows him into the account with his address, and into no other. A sign-out wipes all of it. */
export function isOwnContact(owner: unknown): boolean {
  const own = account()
  return own === undefined || own === owner
}
