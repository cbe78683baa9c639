import { currentScreen, navigationRef } from '../../core/navigation/navigationRef'
import { type Control, pressedControl } from '../blocks/buttons/presses'
import { tellFailure } from '../feedback/tellFailure'

/** Gives what opens the page, or nothing where there is none. */
export type FindPage = () => Promise<(() => void) | undefined>

/** What comes sooner isn't worth a spinner. */
const SPINNER_DELAY = 150

let present: { control?: Control; end: () => void } | undefined

/**
 * Looks something up and then opens its page; what was pressed shows that it's busy. The latest wins, and nothing opens
 * once the user has left the screen or closed the sheet.
 */
export async function openPage(find: FindPage): Promise<void> {
  const control = pressedControl()
  if (control && present?.control === control) return
  present?.end()

  const screen = currentScreen()
  const isStillHere = () => currentScreen() === screen && control?.isThere.current !== false
  const stopFollowing = navigationRef.addListener('state', () => {
    if (currentScreen() !== screen) opening.end()
  })
  const spinner = setTimeout(() => control?.setIsBusy(true), SPINNER_DELAY)
  const opening = {
    control,
    end() {
      clearTimeout(spinner)
      stopFollowing()
      control?.setIsBusy(false)
      if (present === opening) present = undefined
    },
  }
  present = opening

  try {
    const open = await find()
    if (present !== opening) return
    opening.end()
    if (isStillHere()) open?.()
  } catch (error) {
    if (present !== opening) return
    opening.end()
    if (isStillHere()) tellFailure(error)
  }
}
