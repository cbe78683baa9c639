import { expect, it, vi } from 'vitest'

import { isFormattable } from './isFormattable'

// Around the parser lies what only a phone can load.
vi.mock('react-native-marked', async () => ({ MarkedLexer: (await import('marked')).lexer }))

const table = (columns: number, rows: number) =>
  ['|a'.repeat(columns), '|-'.repeat(columns), ...Array<string>(rows).fill('|a')].join('\n')

it.each([
  ['a usual description', '# Sea view\n\n- **3 rooms**\n  - one with [a bath](https://a.example)\n\n> Quiet', true],
  ['a long one', 'A bright flat near the station. '.repeat(250), true],
  ['a table', table(5, 40), true],
  ['thousands of quotes in each other', '>'.repeat(2000), false],
  ['lists in each other', `${'- '.repeat(500)}a`, false],
  ['emphasis in each other', `${'*'.repeat(2000)}a${'*'.repeat(2000)}`, false],
  ['more cells than a phone can hold', table(500, 500), false],
  ['an endless text', 'Sea view. '.repeat(5000), false],
])('tells whether %s can be formatted', (_, text, expected) => {
  expect(isFormattable(text)).toBe(expected)
})
