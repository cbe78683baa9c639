import { letterScale } from '../../../platform/letterScale'

/** Of bold letters, against the size of the text; a phone's own fonts differ a little, so each is a bit generous. */
const LETTERS: readonly [RegExp, number][] = [
  [/[ ijlI.,:;'|!]/g, 0.32],
  [/[frt()/-]/g, 0.42],
  [/[mwMW%]/g, 0.92],
  [/[A-HJ-LN-VX-Z]/g, 0.72],
]
const USUAL_LETTER = 0.6
const IDEOGRAPH = 1.02

function lineWidth(line: string): number {
  const letters = line.replace(/[\u2E80-\uFFFF]/g, '')
  const width = LETTERS.reduce(
    (sum, [kind, each]) => sum + (each - USUAL_LETTER) * (letters.match(kind)?.length ?? 0),
    USUAL_LETTER * letters.length,
  )
  return width * letterScale + IDEOGRAPH * (line.length - letters.length)
}

/** About as wide as a text gets, for what has to be laid out before it is drawn. */
export const textWidth = (text: string, fontSize: number): number =>
  fontSize * Math.max(...text.split('\n').map(lineWidth))
