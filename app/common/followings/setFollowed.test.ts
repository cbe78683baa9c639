/*
 * Runs following, unfollowing and the choices against a fake service and the real `UserContext`,
 * and checks three things: the requests sent, the list held afterwards and the toasts shown. A
 * path without a prepared answer fails, which several tests use on purpose for the reload that
 * follows each change. `hold` keeps a request open until the test answers it, so that the order of
 * replies can be chosen, and `settle` lets work that nobody awaits come to its end.
 */
import { beforeEach, expect, it, vi } from 'vitest'

import { UserContext } from '../../core/stores/UserContext'
import { UserSessionAuthenticationData } from '../../core/session/UserSessionAuthenticationData'
import { fakeService, settle } from '../../core/web/fakeService.fixture'
import type { Place } from './Followable'
import { setFollowChoices } from './setFollowChoices'
import { isFollowed, setFollowed } from './setFollowed'

/**
 * `vi.mock` is moved above the imports, so the mock that its factory uses must be created just as
 * early.
 */
const showToast = vi.hoisted(() => vi.fn())
vi.mock('../blocks/sheets/toast', () => ({ showToast }))

const service = fakeService()
const FOLLOW = '/my/following/buildings'
const UNFOLLOW = '/my/following/buildings/unfollow'
const OPTIONS = '/my/following/buildings/7/update_follow_options'
const LIST = '/my/building_followings'

const place: Place = { type: 'building', id: 7, name: 'Island Garden', follow_type: 'residential' }
const other = { building_id: 8, is_following_for_residential_content: true }
const followed = { building_id: 7, is_following_for_residential_content: true }
/**
 * A function, since each write puts a new array into the store.
 */
const held = () => UserContext.getState().buildingFollowings
/**
 * Reloads of the list are GET requests and are left out, so the expected paths name changes alone.
 */
const changes = () => service.requests.filter(({ method }) => method !== 'GET').map(({ path }) => path)

beforeEach(() => {
  service.reset()
  showToast.mockReset()
  UserSessionAuthenticationData.set('access', 'secret')
  // A loaded list matters here: finished wishes of earlier tests remain in their store but don't
  // count while the list isn't null.
  UserContext.setState({ buildingFollowings: [other] })
})

it('holds the place as followed even when the list can’t be read back', async () => {
  service.answer(FOLLOW, {})
  expect(await setFollowed(place, true)).toBe(true)
  await settle()
  // The reload has no answer, so this record is the one that `noteFollowing` wrote.
  expect(held()).toEqual([other, expect.objectContaining(followed)])
})

it('leaves everything as it was after a failure, and tells', async () => {
  // Nothing is prepared for the follow request, so it fails before any record is noted.
  expect(await setFollowed(place, true)).toBe(false)
  await settle()
  expect(held()).toEqual([other])
  expect(showToast).toHaveBeenCalledWith('Sorry, an error occurred. Kindly try again.', { kind: 'error' })
})

it('takes a place that was unfollowed on another phone for unfollowed', async () => {
  UserContext.setState({ buildingFollowings: [other, followed] })
  service.answer(UNFOLLOW, new Response('{}', { status: 404 }))
  // A 404 counts as done, since the place is unfollowed either way; hence true and no error toast.
  expect(await setFollowed(place, false)).toBe(true)
  expect(held()).toEqual([other])
  expect(showToast).not.toHaveBeenCalled()
})

it('takes a place for unfollowed, too, when its choices can’t be changed for that', async () => {
  UserContext.setState({ buildingFollowings: [other, followed] })
  service.answer(OPTIONS, new Response('{}', { status: 404 }))
  await setFollowChoices(place, { rental: true, sale: false, transactions: false })
  // The record's one content flag is cleared, so the whole record goes, and the toast tells the
  // user why.
  expect(held()).toEqual([other])
  expect(showToast.mock.calls).toEqual([['You are no longer following Island Garden']])
})

it('sends quick taps one after the other, and lets the last one decide', async () => {
  const answerFollow = service.hold(FOLLOW)
  service.answer(UNFOLLOW, {})
  service.answer(LIST, { data: { building_followings: [other] } })
  const first = setFollowed(place, true)
  const second = setFollowed(place, false)
  await settle()
  // The unfollow waits for its turn while the first request is still open.
  expect(changes()).toEqual([FOLLOW])
  answerFollow({})
  // The first call reports false although its request succeeded, because by then the user wanted
  // something else.
  expect([await first, await second]).toEqual([false, true])
  await settle()
  expect(changes()).toEqual([FOLLOW, UNFOLLOW])
  expect(held()).toEqual([other])
})

it('lets only the latest load of the list count', async () => {
  service.answer(FOLLOW, {})
  service.answer(UNFOLLOW, {})
  // The reload after the follow stays open and gets its answer last, after the reload of the
  // unfollow.
  const answerOld = service.hold(LIST)
  await setFollowed(place, true)
  await settle()
  service.answer(LIST, { data: { building_followings: [] } })
  await setFollowed(place, false)
  await settle()
  answerOld({ data: { building_followings: [followed] } })
  await settle()
  // The late answer still contains the place; had it been taken, the place would show as followed
  // again.
  expect(held()).toEqual([])
})

it('sends the choices for a followed place only, and notes them', async () => {
  service.answer(OPTIONS, {})
  // The place stands last, which is why `at(-1)` finds it below.
  UserContext.setState({ buildingFollowings: [other, followed] })
  await setFollowChoices(place, { rental: true, sale: false, transactions: true })
  expect(service.requests.at(-1)!.body).toEqual({
    follow_type: 'residential',
    follow_options: { rental: true, sale: false, rental_transactions: true, sale_transactions: true },
  })
  // The single choice for transactions ends up in two members of the record, one for rentals and
  // one for sales.
  expect(held()!.at(-1)).toMatchObject({
    building_id: 7,
    is_following_for_residential_rental_content: true,
    is_following_for_residential_sale_content: false,
    is_following_for_residential_rental_transactions_content: true,
    is_following_for_residential_sale_transactions_content: true,
  })

  service.requests.length = 0
  const answerUnfollow = service.hold(UNFOLLOW)
  const unfollowed = setFollowed(place, false)
  // Called while the unfollow is still open: by its turn the place is no longer followed, so
  // nothing is sent. The same holds for the call after the unfollow is done.
  const choices = setFollowChoices(place, { rental: true, sale: true, transactions: true })
  answerUnfollow({})
  await Promise.all([unfollowed, choices])
  await settle()
  await setFollowChoices(place, { rental: true, sale: true, transactions: true })
  expect(changes()).toEqual([UNFOLLOW])
})

it('keeps choices that are sent while the list loads', async () => {
  service.answer(FOLLOW, {})
  service.answer(OPTIONS, {})
  const answerList = service.hold(LIST)
  await setFollowed(place, true)
  await setFollowChoices(place, { rental: true, sale: false, transactions: true })
  const chosen = { ...followed, is_following_for_residential_sale_content: false }
  service.answer(LIST, { data: { building_followings: [chosen] } })
  // The first load answers with the state before the choices, which would switch sales on again.
  answerList({ data: { building_followings: [{ ...followed, is_following_for_residential_sale_content: true }] } })
  await settle()
  // `toEqual` permits no further members, so this is the record of the later load and not the
  // noted one, which also holds the notification settings.
  expect(held()).toEqual([chosen])
})

it('shows a place as followed until the list comes that a sign-in is still loading, or until the session ends', async () => {
  UserContext.setState({ buildingFollowings: null, loggedIn: true })
  service.answer(FOLLOW, {})
  await setFollowed(place, true)
  await settle()
  // Nothing is noted in a list that isn't loaded, so the place shows as followed through the
  // finished wish alone.
  expect(held()).toBeNull()
  expect(isFollowed(place)).toBe(true)
  // Once a list is there it outranks the finished wish, even where it lacks the place.
  UserContext.setState({ buildingFollowings: [other] })
  expect(isFollowed(place)).toBe(false)

  // With null the finished wish would count again, so the false below comes from the change of
  // `loggedIn`, which empties the wishes.
  UserContext.setState({ buildingFollowings: null })
  UserContext.setState({ loggedIn: false })
  expect(isFollowed(place)).toBe(false)
})

it('sends a burst of choices as one, and takes back what is refused', async () => {
  const chosen = { ...followed, is_following_for_residential_sale_content: true }
  UserContext.setState({ buildingFollowings: [chosen] })
  // Unlike a 404, a 422 is a failure: the wish is withdrawn and the record never touched.
  service.answer(OPTIONS, new Response('{}', { status: 422 }))
  const none = { rental: false, sale: false, transactions: false }
  const first = setFollowChoices(place, { ...none, rental: true })
  expect(await setFollowChoices(place, { ...none, transactions: true })).toBe(false)
  expect(await first).toBe(false)
  // The first call was overtaken during its pause, so it ends without a request and without a
  // toast of its own.
  expect(changes()).toEqual([OPTIONS])
  expect(held()).toEqual([chosen])
  expect(showToast).toHaveBeenCalledTimes(1)
})

it('stops and starts to follow what is no place in the same way', async () => {
  const school = { type: 'sc', id: 5, name: 'King’s College' } as const
  const following = { city_school: { id: 5, name: 'King’s College' }, is_following_for_residential_content: true }
  // The record's own id 1 differs from the school's id 5, so it must be found through the nested
  // object.
  UserContext.setState({ schoolFollowings: [{ id: 1, ...following }] })
  service.answer('/my/following/schools/unfollow', {})
  service.answer('/my/following/schools', {})
  await setFollowed(school, false)
  expect(UserContext.getState().schoolFollowings).toEqual([])
  await setFollowed(school, true)
  // The new record is built from the school itself; `toMatchObject` lets it hold further members,
  // such as the notification settings.
  expect(UserContext.getState().schoolFollowings).toMatchObject([following])
})
