import { tellFailure } from '../../common/feedback/tellFailure'
import { inSession } from '../../core/session/inSession'
import { InboxContext } from '../../core/stores/InboxContext'
import { takeCameraNote } from '../../enquiries/chat/cameraNote'
import { openEnquiryChat } from '../push/openEnquiryChat'

/** A photo that was taken while Android ended the app goes to the chat it was taken for, and the user with it. */
export function bringBackPhoto(): void {
  const note = takeCameraNote()
  if (note) findPhoto(note).catch(tellFailure)
}

async function findPhoto({ threadId, since }: NonNullable<ReturnType<typeof takeCameraNote>>): Promise<void> {
  const { takeLostPhoto } = await import('../../platform/photoPicker')
  const { keepPhoto } = await import('../../enquiries/chat/unsentPhotos')
  const photo = await inSession(() => takeLostPhoto(since))
  if (!photo) return
  keepPhoto(threadId, photo)
  openEnquiryChat(threadId, InboxContext.getState().refreshInbox)
}
