/*
 * Checks the column layout with real titles and figures in several languages, over a range of room
 * widths and font scales. Each text must keep its words and fit the width its column was given.
 */
import { expect, it } from 'vitest'

import { textWidth } from '../texts/textWidth'
import { COLUMN_GAP, figureColumns, SMALL_SIZE } from './figureColumns'

const TABLES = {
  rooms: [
    ['單位類型', '面積', '起價'],
    ['開放式', '101 平方米', 'Rp202.21億'],
  ],
  sales: [
    ['平均平方米價', '成交宗數', '成交總額'],
    ['Rp300,781,531', '1,234', 'Rp3,221.02億'],
  ],
  blocks: [
    ['Avg.\nprice/ft² (Rp)', 'For Sale\nPrice Range\n(Rp)', 'For Rent\nPrice Range\n(Rp)'],
    ['27,635,242', '8.6B -\n15.5B', '31,496,288 -\n102,887,874'],
  ],
  units: [
    ['Floor', 'SFA', 'Discounted Price (12.5%)', 'Status'],
    ['18/F', '1,693 ft²', 'Price to be announced', 'Pending'],
  ],
}

it.each(Object.entries(TABLES))('keeps every word and number of %s whole, however little room there is', (_, texts) => {
  const [titles, figures] = texts.map((row) => row.map((text) => ({ text })))
  for (const fontScale of [1, 1.3, 2])
    for (const room of [206, 272, 328, 358]) {
      const { columns, rows } = figureColumns({ titles: titles!, rows: [figures!] }, room, fontScale)
      const shown = [
        [columns.titles, SMALL_SIZE],
        [rows[0]!.figures, columns.fontSize],
      ] as const
      for (const [row, [cells, size]] of shown.entries())
        for (const [column, { text }] of cells.entries()) {
          // Splitting at white space lets a text wrap at its spaces, but fails if a word or number
          // is cut in two.
          expect(text.split(/\s+/)).toEqual(texts[row]![column]!.split(/\s+/))
          expect(textWidth(text, size * fontScale)).toBeLessThanOrEqual(columns.widths[column]!)
        }
      // Starts at minus one gap, as three columns have only two gaps between them.
      const width = columns.widths.reduce((sum, each) => sum + each + COLUMN_GAP, -COLUMN_GAP)
      // With several lines, the sum covers them all and may exceed the room.
      if (columns.isOneRow) expect(width).toBeLessThanOrEqual(room)
    }
})
