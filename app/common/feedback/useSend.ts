import { useId } from 'react'
import { create } from 'zustand'

import { SessionOver } from '../../core/session/SessionOver'
import { UserContext } from '../../core/stores/UserContext'
import { tellFailure } from './tellFailure'

type Action = () => Promise<unknown>
type TellWhy = (error: unknown) => void

/** Kept beside the screens: whoever goes back during a sending and returns finds it still under way. */
const useUnderWay = create<Record<string, Action | undefined>>()(() => ({}))

// The next user doesn't wait for what the last one has sent.
UserContext.subscribe((user, before) => {
  if (before.loggedIn && !user.loggedIn) useUnderWay.setState({}, true)
})

/**
 * Runs one sending of a thing at a time; a press meanwhile does nothing, even before the screen shows why. A thing that
 * other screens show, too, or the same one opened again, needs a name.
 */
export function useSend(thing?: string) {
  const ownName = useId()
  const name = thing ?? ownName
  const isSending = useUnderWay((underWay) => underWay[name] !== undefined)
  return { isSending, send: (action: Action, tell?: TellWhy) => sendOnce(name, action, tell) }
}

/** The same for what isn't sent by a screen. Resolves when it is through; why `action` rejected is told. */
export async function sendOnce(thing: string, action: Action, tell: TellWhy = tellFailure): Promise<void> {
  if (useUnderWay.getState()[thing]) return
  useUnderWay.setState({ [thing]: action })
  try {
    await action()
  } catch (error) {
    if (!(error instanceof SessionOver)) tell(error)
  } finally {
    if (useUnderWay.getState()[thing] === action) useUnderWay.setState({ [thing]: undefined })
  }
}
