/*
 * Measures, on a simulated clock, how long a request lasts before it is given up, with fetch
 * replaced by attempts that fail or stay silent.
 */
import { afterEach, beforeEach, expect, test, vi } from 'vitest'
import { WebService } from './webService'

const service = new WebService(new URL('https://service.test/api'), 'en')

beforeEach(() => void vi.useFakeTimers())
afterEach(() => {
  vi.useRealTimers()
  vi.unstubAllGlobals()
})

/** How long a request takes to fail when its attempts go as `attempt` does. */
async function timeToFail(attempt: (signal: AbortSignal) => Promise<Response>) {
  vi.stubGlobal('fetch', (_: string, { signal }: { signal: AbortSignal }) => attempt(signal))
  const start = Date.now()
  // The catch is attached before the clock runs, so the failure is already handled when it comes.
  const failure = service
    .get('/cities', { signal: new AbortController().signal })
    .catch((error: Error) => error.message)
  // Runs the waits and pauses at once; Date.now follows the simulated clock.
  await vi.runAllTimersAsync()
  return { message: await failure, took: Date.now() - start }
}

/**
 * Like a real fetch without an answer, it ends only through its abort signal.
 */
const silence = (signal: AbortSignal) =>
  new Promise<never>((_, reject) => signal.addEventListener('abort', () => reject(new Error('Aborted'))))

test('a service that never answers is given up after one wait', async () => {
  expect(await timeToFail(silence)).toEqual({ message: 'No connection', took: 15000 })
})

test('all attempts share that wait', async () => {
  const slowFailure = async () => {
    await new Promise((resolve) => setTimeout(resolve, 8000))
    return new Response('', { status: 503 })
  }
  let attempts = 0
  // The first attempt fails at 8000 and a pause of 300 follows; the second gets only the remaining
  // 6700, not a fresh 15000.
  const { took } = await timeToFail((signal) => (attempts++ ? silence(signal) : slowFailure()))
  expect({ attempts, took }).toEqual({ attempts: 2, took: 15000 })
})
