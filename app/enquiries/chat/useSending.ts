import { useState } from 'react'

import { hideToasts, showToast } from '../../common/blocks/sheets/toast'
import { useOnePerPress } from '../../common/forms/useOnePerPress'
import { t } from '../../core/i18n'
import type { ListingContactRequest } from '../../core/records'
import type { PickedPhoto } from '../../platform/photoPicker'
import { sendFile, sendText, withoutSent } from '../messages/sendMessage'
import { hasChatRecord } from '../threads/threadHas'
import { dropPhoto, keepPhoto, setUnsentText } from './unsent'

function sayFailed(): void {
  hideToasts()
  showToast(t('commons.errors.try_again'), { kind: 'error' })
}

/** Sends what the user writes and picks, one text at a time; what fails stays with him. */
export function useSending(thread: ListingContactRequest, onSent: () => void) {
  const { isSending, run } = useOnePerPress()
  const [isUploading, setIsUploading] = useState(false)

  const send = (text: string, afterwards?: () => void) =>
    run(() =>
      sendText(thread, text).then(() => {
        afterwards?.()
        onSent()
      }, sayFailed),
    )

  async function sendPhoto(photo: PickedPhoto): Promise<void> {
    setIsUploading(true)
    await sendFile(thread, photo).then(
      () => {
        dropPhoto(thread.id, photo)
        onSent()
      },
      () => {
        keepPhoto(thread.id, photo)
        sayFailed()
      },
    )
    setIsUploading(false)
  }

  return {
    isSending,
    isUploading,
    sendQuestion: (text: string) => void send(text),
    /** Whatever is typed in the meantime stays in the input. */
    sendWritten: (text: string) =>
      void send(text, () => setUnsentText(thread.id, (present) => withoutSent(present, text))),
    sendPhoto: (photo: PickedPhoto) => void sendPhoto(photo),
    async pickAndSend(pick: () => Promise<PickedPhoto | null>): Promise<void> {
      const photo = await pick().catch(sayFailed)
      if (photo && hasChatRecord(thread)) await sendPhoto(photo)
    },
  }
}
