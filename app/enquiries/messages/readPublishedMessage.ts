import { isPlainObject, pickBy } from 'es-toolkit'

import { attachmentUrl } from '../../common/media/attachmentUrl'
import type { ChatAttachment, Id } from '../../core/records'

/** What travels over the messaging service. */
export interface PublishedMessage {
  text?: string
  attachment?: ChatAttachment
  sender_type: string
  user_id?: Id | string
}

type Unknown<Type> = { [Name in keyof Type]?: unknown }

const textOf = (value: unknown) => (typeof value === 'string' && value !== '' ? value : undefined)
const idOf = (value: unknown) => (Number.isFinite(value) ? (value as Id) : textOf(value))
const lengthOf = (value: unknown) => (Number.isFinite(value) && Number(value) > 0 ? Number(value) : undefined)

const membersOf = <Type>(value: unknown): Unknown<Type> => (isPlainObject(value) ? (value as Unknown<Type>) : {})
const withoutGaps = <Type extends object>(record: Type) => pickBy(record, (value) => value !== undefined) as Type

/**
 * Any program on the other side can write into a chat. Of what it wrote only this gets through, each member of its
 * own kind, and nothing where neither a text nor a file is left.
 */
export function readPublishedMessage(value: unknown): PublishedMessage | undefined {
  const { text, attachment, sender_type, user_id } = membersOf<PublishedMessage>(value)
  const content = { text: textOf(text), attachment: readAttachmentRecord(attachment) }
  if (!content.text && !content.attachment) return undefined
  // The searcher's own messages always name their side.
  return withoutGaps({ ...content, sender_type: textOf(sender_type) ?? 'lister', user_id: idOf(user_id) })
}

function readAttachmentRecord(value: unknown): ChatAttachment | undefined {
  const { id, content_type, file_name, subtitle, image_width, image_height } = membersOf<ChatAttachment>(value)
  const fileId = idOf(id)
  if (fileId === undefined || !attachmentUrl(fileId)) return undefined
  return withoutGaps({
    id: fileId as Id,
    content_type: textOf(content_type),
    file_name: textOf(file_name),
    subtitle: textOf(subtitle),
    image_width: lengthOf(image_width),
    image_height: lengthOf(image_height),
  })
}
