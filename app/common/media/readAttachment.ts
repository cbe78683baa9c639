import { withTimeout } from 'es-toolkit'

import { sessionHeader } from '../../core/session/sessionHeader'
import { AUTH_HTTP_HEADER_NAME } from '../../core/web/ajax_with_promise'
import { CustomError } from '../../core/web/CustomError'
import { ErrorCodes } from '../../core/web/ErrorCodes'

const MOST_HELD = 40
const LONGEST_WAIT_MS = 60_000
const held = new Map<string, Promise<string>>()

/** The file behind a message's `image` or `audio` as a data address, which pictures and players take everywhere. */
export function readAttachment(url: string): Promise<string> {
  const key = `${sessionHeader()} ${url}`
  const known = held.get(key)
  if (known) return known
  const file = withTimeout(() => read(url), LONGEST_WAIT_MS)
  held.set(key, file)
  if (held.size > MOST_HELD) held.delete(held.keys().next().value!)
  // A failed one can be asked for again.
  file.catch(() => held.delete(key))
  return file
}

async function read(url: string): Promise<string> {
  const session = sessionHeader()
  if (!session) throw new CustomError('readAttachment error', ErrorCodes.CANNOT_BE_AUTHENTICATED)
  const response = await request(url, session)
  if (!response.ok) throw new CustomError('readAttachment error', ErrorCodes.NOT_FOUND)
  const bytes = new Uint8Array(await response.arrayBuffer())
  if (bytes.length < announcedLength(response)) throw new TypeError('The file broke off')
  const type = response.headers.get('content-type') ?? 'application/octet-stream'
  return `data:${type.split(';')[0]};base64,${toBase64(bytes)}`
}

/** The session is for the web service alone: a file store that it leads to gets none. A browser doesn't tell where it leads. */
async function request(url: string, session: string): Promise<Response> {
  const reply = await fetch(url, { headers: { [AUTH_HTTP_HEADER_NAME]: session }, redirect: 'manual' })
  const target = reply.headers.get('location')
  if (reply.status < 300 || reply.status >= 400 || !target) return reply
  const { protocol, href } = new URL(target, url)
  // The phone's `fetch` reads its own files, too.
  if (protocol !== 'https:' && protocol !== new URL(url).protocol) {
    throw new CustomError('readAttachment error', ErrorCodes.FORBIDDEN)
  }
  return fetch(href)
}

/** On a phone a body that breaks off ends like a whole one. */
const announcedLength = ({ headers }: Response) =>
  headers.has('content-encoding') ? 0 : Number(headers.get('content-length') ?? 0)

const PART = 8192

function toBase64(bytes: Uint8Array): string {
  let binary = ''
  for (let start = 0; start < bytes.length; start += PART) {
    binary += String.fromCharCode(...bytes.subarray(start, start + PART))
  }
  return btoa(binary)
}
