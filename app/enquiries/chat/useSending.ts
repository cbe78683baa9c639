import { useEffect } from 'react'

import { tellFailure } from '../../common/feedback/tellFailure'
import { useSend } from '../../common/feedback/useSend'
import { useInboxContext } from '../../core/stores/InboxContext'
import type { Id, ListingContactRequest } from '../../core/records'
import { t } from '../../core/i18n'
import { inSession } from '../../core/session/inSession'
import { readPhoto } from '../../platform/photoFiles'
import type { PickedPhoto } from '../../platform/photoPicker'
import { uploadAttachment } from '../messages/attachments'
import { hasAttachmentArrived, sendAttachment, sendText, withoutSent } from '../messages/sendMessage'
import { takeArrivedTexts } from '../messages/unanswered'
import { hasChatRecord } from '../threads/threadHas'
import { beginPhoto, dropArrivedPhotos, dropPhoto, keepAttachment, keepPhoto, setPhotoProgress } from './unsentPhotos'
import { setUnsentText } from './unsentTexts'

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
    dropArrivedPhotos(thread.id, (attachment) => hasAttachmentArrived(thread.id, attachment))
  }, [thread.id, held, isSending])

  /** Its row shows how far it is, also when the user has gone and come back. */
  async function sendPhoto(photo: PickedPhoto): Promise<void> {
    const held = beginPhoto(photo)
    if (!held) return
    showNewest()
    try {
      const attachment = held.attachment ?? (await upload(photo))
      if (!attachment) {
        dropPhoto(photo)
        return tellFailure(undefined, t('chat.photo_gone'))
      }
      keepAttachment(photo, attachment)
      await sendAttachment(thread, attachment)
      dropPhoto(photo)
    } catch (error) {
      setPhotoProgress(photo, undefined)
      tellFailure(error)
    }
  }

  /** Undefined when the photo is no longer there. */
  async function upload(photo: PickedPhoto) {
    const base64 = await inSession(() => readPhoto(photo.uri))
    if (base64 === undefined) return undefined
    return uploadAttachment(thread.domivera_chat_channel!.id, { ...photo, base64 }, (sent) =>
      setPhotoProgress(photo, Math.round(sent * 100)),
    )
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
        const photo = await inSession(pick)
        if (!photo || !hasChatRecord(thread)) return
        keepPhoto(thread.id, photo)
        void sendPhoto(photo)
      }),
  }
}
