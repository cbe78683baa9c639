import { MarkedLexer, type Token } from 'react-native-marked'

import { markdownTokenizer } from './markdownTokenizer'

/** Above these a text costs a phone seconds, or more memory or stack than it has. */
const LONGEST = 10_000
const LONGEST_WORD = 1000
const DEEPEST = 16
const MOST_PARTS = 3000
const MOST_LINES = 1000
const MOST_MARKS = 2000
const MOST_SEARCHING = 400_000

interface Part {
  tokens?: Token[]
  items?: Token[]
}

/** Somebody else's Markdown may not end the screen that shows it: what this refuses is shown as it was written. */
export function isFormattable(text: string): boolean {
  if (!isQuicklyParsed(text)) return false
  try {
    let level = MarkedLexer(text, { gfm: true, tokenizer: markdownTokenizer }) as Part[]
    let parts = 0
    for (let depth = 0; level.length; depth++) {
      parts += level.length
      if (depth === DEEPEST || parts > MOST_PARTS) return false
      level = level.flatMap(({ tokens = [], items = [] }) => [...tokens, ...items] as Part[])
    }
    return true
  } catch {
    // Thousands of marks in a row exhaust the parser's stack.
    return false
  }
}

function isQuicklyParsed(text: string): boolean {
  if (text.length > LONGEST || NESTED_LINE.test(text)) return false
  const lines = text.split('\n')
  // The parser fills every row of a table up to the widest one, so a short text can make millions of cells.
  const columns = Math.max(...lines.map((line) => line.split('|').length))
  return (
    lines.length <= MOST_LINES &&
    lines.length * columns <= MOST_PARTS &&
    count(text, MARK) <= MOST_MARKS &&
    searching(text) <= MOST_SEARCHING &&
    text.split(NOT_IN_ADDRESS).every((word) => word.length <= LONGEST_WORD)
  )
}

/** Quotes and lists that begin within each other by the dozen; a line of stars or dashes is only a rule. */
const NESTED_LINE = /^(?:[ \t]*(?:>|[-*+][ \t]|\d+[.)][ \t])){50}/m

/** From every letter of a word the parser looks for the end of a mail address. */
const NOT_IN_ADDRESS = /[^!-~]+/

const MARK = /[*_~[\]!`<\\]/g

/** Closed at once, as most are; beside a punctuation mark it may not count as closed. */
const CLOSED_EMPHASIS = /(?<!\*)(\*{1,3})(?=[\p{L}\p{N}])[^*\n]*[\p{L}\p{N}]\1(?!\*)/gu

const SEARCHED_MARK = /\*+|_+|~~+|[[`<\\]/g

const count = (text: string, marks: RegExp) => text.match(marks)?.length ?? 0

/** For each open mark the parser may search the rest of its paragraph for the one that ends it. */
const searching = (text: string): number =>
  text.split(/\n[ \t]*\n/).reduce((sum, paragraph) => {
    const open = paragraph.replace(CLOSED_EMPHASIS, '')
    return sum + paragraph.length * count(open, SEARCHED_MARK)
  }, 0)
