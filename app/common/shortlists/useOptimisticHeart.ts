import { UserContext } from '../../core/stores/UserContext'
import { t } from '../../core/i18n'
import { NavigationHelpers } from '../../core/navigation/NavigationHelpers'
import { SessionOver } from '../../core/session/SessionOver'
import { hasCallsToMake, inTurn } from '../../core/web/inTurn'
import { unlessGone } from '../../core/web/unlessGone'
import type { TranslationKey } from '../../translations'
import { showToast } from '../blocks/sheets/toast'
import { tellFailure } from '../feedback/tellFailure'

export type Heart = {
  /** Tells hearts of different things apart. */
  thing: string
  isFilled: boolean
  /** Puts the thing into the shared list, or takes it out, at once. */
  show: (isFilled: boolean) => void
  /** Tells the web service. */
  save: (isFilled: boolean) => Promise<unknown>
  /** Reads the list back from the web service after a failure. */
  restore: () => Promise<unknown>
  addedText: TranslationKey
  removedText: TranslationKey
}

/** Whether the web service holds the things whose hearts were tapped, as far as its answers tell. */
const saved = new Map<string, boolean>()

export async function setHeart(heart: Heart, isFilled: boolean): Promise<void> {
  if (!hasCallsToMake('shortlists', heart.thing)) saved.set(heart.thing, heart.isFilled)
  heart.show(isFilled)
  showToast(t(isFilled ? heart.addedText : heart.removedText))
  try {
    await inTurn('shortlists', heart.thing, () => (isFilled ? heart.save(true) : unlessGone(heart.save(false))))
    saved.set(heart.thing, isFilled)
    // The list may have been read before the service had it.
    if (!hasCallsToMake('shortlists', heart.thing)) heart.show(isFilled)
  } catch (error) {
    // A later tap is still to be saved, and decides.
    if (error instanceof SessionOver || hasCallsToMake('shortlists', heart.thing)) return
    tellFailure(error, t('flashes.defaults.error_occurred_and_do_try_again'), {})
    await heart.restore().catch((reason) => {
      if (!(reason instanceof SessionOver)) heart.show(saved.get(heart.thing)!)
    })
  }
}

/** A tap turns the heart at once and is corrected later; whoever isn't signed in signs in first. */
export function toggleHeart(heart: Heart): void {
  const isFilled = !heart.isFilled
  const turn = () => void setHeart(heart, isFilled)
  if (UserContext.getState().loggedIn) turn()
  else NavigationHelpers.navigate('SignIn', { callback: turn })
}

export const useOptimisticHeart = (heart: Heart) => ({ isFilled: heart.isFilled, toggle: () => toggleHeart(heart) })
