const digitsOf = (text: string) => text.replace(/\D/g, '')

/** No line has fewer digits: what stands before an earlier slash is its area code. */
const SHORTEST_LINE = 7

/** What may stand between a number and its extension, which in its turn isn't the start of another number. */
const EXTENSION = /^(?:[,;#x轉转]|ext|內線|内线|分機|分机)[^\d+]*(\d{1,6})(?![\s-]*\d)/i

/** "2123 4567 ext. 12" is the line as it is written, and 12 to dial once it answers. Of two numbers the first counts. */
export function readPhone(written: string): { line: string; extension: string } {
  // Chinese texts have their own brackets and commas, and any may begin with a word ("Tel:").
  const text = written.normalize('NFKC').replace(/^[^\d+]+/, '')
  const [beforeSlash = ''] = text.split('/')
  const first = digitsOf(beforeSlash).length < SHORTEST_LINE ? text.replace('/', ' ') : beforeSlash
  const [line = ''] = /^\+?[\d\s().\p{Pd}]*/u.exec(first) ?? []
  const [, extension = ''] = EXTENSION.exec(first.slice(line.length)) ?? []
  return { line: line.trim(), extension }
}

const numberOf = (line: string) => `${line.startsWith('+') ? '+' : ''}${digitsOf(line)}`

/** Dials a number as it is written, with its blanks, and after a pause its extension; nothing else gets into the address. */
export function dialLink(phone: string): string {
  const { line, extension } = readPhone(phone)
  return `tel:${line.replace(/[^\d\s+]/g, '')}${extension && `,${extension}`}`
}

export const smsLink = (phone: string, message?: string): string =>
  `sms:${numberOf(readPhone(phone).line)}${message ? `?&body=${encodeURIComponent(message)}` : ''}`

/** Opens a chat with a number that holds its calling code, with a message to begin with. */
export const whatsAppLink = (phone: string, message?: string): string =>
  `https://wa.me/${digitsOf(readPhone(phone).line)}${message ? `?text=${encodeURIComponent(message)}` : ''}`
