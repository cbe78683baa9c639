import { useEffect } from 'react'

import { tellFailure } from '../../common/feedback/tellFailure'
import { useSend } from '../../common/feedback/useSend'
import { useInboxContext } from '../../core/stores/InboxContext'
import type { Id, ListingContactRequest } from '../../core/records'
import type { PickedPhoto } from '../../platform/photoPicker'
import { hasFileArrived, sendFile, sendText, withoutSent } from '../messages/sendMessage'
import { takeArrivedTexts } from '../messages/unanswered'
import { hasChatRecord } from '../threads/threadHas'
import { beginPhoto, dropPhoto, dropPhotos, setPhotoProgress, setUnsentText } from './unsent'

/** Whatever was typed since stays there. */
const takeFromInput = (threadId: Id, sent: string) => setUnsentText(threadId, (text) => withoutSent(text, sent))

/** Sends what the user writes and picks, one text at a time; what fails stays with him. */
export function useSending(thread: ListingContactRequest, showNewest: () => void) {
  const { isSending, send } = useSend(`chat ${thread.id}`)
  const picker = useSend()

  const held = useInboxContext((inbox) => inbox.lcrMessages[thread.id])
  useEffect(() => {
    // Whoever sends a text takes it from the input himself.
    if (isSending) return
    // What seemed to fail may have arrived all the same.
    for (const text of takeArrivedTexts(thread.id)) takeFromInput(thread.id, text)
    dropPhotos(thread.id, (photo) => hasFileArrived(thread.id, photo))
  }, [thread.id, held, isSending])

  /** Its row shows how far it is, also when the user has gone and come back. */
  async function sendPhoto(photo: PickedPhoto): Promise<void> {
    if (!beginPhoto(thread.id, photo)) return
    showNewest()
    try {
      await sendFile(thread, photo, (sent) => setPhotoProgress(thread.id, photo, Math.round(sent * 100)))
      dropPhoto(thread.id, photo)
    } catch (error) {
      setPhotoProgress(thread.id, photo, null)
      tellFailure(error)
    }
  }

  return {
    isSending,
    sendQuestion: (text: string) => void send(() => sendText(thread, text).then(showNewest)),
    sendWritten: (text: string) =>
      void send(async () => {
        await sendText(thread, text)
        takeFromInput(thread.id, text)
        showNewest()
      }),
    sendPhoto: (photo: PickedPhoto) => void sendPhoto(photo),
    pickAndSend: (pick: () => Promise<PickedPhoto | null>) =>
      void picker.send(async () => {
        const photo = await pick()
        if (photo && hasChatRecord(thread)) void sendPhoto(photo)
      }),
  }
}
