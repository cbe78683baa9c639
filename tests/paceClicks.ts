import type { Locator, Page } from 'playwright-core'

/** The app ignores a second press within 400 ms at the spot of the last one, if another control came to lie there. */
const MOMENT = 450
const SPOT = 30

type Click = Locator['click']
type Press = { x: number; y: number; at: number }
declare global {
  var __lastPress: Press | undefined
}

const originals = new WeakMap<object, Click>()

const lastPress = (page: Page) =>
  page.evaluate(
    () => globalThis.__lastPress && { ...globalThis.__lastPress, age: Date.now() - globalThis.__lastPress.at },
  )

/** Clicks without the pause, as a double tap does. */
export const clickAtOnce = (target: Locator) => originals.get(Object.getPrototypeOf(target))!.call(target)

/** Journeys click faster than people: lets that moment pass before a click at the spot of the last one. */
export async function paceClicks(page: Page) {
  await page.addInitScript(() => {
    const note = ({ clientX: x, clientY: y }: MouseEvent) => (globalThis.__lastPress = { x, y, at: Date.now() })
    // Below the window, which only real clicks come past.
    document.addEventListener('click', note, true)
  })
  const locators = Object.getPrototypeOf(page.locator('html')) as Pick<Locator, 'click' | 'dblclick' | 'tap'>
  if (originals.has(locators)) return
  const { click, dblclick, tap } = locators
  originals.set(locators, click)

  async function pause(target: Locator, options: Parameters<Click>[0]) {
    const last = await lastPress(target.page())
    if (!last || last.age >= MOMENT) return
    const end = Date.now() + MOMENT - last.age
    await click.call(target, { ...options, trial: true })
    const box = await target.boundingBox()
    if (!box || Math.hypot(box.x + box.width / 2 - last.x, box.y + box.height / 2 - last.y) > SPOT) return
    await target.page().waitForTimeout(Math.max(0, end - Date.now()))
  }
  locators.click = async function (this: Locator, options) {
    if (!options?.trial) await pause(this, options)
    return click.call(this, options)
  }
  locators.dblclick = async function (this: Locator, options) {
    await pause(this, options)
    return dblclick.call(this, options)
  }
  locators.tap = async function (this: Locator, options) {
    if (!options?.trial) await pause(this, options)
    return tap.call(this, options)
  }
}
