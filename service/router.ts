import type { IncomingMessage } from 'node:http'
import type { User } from './accounts'
import type { Locale } from './data/names'

/** What callers send, of any shape; each endpoint reads what it knows. */
// eslint-disable-next-line @typescript-eslint/no-explicit-any
export type Json = any

export interface Call {
  method: string
  path: string
  params: string[]
  /** Query members, lists and nested records already taken apart. */
  query: Record<string, Json>
  body: Record<string, Json>
  locale: Locale
  user?: User
  request: IncomingMessage
}

/** A reply that isn't a success: thrown by endpoints, sent as it is. */
export class Refusal extends Error {
  constructor(
    readonly status: number,
    readonly data: Record<string, unknown> = {},
  ) {
    super(`Refused with ${status}`)
  }
}

/** A picture, map or page in place of the usual envelope. */
export class Document {
  constructor(
    readonly type: string,
    readonly content: string | Buffer,
    readonly status = 200,
  ) {}
}

/** The whole reply where it holds more than `data`, or is no envelope at all. */
export class Reply {
  constructor(readonly body: unknown) {}
}

type Endpoint = (call: Call) => unknown

interface Route {
  method: string
  pattern: RegExp
  endpoint: Endpoint
}

export class Router {
  private readonly routes: Route[] = []

  /** In a path `*` stands for one segment and `**` for the rest. */
  on(methodAndPath: string, endpoint: Endpoint): void {
    const [method = '', path = ''] = methodAndPath.split(' ')
    const source = path
      .split('/')
      .map((part) => (part === '**' ? '(.*)' : part === '*' ? '([^/]+)' : part.replace(/\./g, '\\.')))
      .join('/')
    this.routes.push({ method, pattern: new RegExp(`^${source}/?$`), endpoint })
  }

  find(method: string, path: string): { endpoint: Endpoint; params: string[] } | undefined {
    for (const route of this.routes) {
      const match = route.method === method && route.pattern.exec(path)
      if (match) return { endpoint: route.endpoint, params: match.slice(1).map(decodeURIComponent) }
    }
    return undefined
  }
}

/** Ids come as a list, as one comma-joined text, or not at all. */
export function idList(value: unknown): number[] {
  const parts = Array.isArray(value)
    ? value
    : typeof value === 'object' && value
      ? Object.values(value)
      : value == null || value === ''
        ? []
        : String(value).split(',')
  return parts.map(Number).filter(Number.isFinite)
}

/** A number, or null where nothing was given. */
export const amount = (value: unknown): number | null =>
  value == null || value === '' || !Number.isFinite(Number(value)) ? null : Number(value)

export function paged<T>(
  items: T[],
  page: unknown,
  pageSize: unknown,
): { page: T[]; pagination: Record<string, number | null> } {
  const size = Math.min(1000, Math.max(1, amount(pageSize) ?? 20))
  const current = Math.max(1, amount(page) ?? 1)
  const last = Math.max(1, Math.ceil(items.length / size))
  return {
    page: items.slice((current - 1) * size, current * size),
    pagination: {
      total_record_count: items.length,
      last_page_number: last,
      current_page_number: current,
      next_page_number: current < last ? current + 1 : null,
    },
  }
}
