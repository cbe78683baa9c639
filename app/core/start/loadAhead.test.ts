/*
 * Checks which loads may start when, by noting their names in begun while each stays open until
 * its test ends it. The queue under test lives in module variables, so it is imported afresh
 * before each test; otherwise loads left hanging would keep their turns. Fake timers bring the
 * limits of 3 seconds for a turn and 10 for a pause within reach.
 */
import { afterEach, beforeEach, expect, it, vi } from 'vitest'

let ahead: typeof import('./loadAhead')

beforeEach(async () => {
  vi.useFakeTimers()
  vi.resetModules()
  ahead = await import('./loadAhead')
})
afterEach(() => vi.useRealTimers())

const begun: string[] = []
beforeEach(() => void begun.splice(0))

/** A load that ends when told to. */
function load(name: string) {
  let end = () => {}
  const run = () => {
    begun.push(name)
    return new Promise<void>((resolve) => (end = resolve))
  }
  // Looks up end only when called, because run replaces it; its first value would end nothing.
  return { run, end: () => end() }
}
const moment = () => vi.advanceTimersByTimeAsync(1)
const five = () => Array.from({ length: 5 }, (_, index) => load(`${index}`))

it('loads a few things at a time, and not behind one that hangs', async () => {
  const first = five()
  for (const { run } of first) void ahead.loadAhead('others', run)
  for (const name of ['a', 'b', 'c']) void ahead.loadAhead('others', load(name).run)
  expect(begun).toHaveLength(5)
  first[3]!.end()
  await moment()
  expect(begun.slice(5)).toEqual(['a'])
  // The four that still hang lose their turns at 3000 ms, which makes room for b and c.
  await vi.advanceTimersByTimeAsync(3000)
  expect(begun.slice(5)).toEqual(['a', 'b', 'c'])
})

it('loads at once what a screen shows, and waits for that alone', async () => {
  for (const { run } of five()) void ahead.loadAhead('others', run)
  const searches = load('searches')
  void ahead.loadAhead('others', load('rates').run)
  void ahead.loadAhead('savedSearches', searches.run)
  const isShown = vi.fn()
  void ahead.loadNow('savedSearches').then(isShown)
  // All five turns are taken; loadNow starts this one outside them, before its first await.
  expect(begun.slice(5)).toEqual(['searches'])
  await moment()
  expect(isShown).not.toHaveBeenCalled()
  searches.end()
  await moment()
  expect(isShown).toHaveBeenCalled()
})

it('starts nothing while the user waits for what he opened', async () => {
  const chat = load('chat')
  void ahead.goFirst(chat.run())
  // One function for both calls, since the queue knows a waiting load by identity.
  const { run } = load('shortlist')
  void ahead.loadAhead('shortlists', run)
  // Asked for again by the next start of the session.
  void ahead.loadAhead('shortlists', run)
  await moment()
  expect(begun).toEqual(['chat'])
  chat.end()
  await moment()
  expect(begun).toEqual(['chat', 'shortlist'])

  // This never settles, so the pause lasts its full 10 seconds.
  void ahead.goFirst(new Promise(() => {}))
  void ahead.loadAhead('others', load('rates').run)
  await vi.advanceTimersByTimeAsync(10_000)
  expect(begun.at(-1)).toBe('rates')
})
