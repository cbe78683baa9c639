/*
 * Follows the profile from the context to AppConfig and the key-value store, and then back from a
 * wiped store.
 */
import { expect, it } from 'vitest'

import { keyValueStore } from '../../platform/keyValueStore'
import { AppConfig } from '../config/AppConfig'
import { UserContext } from './UserContext'

it('hands the profile on to code outside the screens, and takes it back when the store is wiped', () => {
  UserContext.getState().setUserProfile({ id: 7, full_name: 'Ada Wong' })
  expect(AppConfig.userProfile).toEqual({ id: 7, full_name: 'Ada Wong' })
  expect(keyValueStore.getObject('UserProfile')).toEqual({ id: 7, full_name: 'Ada Wong' })
  // The context's subscription passes the null on, so AppConfig keeps no profile of its own.
  keyValueStore.clearAll()
  expect([UserContext.getState().userProfile, AppConfig.userProfile]).toEqual([null, null])
})
