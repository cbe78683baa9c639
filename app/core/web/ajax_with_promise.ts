import { delay } from 'es-toolkit'

import { freshHeaders } from '../../platform/freshHeaders'
import { getDataLocale } from '../i18n'
import { CustomError } from './CustomError'
import { type ErrorCode, ErrorCodes } from './ErrorCodes'
import { fetchWithProgress } from './fetchWithProgress'

export const AUTH_HTTP_HEADER_NAME = 'X-Domivera-API-Mobile-V1-Authorization'

export interface AjaxOptions {
  /** The full address, with its query string. */
  url: string
  method?: 'GET' | 'POST' | 'PUT' | 'PATCH' | 'DELETE'
  data?: object
  contentType?: string
  charset?: string
  requestHeaders?: Record<string, string>
  /** How many further attempts a passing failure may cause. */
  retry?: number
  /**
   * Milliseconds until an attempt without a reply is given up; reading the body is not counted. 15 seconds when left
   * out, since somebody may be waiting. With `onProgress` it counts from the last time that something moved.
   */
  timeout?: number
  /** For a large body: hears how much of it has gone, from 0 to 1. */
  onProgress?: (sent: number) => void
  /** Whether the reply may come from the HTTP cache. */
  cache?: boolean
}

type PreparedOptions = AjaxOptions & Required<Omit<AjaxOptions, 'data' | 'onProgress'>>

const DEFAULT_TIMEOUT_MS = 15_000
/** For reading a body, and for all attempts together. */
const longestWait = ({ timeout }: PreparedOptions) => Math.max(timeout, DEFAULT_TIMEOUT_MS)

const finalErrors: Partial<Record<number, ErrorCode>> = {
  401: ErrorCodes.CANNOT_BE_AUTHENTICATED,
  403: ErrorCodes.FORBIDDEN,
  404: ErrorCodes.NOT_FOUND,
  409: ErrorCodes.CONFLICT,
  422: ErrorCodes.UNPROCESSABLE_ENTITY,
  500: ErrorCodes.UNKNOWN_SERVER_ERROR,
  501: ErrorCodes.UNKNOWN_SERVER_ERROR,
}

/** Somebody on the way gave up waiting: the service may still have done what was asked. */
const isTimeOut = (status: number) => status === 408 || status === 504

/** The error of a status that another attempt would not change. */
const finalErrorOf = (status: number) =>
  finalErrors[status] ?? (status >= 505 ? ErrorCodes.UNKNOWN_SERVER_ERROR : undefined)

/**
 * Sends a request and gives the parsed JSON body of the reply, or null when there is none.
 * Rejects with a CustomError for a failing status and with the transport's own error when no reply came.
 */
export async function ajax_with_promise<Body>(options: AjaxOptions): Promise<Body | null> {
  const prepared = withLocale(withDefaults(options))
  const request = requestOf(prepared)
  const startedAt = Date.now()
  const mayTryAgain = (attempts: number) => attempts < prepared.retry && Date.now() - startedAt < longestWait(prepared)

  for (let furtherAttempts = 0; ;) {
    const reply = await attempt(prepared, request).catch((error: Error) => {
      if (error.name === 'AbortError' || !mayTryAgain(furtherAttempts)) throw error
      return null
    })
    if (reply?.ok) return reply.body as Body | null
    if (reply) {
      const finalError = finalErrorOf(reply.status)
      const mayBeDoneTwice = prepared.method === 'POST' && isTimeOut(reply.status)
      if (finalError || mayBeDoneTwice || !mayTryAgain(furtherAttempts)) {
        throw errorOf(prepared, reply, finalError ?? ErrorCodes.UNKNOWN_SERVER_ERROR)
      }
    }
    furtherAttempts += 1
    await delay(furtherAttempts * 200)
  }
}

const withDefaults = ({
  method = 'GET',
  contentType = 'application/json',
  charset = 'utf-8',
  requestHeaders = {},
  retry = 3,
  timeout = DEFAULT_TIMEOUT_MS,
  cache = false,
  ...given
}: AjaxOptions): PreparedOptions => ({ ...given, method, contentType, charset, requestHeaders, retry, timeout, cache })

function withLocale(options: PreparedOptions): PreparedOptions {
  const locale = getDataLocale()
  if (options.method === 'DELETE') return options
  if (options.method === 'GET') {
    return { ...options, url: `${options.url}${options.url.includes('?') ? '&' : '?'}locale=${locale}` }
  }
  return { ...options, data: { ...options.data, locale } }
}

function requestOf({ method, data, contentType, charset, requestHeaders, cache }: PreparedOptions): RequestInit {
  const hasBody = method !== 'GET' && method !== 'DELETE'
  return {
    method,
    headers: {
      'Content-Type': contentType,
      ...requestHeaders,
      ...(data && { charset }),
      ...(!cache && freshHeaders),
    },
    cache: cache ? 'default' : 'reload',
    ...(hasBody && { body: JSON.stringify(data) }),
  }
}

interface ServiceReply {
  ok: boolean
  status: number
  body: unknown
}

async function attempt(options: PreparedOptions, request: RequestInit): Promise<ServiceReply> {
  const { url, timeout, onProgress } = options
  const abort = new AbortController()
  const giveUpAfter = (time: number) => setTimeout(() => abort.abort(), time)
  let timer = giveUpAfter(timeout)
  const onMoved = (sent: number) => {
    clearTimeout(timer)
    timer = giveUpAfter(timeout)
    onProgress?.(sent)
  }
  const sent = { ...request, signal: abort.signal }
  try {
    const response = await (onProgress ? fetchWithProgress(url, sent, onMoved) : fetch(url, sent))
    clearTimeout(timer)
    timer = giveUpAfter(longestWait(options))
    const text = await response.text()
    // A phone hands out what has come of a body by then.
    if (abort.signal.aborted) throw new Error('Aborted')
    return { ok: response.ok, status: response.status, body: parsed(text) }
  } catch (error) {
    // Not every phone's fetch names its error so.
    throw abort.signal.aborted ? Object.assign(new Error('No reply in time'), { name: 'AbortError' }) : error
  } finally {
    clearTimeout(timer)
  }
}

/** A list's empty places say nothing, and every reader would have to step over them. */
const withoutEmptyPlaces = (_key: string, value: unknown) =>
  Array.isArray(value) ? value.filter((item) => item !== null) : value

function parsed(text: string): unknown {
  try {
    // Going through a long reply takes time, and few have such a place.
    return /[[,]\s*null\b/.test(text) ? JSON.parse(text, withoutEmptyPlaces) : JSON.parse(text)
  } catch {
    return null
  }
}

function errorOf(options: PreparedOptions, reply: ServiceReply, code: ErrorCode): CustomError {
  const { [AUTH_HTTP_HEADER_NAME]: _session, ...requestHeaders } = options.requestHeaders
  return new CustomError('ajax_with_promise error', code, {
    ajax_options: { ...options, requestHeaders },
    data: reply.body,
    response_status: reply.status,
  })
}
