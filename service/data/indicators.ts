/** At the beginning of each year from 1997 on; the months between follow, with a little unrest of their own. */
const INDICATORS: Record<string, { levels: number[]; unrest: number; decimals: number; isQuarterly?: true }> = {
  // Growth over a year, in per cent.
  hk_gdp: {
    levels: [
      5.9, -2.6, -3.1, 11.7, 2.2, -1, 4.1, 7.4, 6.2, 9, 5.6, 7, -7.8, 8.2, 7.6, 0.9, 2.9, 2.7, 2.4, 1, 4.4, 4.6, 0.7,
      -9, 8, -3.9, 2.9, 2.8, 3, 3.2, 2.6,
    ],
    unrest: 0.6,
    decimals: 1,
    isQuarterly: true,
  },
  hang_seng_index: {
    levels: [
      13450, 10720, 10050, 16960, 15100, 11400, 9320, 12580, 14230, 14880, 19960, 27810, 14390, 21870, 23040, 18430,
      22660, 23310, 23610, 21910, 22000, 29920, 25850, 28190, 27230, 23400, 19780, 17050, 20060, 25600, 26400,
    ],
    unrest: 900,
    decimals: 2,
  },
  hk_unemployment_rate: {
    levels: [
      2.5, 2.5, 5.7, 6, 4.4, 6.2, 7.3, 7.2, 6.4, 5.2, 4.3, 3.3, 4.1, 4.9, 3.8, 3.2, 3.4, 3.1, 3.3, 3.3, 3.3, 2.9, 2.8,
      3.4, 7, 3.9, 3.4, 2.9, 3.1, 3.8, 3.6,
    ],
    unrest: 0.1,
    decimals: 1,
  },
  hk_private_domestic_price_index: {
    levels: [
      140, 151, 102, 99, 84, 77, 66, 65, 87, 92, 93, 114, 106, 130, 155, 182, 220, 245, 283, 285, 307, 352, 358, 378,
      380, 393, 339, 313, 290, 296, 306,
    ],
    unrest: 2,
    decimals: 1,
  },
  hk_private_domestic_rental_index: {
    levels: [
      130, 129, 103, 98, 97, 88, 77, 74, 82, 89, 95, 111, 103, 113, 126, 134, 150, 154, 166, 166, 175, 188, 194, 188,
      177, 179, 178, 186, 194, 200, 205,
    ],
    unrest: 1.2,
    decimals: 1,
  },
  us_dollar_index: {
    levels: [
      88.1, 99.7, 94.2, 101.9, 109.6, 116.8, 101.9, 86.9, 80.9, 91.2, 83.7, 76.7, 81.3, 77.9, 79, 80.2, 79.8, 80, 90.3,
      98.6, 102.2, 92.1, 96.2, 96.4, 89.9, 95.7, 103.5, 101.3, 108.5, 98.3, 97.1,
    ],
    unrest: 0.9,
    decimals: 3,
  },
}
/**
 * Months are counted as year times 12 plus the month from 0, so January 1997 is 23964.
 */
const FIRST_MONTH = 1997 * 12

/** What was measured in a month, counted from the year 0, and the month whose figure it is; none where nothing was. */
export function indicatorIn(month: number, name: string): { month: number; value: number } | undefined {
  const indicator = INDICATORS[name]
  // Quarterly figures belong to the quarter's first month: March 1997, 23966, goes back to 23964.
  const measured = indicator?.isQuarterly ? month - (month % 3) : month
  // Covers both an unknown name and a month before the first level.
  if (!indicator || measured < FIRST_MONTH) return undefined
  const { levels, unrest, decimals } = indicator
  // Capped at the last level, so later months stay there and differ only by the ripple.
  const years = Math.min((measured - FIRST_MONTH) / 12, levels.length - 1)
  const year = Math.floor(years)
  // Goes in a straight line from one January to the next. For unemployment in July 1998, halfway
  // between 2.5 and 5.7, it gives 4.1 before the ripple.
  const level = levels[year]! + (levels[Math.min(year + 1, levels.length - 1)]! - levels[year]!) * (years - year)
  // Depends on the month alone, so asking again gives the same figure. The sum stays between -2
  // and 2 and is halved below, which makes unrest the furthest a value can stray from its level,
  // rounding aside.
  const ripple = Math.sin(measured * 1.9) + Math.sin(measured * 0.7 + 1)
  return { month: measured, value: Number((level + (unrest * ripple) / 2).toFixed(decimals)) }
}
