import { expect, it } from 'vitest'

import { AppConfig } from '../../core/config/AppConfig'
import type { ListingContactRequest } from '../../core/records'
import { attachmentUrl } from './attachments'
import { getEnquiryAndResponseMessages } from './getEnquiryAndResponseMessages'
import { messageToDisplayFormat } from './messageToDisplayFormat'
import { toPublishedMessage, withoutSent } from './sendMessage'
import { compareTokens, timeOfToken, tokenOfTime } from './timeTokens'

const author = { id: 7, full_name: 'Mei Wong' }

it('tells apart times that a number cannot', () => {
  const time = '2024-03-05T10:00:00.123Z'
  expect(tokenOfTime(time, 3)).toBe('17096328001230003')
  expect(compareTokens(tokenOfTime(time, 3), tokenOfTime(time, 4))).toBe(-1)
  expect(timeOfToken(tokenOfTime(time, 4))).toBe(Date.parse(time))
})

it.each([
  [{ text: 'Hello' }, 'Mei Wong: Hello'],
  [{ attachment: { id: 1, content_type: 'image/jpeg', file_name: 'a.jpg' } }, 'Mei Wong: -📷-a.jpg'],
  [{ attachment: { id: 1, content_type: 'audio/mp4' } }, 'Mei Wong: -🎙️-'],
  [{ attachment: { id: 1, content_type: 'application/pdf' } }, 'Mei Wong: -📎-'],
  [{ text: '樓'.repeat(3000) }, `Mei Wong: ${'樓'.repeat(80)}…`],
])('tells the lister’s phone what was sent', (content, body) => {
  const message = toPublishedMessage(40, content, author)
  expect(Object.keys(message)).toEqual([Object.keys(content)[0], 'sender_type', 'user_id', 'pn_fcm'])
  expect(message.pn_fcm).toMatchObject({
    notification: { body },
    data: { message: body, alert: body, lcr_id: '40', category: 'lcr_chat' },
    apns: { payload: { aps: { alert: { body } }, lcr_id: '40' } },
  })
})

it('leaves out the name of a sender who has none', () => {
  const { pn_fcm } = toPublishedMessage(40, { text: 'Hello' }, { id: 7, full_name: null })
  expect(pn_fcm).toMatchObject({ notification: { body: 'Hello' } })
})

it('shows nothing for an event without a message, and no file whose id leads elsewhere', () => {
  for (const message of [undefined, null, 'text', ['list']]) {
    expect(messageToDisplayFormat({ message, timetoken: '17096328001230003' })).toBeUndefined()
  }
  const message = { text: 'Hi', sender_type: 'lister', image: 'https://elsewhere.example/', pn_apns: {} }
  const shown = messageToDisplayFormat({ message, timetoken: '17096328001230003' })
  expect(shown).toMatchObject({ _id: 'lister_17096328001230003', text: 'Hi', user: { _id: 'lister' } })
  expect(shown).not.toHaveProperty('image')
  expect(shown).not.toHaveProperty('pn_apns')
  for (const id of ['../../my/user_profile', '1?x', '', -1, 1.5, null, [1, 2]]) {
    expect(attachmentUrl(id)).toBeUndefined()
  }
  expect(attachmentUrl('12')).toBe(`${AppConfig.DOMIVERA_API_URL}/domivera_chat_channels/attachments/12`)
})

it('begins a chat with the enquiry and its answer', () => {
  AppConfig.userProfile = author
  const at = (day: number, hour: number) => new Date(2024, 2, day, hour).toISOString()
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
  expect(new Set(messages.map(({ _id }) => _id)).size).toBe(5)
  expect(messages[3]!.createdAt).toBe(Date.parse(thread.created_at))
})

it.each([
  ['Hello', 'Hello', ''],
  ['Hello and more', 'Hello', ' and more'],
  ['Something else', 'Hello', 'Something else'],
])('leaves in the input what was typed during a send', (input, sent, left) => {
  expect(withoutSent(input, sent)).toBe(left)
})
