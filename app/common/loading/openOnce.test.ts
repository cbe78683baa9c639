/*
 * Runs look-ups of a chosen length on a fake clock, with the current screen held in a variable,
 * and notes which pages open.
 */
import { afterAll, beforeAll, beforeEach, expect, it, vi } from 'vitest'

import { openOnce } from './openOnce'

const screen = vi.hoisted(() => ({ current: 'list' }))
vi.mock('../../core/navigation/navigationRef', () => ({ currentScreen: () => screen.current }))

beforeAll(() => void vi.useFakeTimers())
beforeEach(() => {
  // The module's state outlasts a test; a minute is longer than its 600 ms cover and its 10 s
  // wait.
  vi.advanceTimersByTime(60_000)
  screen.current = 'list'
  opened.length = 0
})
afterAll(() => void vi.useRealTimers())

const opened: string[] = []
const open = (page: string, after: number) =>
  void openOnce(async () => {
    await new Promise((resolve) => setTimeout(resolve, after))
    return () => opened.push(page)
  })

it('opens one page, that of the first tap', async () => {
  open('first', 3000)
  open('second', 1000)
  await vi.advanceTimersByTimeAsync(5000)
  expect(opened).toEqual(['first'])
})

it('opens nothing late over a screen that the user went on to, where taps count again', async () => {
  open('first', 1000)
  screen.current = 'home'
  await vi.advanceTimersByTimeAsync(5000)
  expect(opened).toEqual([])

  screen.current = 'list'
  open('first', 3000)
  screen.current = 'home'
  // On 'home' the look-up from 'list' no longer blocks, so this one becomes the latest and the
  // first opens nothing at 3000 ms.
  open('second', 1000)
  await vi.advanceTimersByTimeAsync(5000)
  expect(opened).toEqual(['second'])
})
