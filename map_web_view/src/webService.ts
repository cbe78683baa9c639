import { isUnder } from './addresses'
import type { Locale } from './messages'

const RETRY_PAUSES = [300, 900]
const LONGEST_WAIT_MS = 20000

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
  constructor(
    private readonly baseUrl: string,
    readonly locale: Locale,
  ) {}

  get(path: string, options: RequestOptions): Promise<unknown> {
    const separator = path.includes('?') ? '&' : '?'
    return this.request(`${this.baseUrl}${path}${separator}locale=${dataLocale(this.locale)}`, options)
  }

  post(path: string, body: Record<string, unknown>, options: RequestOptions): Promise<unknown> {
    return this.request(`${this.baseUrl}${path}`, { ...options, body })
  }

  /** Resolves with the JSON reply; addresses outside the web service are refused. */
  async request(url: string, { signal, body }: RequestOptions): Promise<unknown> {
    if (!isUnder(this.baseUrl, url)) throw new Error('Address outside the web service refused')
    const init: RequestInit = { credentials: 'omit' }
    if (body) {
      init.method = 'POST'
      init.headers = { 'Content-Type': 'application/json' }
      init.body = JSON.stringify({ ...body, locale: dataLocale(this.locale) })
    }
    for (let attempt = 0; ; attempt++) {
      const response = await replyTo(url, init, signal).catch(() => null)
      stopIfAborted(signal)
      if (response?.ok) return response.body
      const isFinal = response !== null && response.status < 502 && response.status !== 429
      if (isFinal || attempt === RETRY_PAUSES.length) {
        throw new RequestFailed(response ? `Status ${response.status}` : 'No connection')
      }
      await new Promise((resolve) => setTimeout(resolve, RETRY_PAUSES[attempt]))
      stopIfAborted(signal)
    }
  }
}

/** Gives up when the whole reply isn't there in time. */
async function replyTo(url: string, init: RequestInit, signal: AbortSignal) {
  const abort = new AbortController()
  const stop = () => abort.abort()
  signal.addEventListener('abort', stop)
  const timer = window.setTimeout(stop, LONGEST_WAIT_MS)
  try {
    const response = await fetch(url, { ...init, signal: abort.signal })
    const { ok, status } = response
    return { ok, status, body: ok ? ((await response.json()) as unknown) : null }
  } finally {
    window.clearTimeout(timer)
    signal.removeEventListener('abort', stop)
  }
}
