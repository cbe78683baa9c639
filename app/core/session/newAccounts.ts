import { isString } from 'es-toolkit'

import { createRecentRecords } from '../stores/createRecentRecords'

export interface NewAccount {
  /** The service gives the password only once. */
  user?: { email: string; password: string }
  /** Whoever asks again meanwhile takes part in the same sign-up. */
  underWay?: Promise<void>
}

/** What sign-ups have come to so far, by address. Held in memory until somebody signs in or out. */
export const newAccounts = new Map<string, NewAccount>()

/**
 * The addresses whose account may have been made without anybody having signed in to it. Unlike its password, this is
 * still known when the phone has ended the app meanwhile.
 */
export const unfinishedSignUps = createRecentRecords('unfinishedSignUps', (email): email is string => isString(email))

/** Whether this address got an account whose first sign-in failed; `sign_up` then only signs in. */
export const is_registered = (email: string): boolean => newAccounts.get(email)?.user !== undefined

/** Whether an earlier `sign_up` may have made an account for this address whose password was lost on the way. */
export const has_lost_password = (email: string): boolean =>
  unfinishedSignUps.get(email) !== undefined && !is_registered(email)
