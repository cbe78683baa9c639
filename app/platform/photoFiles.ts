import { Directory, File, Paths } from 'expo-file-system'

/** Where the picker has the camera put its photos; it removes each once it has handed it over. */
const CAMERA_FOLDER = 'ImagePicker'
const SAVED_FOLDER = 'ImageManipulator'

/** A browser has none: there the address itself has to hold the photo. */
export const HAS_FILES = true

/** The bytes in Base64. */
export const readPhoto = (uri: string): Promise<string> => new File(uri).base64()

export function deletePhoto(uri: string): void {
  // Other addresses are the user's own photos.
  if (!uri.startsWith('file:')) return
  try {
    new File(uri).delete()
  } catch {
    // The phone clears such files itself when it runs out of room.
  }
}

/** On sign-out. */
export function deleteAllPhotos(): void {
  for (const name of [CAMERA_FOLDER, SAVED_FOLDER]) {
    const folder = new Directory(Paths.cache, name)
    if (folder.exists) folder.delete()
  }
}

/** The newest photo that the camera has taken since, and that nobody was there to receive. */
export function findCameraPhoto(since: number): string | undefined {
  const folder = new Directory(Paths.cache, CAMERA_FOLDER)
  const files = folder.exists ? folder.list().filter((entry) => entry instanceof File) : []
  // The file is there, empty, before the camera opens.
  const photos = files.filter(({ size, modificationTime }) => size > 0 && (modificationTime ?? 0) >= since)
  return photos.sort((a, b) => b.modificationTime! - a.modificationTime!)[0]?.uri
}
