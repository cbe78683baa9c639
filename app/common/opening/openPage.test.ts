/*
 * Runs openPage on fake timers with a mocked screen and toast. The hoisted app object is what the
 * mocks and the tests share: go changes the screen and tells the listeners, as navigation would.
 * Each lookup started by open takes a set time and then either gives a page or throws.
 */
import { beforeAll, beforeEach, expect, it, vi } from 'vitest'

import { openPage } from './openPage'

const app = vi.hoisted(() => ({ screen: 'list', onChange: new Set<() => void>(), toasts: [] as string[] }))
vi.mock('../../core/navigation/navigationRef', () => ({
  currentScreen: () => app.screen,
  navigationRef: {
    addListener: (_: string, listener: () => void) => {
      app.onChange.add(listener)
      return () => app.onChange.delete(listener)
    },
  },
}))
vi.mock('../blocks/sheets/toast', () => ({ showToast: (text: string) => app.toasts.push(text) }))

const opened: string[] = []

beforeAll(() => void vi.useFakeTimers())
beforeEach(() => {
  go('list')
  opened.length = app.toasts.length = 0
})

function go(screen: string) {
  app.screen = screen
  // Loops over a copy, because a listener can end its opening and thereby remove itself from the
  // set.
  for (const listener of [...app.onChange]) listener()
}

const open = (page: string, after: number) =>
  void openPage(async () => {
    await new Promise((resolve) => setTimeout(resolve, after))
    if (page === 'lost') throw new Error('Failed to fetch')
    return () => opened.push(page)
  })

it('opens the page that was asked for last, also when an earlier one comes later', async () => {
  open('first', 3000)
  // Done at 1000 ms, so the first lookup finds itself replaced when it arrives at 3000 ms.
  open('second', 1000)
  await vi.advanceTimersByTimeAsync(5000)
  expect(opened).toEqual(['second'])
})

it('opens nothing once the user has left the screen, not even after his return', async () => {
  open('page', 1000)
  // This one fails after the user has left, which must not show a toast either.
  open('lost', 1000)
  go('settings')
  go('list')
  await vi.advanceTimersByTimeAsync(5000)
  expect([...opened, ...app.toasts]).toEqual([])
})

it('says in plain words when the page is not to be had', async () => {
  open('lost', 1000)
  await vi.advanceTimersByTimeAsync(5000)
  expect([opened, app.toasts]).toEqual([[], ['Sorry, an error occurred. Kindly try again.']])
})
