import type { Json } from '../router'

/** 100-nanosecond units since 1970: more digits than a number holds. */
export type TimeToken = bigint

export interface Publication {
  channel: string
  message: Json
  publisher: string
  token: TimeToken
}

export const tokenOf = (milliseconds: number): TimeToken => BigInt(Math.trunc(milliseconds)) * 10000n

/** What was published, by channel, and who waits for more. */
export class Channels {
  private readonly published = new Map<string, Publication[]>()
  private readonly waiting = new Set<() => void>()
  private last: TimeToken = 0n

  /** Every message has a time of its own, later than all before it. */
  now(): TimeToken {
    const present = tokenOf(Date.now())
    this.last = present > this.last ? present : this.last + 1n
    return this.last
  }

  publish(channel: string, message: Json, publisher: string, token = this.now()): Publication {
    const publication = { channel, message, publisher, token }
    this.of(channel).push(publication)
    for (const wake of [...this.waiting]) wake()
    return publication
  }

  /** The newest ones older than a token, oldest first. */
  before(channel: string, count: number, start?: TimeToken): Publication[] {
    const older = this.of(channel).filter(({ token }) => start === undefined || token < start)
    return older.slice(Math.max(0, older.length - count))
  }

  after = (channel: string, start: TimeToken): Publication[] => this.of(channel).filter(({ token }) => token > start)

  /** Resolves when one of the channels has something newer, or with nothing after a while. */
  async next(channels: string[], start: TimeToken, limitMs: number, gone: AbortSignal): Promise<Publication[]> {
    const newer = () =>
      channels
        .flatMap((channel) => this.after(channel, start))
        .sort((a, b) => (a.token < b.token ? -1 : 1))
        .slice(0, 100)
    const found = newer()
    if (found.length) return found
    return new Promise((resolve) => {
      const end = () => {
        this.waiting.delete(wake)
        clearTimeout(timer)
        resolve(newer())
      }
      const wake = () => {
        if (newer().length) end()
      }
      const timer = setTimeout(end, limitMs)
      gone.addEventListener('abort', end, { once: true })
      this.waiting.add(wake)
    })
  }

  clear = (): void => this.published.clear()

  private of(channel: string): Publication[] {
    let list = this.published.get(channel)
    if (!list) this.published.set(channel, (list = []))
    return list
  }
}
