import type { Id } from './Id'

export interface DomiveraChatChannel {
  id: Id
  pubnub_channel_id: string
  searcher_last_read_at: string | null
  marked_as_unread_by_searcher_at: string | null
  last_message_created_at: string | null
}

/** An enquiry about a listing, and the chat thread that grows from it. */
export interface ListingContactRequest {
  id: Id
  listing: { id: Id }
  created_at?: string | null
  message?: string | null
  preferred_viewing_time_intervals?: { start_time: string; end_time: string }[] | null
  preferred_listing_criteria?: Record<string, unknown> | null
  anticipated_checkin_date?: string | null
  /** Null until the lister answers. */
  response: { created_at?: string | null; response_type: string } | null
  domivera_chat_channel: DomiveraChatChannel | null
  /** Absent counts as enabled. */
  domivera_chat_enabled?: boolean
  is_archived_by_searcher?: boolean
  searcher_pinned_at?: string | null
  /** Counted by the app itself, never sent. */
  unreadMessagesCount?: number
}
