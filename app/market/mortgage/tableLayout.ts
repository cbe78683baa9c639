import { TextSizes } from '../../core/style/TextSizes'

/** Of a bold digit, against the size of the text. */
const DIGIT_WIDTH = 0.6
/** Beside each column, in digits. */
const GAP = 1.5

/** In digits: letters take more room than one, Chinese characters nearly that of two. */
const lineLength = (line: string) =>
  line.length +
  0.06 * (line.match(/[a-z]/g)?.length ?? 0) +
  0.25 * (line.match(/[A-Z]/g)?.length ?? 0) +
  0.7 * (line.match(/[\u2E80-\uFFFF]/g)?.length ?? 0)
const textLength = (text: string) => Math.max(...text.split('\n').map(lineLength))

/** As wide as its longest text makes each column, and the largest letters, up to a limit, with which all of them fit. */
export function tableLayout(
  rows: readonly string[][],
  width: number,
  fontScale = 1,
): { widths: number[]; fontSize: number } {
  const lengths = rows[0]!.map(
    (_, column) => rows.reduce((longest, row) => Math.max(longest, textLength(row[column]!)), 0) + GAP,
  )
  const total = lengths.reduce((sum, length) => sum + length, 0)
  return {
    widths: lengths.map((length) => (width * length) / total),
    fontSize: Math.min(TextSizes.SMALL, width / (total * DIGIT_WIDTH * fontScale)),
  }
}
