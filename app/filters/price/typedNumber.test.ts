import { expect, it } from 'vitest'

import { typedNumber } from './typedNumber'

it.each([
  ['1,0005', 1000, 10005],
  ['', 5, null],
  ['a-', 5, null],
  ['0', null, 0],
  ['1,000.5', 1000, 1000],
  ['100.50', null, 100],
  ['2000 - 3000', null, 2000],
  ['2000 to 3000', null, 2000],
  ['2 000', null, 2000],
  ['1a,000', 1000, 1000],
  ['99,9991', 99999, 99999],
  // A stored area of seven digits can be corrected digit by digit.
  ['1,234,56', 1234567, 123456],
  ['1,234,5678', 1234567, 1234567],
])('reads %j after %s as %s', (text, previous, expected) => expect(typedNumber(text, previous, 6)).toBe(expected))
