import { useId } from 'react'
import { create } from 'zustand'

import { tellFailure } from './tellFailure'

/** Kept beside the screens: whoever goes back during a sending and returns finds it still under way. */
const useUnderWay = create<Record<string, true | undefined>>()(() => ({}))

/**
 * Runs one sending of a thing at a time; a press meanwhile does nothing, even before the screen shows why. A thing that
 * other screens show, too, or the same one opened again, needs a name.
 */
export function useSend(thing?: string) {
  const ownName = useId()
  const name = thing ?? ownName
  const isSending = useUnderWay((underWay) => underWay[name] === true)
  return { isSending, send: (action: () => Promise<unknown>) => sendOnce(name, action) }
}

/** The same for what isn't sent by a screen. Resolves when it is through; what `action` rejects with is told. */
export async function sendOnce(thing: string, action: () => Promise<unknown>): Promise<void> {
  if (useUnderWay.getState()[thing]) return
  useUnderWay.setState({ [thing]: true })
  try {
    await action()
  } catch (error) {
    tellFailure(error)
  } finally {
    useUnderWay.setState({ [thing]: undefined })
  }
}
