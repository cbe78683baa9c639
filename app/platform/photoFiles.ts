import { Directory, File, FileMode, Paths } from 'expo-file-system'

/** Where the picker has the camera put its photos; it removes each once it has handed it over. */
const CAMERA_FOLDER = 'ImagePicker'
const SAVED_FOLDER = 'ImageManipulator'

const storedFolder = () => new Directory(Paths.document, 'unsentPhotos')

/** Earlier versions noted a photo's whole address, in the cache. */
const fileOf = (uri: string) => (uri.startsWith('file:') ? new File(uri) : new File(storedFolder(), uri))

/** The phone may have had no room for all of a JPEG, and whoever wrote it doesn't tell. */
function isWhole(photo: File): boolean {
  const bytes = photo.open(FileMode.ReadOnly)
  try {
    bytes.offset = Math.max(0, photo.size - 2)
    const [first, last] = bytes.readBytes(2)
    return first === 0xff && last === 0xd9
  } finally {
    bytes.close()
  }
}

/** Moves a photo to where the phone doesn't clear it. It is known by its name from then on: an update may move the folder. */
export async function storePhoto(uri: string): Promise<string> {
  const file = new File(uri)
  if (!isWhole(file)) {
    file.delete()
    throw new Error('No room for the photo')
  }
  const folder = storedFolder()
  folder.create({ idempotent: true, intermediates: true })
  file.moveSync(folder)
  return file.name
}

/** What a picture shows it from. */
export const photoAddress = async (uri: string): Promise<string | undefined> => fileOf(uri).uri

/** The bytes in Base64; undefined when the photo is gone. */
export async function readPhoto(uri: string): Promise<string | undefined> {
  const file = fileOf(uri)
  return file.exists ? file.base64() : undefined
}

export function deletePhoto(uri: string): void {
  // The user's own photo.
  if (uri.startsWith('content:')) return
  try {
    fileOf(uri).delete()
  } catch {
    // It is gone already.
  }
}

export function deletePhotosExcept(isWanted: (uri: string) => boolean): void {
  const folder = storedFolder()
  const files = folder.exists ? folder.list() : []
  for (const { name } of files) if (!isWanted(name)) deletePhoto(name)
}

/** On sign-out. */
export function deleteAllPhotos(): void {
  for (const folder of [
    storedFolder(),
    new Directory(Paths.cache, CAMERA_FOLDER),
    new Directory(Paths.cache, SAVED_FOLDER),
  ]) {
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
