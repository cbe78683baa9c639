import { create } from 'zustand'

import type { Id } from '../../core/records'
import type { PickedPhoto } from '../../platform/photoPicker'

interface Unsent {
  text: string
  /** Photos whose sending failed. */
  photos: PickedPhoto[]
}

const NOTHING: Unsent = { text: '', photos: [] }

/** What was written or picked for a chat and hasn't left yet, by thread id. It outlives the chat's screen. */
const useStore = create<Record<Id, Unsent>>()(() => ({}))

export const useUnsentText = (threadId: Id): string => useStore((all) => (all[threadId] ?? NOTHING).text)
export const useUnsentPhotos = (threadId: Id): PickedPhoto[] => useStore((all) => (all[threadId] ?? NOTHING).photos)

function change(threadId: Id, changed: (unsent: Unsent) => Partial<Unsent>): void {
  useStore.setState((all) => {
    const present = all[threadId] ?? NOTHING
    return { [threadId]: { ...present, ...changed(present) } }
  })
}

export const setUnsentText = (threadId: Id, next: (text: string) => string): void =>
  change(threadId, ({ text }) => ({ text: next(text) }))

export const keepPhoto = (threadId: Id, photo: PickedPhoto): void =>
  change(threadId, ({ photos }) => ({ photos: [...photos.filter((held) => held !== photo), photo] }))

export const dropPhoto = (threadId: Id, photo: PickedPhoto): void =>
  change(threadId, ({ photos }) => ({ photos: photos.filter((held) => held !== photo) }))

/** On sign-out. */
export const forgetUnsent = (): void => useStore.setState({}, true)
