/*
 * Loads the profile and unwraps it; where the body, `data` or `user` is missing, the result is
 * undefined.
 */
import type { UserProfile } from '../records'
import { serviceAddress } from '../web/serviceAddress'
import { fetchUserData } from './userData'

export async function fetch_user_profile(): Promise<UserProfile | undefined> {
  const reply = await fetchUserData<{ user?: UserProfile }>(serviceAddress(['my', 'user_profile']))
  return reply?.data?.user
}
