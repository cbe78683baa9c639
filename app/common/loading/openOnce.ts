import { currentScreen } from '../../core/navigation/navigationRef'

/** Long enough for the new page to cover what was tapped. */
const TRANSITION = 600
/** After this the user may open something else in place of a page that doesn't come. */
const PATIENCE = 10_000

let latest = 0
let coveredAt = 0
let lookUpFrom: { screen?: string; until: number } | undefined

const isLookingUp = () =>
  lookUpFrom !== undefined && lookUpFrom.screen === currentScreen() && Date.now() < lookUpFrom.until

/**
 * Runs a look-up and then what it returns, which opens a page. Taps made in the meantime open nothing more,
 * and a failed look-up opens nothing at all. Nor does one that ends after the user has left the screen.
 */
export async function openOnce(lookUp: () => Promise<(() => void) | undefined>) {
  if (Date.now() < coveredAt || isLookingUp()) return
  latest += 1
  const mine = latest
  const screen = currentScreen()
  lookUpFrom = { screen, until: Date.now() + PATIENCE }
  const open = await lookUp().catch(() => undefined)
  if (mine !== latest) return
  lookUpFrom = undefined
  if (!open || screen !== currentScreen()) return
  coveredAt = Date.now() + TRANSITION
  open()
}
