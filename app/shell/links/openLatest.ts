import { delay } from 'es-toolkit'

import type { FindPage } from '../../common/opening/openPage'
import { goFirst } from '../../core/start/loadAhead'
import { currentScreen } from '../../core/navigation/navigationRef'

/** The home screen takes no taps while it waits for a link. */
const LONGEST_WAIT_MS = 15_000

/** By then an opened screen has asked for what it shows. */
const FIRST_CALLS_MS = 500

let latest = 0

/**
 * Opens what reaches the app from outside: the latest link or notification. Resolves with whether it is still the latest
 * one, at the latest when the user has waited long enough; what comes after that only opens where he still is.
 */
export async function openLatest(find: FindPage): Promise<boolean> {
  latest += 1
  const mine = latest
  let screenAfterWait: { key?: string } | undefined
  const opening = find().then((open) => {
    const hasGoneOn = screenAfterWait && screenAfterWait.key !== currentScreen()
    if (mine === latest && !hasGoneOn) open?.()
    return true
  })
  void goFirst(opening.then(() => delay(FIRST_CALLS_MS)))
  const isDone = await Promise.race([opening, delay(LONGEST_WAIT_MS).then(() => false)])
  if (!isDone) screenAfterWait = { key: currentScreen() }
  return mine === latest
}
