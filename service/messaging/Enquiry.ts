/*
 * Holds the shape of an enquiry, the builder of a new one and the order in which the inbox shows
 * them. An enquiry carries its chat channel inside it, and other modules change both in place as
 * messages, answers and marks come in. Times are kept as ISO strings, written by timeText and
 * parsed again for sorting.
 */
import type { Listing } from '../data/listings'

/** An enquiry as the app reads it, and with it a chat. */
export interface Enquiry {
  id: number
  /**
   * Just the id; readers look the full listing up in the world by it.
   */
  listing: { id: number }
  created_at: string
  message: string | null
  preferred_viewing_time_intervals: { start_time: string; end_time: string }[]
  preferred_listing_criteria: null
  anticipated_checkin_date: string | null
  response: { created_at: string; response_type: string } | null
  domivera_chat_channel: {
    id: number
    pubnub_channel_id: string
    searcher_last_read_at: string | null
    /**
     * Set when the searcher marks the chat as unread, cleared again when the channel is touched as
     * read.
     */
    marked_as_unread_by_searcher_at: string | null
    last_message_created_at: string | null
  }
  domivera_chat_enabled: boolean
  is_archived_by_searcher: boolean
  searcher_pinned_at: string | null
}

/**
 * The default is worked out at each call, so timeText() gives the present moment, in UTC.
 */
export const timeText = (milliseconds = Date.now()): string => new Date(milliseconds).toISOString()

/**
 * The ids all derive from number, so it must be unique: 7 gives enquiry 40007, channel 60007 and
 * the channel name enquiry-40007.
 */
export const makeEnquiry = (number: number, listing: Listing, message: string | null, createdAt: number): Enquiry => ({
  id: 40000 + number,
  listing: { id: listing.record.id },
  created_at: timeText(createdAt),
  message,
  preferred_viewing_time_intervals: [],
  preferred_listing_criteria: null,
  anticipated_checkin_date: null,
  response: null,
  domivera_chat_channel: {
    id: 60000 + number,
    pubnub_channel_id: `enquiry-${40000 + number}`,
    searcher_last_read_at: null,
    marked_as_unread_by_searcher_at: null,
    last_message_created_at: null,
  },
  domivera_chat_enabled: true,
  is_archived_by_searcher: false,
  searcher_pinned_at: null,
})

/**
 * The newest sign of life: the last message, without one the lister's response, without that the
 * enquiry itself.
 */
const activityOf = ({ domivera_chat_channel, response, created_at }: Enquiry) =>
  Date.parse(domivera_chat_channel.last_message_created_at ?? response?.created_at ?? created_at)

/**
 * Pinned enquiries come first. When both or neither are pinned the first difference is 0 and
 * activity decides, so the time of pinning itself plays no part in the order.
 */
export const latestFirst = (a: Enquiry, b: Enquiry): number =>
  Number(Boolean(b.searcher_pinned_at)) - Number(Boolean(a.searcher_pinned_at)) || activityOf(b) - activityOf(a)
