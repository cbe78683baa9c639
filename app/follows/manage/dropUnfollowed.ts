import { delay } from 'es-toolkit'

import { UserContext } from '../../core/contexts/UserContext'
import { callsThrough } from '../../core/web/inTurn'
import { followingKinds, replaceFollowings } from '../useFollowings'

const isMarked = (following: object) =>
  Object.entries(following).some(([member, value]) => /^temp_(\w+_)?unfollowed$/.test(member) && value)

/** Reads the lists anew that still hold what was unfollowed. */
export async function dropUnfollowed(): Promise<void> {
  await callsThrough()
  // By then those who made them have marked what they unfollowed.
  await delay(0)
  const user = UserContext.getState()
  await replaceFollowings(followingKinds.filter((kind) => user[kind]?.some(isMarked)))
}
