/*
 * Checks which texts may be formatted, that costly ones are refused before the parser runs, and
 * how the tokenizer reads tildes and stars. The real marked parser stands behind the mocked
 * module, wrapped in a spy so that its calls can be counted.
 */
import { MarkedLexer, type Tokens } from 'react-native-marked'
import { expect, it, vi } from 'vitest'

import { isFormattable } from './isFormattable'
import { markdownTokenizer } from './markdownTokenizer'

// Around the parser lies what only a phone can load.
vi.mock('react-native-marked', async () => {
  // The lexer and tokenizer must come from the same package, as markdownTokenizer extends the one
  // and is handed to the other.
  const { lexer, Tokenizer } = await import('marked')
  return { MarkedLexer: vi.fn(lexer), MarkedTokenizer: Tokenizer }
})

/**
 * The body rows hold a single cell each, yet count at the full width of the header.
 */
const table = (columns: number, rows: number) =>
  ['|a'.repeat(columns), '|-'.repeat(columns), ...Array<string>(rows).fill('|a')].join('\n')

// The small table counts 42 lines times 6 pieces = 252, well below 3000; the large one 502 times
// 501, far above it.
it.each([
  ['a usual description', '# Sea view\n\n- **3 rooms**\n  - one with [a bath](https://a.example)\n\n> Quiet', true],
  ['a long one', 'A bright flat near the station. '.repeat(250), true],
  ['a list full of emphasis', '- **Size**: 450 ft², *bright*!\n'.repeat(80), true],
  ['a table', table(5, 40), true],
  ['thousands of quotes in each other', '>'.repeat(2000), false],
  ['lists in each other', `${'- '.repeat(500)}a`, false],
  ['emphasis in each other', `${'*'.repeat(2000)}a${'*'.repeat(2000)}`, false],
  ['more cells than a phone can hold', table(500, 500), false],
  ['an endless text', 'Sea view. '.repeat(5000), false],
])('tells whether %s can be formatted', (_, text, expected) => {
  expect(isFormattable(text)).toBe(expected)
})

/** What takes the parser seconds on a phone, so that it may not see it. */
it.each([
  ['emphasis', '**a '],
  ['emphasis of two kinds', '*_a '],
  ['emphasis that punctuation keeps open', '**海景。'],
  ['strikethrough', '~~a '],
  ['links', '[a](<'],
  ['exclamations', '!'],
  ['escapes', '[\\'],
  ['quotes and lists in each other', '> - '],
  ['list items', '- a\n'],
  ['words before an address', `${'a'.repeat(3000)}@ `],
])('refuses endless %s unparsed', (_, mark) => {
  // Earlier cases have called the lexer, so their calls must be forgotten first.
  vi.mocked(MarkedLexer).mockClear()
  // At most 9900 characters, below the limit of 10,000, so that a rule other than the length has
  // to refuse the text.
  expect(isFormattable(mark.repeat(9900 / mark.length))).toBe(false)
  expect(MarkedLexer).not.toHaveBeenCalled()
})

it('takes a single tilde for a range, two for struck text, and stars between figures for those of a size', () => {
  const typesIn = (text: string) =>
    (MarkedLexer(text, { gfm: true, tokenizer: markdownTokenizer })[0] as Tokens.Paragraph).tokens.map(
      ({ type }) => type,
    )
  expect(typesIn('3~5 rooms, 10~15 minutes')).toEqual(['text'])
  expect(typesIn('~~sold~~')).toEqual(['del'])
  expect(typesIn('3*4*2.5 m')).toEqual(['text'])
  expect(typesIn('*3* rooms')).toEqual(['em', 'text'])
})
