import { isPlainObject, isString, sortBy } from 'es-toolkit'
import { create } from 'zustand'

import type { ChatAttachment, Id } from '../../core/records'
import { createRecentRecords } from '../../core/stores/createRecentRecords'
import { deletePhoto, deletePhotosExcept } from '../../platform/photoFiles'
import type { PickedPhoto } from '../../platform/photoPicker'

export interface UnsentPhoto {
  threadId: Id
  photo: PickedPhoto
  pickedAt: number
  /** Once the service holds its file: sending it again goes on from there. */
  attachment?: ChatAttachment
}

const isUnsentPhoto = (stored: unknown): stored is UnsentPhoto => {
  const { threadId, photo, pickedAt, attachment } = isPlainObject(stored) ? stored : {}
  if (![threadId, pickedAt].every(Number.isFinite) || !isPlainObject(photo)) return false
  if (attachment !== undefined && !isPlainObject(attachment)) return false
  return [photo.uri, photo.type, photo.name].every(isString) && [photo.width, photo.height].every(Number.isFinite)
}

/** What was picked for a chat and hasn't left yet, by its file. It outlives the chat's screen and the app. */
const photos = createRecentRecords('unsentChatPhotos', isUnsentPhoto)

/** How much has gone of those on their way, in percent, by their file. */
const useProgress = create<Record<string, number | undefined>>()(() => ({}))

/** Oldest first. Those without progress aren't on their way: their sending failed, or the app ended meanwhile. */
export function useUnsentPhotos(threadId: Id): (UnsentPhoto & { progress?: number })[] {
  const progress = useProgress()
  const ofThread = photos.useAll().filter((held) => held.threadId === threadId)
  return sortBy(ofThread, ['pickedAt']).map((held) => ({ ...held, progress: progress[held.photo.uri] }))
}

export const keepPhoto = (threadId: Id, photo: PickedPhoto): void =>
  photos.set(photo.uri, { threadId, photo, pickedAt: Date.now() })

/** Marks a photo as being sent; undefined when it is already, or is no longer there. */
export function beginPhoto({ uri }: PickedPhoto): UnsentPhoto | undefined {
  const held = useProgress.getState()[uri] === undefined ? photos.get(uri) : undefined
  if (held) useProgress.setState({ [uri]: 0 })
  return held
}

export const setPhotoProgress = ({ uri }: PickedPhoto, progress: number | undefined): void =>
  useProgress.setState({ [uri]: progress })

/** Whoever has signed out since has no such photo any more. */
export function keepAttachment({ uri }: PickedPhoto, attachment: ChatAttachment): void {
  const held = photos.get(uri)
  if (held) photos.set(uri, { ...held, attachment })
}

export function dropPhoto({ uri }: PickedPhoto): void {
  photos.delete(uri)
  useProgress.setState({ [uri]: undefined })
  deletePhoto(uri)
}

export const deleteForgottenPhotos = (): void => deletePhotosExcept((uri) => photos.get(uri) !== undefined)

export function dropArrivedPhotos(threadId: Id, hasArrived: (attachment: ChatAttachment) => boolean): void {
  for (const held of photos.getAll()) {
    if (held.threadId === threadId && held.attachment && hasArrived(held.attachment)) dropPhoto(held.photo)
  }
}
