/*
 * Passes the sign-in state on to the chat, the crash reporter and the marketing push.
 * followSession takes one of two ways: greet names the user to all three, while forgetUser
 * withdraws the name and empties the inbox and the user's data. The tag is sent in both cases.
 */
import { AppConfig } from '../../core/config/AppConfig'
import { emptyInbox } from '../../core/stores/InboxContext'
import { emptyUserData } from '../../core/stores/UserContext'
import type { UserProfile } from '../../core/records'
import { chatClient } from '../../platform/chatClient'
import { setCrashReporterUser } from '../../platform/crashReporter'
import { marketingPush } from '../../platform/marketingPush'

const NOBODY = '1'

/** Keeps the outside services and the user's data in step with who is signed in. */
export function followSession(loggedIn: boolean, profile: UserProfile | null): void {
  // A profile that is null or has no id takes the second way too, as there is nobody to name.
  if (loggedIn && profile?.id) greet(profile)
  else forgetUser()
  marketingPush.addTags({ signed_in_to_domivera: String(loggedIn) })
}

function greet({ id, email, full_name }: UserProfile): void {
  const userId = String(id)
  chatClient.setUserId(userId)
  setCrashReporterUser({ id: userId, email: email ?? undefined, username: full_name ?? undefined })
  marketingPush.login(userId)
  if (email) marketingPush.addEmail(email)
}

function forgetUser(): void {
  setCrashReporterUser(null)
  const { fcmToken } = AppConfig.vars
  // Neither waited for nor allowed to fail loudly, so that the rest of the sign-out goes on
  // without a connection.
  if (fcmToken) chatClient.removePushRegistrations(fcmToken).catch(() => {})
  chatClient.leaveAllChannels()
  chatClient.setUserId(NOBODY)
  emptyInbox()
  emptyUserData()
  marketingPush.logout()
}
