/*
 * Checks the preview and the unread mark on bare records, cast to the full types and holding
 * little more than the functions read. No store or service is involved.
 */
import { expect, it } from 'vitest'

import type { ChatMessage, ListingContactRequest } from '../../core/records'
import { isMarkedUnread, threadPreview } from './threadPreview'

const message = (content: object) => content as ChatMessage
const answered = (response_type: string) => ({ response: { response_type } }) as ListingContactRequest
const unanswered = { response: null } as ListingContactRequest

// The first column only names the case. An attachment with no content type gets the general label,
// while an empty attachment object counts as none, so the words beside it are shown.
it.each([
  ['the last words', answered('property_available'), message({ text: 'See you' }), 'See you'],
  ['a voice message', answered(''), message({ attachment: { id: 1, content_type: 'audio/mp4' } }), '-🎙️-'],
  ['a file of an unknown kind', answered(''), message({ attachment: { id: 1 } }), '-📎-'],
  ['words beside an empty attachment', answered(''), message({ text: 'Hello', attachment: {} }), 'Hello'],
  [
    "the lister's answer",
    answered('property_available_but_not_open_to_agent'),
    undefined,
    'This property is not open to agent',
  ],
  ['the enquiry', unanswered, undefined, 'You: I am interested in this listing'],
])('sums a chat up by %s', (_, thread, last, preview) => {
  expect(threadPreview(thread, last)).toBe(preview)
})

it.each([
  ['09:00', '10:00', true],
  ['10:05', '10:00', false],
  ['09:00', null, false],
])('with a last message of %s and a mark of %s is marked: %s', (last, marked, expected) => {
  // A null hour stays null, so the third case has no mark at all; '09:00' becomes
  // '2024-03-05T09:00:00Z'.
  const time = (hour: string | null) => hour && `2024-03-05T${hour}:00Z`
  const domivera_chat_channel = {
    last_message_created_at: time(last),
    marked_as_unread_by_searcher_at: time(marked),
  }
  expect(isMarkedUnread({ domivera_chat_channel } as ListingContactRequest)).toBe(expected)
})
