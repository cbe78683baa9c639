/** Repeatable chance: the same seed always makes the same sample data. */
export class Random {
  /**
   * An unsigned 32-bit number that each draw moves on, so adding or moving a draw changes all
   * later results.
   */
  private state: number

  constructor(seed: number) {
    this.state = (seed * 2654435761) >>> 0
  }

  next(): number {
    this.state = (this.state + 0x6d2b79f5) >>> 0
    let t = this.state
    t = Math.imul(t ^ (t >>> 15), t | 1)
    t ^= t + Math.imul(t ^ (t >>> 7), t | 61)
    return ((t ^ (t >>> 14)) >>> 0) / 4294967296
  }

  between(low: number, high: number): number {
    return low + this.next() * (high - low)
  }

  /**
   * Both ends are included: integer(2, 6) floors a value from 2 to just under 7.
   */
  integer(low: number, high: number): number {
    return Math.floor(this.between(low, high + 1))
  }

  chance(probability: number): boolean {
    return this.next() < probability
  }

  /**
   * The list must not be empty, as the result would be undefined.
   */
  pick<T>(items: readonly T[]): T {
    return items[Math.floor(this.next() * items.length)]!
  }

  some<T>(items: readonly T[], probability: number): T[] {
    return items.filter(() => this.chance(probability))
  }
}
