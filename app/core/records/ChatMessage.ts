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

/** What is held of one enquiry's chat. */
export interface ThreadMessages {
  /** Oldest first, none twice. */
  messages: ChatMessage[]
  /** Whether the service may have messages from before the first one. */
  hasOlder: boolean
  /** Nothing is missing between the first message and the one of this time; later ones came live. */
  unbrokenUntil: string
}

/** How far the user has read one enquiry's chat on this phone. */
export interface ThreadReading {
  /** The time of the last message read; "0" when none was held. */
  upTo: string
  /** Resolves when the service has learned of it. */
  told: Promise<void>
  /** When it had, by the service's clock: a phone's may be seconds off. */
  toldAt: number
}
