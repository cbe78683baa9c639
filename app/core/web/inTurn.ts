import { delay, withTimeout } from 'es-toolkit'

import { inSession, sessionCheck } from '../session/inSession'

/** A call may never be answered. */
const LONGEST_WAIT = 10_000

/** `last` holds the last call about each thing while it isn't through. */
const noCalls = () => ({ last: new Map<string, Promise<unknown>>(), ended: 0 })

/** By what they change. */
const callsAbout = {
  savedSearches: noCalls(),
  followings: noCalls(),
  shortlists: noCalls(),
  enquiries: noCalls(),
}
type Kind = keyof typeof callsAbout

/**
 * Makes the calls about one thing one after the other: of two on their way at once the earlier may arrive last, and hold.
 * What waits for its turn is never made in another session.
 */
export async function inTurn<Result>(kind: Kind, thing: string, call: () => Promise<Result>): Promise<Result> {
  const calls = callsAbout[kind]
  const previous = calls.last.get(thing)
  const check = sessionCheck()
  const callInSession = () => {
    check()
    return call()
  }
  const turn = previous ? withTimeout(() => previous, LONGEST_WAIT).then(callInSession, callInSession) : call()
  calls.last.set(thing, turn)
  try {
    return await turn
  } finally {
    calls.ended += 1
    if (calls.last.get(thing) === turn) calls.last.delete(thing)
  }
}

/** Whether calls about the thing are on their way or still to be made. */
export const hasCallsToMake = (kind: Kind, thing: string) => callsAbout[kind].last.has(thing)

const MOST_READS = 3
/** Somebody may be looking at a spinner. */
const PATIENCE = 2000

/**
 * Reads a list that such calls change. The reply may lack what a call did that ended meanwhile or is about to: then it is
 * read anew. A call that hangs isn't waited for: whoever makes it notes in the list what it did once it is through.
 */
export const readBetweenCalls = <Result>(kind: Kind, read: () => Promise<Result>) =>
  inSession(async () => {
    const calls = callsAbout[kind]
    for (let reads = 1; ; reads += 1) {
      const endedBefore = calls.ended
      const result = await read()
      if (reads === MOST_READS) return result
      if (calls.last.size) await Promise.race([Promise.allSettled(calls.last.values()), delay(PATIENCE)])
      if (calls.ended === endedBefore) return result
    }
  })
