/*
 * Runs the phone's photo storage against a pretend file system. `disk` maps addresses to sizes,
 * times and last bytes, and the pretend `File` and `Directory` work on it alone. A test lays out
 * files with `put`, calls the storage and looks at what `disk` holds. Before each test the disk is
 * emptied and the documents folder set back, since one test moves it.
 */
import { beforeEach, expect, it, vi } from 'vitest'

/** The phone's files by their address. */
const { disk, File, Directory } = vi.hoisted(() => {
  // Without an `end`, `open` supplies 0xff and 0xd9, the two bytes that close a JPEG, so a file
  // from `put` counts as whole.
  const disk = new Map<string, { size: number; modificationTime: number; end?: number[] }>()
  class Entry {
    uri: string
    constructor(...parts: (string | Entry)[]) {
      this.uri = parts.map((part) => (typeof part === 'string' ? part : part.uri)).join('/')
    }
    get name() {
      return this.uri.split('/').at(-1)!
    }
  }
  class File extends Entry {
    get exists() {
      return disk.has(this.uri)
    }
    get size() {
      return disk.get(this.uri)!.size
    }
    get modificationTime() {
      return disk.get(this.uri)!.modificationTime
    }
    open() {
      const { size, end = [0xff, 0xd9] } = disk.get(this.uri)!
      const handle = {
        offset: 0,
        // Blanks fill the file up to its `end`. At size 9 there are seven of them, and the
        // storage, which sets the offset to 7, reads just 0xff and 0xd9.
        readBytes: (count: number) =>
          [...Array<number>(size - end.length), ...end].slice(handle.offset).slice(0, count),
        close() {},
      }
      return handle
    }
    base64 = async () => `bytes of ${this.name}`
    moveSync(folder: Directory) {
      // Taken before the delete, which removes the entry under the old address.
      const held = disk.get(this.uri)!
      this.delete()
      this.uri = `${folder.uri}/${this.name}`
      disk.set(this.uri, held)
    }
    delete() {
      // Throws for a missing file, which `deletePhoto` has to bear.
      if (!disk.delete(this.uri)) throw new Error('does not exist')
    }
  }
  // A folder exists here only while some address lies under it, so `create` has nothing to do.
  class Directory extends Entry {
    create() {}
    get exists() {
      return this.list().length > 0
    }
    list = () => [...disk.keys()].filter((uri) => uri.startsWith(`${this.uri}/`)).map((uri) => new File(uri))
    delete = () => this.list().forEach((file) => file.delete())
  }
  return { disk, File, Directory }
})
/**
 * Hoisted because the factory of `vi.mock` uses it, and an object so that a test can change
 * `document` and the storage sees it.
 */
const Paths = vi.hoisted(() => ({ cache: 'file:///cache', document: 'file:///files' }))
vi.mock('expo-file-system', () => ({ File, Directory, Paths, FileMode: {} }))

// The phone's own, not its browser twin.
const files = await vi.importActual<typeof import('./photoFiles')>('./photoFiles.ts')

const put = (uri: string, size = 9, modificationTime = 0) => disk.set(uri, { size, modificationTime })
const SAVED = 'file:///cache/ImageManipulator'

beforeEach(() => {
  disk.clear()
  Paths.document = 'file:///files'
})

it('finds the photo that the camera took last, none that is older than its opening or was never taken', () => {
  const folder = 'file:///cache/ImagePicker'
  put(`${folder}/earlier`, 9, 90)
  put(`${folder}/first`, 9, 110)
  put(`${folder}/retaken`, 9, 120)
  put(`${folder}/empty`, 0, 130)
  // Since 100, `first` (110) and `retaken` (120) qualify and the later one wins; `earlier` is too
  // old and `empty` has no bytes. Since 125, only `empty` is new enough, so nothing is found.
  expect(files.findCameraPhoto(100)).toBe(`${folder}/retaken`)
  expect(files.findCameraPhoto(125)).toBeUndefined()
})

it('keeps a photo when the phone clears its cache and an update moves the folder', async () => {
  put(`${SAVED}/a.jpg`)
  const uri = await files.storePhoto(`${SAVED}/a.jpg`)
  for (const address of disk.keys()) if (address.startsWith(Paths.cache)) disk.delete(address)
  // Plays the update: the stored files turn up under another documents folder, where the name from
  // `storePhoto` must still find them.
  const moved = [...disk].map(([address, held]) => [address.replace(Paths.document, 'file:///moved'), held] as const)
  disk.clear()
  moved.forEach(([address, held]) => disk.set(address, held))
  Paths.document = 'file:///moved'
  expect(await files.readPhoto(uri)).toBe('bytes of a.jpg')
  expect(disk.has((await files.photoAddress(uri))!)).toBe(true)
  files.deletePhoto(uri)
  expect(await files.readPhoto(uri)).toBeUndefined()
})

it.each([
  ['half', 9, [3, 4]],
  ['none', 0, []],
])('keeps no photo of which the full phone holds %s', async (_, size, end) => {
  // The first file has 9 bytes but ends in 3 and 4, the second has no bytes to read. Each must be
  // refused and also deleted.
  disk.set(`${SAVED}/cut.jpg`, { size, modificationTime: 0, end })
  await expect(files.storePhoto(`${SAVED}/cut.jpg`)).rejects.toThrow()
  expect(disk.size).toBe(0)
})

it('reads and deletes what an earlier version left in the cache', async () => {
  put(`${SAVED}/old.jpg`)
  // An address beginning with `file:` is used as it stands, not looked up among the stored photos.
  expect(await files.readPhoto(`${SAVED}/old.jpg`)).toBe('bytes of old.jpg')
  files.deletePhoto(`${SAVED}/old.jpg`)
  expect(disk.size).toBe(0)
})

it('leaves no photo behind that nobody wants, and none at all after a sign-out', async () => {
  for (const name of ['wanted.jpg', 'forgotten.jpg']) {
    put(`${SAVED}/${name}`)
    await files.storePhoto(`${SAVED}/${name}`)
  }
  files.deletePhotosExcept((uri) => uri === 'wanted.jpg')
  expect([...disk.keys()].map((uri) => uri.split('/').at(-1))).toEqual(['wanted.jpg'])
  // Lies in the cache and was never stored, so the wipe has to reach beyond the documents folder.
  put(`${SAVED}/cached.jpg`)
  files.deleteAllPhotos()
  expect(disk.size).toBe(0)
})
