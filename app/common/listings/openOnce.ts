/** Long enough for the new page to cover what was tapped. */
const TRANSITION = 600
/** After this the user may open something else in place of a page that doesn't come. */
const PATIENCE = 10_000

let latest = 0
let busyUntil = 0

/**
 * Runs a look-up and then what it returns, which opens a page. Taps made in the meantime open nothing more,
 * and a failed look-up opens nothing at all.
 */
export async function openOnce(lookUp: () => Promise<(() => void) | undefined>) {
  if (Date.now() < busyUntil) return
  latest += 1
  const mine = latest
  busyUntil = Date.now() + PATIENCE
  const open = await lookUp().catch(() => undefined)
  if (mine !== latest) return
  busyUntil = open ? Date.now() + TRANSITION : 0
  open?.()
}
