import { findPhoneNumbersInText, type CountryCode } from 'libphonenumber-js'
import { LinkifyIt } from 'linkify-it'

export interface TextPart {
  text: string
  /** An address on the web or of a mailbox. */
  link?: string
  /** With its calling code, and after a comma its extension. */
  phone?: string
}

type Found = TextPart & { start: number; end: number }

const linkify = new LinkifyIt({ fuzzyLink: true })

/** Cuts a message where it holds something to tap. Numbers without a calling code are taken as the country's. */
export function textParts(text: string, country: string): TextPart[] {
  const links: Found[] = (linkify.match(text) ?? []).map(({ index, lastIndex, url }) => ({
    start: index,
    end: lastIndex,
    text: text.slice(index, lastIndex),
    link: url,
  }))
  // Most messages have no number, and looking for one takes long.
  const isDate = (number: string) => /^\d{4}-\d{1,2}-\d{1,2}$/.test(number)
  const numbers = /\d[\d ()-]{4,}\d/.test(text)
    ? findPhoneNumbersInText(text, country.toUpperCase() as CountryCode)
    : []
  const phones: Found[] = numbers.map(({ startsAt, endsAt, number }) => ({
    start: startsAt,
    end: endsAt,
    text: text.slice(startsAt, endsAt),
    phone: number.ext ? `${number.number},${number.ext}` : number.number,
  }))
  const found = [
    ...links,
    ...phones.filter(
      ({ text, start, end }) => !isDate(text) && !links.some((link) => start < link.end && link.start < end),
    ),
  ]

  const parts: TextPart[] = []
  let done = 0
  for (const { start, end, ...part } of found.sort((a, b) => a.start - b.start)) {
    if (start > done) parts.push({ text: text.slice(done, start) })
    parts.push(part)
    done = end
  }
  if (done < text.length) parts.push({ text: text.slice(done) })
  return parts
}
