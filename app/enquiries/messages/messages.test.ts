/*
 * Checks the pure steps a message goes through: time tokens, the form published to the lister, the
 * reading of what a channel brings, the opening of a chat and the input left after a send. Nothing
 * is sent; the one shared state is the user profile in AppConfig, set where the opening is built.
 */
import { expect, it } from 'vitest'

import { AppConfig } from '../../core/config/AppConfig'
import { t } from '../../core/i18n'
import type { ListingContactRequest } from '../../core/records'
import { getEnquiryAndResponseMessages } from './getEnquiryAndResponseMessages'
import { messageToDisplayFormat } from './messageToDisplayFormat'
import { toPublishedMessage, withoutSent } from './sendMessage'
import { compareTokens, timeOfToken, tokenOfTime } from './timeTokens'
import { wholeChat } from './wholeChat'

const author = { id: 7, full_name: 'Mei Wong' }

it('tells apart times that a number cannot', () => {
  const time = '2024-03-05T10:00:00.123Z'
  // The milliseconds 1709632800123 are followed by four digits that hold the place, here 0003.
  expect(tokenOfTime(time, 3)).toBe('17096328001230003')
  // Tokens of this size are beyond the whole numbers a double can hold: as numbers, those ending
  // in 0003 and 0004 would be equal.
  expect(compareTokens(tokenOfTime(time, 3), tokenOfTime(time, 4))).toBe(-1)
  // The place doesn't show in the time read back.
  expect(timeOfToken(tokenOfTime(time, 4))).toBe(Date.parse(time))
})

// The push text is the sender's name with the words or the file's label and name. Words are cut
// after 80 characters, so that 3000 of them end in an ellipsis.
it.each([
  [{ text: 'Hello' }, 'Mei Wong: Hello'],
  [{ attachment: { id: 1, content_type: 'image/jpeg', file_name: 'a.jpg' } }, 'Mei Wong: -📷-a.jpg'],
  [{ attachment: { id: 1, content_type: 'audio/mp4' } }, 'Mei Wong: -🎙️-'],
  [{ attachment: { id: 1, content_type: 'application/pdf' } }, 'Mei Wong: -📎-'],
  [{ text: '樓'.repeat(3000) }, `Mei Wong: ${'樓'.repeat(80)}…`],
])('tells the lister’s phone what was sent', (content, body) => {
  const message = toPublishedMessage(40, content, author)
  // The whole list of keys is compared, so a field added to the published message fails here.
  expect(Object.keys(message)).toEqual([Object.keys(content)[0], 'sender_type', 'user_id', 'pn_fcm'])
  // The thread's id goes out as the string '40', in the data as well as in the part for Apple
  // devices.
  expect(message.pn_fcm).toMatchObject({
    notification: { body },
    data: { message: body, alert: body, lcr_id: '40', category: 'lcr_chat' },
    apns: { payload: { aps: { alert: { body } }, lcr_id: '40' } },
  })
})

it('leaves out the name of a sender who has none', () => {
  // A null name must leave no 'null: ' or bare colon before the words.
  const { pn_fcm } = toPublishedMessage(40, { text: 'Hello' }, { id: 7, full_name: null })
  expect(pn_fcm).toMatchObject({ notification: { body: 'Hello' } })
})

const photo = { id: 12, content_type: 'image/png', file_name: 'a.png', image_width: 40, image_height: 20 }
const url = `${AppConfig.DOMIVERA_API_URL}/domivera_chat_channels/attachments/12`
// The last column holds what differs from the common frame below, or undefined where the whole
// message is refused. A bad size or name costs a photo just that field, but a bad attachment id
// costs the message, since the id becomes part of an address. Fields that are no part of a
// message, such as an image address sent from outside, must not come through.
it.each<[string, unknown, object | undefined]>([
  ['no message', undefined, undefined],
  ['null', null, undefined],
  ['a text', 'Hello', undefined],
  ['a list', [{ text: 'Hello' }], undefined],
  ['nothing to show', { sender_type: 'lister', user_id: 3 }, undefined],
  ['a text of another kind', { text: { a: 1 }, sender_type: 'lister' }, undefined],
  ['what is none of a message', { text: 'Hi', image: 'https://elsewhere.example/', pn_apns: {} }, { text: 'Hi' }],
  ['a side of another kind', { text: 'Hi', sender_type: { a: 1 } }, { text: 'Hi' }],
  [
    'an author of another kind',
    { text: 'Hi', sender_type: 'searcher', user_id: { toString: 1 } },
    { text: 'Hi', sender_type: 'searcher', user: { _id: 'searcher' } },
  ],
  ['a file of an unnamed kind', { attachment: { id: 12, content_type: null } }, { attachment: { id: 12 } }],
  [
    'a photo of impossible size',
    { attachment: { ...photo, file_name: [], image_width: -1, image_height: '20' } },
    { attachment: { id: 12, content_type: 'image/png' }, image: url },
  ],
  ['a photo', { attachment: photo, sender_type: 'lister' }, { attachment: photo, image: url }],
  ...['../../my/user_profile', '1?x', '', -1, 1.5, null, [12], { toString: 1 }].map(
    (id): [string, unknown, undefined] => [
      `a file at ${JSON.stringify(id)}`,
      { attachment: { ...photo, id } },
      undefined,
    ],
  ),
])('takes from a chat only what it can show: %s', (_, message, shown) => {
  const timetoken = '17096328001230003'
  const sender_type = 'lister'
  // A message whose side is missing or unreadable is expected to count as the lister's, which is
  // why the frame names him.
  const frame = {
    _id: `lister_${timetoken}`,
    sender_type,
    user: { _id: 'lister' },
    timetoken,
    createdAt: 1709632800123,
  }
  const expected = shown && { ...frame, ...shown }
  // The id starts with the side, so it is made again for the case in which the searcher takes the
  // lister's place.
  if (expected) expected._id = `${expected.sender_type}_${timetoken}`
  expect(messageToDisplayFormat({ message, timetoken })).toEqual(expected)
})

it('begins a chat with the enquiry and its answer', () => {
  // The enquiry's author is taken from the profile, hence the 7 expected below.
  AppConfig.userProfile = author
  // Built in local time, with 2 for March, because the viewing hours are also formatted in local
  // time. The expected text then doesn't depend on the machine's time zone.
  const at = (day: number, hour: number) => new Date(2024, 2, day, hour).toISOString()
  // The second viewing starts at hour 0 and so reads 'Anytime'. The response type is the name of a
  // method that plain objects inherit, and must still be taken as unknown.
  const thread = {
    id: 40,
    created_at: at(1, 9),
    message: 'Is it quiet?',
    anticipated_checkin_date: '2024-05-01',
    preferred_viewing_time_intervals: [
      { start_time: at(5, 15), end_time: at(5, 17) },
      { start_time: at(6, 0), end_time: at(6, 23) },
    ],
    response: { created_at: at(2, 9), response_type: 'toString' },
  } as unknown as ListingContactRequest
  const messages = getEnquiryAndResponseMessages(thread)
  expect(messages.map(({ text, user }) => [user._id, text])).toEqual([
    [7, 'I am interested in this listing'],
    [7, "Here's my ideal viewing date:\nTue 2024-03-05 - 3:00 PM - 5:00 PM\nWed 2024-03-06 - Anytime"],
    [7, 'Here’s my target move in date:\n2024-05-01'],
    [7, 'Is it quiet?'],
    ['lister', 'This property is no longer available.'],
  ])
  // Four of the five share one time, so this fails if their places don't reach the ids.
  expect(new Set(messages.map(({ _id }) => _id)).size).toBe(5)
  // The last words of the enquiry have place 4, yet their time is exactly that of the record.
  expect(messages[3]!.createdAt).toBe(Date.parse(thread.created_at!))

  // Written anew each time it is shown, it follows the language.
  const held = { messages: [], hasOlder: false, unbrokenUntil: '0' }
  expect(wholeChat(thread, held, 'zh-HK')[0]!.text).toBe(t('chat.interested', { locale: 'zh-HK' }))
  // While older messages are still to be read, the opening is held back, as it would stand before
  // a gap.
  expect(wholeChat(thread, { ...held, hasOlder: true })).toEqual([])
})

// Sent words are cut off only where they stand whole at the start: 'Hi' is no word of its own in
// 'History', so that input stays. The space before ' and more' is kept as typed.
it.each([
  ['Hello', 'Hello', ''],
  ['Hello and more', 'Hello', ' and more'],
  ['Something else', 'Hello', 'Something else'],
  ['History', 'Hi', 'History'],
])('leaves in the input what was typed during a send', (input, sent, left) => {
  expect(withoutSent(input, sent)).toBe(left)
})
