import { vi } from 'vitest'

import { AppConfig } from '../config/AppConfig'

interface SentRequest {
  method: string
  /** The decoded path and query below the service's address, without the locale. */
  path: string
  body?: unknown
  hasSession: boolean
}

type Answer = unknown | (() => unknown)

/** Stands in for the web service: a path without an answer is not found; an answer may be a promise that a test settles. */
export function fakeService() {
  const answers = new Map<string, Answer>()
  const requests: SentRequest[] = []

  vi.stubGlobal('fetch', async (url: string, init: RequestInit) => {
    const path = decodeURIComponent(url.replace(AppConfig.DOMIVERA_API_URL, '').replace(/[?&]locale=[^&]*$/, ''))
    const { locale: _locale, ...body } = init.body ? JSON.parse(String(init.body)) : {}
    const hasSession = Object.keys(init.headers ?? {}).some((name) => name.endsWith('-Authorization'))
    requests.push({ method: init.method ?? 'GET', path, ...(init.body ? { body } : {}), hasSession })

    const answer = answers.get(path) ?? answers.get(path.replace(/\?.*/, ''))
    const reply = await (typeof answer === 'function' ? answer() : answer)
    return reply === undefined ? new Response('{}', { status: 404 }) : new Response(JSON.stringify(reply))
  })

  return {
    requests,
    paths: () => requests.map(({ path }) => path),
    /** For a path with or without its query. */
    answer: (path: string, reply: Answer) => answers.set(path, reply),
    /** Holds the answer back until the returned function is called with it. */
    hold(path: string): (reply: unknown) => void {
      let release: (reply: unknown) => void
      const held = new Promise((resolve) => (release = resolve))
      answers.set(path, () => held)
      return (reply) => release(reply)
    },
    reset() {
      answers.clear()
      requests.length = 0
    },
  }
}

/** Lets everything that has been answered run to its end. */
export const settle = () => new Promise((resolve) => setTimeout(resolve, 5))
