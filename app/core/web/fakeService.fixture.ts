import { vi } from 'vitest'

import { AppConfig } from '../config/AppConfig'

interface SentRequest {
  method: string
  /** The decoded path and query below the service's address, without the locale; outside services' addresses whole. */
  path: string
  body?: unknown
  hasSession: boolean
}

type Answer = unknown | (() => unknown)

/**
 * Stands in for the web service, and by their whole addresses for outside ones. What has no answer is not found.
 * An answer is a body, a `Response`, or a function that gives either, late or never, or throws for a lost network.
 */
export function fakeService() {
  const answers = new Map<string, Answer>()
  const requests: SentRequest[] = []

  vi.stubGlobal('fetch', async (url: string, init: RequestInit) => {
    const path = decodeURIComponent(url.replace(AppConfig.DOMIVERA_API_URL, '').replace(/[?&]locale=[^&]*$/, ''))
    const { locale: _locale, ...body } = init.body ? JSON.parse(String(init.body)) : {}
    const hasSession = Object.keys(init.headers ?? {}).some((name) => name.endsWith('-Authorization'))
    const method = init.method ?? 'GET'
    requests.push({ method, path, ...(init.body ? { body } : {}), hasSession })

    const places = [path, path.replace(/\?.*/, '')].flatMap((place) => [`${method} ${place}`, place])
    const answer = answers.get(places.find((place) => answers.has(place)) ?? '')
    const reply = await (typeof answer === 'function' ? answer() : answer)
    if (reply instanceof Response) return reply.clone()
    return reply === undefined ? new Response('{}', { status: 404 }) : new Response(JSON.stringify(reply))
  })

  return {
    requests,
    paths: () => requests.map(({ path }) => path),
    calls: () => requests.map(({ method, path }) => `${method} ${path}`),
    /** For a path with or without its query, and with or without a method before it: "DELETE /users/sessions". */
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
