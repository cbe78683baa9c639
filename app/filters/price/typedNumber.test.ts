import { expect, it } from 'vitest'

import { typedNumber } from './typedNumber'

it.each([
  ['1,0005', 1000, 10005],
  ['', 5, null],
  ['a-', 5, null],
  ['0', null, 0],
  ['99,9991', 99999, 99999],
  // A stored area of seven digits can be corrected digit by digit.
  ['1,234,56', 1234567, 123456],
  ['1,234,5678', 1234567, 1234567],
])('reads %j after %s as %s', (text, previous, expected) => expect(typedNumber(text, previous, 6)).toBe(expected))
