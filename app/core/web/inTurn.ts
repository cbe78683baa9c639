import { delay, withTimeout } from 'es-toolkit'

import { sessionCheck } from '../session/inSession'

/** A call may never be answered. */
const LONGEST_WAIT = 10_000

const lastCalls = new Map<string, Promise<unknown>>()
let callsBegun = 0

/**
 * Makes the calls about one thing one after the other: of two on their way at once the earlier may arrive last, and hold.
 * What waits for its turn is never made in another session.
 */
export async function inTurn<Result>(thing: string, call: () => Promise<Result>): Promise<Result> {
  callsBegun += 1
  const previous = lastCalls.get(thing)
  const check = sessionCheck()
  const callInSession = () => {
    check()
    return call()
  }
  const turn = previous ? withTimeout(() => previous, LONGEST_WAIT).then(callInSession, callInSession) : call()
  lastCalls.set(thing, turn)
  try {
    return await turn
  } finally {
    if (lastCalls.get(thing) === turn) lastCalls.delete(thing)
  }
}

/** Whether calls about the thing are on their way or still to be made. */
export const hasCallsToMake = (thing: string) => lastCalls.has(thing)

/** Resolves once the calls now on their way are through. */
const callsThrough = (): Promise<unknown> => Promise.race([Promise.allSettled(lastCalls.values()), delay(LONGEST_WAIT)])

const MOST_READS = 3

/**
 * Reads what such calls change. When some were under way meanwhile, the reply may lack what they did:
 * once they are through, it is read anew.
 */
export async function readBetweenCalls<Result>(read: () => Promise<Result>): Promise<Result> {
  for (let reads = 1; ; reads += 1) {
    const [begun, isQuiet] = [callsBegun, lastCalls.size === 0]
    const result = await read()
    if ((isQuiet && begun === callsBegun) || reads === MOST_READS) return result
    await callsThrough()
  }
}
