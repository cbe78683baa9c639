/*
 * Checks that foreignHost compares the parsed host as a whole: an own name used as a prefix,
 * before an @ or in the path doesn't count, and an address without a host names none.
 */
import { expect, it } from 'vitest'

import { foreignHost } from './productHosts'

it.each([
  ['https://www.domivera.example/en/terms', undefined],
  ['https://tw.domivera.example/', undefined],
  ['https://www.domivera.example.evil.example/', 'www.domivera.example.evil.example'],
  ['https://www.domivera.example@evil.example/', 'evil.example'],
  ['https://evil.example/@www.domivera.example/', 'evil.example'],
  ['about:blank', undefined],
])('names the host of %s: %s', (address, host) => {
  expect(foreignHost(address)).toBe(host)
})
