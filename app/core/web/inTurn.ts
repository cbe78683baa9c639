import { withTimeout } from 'es-toolkit'

/** A call may never be answered. */
const LONGEST_WAIT = 10_000

const lastCalls = new Map<string, Promise<unknown>>()

/**
 * Makes the calls about one thing one after the other: of two on their way at once the earlier may arrive last, and hold.
 */
export async function inTurn<Result>(thing: string, call: () => Promise<Result>): Promise<Result> {
  const previous = lastCalls.get(thing)
  const turn = previous ? withTimeout(() => previous, LONGEST_WAIT).then(call, call) : call()
  lastCalls.set(thing, turn)
  try {
    return await turn
  } finally {
    if (lastCalls.get(thing) === turn) lastCalls.delete(thing)
  }
}

/** Whether calls about the thing are on their way or still to be made. */
export const hasCallsToMake = (thing: string) => lastCalls.has(thing)
