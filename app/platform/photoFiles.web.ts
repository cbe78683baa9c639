/**
 * Keeps photos in the browser's Cache Storage, each under its name as a path. `storePhoto` returns
 * that name, and reading and deleting take it. Deletions go on after their functions have
 * returned, and their failures are dropped; storing and reading reject instead.
 */
const CACHE = 'unsentPhotos'

/** The browser's key-value store has no room for photos. */
const openCache = async () => caches.open(CACHE)

const ignoreFailure = (work: Promise<unknown>): void => void work.catch(() => undefined)

export async function storePhoto(uri: string): Promise<string> {
  // What follows the last slash: `a/b/c.jpg` is stored as `c.jpg`.
  const name = uri.slice(uri.lastIndexOf('/') + 1)
  const [cache, photo] = await Promise.all([openCache(), fetch(uri)])
  await cache.put(`/${name}`, photo)
  return name
}

/**
 * Gives the photo itself as a data URL, or undefined when nothing is stored under the name.
 */
export async function photoAddress(uri: string): Promise<string | undefined> {
  const stored = await (await openCache()).match(`/${uri}`)
  if (!stored) return undefined
  const photo = await stored.blob()
  return new Promise((resolve, reject) => {
    const reader = new FileReader()
    reader.onload = () => resolve(reader.result as string)
    reader.onerror = () => reject(reader.error!)
    reader.readAsDataURL(photo)
  })
}

/**
 * A data URL has its type before the comma and the Base64 after it. Base64 contains no comma, so
 * the second part is complete.
 */
export const readPhoto = async (uri: string): Promise<string | undefined> => (await photoAddress(uri))?.split(',')[1]

export const deletePhoto = (uri: string): void => ignoreFailure(openCache().then((cache) => cache.delete(`/${uri}`)))

export function deletePhotosExcept(isWanted: (uri: string) => boolean): void {
  const tidy = async () => {
    const stored = await (await openCache()).keys()
    // The cache lists whole addresses; the path `/c.jpg` without its slash is the name again.
    const names = stored.map(({ url }) => new URL(url).pathname.slice(1))
    for (const name of names) if (!isWanted(name)) deletePhoto(name)
  }
  ignoreFailure(tidy())
}

export const deleteAllPhotos = (): void => deletePhotosExcept(() => false)

export const findCameraPhoto = (_since: number): string | undefined => undefined
