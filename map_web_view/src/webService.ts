/*
 * Sends requests to the web service and returns the parsed JSON. Both get and post go through
 * request, which checks the address, adds the body and tries again after failures that may pass.
 * One Limit covers all attempts of a request and passes the asker's abort on to fetch. An asker
 * who aborts gets an AbortError; giving up gives a RequestFailed.
 */
import { isUnder } from './addresses'
import type { Locale } from './messages'

/**
 * One pause before each further attempt, so two pauses mean three attempts at most.
 */
const RETRY_PAUSES = [300, 900]
const LONGEST_WAIT_MS = 15000

interface RequestOptions {
  signal: AbortSignal
  body?: Record<string, unknown>
}

export class RequestFailed extends Error {}

/** The service keeps one Traditional Chinese text for both Traditional interfaces. */
const dataLocale = (locale: Locale) => (locale === 'zh-HK' ? 'zh-TW' : locale)

export function stopIfAborted(signal: AbortSignal): void {
  if (signal.aborted) throw new DOMException('Aborted', 'AbortError')
}

export class WebService {
  private readonly baseUrl: string

  constructor(
    baseUrl: URL,
    readonly locale: Locale,
  ) {
    // Paths bring their own leading slash, so one at the end here would double it.
    this.baseUrl = baseUrl.href.replace(/\/+$/, '')
  }

  get(path: string, options: RequestOptions): Promise<unknown> {
    const separator = path.includes('?') ? '&' : '?'
    return this.request(`${this.baseUrl}${path}${separator}locale=${dataLocale(this.locale)}`, options)
  }

  post(path: string, body: Record<string, unknown>, options: RequestOptions): Promise<unknown> {
    return this.request(`${this.baseUrl}${path}`, { ...options, body })
  }

  /** Resolves with the JSON reply; addresses outside the web service are refused. */
  async request(url: string, { signal, body }: RequestOptions): Promise<unknown> {
    const target = new URL(url, this.baseUrl)
    if (!isUnder(new URL(this.baseUrl), target)) throw new Error('Address outside the web service refused')
    const init: RequestInit = { credentials: 'omit' }
    if (body) {
      init.method = 'POST'
      init.headers = { 'Content-Type': 'application/json' }
      // The locale comes last and so replaces one already in the body.
      init.body = JSON.stringify({ ...body, locale: dataLocale(this.locale) })
    }
    const limit = new Limit(signal)
    try {
      for (let attempt = 0; ; attempt++) {
        // A failed connection, an abort and unreadable JSON all become null here and count as no
        // reply.
        const response = await replyTo(target, init, limit).catch(() => null)
        // Must precede the checks below, or the asker's own abort would be reported as a lost
        // connection.
        stopIfAborted(signal)
        if (response?.ok) return response.body
        // 404 and 500 are final, as asking again would hardly change them; 429 and everything from
        // 502 up are tried again.
        const isFinal = response !== null && response.status < 502 && response.status !== 429
        if (isFinal || limit.signal.aborted || attempt === RETRY_PAUSES.length) {
          throw new RequestFailed(response ? `Status ${response.status}` : 'No connection')
        }
        await new Promise((resolve) => setTimeout(resolve, RETRY_PAUSES[attempt]))
        // The pause itself does not end early on an abort, so this keeps another attempt from
        // starting.
        stopIfAborted(signal)
      }
    } finally {
      // Runs on success and failure alike; otherwise the timer and the listener on the asker's
      // signal would outlive the request.
      limit.end()
    }
  }
}

async function replyTo(target: URL, init: RequestInit, limit: Limit) {
  const response = await fetch(target.href, { ...init, signal: limit.signal })
  const { ok, status } = response
  if (!ok) return { ok, status, body: null }
  // A good status counts as a sign of life and gives the body a full wait of its own. Failed
  // replies return before this, so they do not extend the shared one.
  limit.renew()
  return { ok, status, body: (await response.json()) as unknown }
}

/** Aborts when nothing was heard for too long, however many attempts were made, or when the asker does. */
class Limit {
  private readonly abort = new AbortController()
  /**
   * One fixed function, so that end can remove the very listener that was added.
   */
  private readonly stop = () => this.abort.abort()
  private timer = setTimeout(this.stop, LONGEST_WAIT_MS)

  constructor(private readonly asker: AbortSignal) {
    asker.addEventListener('abort', this.stop)
  }

  get signal(): AbortSignal {
    return this.abort.signal
  }

  renew(): void {
    clearTimeout(this.timer)
    this.timer = setTimeout(this.stop, LONGEST_WAIT_MS)
  }

  end(): void {
    clearTimeout(this.timer)
    this.asker.removeEventListener('abort', this.stop)
  }
}
