import { isString } from 'es-toolkit'
import { create } from 'zustand'

import type { Id } from '../../core/records'
import { createRecentRecords } from '../../core/stores/createRecentRecords'
import type { PickedPhoto } from '../../platform/photoPicker'

export interface UnsentPhoto {
  photo: PickedPhoto
  /** How much of it has gone, in percent; null once its sending failed. */
  progress: number | null
}

const NONE: UnsentPhoto[] = []

const isText = (stored: unknown): stored is string => isString(stored)
const texts = createRecentRecords('unsentChatTexts', isText)

/** What was written in a chat and hasn't left yet, also when the app has ended since. */
export const useUnsentText = (threadId: Id): string => texts.use(String(threadId)) ?? ''

export function setUnsentText(threadId: Id, next: (text: string) => string): void {
  const text = next(texts.get(String(threadId)) ?? '')
  if (text) texts.set(String(threadId), text)
  else texts.delete(String(threadId))
}

/** What was picked for a chat and hasn't left yet, by thread id. It outlives the chat's screen. */
const usePhotos = create<Record<Id, UnsentPhoto[]>>()(() => ({}))

export const useUnsentPhotos = (threadId: Id): UnsentPhoto[] => usePhotos((all) => all[threadId] ?? NONE)

const changePhotos = (threadId: Id, changed: (photos: UnsentPhoto[]) => UnsentPhoto[]): void =>
  usePhotos.setState((all) => ({ [threadId]: changed(all[threadId] ?? NONE) }))

const unsentPhoto = (threadId: Id, photo: PickedPhoto): UnsentPhoto | undefined =>
  usePhotos.getState()[threadId]?.find((held) => held.photo === photo)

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
  if (!usePhotos.getState()[threadId]?.some(({ photo }) => isSent(photo))) return
  changePhotos(threadId, (photos) => photos.filter(({ photo }) => !isSent(photo)))
}

export const dropPhoto = (threadId: Id, photo: PickedPhoto): void => dropPhotos(threadId, (held) => held === photo)

/** On sign-out. */
export const forgetUnsentPhotos = (): void => usePhotos.setState({}, true)
