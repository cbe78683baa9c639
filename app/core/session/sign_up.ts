/*
 * Registers an address, then signs in with the password that the service returns. The password
 * stays in the address's `newAccounts` entry, so a call after a failed sign-in goes straight to
 * signing in. `unfinishedSignUps` marks the address from before the registration is sent until the
 * sign-in succeeds, or until it is clear that no password was lost.
 */
import { delay } from 'es-toolkit'

import { mayPass } from '../start/loadAgainWhenConnected'
import { ajax_with_promise } from '../web/ajax_with_promise'
import { ErrorCodes } from '../web/ErrorCodes'
import { isReplyLost } from '../web/isReplyLost'
import { serviceAddress } from '../web/serviceAddress'
import { authenticationError } from './authenticationError'
import { type NewAccount, newAccounts, unfinishedSignUps } from './newAccounts'
import type { SetUserProfile } from './openSession'
import { sessionRequest } from './sessionRequest'
import { sign_in } from './sign_in'

const SIGN_IN_PAUSE_MS = 1000

/** Opens an account and signs in to it. */
export function sign_up(email: string, receive_promotions: boolean, setUserProfile: SetUserProfile): Promise<void> {
  const account = newAccounts.get(email) ?? {}
  newAccounts.set(email, account)
  // Whoever calls meanwhile shares this promise, and their own arguments go unused. Clearing it at
  // the end, also after a failure, lets a later call try again.
  account.underWay ??= openNewAccount(account, email, receive_promotions, setUserProfile).finally(() => {
    account.underWay = undefined
  })
  return account.underWay
}

async function openNewAccount(
  account: NewAccount,
  email: string,
  receive_promotions: boolean,
  setUserProfile: SetUserProfile,
): Promise<void> {
  // Taken before registering, so that a sign-in or sign-out asked for during the wait counts as
  // the later one.
  const request = sessionRequest()
  // Stays unset when `register` fails, so the next call registers again.
  account.user ??= await register(email, receive_promotions)
  const { user } = account
  const signIn = () => sign_in(user.email, user.password, setUserProfile, request)
  try {
    await signIn().catch(async (error: Error) => {
      if (!mayPass(error)) throw error
      await delay(SIGN_IN_PAUSE_MS)
      await signIn()
    })
  } catch (error) {
    // The password has been changed since.
    if ((error as Error).message === ErrorCodes.CANNOT_BE_AUTHENTICATED) {
      // Without this, each further call would repeat the rejected password instead of registering.
      account.user = undefined
      unfinishedSignUps.delete(email)
    }
    throw error
  }
  unfinishedSignUps.delete(email)
}

async function register(email: string, receive_promotions: boolean): Promise<{ email: string; password: string }> {
  // Has to be read before the mark is set, or it would be true for every address.
  const isKnown = unfinishedSignUps.get(email) !== undefined
  // Before it goes: the phone may end the app before there is an answer.
  unfinishedSignUps.set(email, email)
  const reply = await ajax_with_promise<{ data?: { user?: { email?: unknown; password?: unknown } } }>({
    url: serviceAddress(['users', 'registrations']),
    method: 'POST',
    data: { user: { email, receive_promotions } },
    // After a lost reply, a further attempt would be told that the account already exists.
    retry: 0,
  }).catch((error: unknown) => {
    // An older mark stays: this answer says nothing about the reply lost before.
    if (!isKnown && !isReplyLost(error)) unfinishedSignUps.delete(email)
    throw error
  })
  const account = reply?.data?.user
  // Thrown after the `catch` above, so the mark stays.
  if (typeof account?.email !== 'string' || typeof account.password !== 'string') {
    throw authenticationError('sign_up', ErrorCodes.UNKNOWN_SERVER_SCHEMA_ERROR, { data: reply })
  }
  return { email: account.email, password: account.password }
}
