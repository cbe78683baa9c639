import { textWidth } from './textWidth'

/** A text may go on in the next line at a space, unless a dash follows, or where a long word may be hyphenated. */
const partsOf = (line: string) => line.split(/ (?![-|](?: |$))|(?<=\u00AD)/)
const widthOf = (part: string) => textWidth(part.replace(/\u00AD$/, '-').replaceAll('\u00AD', ''), 1)

/** Of a text with letters of size 1: as it is, and when every line ends as early as it may. */
export const widthsOfText = (text: string) => ({
  whole: widthOf(text),
  broken: Math.max(...text.split('\n').flatMap(partsOf).map(widthOf)),
})

/** Puts a text into lines of a width; left to itself, a phone breaks Chinese words and units anywhere. */
export function textLines(text: string, width: number): string {
  const append = (lines: string, part: string) => {
    const longer = lines + (lines.endsWith('\u00AD') ? '' : ' ') + part
    return widthOf(longer.slice(longer.lastIndexOf('\n') + 1)) <= width
      ? longer
      : `${lines.replace(/\u00AD$/, '-')}\n${part}`
  }
  const lines =
    widthOf(text) <= width
      ? text
      : text
          .split('\n')
          .map((line) => partsOf(line).reduce(append))
          .join('\n')
  return lines.replaceAll('\u00AD', '')
}
