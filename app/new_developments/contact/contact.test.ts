/*
 * Checks the texts that agents receive, from the raw field in the record to what can be read back
 * out of the finished link. One agency uses its agents' own texts and another ignores them, so the
 * second supplies the expected ready text.
 */
import { expect, it } from 'vitest'

import { whatsAppLink } from '../../common/phone/phoneLinks'
import type { AgentContact } from '../../core/records'
import type { SectionProps } from '../developmentPage'
import { smsMessage, whatsAppMessage } from './agentMessages'

/**
 * Only the fields that the messages and the page's address read; the cast covers the rest.
 */
const section = {
  building: { id: 7, name: 'Pine & Co', neighbourhood: { id: 3, name: 'Central' } },
  city: { url_slug_en: 'hong-kong' },
} as SectionProps
const agent = (custom_whatsapp_message?: string | null): AgentContact => ({
  id: 1,
  full_name: 'Ada Lau',
  custom_whatsapp_message,
})
/**
 * Parsing the link decodes the text once, so a text encoded twice or not at all would show up as a
 * difference.
 */
const textOf = (link: string) => new URL(link).searchParams.get('text')

// In '100% interested' the percent sign starts no valid escape, so decoding throws and the ready
// text is used. 'Any flat? #1' holds no percent sign and passes through decoding unchanged.
it.each([
  ['is encoded once', 'Any%20flat%3F%20%231%20%26%20up%20100%25', 'Any flat? #1 & up 100%'],
  ['may have come as it is', 'Any flat? #1', 'Any flat? #1'],
  ['gives way to the ready one when it is broken', '100% interested', null],
  ['gives way to the ready one when it is empty', '', null],
  ['gives way to the ready one when there is none', null, null],
])("an agent's own text %s", (_, own, expected) => {
  const ready = whatsAppMessage('midland', agent(own), section)
  // The `s` flag lets the dots match line breaks too. The path's numbers are the ids of the
  // neighbourhood, 3, and the building, 7.
  expect(ready).toMatch(/^Hi Ada Lau, .*Pine & Co.*: https:\/\/[^/]+\/en\/hong-kong\/n\/3\/b\/7 \n\n$/s)
  expect(textOf(whatsAppLink('+852 5500 0000', whatsAppMessage('centaline', agent(own), section)))).toBe(
    expected ?? ready,
  )
})

it('writes a text message in the words of the agency', () => {
  // For this agency an SMS carries the same words as a WhatsApp message.
  expect(smsMessage('midland', agent(), section)).toBe(whatsAppMessage('midland', agent(), section))
  expect(smsMessage('centaline', agent(), section)).toContain('from Centaline')
})
