import { create } from 'zustand'

import { UserContext, useUserContext } from '../../core/contexts/UserContext'
import { t } from '../../core/i18n'
import type { Id } from '../../core/records'
import { loadGuard, presentSession } from '../../core/session/loadGuard'
import { BuildingFollowingsController, NeighbourhoodFollowingsController } from '../../core/stores/followings'
import { inTurn } from '../../core/web/inTurn'
import { showToast } from '../blocks/sheets/toast'
import { FollowingsApi, type FollowType } from './FollowingsApi'

/** A building or neighbourhood, followed for one kind of content. */
export interface Place {
  type: 'building' | 'neighbourhood'
  id: Id
  name: string
  follow_type: FollowType
}

/** What the user wants to hear of. */
export interface FollowChoices {
  rental: boolean
  sale: boolean
  transactions: boolean
}

export const FOLLOW_CHOICES = ['rental', 'sale', 'transactions'] as const satisfies (keyof FollowChoices)[]

type UserState = ReturnType<typeof UserContext.getState>

const kinds = {
  building: {
    list: 'buildingFollowings',
    idMember: 'building_id',
    isFollowed: ({ buildingFollowings }: UserState, { id, follow_type }: Place) =>
      BuildingFollowingsController.is_followed(buildingFollowings, id, follow_type),
    load: BuildingFollowingsController.refresh_all_followings_promise,
    follow: FollowingsApi.follow_building,
    unfollow: FollowingsApi.unfollow_building,
    setOptions: FollowingsApi.update_building_follow_setting,
  },
  neighbourhood: {
    list: 'neighbourhoodFollowings',
    idMember: 'neighbourhood_id',
    isFollowed: ({ neighbourhoodFollowings }: UserState, { id, follow_type }: Place) =>
      NeighbourhoodFollowingsController.is_followed(neighbourhoodFollowings, id, follow_type),
    load: NeighbourhoodFollowingsController.refresh_all_followings_promise,
    follow: FollowingsApi.follow_neighbourhood,
    unfollow: FollowingsApi.unfollow_neighbourhood,
    setOptions: FollowingsApi.update_neighbourhood_follow_setting,
  },
} as const

type Wish = { isFollowed: boolean }

/** What the user's taps asked for and the lists don't show yet. */
const useWishes = create<Record<string, Wish | undefined>>()(() => ({}))

const keyOf = ({ type, id, follow_type }: Place) => `${type} ${id} ${follow_type}`

export function useIsFollowed(place: Place): boolean {
  const wish = useWishes((wishes) => wishes[keyOf(place)])
  const isFollowed = useUserContext((state) => kinds[place.type].isFollowed(state, place))
  return wish?.isFollowed ?? isFollowed
}

/** In turn with all else that is sent about the place. */
export function sendFollowed(place: Place, isFollowed: boolean): Promise<unknown> {
  const { follow, unfollow } = kinds[place.type]
  return inTurn(keyOf(place), () => (isFollowed ? follow : unfollow)(place.id, place.follow_type))
}

/**
 * Follows the place or stops it. Every button of the place turns at once, and back if it fails, of which the user is told.
 * Resolves with whether it was done and still is what the user wants.
 */
export async function setFollowed(place: Place, isFollowed: boolean): Promise<boolean> {
  const key = keyOf(place)
  if (useWishes.getState()[key]?.isFollowed === isFollowed) return false

  const wish: Wish = { isFollowed }
  const isLatest = () => useWishes.getState()[key] === wish
  const forget = () => {
    if (isLatest()) useWishes.setState({ [key]: undefined })
  }
  const sameSession = loadGuard(presentSession)
  useWishes.setState({ [key]: wish })

  try {
    await sendFollowed(place, isFollowed)
  } catch {
    if (isLatest()) showToast(t('commons.errors.try_again'))
    forget()
    void reload(place)
    return false
  }
  if (sameSession()) {
    note(place, isFollowed, { rental: isFollowed, sale: isFollowed, transactions: isFollowed })
    // Until the list is there, which may not be loaded yet, the wish stands in for it.
    void reload(place).then(forget)
  } else forget()
  return isLatest() && sameSession()
}

/** Where the list isn't loaded, only a wish can tell that the place isn't followed. */
function isFollowedNow(place: Place): boolean {
  const { list, isFollowed } = kinds[place.type]
  const state = UserContext.getState()
  return useWishes.getState()[keyOf(place)]?.isFollowed ?? (!state[list] || isFollowed(state, place))
}

/** Sends what the user wants to hear of, unless he has stopped following the place. */
export async function setFollowChoices(place: Place, choices: FollowChoices): Promise<void> {
  const { rental, sale, transactions } = choices
  const options = { rental, sale, rental_transactions: transactions, sale_transactions: transactions }
  const sameSession = loadGuard(presentSession)
  await inTurn(keyOf(place), async () => {
    if (!sameSession() || !isFollowedNow(place)) return
    await kinds[place.type].setOptions(place.id, place.follow_type, options)
    if (sameSession()) note(place, true, choices)
  })
}

/** A failed or overtaken load leaves the list as it is. */
async function reload({ type }: Place): Promise<void> {
  const { list, load } = kinds[type]
  const followings = await load()
  if (followings) UserContext.setState({ [list]: followings })
}

/** The members of a following that hold the choices. */
export function choiceFlags(follow_type: FollowType, { rental, sale, transactions }: FollowChoices) {
  const prefix = `is_following_for_${follow_type}`
  return {
    [`${prefix}_rental_content`]: rental,
    [`${prefix}_sale_content`]: sale,
    [`${prefix}_rental_transactions_content`]: transactions,
    [`${prefix}_sale_transactions_content`]: transactions,
  }
}

/** Writes into the held list what the web service has just accepted. */
function note({ type, id, follow_type }: Place, isFollowed: boolean, choices: FollowChoices) {
  const { list, idMember } = kinds[type]
  const followings = UserContext.getState()[list] as Record<string, unknown>[] | null
  if (!followings) return
  const flags = { [`is_following_for_${follow_type}_content`]: isFollowed, ...choiceFlags(follow_type, choices) }
  const isHeld = followings.some((following) => following[idMember] === id)
  UserContext.setState({
    [list]: isHeld
      ? followings.map((following) => (following[idMember] === id ? { ...following, ...flags } : following))
      : [...followings, { [idMember]: id, ...flags }],
  })
}
