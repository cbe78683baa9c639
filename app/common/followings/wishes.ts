import { isEqual } from 'es-toolkit'
import { create } from 'zustand'

import { UserContext, useUserContext } from '../../core/stores/UserContext'
import { tellFailure } from '../feedback/tellFailure'
import type { FollowingList } from './followingLists'

/** Something that the user can change about a following, and the list that will hold it. */
export interface Wishable {
  name: string
  list: FollowingList
}

type Wish = { value: unknown; isDone: boolean }

/** What the user's taps asked for; it stands in for the lists until they tell. */
const useWishes = create<Record<string, Wish | undefined>>()(() => ({}))

UserContext.subscribe((user, before) => {
  if (user.loggedIn !== before.loggedIn) useWishes.setState({}, true)
})

/** What is done stands in the list, unless that isn't loaded yet. */
const valueOf = (wish: Wish | undefined, isListLoaded: boolean) =>
  wish && !(wish.isDone && isListLoaded) ? wish.value : undefined

export const getWish = <Value>({ name, list }: Wishable) =>
  valueOf(useWishes.getState()[name], UserContext.getState()[list] !== null) as Value | undefined

export function useWish<Value>({ name, list }: Wishable) {
  const isListLoaded = useUserContext((user) => user[list] !== null)
  return useWishes((wishes) => valueOf(wishes[name], isListLoaded)) as Value | undefined
}

/**
 * Shows at once what the user wants, and takes it back if it fails, of which he is told.
 * `send` also notes in the list what the service has taken. Resolves with whether it was done and still is what he wants.
 */
export async function fulfil<Value>(
  { name }: Wishable,
  value: Value,
  send: (isStillWanted: () => boolean) => Promise<void>,
): Promise<boolean> {
  const previous = useWishes.getState()[name]
  if (previous && !previous.isDone && isEqual(previous.value, value)) return false

  const wish: Wish = { value, isDone: false }
  const isStillWanted = () => useWishes.getState()[name] === wish
  useWishes.setState({ [name]: wish })
  try {
    await send(isStillWanted)
  } catch (error) {
    if (!isStillWanted()) return false
    useWishes.setState({ [name]: undefined })
    tellFailure(error)
    return false
  }
  if (!isStillWanted()) return false
  useWishes.setState({ [name]: { value, isDone: true } })
  return true
}
