import { create } from 'zustand'

import type { Id } from '../../core/records'
import type { PickedPhoto } from '../../platform/photoPicker'

export interface UnsentPhoto {
  photo: PickedPhoto
  /** How much of it has gone, in percent; null once its sending failed. */
  progress: number | null
}

interface Unsent {
  text: string
  photos: UnsentPhoto[]
}

const NOTHING: Unsent = { text: '', photos: [] }

/** What was written or picked for a chat and hasn't left yet, by thread id. It outlives the chat's screen. */
const useStore = create<Record<Id, Unsent>>()(() => ({}))

export const useUnsentText = (threadId: Id): string => useStore((all) => (all[threadId] ?? NOTHING).text)
export const useUnsentPhotos = (threadId: Id): UnsentPhoto[] => useStore((all) => (all[threadId] ?? NOTHING).photos)

function change(threadId: Id, changed: (unsent: Unsent) => Partial<Unsent>): void {
  useStore.setState((all) => {
    const present = all[threadId] ?? NOTHING
    return { [threadId]: { ...present, ...changed(present) } }
  })
}

export const setUnsentText = (threadId: Id, next: (text: string) => string): void =>
  change(threadId, ({ text }) => ({ text: next(text) }))

const changePhotos = (threadId: Id, changed: (photos: UnsentPhoto[]) => UnsentPhoto[]): void =>
  change(threadId, ({ photos }) => ({ photos: changed(photos) }))

const unsentPhoto = (threadId: Id, photo: PickedPhoto): UnsentPhoto | undefined =>
  useStore.getState()[threadId]?.photos.find((held) => held.photo === photo)

/** Marks a photo as being sent; false when it is already. */
export function beginPhoto(threadId: Id, photo: PickedPhoto): boolean {
  const held = unsentPhoto(threadId, photo)
  if (held && held.progress !== null) return false
  changePhotos(threadId, (photos) => [...photos.filter((each) => each !== held), { photo, progress: 0 }])
  return true
}

/** Whoever has signed out since has no such photo any more. */
export function setPhotoProgress(threadId: Id, photo: PickedPhoto, progress: number | null): void {
  const held = unsentPhoto(threadId, photo)
  if (!held || held.progress === progress) return
  changePhotos(threadId, (photos) => photos.map((each) => (each === held ? { photo, progress } : each)))
}

export const dropPhotos = (threadId: Id, isSent: (photo: PickedPhoto) => boolean): void => {
  if (!useStore.getState()[threadId]?.photos.some(({ photo }) => isSent(photo))) return
  changePhotos(threadId, (photos) => photos.filter(({ photo }) => !isSent(photo)))
}

export const dropPhoto = (threadId: Id, photo: PickedPhoto): void => dropPhotos(threadId, (held) => held === photo)

/** On sign-out. */
export const forgetUnsent = (): void => useStore.setState({}, true)
