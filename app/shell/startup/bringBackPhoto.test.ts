/*
 * Checks that a photo lost behind the camera is looked up once at the next start and goes to the
 * thread it was taken for. The picker and the opening of the chat are mocked, while the camera
 * note, the session and the key-value store are used as they are. A test therefore leaves its note
 * as the app would, and reads the result from storage.
 */
import { beforeEach, expect, it, vi } from 'vitest'

import { UserSessionAuthenticationData } from '../../core/session/UserSessionAuthenticationData'
import { withCameraNote } from '../../enquiries/chat/cameraNote'
import { takeLostPhoto } from '../../platform/photoPicker'
import { keyValueStore } from '../../platform/keyValueStore'
import { openEnquiryChat } from '../push/openEnquiryChat'
import { bringBackPhoto } from './bringBackPhoto'

vi.mock('../../platform/photoPicker', () => ({ takeLostPhoto: vi.fn() }))
vi.mock('../push/openEnquiryChat', () => ({ openEnquiryChat: vi.fn() }))

const photo = { uri: 'file:///photo.jpg', type: 'image/jpeg', name: 'photo.jpg', width: 4, height: 3 }
/**
 * Each stored entry is a pair, of which only the second half, the held photo, matters here. With
 * nothing stored the result is undefined, not an empty list.
 */
const unsentPhotos = () => keyValueStore.getObject<[string, object][]>('unsentChatPhotos')?.map(([, held]) => held)

/** The app ends before the camera hands over its photo. */
const endAppBehindCamera = (threadId: number) => void withCameraNote(threadId, () => new Promise(() => {}))

beforeEach(() => {
  keyValueStore.clearAll()
  vi.mocked(openEnquiryChat).mockClear()
  // The reset also drops the implementation that a former test gave, so the photo has to be
  // supplied again after it.
  vi.mocked(takeLostPhoto).mockReset().mockResolvedValue(photo)
})

it('brings a photo and its user to the chat it was taken for, once', async () => {
  const openedAt = Date.now()
  endAppBehindCamera(40)
  bringBackPhoto()
  await vi.waitFor(() => expect(openEnquiryChat).toHaveBeenCalledWith(40, expect.any(Function)))
  // The lookup is given the time of the note, so that an older picture can be told from the lost
  // one.
  expect(vi.mocked(takeLostPhoto).mock.calls[0]![0]).toBeGreaterThanOrEqual(openedAt)
  expect(unsentPhotos()).toMatchObject([{ threadId: 40, photo }])
  // The first call has used up the note, so the second ends before it reaches the picker.
  bringBackPhoto()
  expect(takeLostPhoto).toHaveBeenCalledOnce()
})

it.each(['handed over', 'taken by nobody', 'found after a sign-out'])(
  'brings back no photo that was %s',
  async (how) => {
    if (how === 'handed over') await withCameraNote(40, async () => photo)
    else endAppBehindCamera(40)
    vi.mocked(takeLostPhoto).mockImplementation(async () => {
      if (how === 'taken by nobody') return null
      // The user changes while the lookup is under way, so the photo arrives in another session
      // than the one that asked for it.
      UserSessionAuthenticationData.set('another', 'session')
      return photo
    })
    bringBackPhoto()
    // The call returns before its work is done and loads modules on demand. That nothing happened
    // can only be checked after these have settled.
    await vi.dynamicImportSettled()
    expect(takeLostPhoto).toHaveBeenCalledTimes(how === 'handed over' ? 0 : 1)
    expect(unsentPhotos()).toBeUndefined()
    expect(openEnquiryChat).not.toHaveBeenCalled()
  },
)
