/*
 * Checks how a tapped heart changes the list, shows toasts, saves and recovers from failure.
 * Toasts and navigation are replaced by recorders, while the tests supply hearts over a plain Set
 * with a save that succeeds, fails or never ends. The recorders and the sign-in state are shared,
 * so they are set anew before each test.
 */
import { beforeEach, expect, test, vi } from 'vitest'

import { UserContext } from '../../core/stores/UserContext'
import { CustomError } from '../../core/web/CustomError'
import { ErrorCodes } from '../../core/web/ErrorCodes'
import { type Heart, setHeart, toggleHeart } from './useOptimisticHeart'

const toasts: string[] = []
/**
 * vi.mock is hoisted above the declarations and the navigation factory reads this at once, so it
 * has to be hoisted as well. The toasts array is read only when a toast is shown.
 */
const navigate = vi.hoisted(() => vi.fn())
vi.mock('../blocks/sheets/toast', () => ({ showToast: (text: string) => toasts.push(text) }))
vi.mock('../../core/navigation/NavigationHelpers', () => ({ NavigationHelpers: { navigate } }))

const ADDED = 'Done, you have added this listing to your shortlist.'
const REMOVED = 'Done, you have removed this listing from your shortlist.'

/**
 * Counts up so that each heart built gets a thing of its own. A save that never ends in one test
 * would otherwise still be an open call for the next.
 */
let hearts = 0

/** A heart over a shared list, whose web service answers as told and holds nothing. */
function heartOver(list: Set<number>, save: () => Promise<void>): Heart {
  return {
    thing: String((hearts += 1)),
    isFilled: list.has(1),
    show: (isFilled) => (isFilled ? list.add(1) : list.delete(1)),
    save,
    restore: async () => list.clear(),
    addedText: 'flashes.listings.shortlisted',
    removedText: 'flashes.listings.unshortlisted',
  }
}

beforeEach(() => {
  toasts.length = 0
  navigate.mockReset()
  UserContext.setState({ loggedIn: true })
})

test('turns before the web service answers, and back again', () => {
  const list = new Set<number>()
  const never = () => new Promise<void>(() => {})
  toggleHeart(heartOver(list, never))
  expect(list.has(1)).toBe(true)
  toggleHeart(heartOver(list, never))
  expect(list.has(1)).toBe(false)
  expect(toasts).toEqual([ADDED, REMOVED])
})

test('a failure is told and the list read back', async () => {
  const list = new Set<number>()
  toggleHeart(heartOver(list, () => Promise.reject(new Error('lost'))))
  await vi.waitFor(() => expect(list.size).toBe(0))
  expect(toasts).toEqual([ADDED, 'An error occurred, kindly try again.'])
})

test('what was taken out on another phone is out', async () => {
  const list = new Set([1])
  const heart = heartOver(list, () => Promise.reject(new CustomError('save', ErrorCodes.NOT_FOUND)))
  const restore = vi.fn(async () => {})
  // The service answers that the listing is gone, which counts as done for a removal: one toast,
  // no error and no reading back.
  await setHeart({ ...heart, restore }, false)
  expect([list.size, toasts, restore.mock.calls]).toEqual([0, [REMOVED], []])
})

test.each([1, 2, 3])('without a connection %i taps change nothing in the end', async (taps) => {
  const list = new Set([1])
  const lost = () => Promise.reject(new Error('lost'))
  // Restoring fails too, so the heart falls back to what was noted at the first tap. Two taps go
  // from filled to empty to filled, three end at empty, and either way the list must come back to
  // filled.
  const heart = { ...heartOver(list, lost), restore: lost }
  // Each tap reads the list anew, as a redrawn heart would, but keeps the same thing, so that the
  // taps count as one heart's.
  for (let tap = 0; tap < taps; tap += 1) toggleHeart({ ...heart, isFilled: list.has(1) })
  await vi.waitFor(() => expect(toasts).toContain('An error occurred, kindly try again.'))
  await vi.waitFor(() => expect(list.has(1)).toBe(true))
})

test('signed out, the tap signs in first and acts afterwards', () => {
  UserContext.setState({ loggedIn: false })
  const list = new Set<number>()
  toggleHeart(heartOver(list, async () => {}))
  expect(list.size).toBe(0)
  const [route, { callback }] = navigate.mock.calls[0]!
  expect(route).toBe('SignIn')
  callback()
  expect(list.has(1)).toBe(true)
})
