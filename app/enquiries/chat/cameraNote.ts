import { isPlainObject } from 'es-toolkit'

import type { Id } from '../../core/records'
import { keyValueStore } from '../../platform/keyValueStore'

const KEY = 'cameraOpenedFor'

interface CameraNote {
  threadId: Id
  since: number
}

/** Notes for which chat the camera is open: Android may end the app behind it. */
export async function withCameraNote<Result>(threadId: Id, takePhoto: () => Promise<Result>): Promise<Result> {
  keyValueStore.set(KEY, { threadId, since: Date.now() })
  try {
    return await takePhoto()
  } finally {
    keyValueStore.remove(KEY)
  }
}

/** The note that an ended app has left; it is given once. */
export function takeCameraNote(): CameraNote | undefined {
  if (!keyValueStore.contains(KEY)) return undefined
  const stored = keyValueStore.getObject(KEY)
  keyValueStore.remove(KEY)
  const { threadId, since } = isPlainObject(stored) ? stored : {}
  return Number.isFinite(threadId) && Number.isFinite(since) ? (stored as CameraNote) : undefined
}
