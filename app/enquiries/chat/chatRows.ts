import dayjs from 'dayjs'

import type { ChatAttachment, ChatMessage, Id } from '../../core/records'

export interface ChatRow {
  message: ChatMessage
  isOwn: boolean
  /** The last of several by one side. */
  hasTail: boolean
  /** The first of its day. */
  startsDay: boolean
}

/** The messages as the list shows them: the newest first, as it grows from the bottom. */
export function chatRows(messages: ChatMessage[], userId: Id | undefined): ChatRow[] {
  const rows = messages.map((message, index) => {
    const [before, after] = [messages[index - 1], messages[index + 1]]
    return {
      message,
      isOwn: userId !== undefined && String(message.user._id) === String(userId),
      hasTail: after?.sender_type !== message.sender_type,
      startsDay: !before || !dayjs(before.createdAt).isSame(message.createdAt, 'day'),
    }
  })
  return rows.reverse()
}

const LONGEST_SIDE = 150

/** A photo within a square; one of unknown size fills it. */
export function thumbnailSize({ image_width, image_height }: Pick<ChatAttachment, 'image_width' | 'image_height'>) {
  const ratio = image_width && image_height ? image_width / image_height : 1
  return ratio > 1
    ? { width: LONGEST_SIDE, height: LONGEST_SIDE / ratio }
    : { width: LONGEST_SIDE * ratio, height: LONGEST_SIDE }
}
