import { sortBy, sum } from 'es-toolkit'
import type { TextStyle } from 'react-native'

import { Spacings } from '../../../core/style/Spacings'
import { TextSizes } from '../../../core/style/TextSizes'
import { textLines, widthsOfText } from '../texts/textLines'

type Look = Omit<TextStyle, 'fontSize' | 'lineHeight'>

export interface Figure {
  text: string
  style?: Look & { paddingHorizontal?: number; borderWidth?: number }
  /** Stands below it, smaller. */
  note?: string
  noteStyle?: Look
}

export interface ColumnTitle {
  text: string
  /** Explains it when tapped. */
  hint?: string
  isRight?: boolean
}

export interface Columns {
  titles: readonly ColumnTitle[]
  /** Together as wide as the room; where they don't fit side by side, each line of them is. */
  widths: readonly number[]
  /** Of all that stand on a line. */
  width: number
  /** Of the figures. */
  fontSize: number
  /** As many as the longest title of the same line takes, for each column. */
  titleLines: readonly number[]
  isOneRow: boolean
  /** Whether what wanted to stand beside them does. */
  isBeside: boolean
}

/** Figures as they fit their columns. */
export interface ColumnRow {
  columns: Columns
  figures: readonly Figure[]
}

export interface ColumnTexts {
  titles: readonly ColumnTitle[]
  /** Of all rows, or cards, that are shown together. */
  rows: readonly (readonly Figure[])[]
  /** Width of something that stands beside the figures as long as these have room there, in one row. */
  beside?: number
  /** The figures leave it what they don't need. */
  isBesideWide?: boolean
}

export const COLUMN_GAP = Spacings.S
export const FIGURE_SIZE = 14
/** Of titles and notes. */
export const SMALL_SIZE = 12

const sizes = (least: number) =>
  Array.from({ length: 2 * (FIGURE_SIZE - least) + 1 }, (_, index) => FIGURE_SIZE - index / 2)

interface Attempt {
  size: number
  isBroken: boolean
  isCrowded?: boolean
}

/** From the best look to the last that can still be read well. */
const ATTEMPTS: readonly Attempt[] = [
  ...sizes(SMALL_SIZE).map((size) => ({ size, isBroken: false })),
  ...sizes(SMALL_SIZE).map((size) => ({ size, isBroken: true })),
  // A title that is written on several lines already gets more of them only now.
  ...sizes(TextSizes.TINY).map((size) => ({ size, isBroken: true, isCrowded: true })),
]

const paddingOf = ({ style }: Figure) => 2 * ((style?.paddingHorizontal ?? 0) + (style?.borderWidth ?? 0))

/** How wide a column is at least, and with all its texts unbroken. */
interface Need {
  least: number
  whole: number
}

/** What a column needs for its texts in letters of some size. */
function needOf(title: ColumnTitle, figures: readonly Figure[], fontScale: number) {
  const widest = (texts: readonly (string | undefined)[]) => {
    const widths = [...new Set(texts)].map((text) => widthsOfText(text ?? ''))
    return {
      whole: Math.max(0, ...widths.map(({ whole }) => whole)),
      broken: Math.max(0, ...widths.map(({ broken }) => broken)),
    }
  }
  // A hint's sign follows the last word.
  const heading = widest([title.hint ? `${title.text} W` : title.text])
  const hasLines = title.text.includes('\n')
  const figure = widest(figures.map(({ text }) => text))
  const note = widest(figures.map((each) => each.note))
  const padding = Math.max(0, ...figures.map(paddingOf))
  return ({ size, isBroken, isCrowded }: Attempt): Need => {
    const width = (titles: 'whole' | 'broken', others: 'whole' | 'broken') => {
      const letters = [heading[titles] * SMALL_SIZE, figure[others] * size, note[others] * Math.min(size, SMALL_SIZE)]
      return Math.ceil(Math.max(...letters) * fontScale + padding) + 1
    }
    return {
      least: width(hasLines && !isCrowded ? 'whole' : 'broken', isBroken ? 'broken' : 'whole'),
      whole: width('whole', 'whole'),
    }
  }
}

const leastOf = (needs: readonly Need[]) => needs.map(({ least }) => least)
const widthOfLine = (widths: readonly number[]) => sum(widths) + COLUMN_GAP * (widths.length - 1)

/** Gives the columns of a line all of its room: first to those whose texts need little more to stay whole. */
function spread(needs: readonly Need[], room: number): number[] {
  const widths = leastOf(needs)
  let left = room - widthOfLine(widths)
  const missing = needs.map(({ least, whole }, column) => ({ column, width: whole - least }))
  for (const { column, width } of sortBy(missing, ['width'])) {
    if (width > left) break
    widths[column]! += width
    left -= width
  }
  const growth = 1 + left / sum(widths)
  return widths.map((width) => Math.floor(width * growth))
}

/**
 * Lays out columns by all that stands in them, titles included: side by side with the largest letters that fit, and
 * texts wrapped at their spaces if need be; else as many on a line as have room there.
 */
export function figureColumns(
  { titles, rows, beside, isBesideWide }: ColumnTexts,
  room: number,
  fontScale = 1,
): { columns: Columns; rows: ColumnRow[] } {
  const columnNeeds = titles.map((title, column) =>
    needOf(
      title,
      rows.map((row) => row[column]!),
      fontScale,
    ),
  )
  const needsAt = (attempt: Attempt) => columnNeeds.map((needAt) => needAt(attempt))
  const inOneLine = (width: number, attempts: readonly Attempt[]) =>
    attempts.find((attempt) => widthOfLine(leastOf(needsAt(attempt))) <= width)

  function layOut(): { lines: number[][]; fontSize: number; isBeside: boolean } {
    const roomBeside = beside === undefined ? 0 : room - beside - COLUMN_GAP
    const besideIt = inOneLine(
      roomBeside,
      ATTEMPTS.filter(({ isCrowded }) => !isCrowded),
    )
    if (besideIt) {
      const needs = needsAt(besideIt)
      return {
        lines: [isBesideWide ? leastOf(needs) : spread(needs, roomBeside)],
        fontSize: besideIt.size,
        isBeside: true,
      }
    }
    const alone = inOneLine(room, ATTEMPTS)
    if (alone) return { lines: [spread(needsAt(alone), room)], fontSize: alone.size, isBeside: false }

    const longest = Math.max(...leastOf(needsAt({ size: FIGURE_SIZE, isBroken: true })))
    const size = FIGURE_SIZE * Math.min(1, room / longest)
    const lines: Need[][] = []
    for (const { least, whole } of needsAt({ size, isBroken: false })) {
      const need = { least: Math.min(least, room), whole }
      const line = lines.at(-1)
      if (line && widthOfLine(leastOf([...line, need])) <= room) line.push(need)
      else lines.push([need])
    }
    return { lines: lines.map((line) => spread(line, room)), fontSize: size, isBeside: false }
  }

  const { lines, fontSize, isBeside } = layOut()
  const widths = lines.flat()
  const fitted = (text: string, column: number, size: number, padding = 0) =>
    textLines(text, (widths[column]! - padding) / (size * fontScale))
  const fittedTitles = titles.map((title, column) => ({ ...title, text: fitted(title.text, column, SMALL_SIZE) }))
  const linesOfTitles = fittedTitles.map(({ text }) => text.split('\n').length)
  const columns = {
    titles: fittedTitles,
    titleLines: lines.flatMap((line) => {
      const most = Math.max(...linesOfTitles.splice(0, line.length))
      return line.map(() => most)
    }),
    widths,
    width: isBeside ? widthOfLine(widths) : room,
    fontSize,
    isBeside,
    isOneRow: lines.length === 1,
  }
  return {
    columns,
    rows: rows.map((row) => ({
      columns,
      figures: row.map((figure, column) => ({
        ...figure,
        text: fitted(figure.text, column, fontSize, paddingOf(figure)),
        note: figure.note && fitted(figure.note, column, Math.min(fontSize, SMALL_SIZE)),
      })),
    })),
  }
}
