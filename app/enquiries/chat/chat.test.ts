/*
 * Checks the pure helpers of a chat: cutting text where it can be tapped, laying messages out as
 * rows, and writing a lister's number and name for the phone. Each table row becomes a test of its
 * own. The functions are called directly with plain values, so no store or service has to run.
 */
import { expect, it } from 'vitest'

import type { ChatMessage } from '../../core/records'
import { chatRows } from './chatRows'
import { listerAsContact, listerPhone } from './listerContact'
import { textParts } from './textParts'

// In "2123 4567,12" the digits after the comma are an extension and stay with the number. The
// 91234567 inside the address yields no phone, since a link that overlaps a number wins. The date
// and the price yield nothing.
it.each([
  ['Nothing to tap on 2026-12-28 at 15:30, for $12,500', []],
  ['Call 9123 4567 or +44 20 7946 0958!', ['+85291234567', '+442079460958']],
  ['Office: 2123 4567,12', ['+85221234567,12']],
  ['看 www.example.com/flat?x=1，或 me@example.com。', ['http://www.example.com/flat?x=1', 'mailto:me@example.com']],
  ['https://example.com/91234567', ['https://example.com/91234567']],
])('finds what can be tapped in %s', (text, targets) => {
  // Joined again, the parts must give the text unchanged, so no character is lost or doubled at a
  // cut.
  const parts = textParts(text, 'hk')
  expect(parts.map((part) => part.text).join('')).toBe(text)
  expect(parts.flatMap(({ link, phone }) => link ?? phone ?? [])).toEqual(targets)
})

it('ends each run of messages with a tail and begins each day with its date', () => {
  const message = (_id: string, sender_type: string, time: string) =>
    ({
      _id,
      sender_type,
      user: { _id: sender_type === 'lister' ? 'lister' : 7 },
      createdAt: Date.parse(time),
    }) as ChatMessage
  // Messages go in oldest first and come out newest first, so 'a' is the last row. A tail depends
  // on the sender's side, isOwn on the user's id.
  const rows = chatRows(
    [
      message('a', 'searcher', '2026-05-01T10:00:00'),
      message('b', 'searcher', '2026-05-01T11:00:00'),
      message('c', 'lister', '2026-05-02T09:00:00'),
      message('d', 'lister', '2026-05-02T09:01:00'),
    ],
    7,
  )
  expect(rows.map((row) => [row.message._id, row.isOwn, row.hasTail, row.startsDay])).toEqual([
    ['d', false, true, false],
    ['c', false, false, true],
    ['b', true, true, false],
    ['a', true, false, true],
  ])
})

it.each([
  ['+85291234567', '+852 91234567'],
  ['9123 4567', '+852 9123 4567'],
  ['+8613812345678', '+86 13812345678'],
  ['+1 (415) 555;ext=9', '+1 415 555,9'],
  ['', ''],
])('shows the number %s as %s', (stored, shown) => {
  expect(listerPhone(stored, null)).toBe(shown)
})

it.each([
  ['Mei', 'Mei', undefined, ''],
  ['Mei Chan', 'Mei', undefined, 'Chan'],
  ['Mei Ling Tai Chan', 'Mei', 'Ling Tai', 'Chan'],
])('files %s in the contacts', (contact_name, givenName, middleName, familyName) => {
  const contact = listerAsContact({ contact_name, listed_by_agent: true }, '+852 1')
  expect(contact).toMatchObject({ givenName, familyName, emails: [{ label: 'work', address: '' }] })
  // Checked apart, because the key is left out altogether when a name has no middle part.
  expect(contact.middleName).toBe(middleName)
})
