/** Of a bold digit, against the size of the text. */
const DIGIT_WIDTH = 0.6

/** In digits: letters take more room than one, Chinese characters nearly that of two, a space that of half. */
const lineLength = (line: string) =>
  line.length -
  0.5 * (line.match(/ /g)?.length ?? 0) +
  0.06 * (line.match(/[a-z]/g)?.length ?? 0) +
  0.25 * (line.match(/[A-Z]/g)?.length ?? 0) +
  0.7 * (line.match(/[\u2E80-\uFFFF]/g)?.length ?? 0)

/** About as wide as a text gets, for a table that has to be laid out before it is drawn. */
export const textWidth = (text: string, fontSize: number): number =>
  fontSize * DIGIT_WIDTH * Math.max(...text.split('\n').map(lineLength))
