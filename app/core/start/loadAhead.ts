import { delay, partition } from 'es-toolkit'

/** As many as a phone makes at once: more would only stand in its own line, before what the user opens. */
const MOST_AT_ONCE = 5
/** A call that hangs holds up no others. */
const LONGEST_TURN_MS = 3000
const LONGEST_PAUSE_MS = 10_000

export type KindOfLoad = 'followings' | 'shortlists' | 'savedSearches' | 'cityLists' | 'others'
interface Load {
  kind: KindOfLoad
  load: () => Promise<unknown>
  start: () => void
  ended: Promise<unknown>
}

let waiting: Load[] = []
const underWay = new Set<Load>()
let turns = 0
let pauses = 0

function begin(load: Load): void {
  underWay.add(load)
  load.start()
  load.ended.finally(() => underWay.delete(load)).catch(() => {})
}

async function takeTurn(load: Load): Promise<void> {
  turns += 1
  begin(load)
  await Promise.race([Promise.allSettled([load.ended]), delay(LONGEST_TURN_MS)])
  turns -= 1
  giveTurns()
}

function giveTurns(): void {
  while (!pauses && turns < MOST_AT_ONCE && waiting.length) void takeTurn(waiting.shift()!)
}

/** Loads what nobody looks at yet, a few things at a time. What still waits for its turn isn't put in line again. */
export function loadAhead<Result>(kind: KindOfLoad, load: () => Promise<Result>): Promise<Result> {
  const same = waiting.find((each) => each.load === load)
  if (same) return same.ended as Promise<Result>
  let start = () => {}
  const ended = new Promise<Result>((resolve) => (start = () => resolve(load())))
  waiting.push({ kind, load, start, ended })
  giveTurns()
  return ended
}

/** For a screen that shows things of this kind: what waits for its turn is loaded at once. Resolves when all is through. */
export async function loadNow(kind: KindOfLoad): Promise<void> {
  const [wanted, others] = partition(waiting, (load) => load.kind === kind)
  waiting = others
  wanted.forEach(begin)
  await Promise.allSettled([...underWay].filter((load) => load.kind === kind).map(({ ended }) => ended))
}

/** Gives no further turns until this is through: the user waits for it. */
export async function goFirst(work: Promise<unknown>): Promise<void> {
  pauses += 1
  await Promise.race([Promise.allSettled([work]), delay(LONGEST_PAUSE_MS)])
  pauses -= 1
  giveTurns()
}
