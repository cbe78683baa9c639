/*
 * Builds an inbox of 26 enquiries for one user, with fixed positions for the archived, pinned,
 * unanswered and unread ones. For each position fillInbox picks a listing, opens the enquiry
 * through chats with a start in the past and sets its remaining fields in place. Answered
 * enquiries mostly get a conversation too, played by talk or, for a single long one, by
 * talkAtLength. Both count back from the time of the latest message, so that the last answer falls
 * exactly on it.
 */
import type { User } from '../accounts'
import type { World } from '../data/world'
import type { Chats } from './Chats'
import { DIALOGUES } from './dialogues'
import { timeText, type Enquiry } from './Enquiry'

const MINUTE = 60_000
const HOUR = 60 * MINUTE
const DAY = 24 * HOUR

const THREADS = 26
/**
 * Positions in the loop below, counted from 0, as are the three lists that follow.
 */
const ARCHIVED = [5, 11, 17, 23]
const PINNED = [3, 8]
const NOT_ANSWERED = [4, 14]
const UNREAD = [0, 2, 9]
/** Longer than any one reply of the messaging service. */
const LONG = 6
/**
 * Each exchange is two messages, so the chat holds 150. One history reply gives at most 100 for a
 * channel, and a client has to page back for the rest.
 */
const LONG_EXCHANGES = 75
/**
 * Picked by position modulo 6; the repeated entry makes half of the slots a plain yes.
 */
const RESPONSES = [
  'property_available',
  'property_available',
  'property_available',
  'property_available_but_not_open_to_agent',
  'property_unavailable_but_welcome_enquiry',
  'property_unavailable',
]
const MESSAGES = [
  'We are a family of three looking for a quiet home near a school.',
  null,
  'I would like to view it this weekend if possible.',
  '想了解單位的景觀和樓齡，謝謝！',
  null,
]

/** Gives a user the inbox of somebody who has been looking for a home for some weeks. */
export function fillInbox(chats: Chats, world: World, user: User): void {
  // Project listings and expired ones are left out. At least one listing must remain, since the
  // pick below takes a remainder by the length.
  const onOffer = world.listings.filter(
    ({ record, building, project }) => building.cityId === 1 && !record.is_expired && !project,
  )
  const now = Date.now()
  for (let index = 0; index < THREADS; index++) {
    // Steps of 97 scatter the picks: of 1000 listings the first three are 13, 110 and 207. No
    // listing comes twice as long as there are at least 26 and their number is not a multiple of
    // 97.
    const listing = onOffer[(index * 97 + 13) % onOffer.length]!
    // The first is minutes old, the last some weeks.
    const latest = now - 4 * MINUTE - index * index * HOUR
    // Two days leave room for the response an hour after the start and for the longest talk, which
    // reaches back 37.5 hours from the latest message.
    const start = latest - 2 * DAY
    const enquiry = chats.open(user, listing, MESSAGES[index % MESSAGES.length]!, start)
    enquiry.is_archived_by_searcher = ARCHIVED.includes(index)
    enquiry.searcher_pinned_at = PINNED.includes(index) ? timeText(latest) : null
    // The first ten characters of the ISO string are the date without the time.
    if (index % 4 === 1) enquiry.anticipated_checkin_date = timeText(start + 45 * DAY).slice(0, 10)
    if (index % 4 === 2) enquiry.preferred_viewing_time_intervals = viewingTimes(start)
    // Leaves the response and the read time as they were when the enquiry was opened, and starts
    // no talk.
    if (NOT_ANSWERED.includes(index)) continue
    enquiry.response = { created_at: timeText(start + HOUR), response_type: RESPONSES[index % RESPONSES.length]! }
    // Positions 5, 12 and 19 get a response but no conversation, as their remainder by 7 is 5.
    if (index === LONG) talkAtLength(chats, user, enquiry, latest)
    else if (index % 7 !== 5) talk(chats, user, enquiry, DIALOGUES[index % DIALOGUES.length]!, latest)
    // A read time one hour before the latest message leaves the messages at 50, 25 and 0 minutes
    // before it unread.
    enquiry.domivera_chat_channel.searcher_last_read_at = timeText(UNREAD.includes(index) ? latest - HOUR : latest)
  }
}

function viewingTimes(from: number) {
  // Midnight is in the server's time zone, three days after the start. The first interval runs
  // from 15:00 to 17:00 that day, the second over the first 23 hours of the next.
  const midnight = new Date(from + 3 * DAY).setHours(0, 0, 0, 0)
  return [
    { start_time: timeText(midnight + 15 * HOUR), end_time: timeText(midnight + 17 * HOUR) },
    { start_time: timeText(midnight + DAY), end_time: timeText(midnight + DAY + 23 * HOUR) },
  ]
}

const fromSearcher = (user: User, text: string) => ({ text, sender_type: 'searcher', user_id: user.profile.id })

function talk(chats: Chats, user: User, enquiry: Enquiry, dialogue: [string, string][], latest: number): void {
  const step = 25 * MINUTE
  // With three pairs this begins 150 minutes back. The time moves on before each message, so the
  // first question comes 125 minutes before the latest time and the last answer right on it.
  let at = latest - 2 * dialogue.length * step
  for (const [question, answer] of dialogue) {
    chats.put(enquiry, fromSearcher(user, question), (at += step))
    chats.say(enquiry, { text: answer }, (at += step))
  }
  // Enquiries whose id divides by 5 end with a photo, half a minute after the last answer.
  if (enquiry.id % 5 === 0) chats.say(enquiry, { photo: true }, latest + MINUTE / 2)
}

function talkAtLength(chats: Chats, user: User, enquiry: Enquiry, latest: number): void {
  const step = 15 * MINUTE
  let at = latest - 2 * LONG_EXCHANGES * step
  // The number in each text shows the place of a message, so a gap or a repeat between two pages
  // can be seen.
  for (let number = 1; number <= LONG_EXCHANGES; number++) {
    chats.put(enquiry, fromSearcher(user, `Question ${number}: what about room ${number}?`), (at += step))
    chats.say(enquiry, { text: `Answer ${number}: it is as good as the one before.` }, (at += step))
  }
}
