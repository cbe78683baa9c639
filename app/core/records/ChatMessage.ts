import type { Id } from './Id'

export interface ChatAttachment {
  id: Id
  content_type?: string
  file_name?: string
  subtitle?: string
  image_width?: number
  image_height?: number
}

/** A message as the app holds and shows it. */
export interface ChatMessage {
  _id: string
  user: { _id: Id | string }
  text?: string
  attachment?: ChatAttachment
  sender_type: string
  user_id?: Id | string
  image?: string
  audio?: string
  /** 100-nanosecond units since 1970: more digits than a number holds. */
  timetoken: string
  createdAt: number
}
