import { MarkedLexer, type Token } from 'react-native-marked'

/** Above these a text costs a phone seconds, or more memory or stack than it has. */
const LONGEST = 10_000
const DEEPEST = 16
const MOST_PARTS = 3000

interface Part {
  tokens?: Token[]
  items?: Token[]
}

/** Somebody else's Markdown may not end the screen that shows it: what this refuses is shown as it was written. */
export function isFormattable(text: string): boolean {
  if (text.length > LONGEST || mostCells(text) > MOST_PARTS) return false
  try {
    let level = MarkedLexer(text, { gfm: true }) as Part[]
    let count = 0
    for (let depth = 0; level.length; depth++) {
      count += level.length
      if (depth === DEEPEST || count > MOST_PARTS) return false
      level = level.flatMap(({ tokens = [], items = [] }) => [...tokens, ...items] as Part[])
    }
    return true
  } catch {
    // Thousands of marks in a row exhaust the parser's stack.
    return false
  }
}

/** The parser fills every row of a table up to the widest one, so a short text can make millions of cells. */
function mostCells(text: string): number {
  const lines = text.split('\n')
  return lines.length * Math.max(...lines.map((line) => line.split('|').length))
}
