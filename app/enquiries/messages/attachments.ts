import { attachmentsPath } from '../../common/media/attachmentUrl'
import type { ChatAttachment, Id } from '../../core/records'
import { AuthenticationUtils } from '../../core/session/AuthenticationUtils'
import { CustomError } from '../../core/web/CustomError'
import { ErrorCodes } from '../../core/web/ErrorCodes'
import { serviceAddress } from '../../core/web/serviceAddress'

const LABELS = { image: '-📷-', audio: '-🎙️-' }

/** Stands for a file where only text can be shown. */
export const attachmentLabel = (content_type = ''): string =>
  content_type.startsWith('image') ? LABELS.image : content_type.startsWith('audio') ? LABELS.audio : '-📎-'

export interface PickedFile {
  /** The bytes in Base64. */
  base64: string
  type: string
  name?: string | null
  width?: number
  height?: number
}

/** For a weak line, on which what has gone may still be on its way for a while. */
const LONGEST_STANDSTILL_MS = 30_000

export async function uploadAttachment(
  chatRecordId: Id,
  file: PickedFile,
  onProgress: (sent: number) => void,
): Promise<ChatAttachment> {
  const reply = await AuthenticationUtils.ajax_with_auth_promise<{ attachment?: { id?: Id } }>({
    url: serviceAddress(attachmentsPath),
    method: 'POST',
    data: { attachment: { file: file.base64, domivera_chat_channel_id: chatRecordId, content_type: file.type } },
    timeout: LONGEST_STANDSTILL_MS,
    onProgress,
  })
  const id = reply?.attachment?.id
  if (id == null) {
    throw new CustomError('uploadAttachment error', ErrorCodes.UNKNOWN_SERVER_SCHEMA_ERROR, { data: reply })
  }
  return {
    id,
    content_type: file.type,
    file_name: file.name ?? undefined,
    subtitle: '',
    image_width: file.width,
    image_height: file.height,
  }
}
