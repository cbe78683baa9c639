import { TextSizes } from '../../../core/style/TextSizes'

import { textWidth } from './textWidth'

const GAP = textWidth('0', 1)

/**
 * As wide as its longest figure makes each column, and the largest letters with which all of them fit; nothing where
 * the user's letters are too large for that.
 */
export function figureColumns(
  rows: readonly string[][],
  width: number,
  fontScale = 1,
  { least, largest }: { least: number; largest: number } = { least: TextSizes.TINY, largest: TextSizes.SMALL },
): { widths: number[]; fontSize: number } | undefined {
  const columns = rows[0]?.map(
    (_, column) => rows.reduce((widest, row) => Math.max(widest, textWidth(row[column]!, 1)), 0) + GAP,
  )
  if (!columns) return { widths: [], fontSize: largest }
  const total = columns.reduce((sum, column) => sum + column, 0)
  const fontSize = Math.min(largest, width / (total * fontScale))
  return fontSize < least ? undefined : { widths: columns.map((column) => (width * column) / total), fontSize }
}
