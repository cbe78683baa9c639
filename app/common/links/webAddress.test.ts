/*
 * Checks that plain http becomes https for an own host but stays for others, and that mailto,
 * though outsideLink accepts it, is no web page.
 */
import { expect, it } from 'vitest'

import { webAddress } from './webAddress'

it.each([
  ['https://www.domivera.example/terms', 'https://www.domivera.example/terms'],
  ['http://www.domivera.example/?p=5', 'https://www.domivera.example/?p=5'],
  ['http://tours.example/5', 'http://tours.example/5'],
  ['//blog.example/1', 'https://blog.example/1'],
  ['javascript:alert(1)', null],
  ['file:///data/user/0/prefs.xml', null],
  ['mailto:a@example.com', null],
  [undefined, null],
])('%s', (address, loaded) => {
  expect(webAddress(address)).toBe(loaded)
})
