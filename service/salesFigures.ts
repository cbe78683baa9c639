import { CLOCK, type Sale } from './data/sales'

/** Months counted from the year 0, by the cities' own clocks. */
export function monthOf(time: number): number {
  const date = new Date(time + CLOCK)
  return date.getUTCFullYear() * 12 + date.getUTCMonth()
}

export const firstDay = (month: number): string =>
  `${Math.floor(month / 12)}-${String((month % 12) + 1).padStart(2, '0')}-01`

export interface Figures {
  /** Per square foot of net area, over all sales whose area is known; null without any. */
  price: number | null
  count: number
  turnover: number
}

/** Adds up what was sold from one month to another, both included. */
export class MonthlySales {
  private readonly months = new Map<number, { count: number; turnover: number; measured: number; area: number }>()

  constructor(sales: Sale[]) {
    for (const { price, registeredAt, unit } of sales) {
      const month = monthOf(registeredAt)
      let sums = this.months.get(month)
      if (!sums) this.months.set(month, (sums = { count: 0, turnover: 0, measured: 0, area: 0 }))
      sums.count += 1
      sums.turnover += price
      if (unit.netArea) {
        sums.measured += price
        sums.area += unit.netArea
      }
    }
  }

  between(first: number, last: number): Figures {
    let [count, turnover, measured, area] = [0, 0, 0, 0]
    for (let month = first; month <= last; month += 1) {
      const sums = this.months.get(month)
      if (!sums) continue
      count += sums.count
      turnover += sums.turnover
      measured += sums.measured
      area += sums.area
    }
    return { price: area > 0 ? Math.round((measured / area) * 100) / 100 : null, count, turnover }
  }

  /** The prices of the first and the last month in which something was sold. */
  ends(first: number, last: number): [start: number | null, end: number | null] {
    const priceFrom = (month: number, step: 1 | -1): number | null => {
      if (month < first || month > last) return null
      return this.between(month, month).price ?? priceFrom(month + step, step)
    }
    return [priceFrom(first, 1), priceFrom(last, -1)]
  }
}
