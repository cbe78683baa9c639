/*
 * Checks the order of the start-up phases, who is let go when, and what failures, being offline
 * and resets do to a run. Fake timers drive the registry's short start delay and its 2000 ms
 * retry, and `step` makes loading steps that a test ends by hand, so states can be read in
 * between. `states` gives the state of the initializers first, then that of the whole run.
 */
import { afterEach, beforeEach, expect, it, vi } from 'vitest'

const isConnected = vi.fn(async () => true)
vi.mock('../../platform/network', () => ({ network: { isConnected } }))

let AppInitializers: typeof import('./AppInitializers').AppInitializers

beforeEach(async () => {
  vi.useFakeTimers()
  // The steps and the current run live in module variables, and steps cannot be removed. Only a
  // fresh import keeps one test's stores out of the next.
  vi.resetModules()
  isConnected.mockReset().mockResolvedValue(true)
  AppInitializers = (await import('./AppInitializers')).AppInitializers
})
afterEach(() => vi.useRealTimers())

const states = () => [AppInitializers.state, AppInitializers.state_with_post_init]

/** A loading step that ends when told to. */
const step = () => {
  // One entry for each call of `run`, so after a reset `ends[0]` belongs to the old run and
  // `ends[1]` to the new.
  const ends: { resolve: () => void; reject: (error: Error) => void }[] = []
  const run = vi.fn(() => new Promise<void>((resolve, reject) => ends.push({ resolve, reject })))
  return { run, ends }
}

/**
 * Counts a failure as an arrival too, and thereby also handles the rejection.
 */
const arrived = (promise: Promise<void>) => {
  const then = vi.fn()
  promise.then(then, then)
  return then
}

it('runs initializers, then post-initializers, once for all who wait', async () => {
  const first = step()
  const later = step()
  AppInitializers.add_initializer(first.run)
  AppInitializers.add_post_initializer(later.run)
  // Has to be dropped on adding. Called as a step, it would throw and end the wait for the
  // post-initializers early.
  AppInitializers.add_post_initializer('not a function' as never)
  const request = arrived(AppInitializers.run_initializers_promise())
  const screen = arrived(AppInitializers.run_initializers_promise(true))
  // Lets the registry's `delay(0)` pass; before that no step has been called.
  await vi.advanceTimersByTimeAsync(1)
  expect([request.mock.calls.length, later.run.mock.calls.length, ...states()]).toEqual([0, 0, 'RUNNING', 'RUNNING'])

  first.ends[0]!.resolve()
  await vi.advanceTimersByTimeAsync(1)
  expect([request.mock.calls.length, screen.mock.calls.length, ...states()]).toEqual([1, 0, 'SUCCESS', 'RUNNING'])

  later.ends[0]!.resolve()
  await vi.advanceTimersByTimeAsync(1)
  // Calls after a success get the finished run, hence one call of each step at the end.
  await AppInitializers.run_initializers_promise()
  await AppInitializers.run_initializers_promise(true)
  expect([screen.mock.calls.length, ...states()]).toEqual([1, 'SUCCESS', 'SUCCESS'])
  expect([first.run.mock.calls.length, later.run.mock.calls.length]).toEqual([1, 1])
})

it('calls stores that register after the run was started in the same turn', async () => {
  const store = vi.fn()
  void AppInitializers.run_initializers_promise()
  AppInitializers.add_post_initializer(store)
  await vi.advanceTimersByTimeAsync(1)
  expect(store).toHaveBeenCalledOnce()
})

it('ends the wait when a post-initializer fails, without failing itself', async () => {
  AppInitializers.add_post_initializer(() => {
    throw new Error('no rates')
  })
  // Never ends. The wait is over all the same, because `Promise.all` rejects at the first failure,
  // and the run turns that into a success.
  AppInitializers.add_post_initializer(step().run)
  const screen = AppInitializers.run_initializers_promise(true)
  await vi.advanceTimersByTimeAsync(1)
  await expect(screen).resolves.toBeUndefined()
  expect(states()).toEqual(['SUCCESS', 'SUCCESS'])
})

it('tells every waiter of a failed initializer and tries again when connected', async () => {
  const load = vi.fn().mockRejectedValueOnce(new Error('down')).mockResolvedValue(undefined)
  AppInitializers.add_initializer(load)
  const waiters = [AppInitializers.run_initializers_promise(), AppInitializers.run_initializers_promise(true)]
  // Attached before time moves on, so that neither rejection goes unhandled.
  const outcomes = Promise.allSettled(waiters)
  await vi.advanceTimersByTimeAsync(1)
  expect((await outcomes).map(({ status }) => status)).toEqual(['rejected', 'rejected'])
  expect(states()).toEqual(['FAILED', 'FAILED'])
  // 1 + 1998 = 1999 ms, just short of the retry. The 5 ms after it cover both the retry and the
  // new run's own start delay.
  await vi.advanceTimersByTimeAsync(1998)
  expect(load).toHaveBeenCalledTimes(1)
  await vi.advanceTimersByTimeAsync(5)
  expect([load.mock.calls.length, ...states()]).toEqual([2, 'SUCCESS', 'SUCCESS'])
})

it('stays failed while offline, until the next call', async () => {
  isConnected.mockResolvedValue(false)
  const load = vi.fn().mockRejectedValueOnce(new Error('down')).mockResolvedValue(undefined)
  AppInitializers.add_initializer(load)
  arrived(AppInitializers.run_initializers_promise())
  // Far beyond the 2000 ms: the connection is looked at once after a failure, not again and again.
  await vi.advanceTimersByTimeAsync(60_000)
  expect([load.mock.calls.length, ...states()]).toEqual([1, 'FAILED', 'FAILED'])
  const next = AppInitializers.run_initializers_promise()
  await vi.advanceTimersByTimeAsync(1)
  await expect(next).resolves.toBeUndefined()
})

it('loads anew after a reset, and a run overtaken by it does not end the new one', async () => {
  const store = step()
  AppInitializers.add_post_initializer(store.run)
  const oldRun = arrived(AppInitializers.run_initializers_promise(true))
  await vi.advanceTimersByTimeAsync(1)
  AppInitializers.reset_state()
  expect(states()).toEqual(['NOT_STARTED', 'NOT_STARTED'])
  const newRun = arrived(AppInitializers.run_initializers_promise(true))
  await vi.advanceTimersByTimeAsync(1)
  expect(store.run).toHaveBeenCalledTimes(2)

  store.ends[0]!.resolve()
  await vi.advanceTimersByTimeAsync(1)
  // Whoever waited for the old run is let go, but its end leaves the state at `RUNNING`, since
  // `setState` ignores a run that is no longer the current one.
  expect([oldRun.mock.calls.length, newRun.mock.calls.length, ...states()]).toEqual([1, 0, 'SUCCESS', 'RUNNING'])
  store.ends[1]!.resolve()
  await vi.advanceTimersByTimeAsync(1)
  expect([newRun.mock.calls.length, ...states()]).toEqual([1, 'SUCCESS', 'SUCCESS'])
})
