import { expect, it, vi } from 'vitest'

const { files, File } = vi.hoisted(() => {
  class File {
    constructor(
      readonly uri: string,
      readonly size: number,
      readonly modificationTime: number,
    ) {}
  }
  return { File, files: [] as File[] }
})
vi.mock('expo-file-system', () => ({
  File,
  Paths: { cache: 'cache' },
  Directory: class {
    exists = true
    list = () => files
  },
}))

// The phone's own, not its browser twin.
const { findCameraPhoto } = await vi.importActual<typeof import('./photoFiles')>('./photoFiles.ts')

it('finds the photo that the camera took last, none that is older than its opening or was never taken', () => {
  files.push(
    new File('earlier', 9, 90),
    new File('first', 9, 110),
    new File('retaken', 9, 120),
    new File('empty', 0, 130),
  )
  expect(findCameraPhoto(100)).toBe('retaken')
  expect(findCameraPhoto(125)).toBeUndefined()
})
