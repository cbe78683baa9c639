import { hideToasts, showToast } from '../../common/blocks/sheets/toast'
import { useOnePerPress } from '../../common/forms/useOnePerPress'
import { t } from '../../core/i18n'
import type { ListingContactRequest } from '../../core/records'
import type { PickedPhoto } from '../../platform/photoPicker'
import { sendFile, sendText, withoutSent } from '../messages/sendMessage'
import { hasChatRecord } from '../threads/threadHas'
import { beginPhoto, dropPhoto, setPhotoProgress, setUnsentText } from './unsent'

function sayFailed(): void {
  hideToasts()
  showToast(t('commons.errors.try_again'), { kind: 'error' })
}

/** Sends what the user writes and picks, one text at a time; what fails stays with him. */
export function useSending(thread: ListingContactRequest, onSent: () => void) {
  const { isSending, run } = useOnePerPress()

  const send = (text: string, afterwards?: () => void) =>
    run(() =>
      sendText(thread, text).then(() => {
        afterwards?.()
        onSent()
      }, sayFailed),
    )

  /** Its row shows how far it is, also when the user has gone and come back. */
  async function sendPhoto(photo: PickedPhoto): Promise<void> {
    if (!beginPhoto(thread.id, photo)) return
    onSent()
    try {
      await sendFile(thread, photo, (sent) => setPhotoProgress(thread.id, photo, Math.round(sent * 100)))
      dropPhoto(thread.id, photo)
    } catch {
      setPhotoProgress(thread.id, photo, null)
      sayFailed()
    }
  }

  return {
    isSending,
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
