import { currentScreen, navigationRef } from '../../core/navigation/navigationRef'
import { pressedControl } from '../blocks/buttons/presses'
import { tellFailure } from '../feedback/tellFailure'

/** Gives what opens the page, or nothing where there is none. */
export type FindPage = () => Promise<(() => void) | undefined>

let endPresent = () => {}

/**
 * Looks something up and then opens its page; what was pressed shows that it's busy. The latest wins, and nothing opens
 * once the user has left the screen.
 */
export async function openPage(find: FindPage): Promise<void> {
  endPresent()
  const control = pressedControl()
  const screen = currentScreen()
  const stopFollowing = navigationRef.addListener('state', () => {
    if (currentScreen() !== screen) end()
  })
  let isWanted = true
  const end = () => {
    isWanted = false
    stopFollowing()
    control?.setIsBusy(false)
  }
  endPresent = end

  control?.setIsBusy(true)
  try {
    const open = await find()
    if (!isWanted) return
    end()
    if (currentScreen() === screen) open?.()
  } catch (error) {
    if (!isWanted) return
    end()
    tellFailure(error)
  }
}
