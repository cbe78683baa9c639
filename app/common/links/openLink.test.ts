/*
 * Checks which addresses outsideLink lets through and in what form: an accepted scheme keeps its
 * own letter case, and a line break inside the scheme makes the address fail.
 */
import { expect, test } from 'vitest'

import { openLink, outsideLink } from './openLink'

test.each([
  ['https://domivera.test/a?b=1', 'https://domivera.test/a?b=1'],
  ['//domivera.test/a', 'https://domivera.test/a'],
  [' TEL:+85225550100 ', 'TEL:+85225550100'],
  ['whatsapp://send?phone=852', 'whatsapp://send?phone=852'],
  ['market://details?id=com.domivera.searcher', 'market://details?id=com.domivera.searcher'],
  ['geo:22.3,114.2', 'geo:22.3,114.2'],
  ['domivera://listing/1', null],
  ['javascript:alert(1)', null],
  ['java\nscript:alert(1)', null],
  ['intent://scan#Intent;end', null],
  ['file:///etc/hosts', null],
  ['listing/1', null],
  [undefined, null],
])('%s is handed over as %s', (address, expected) => {
  expect(outsideLink(address)).toBe(expected)
})

test('tells when nothing opens the address', async () => {
  // The geo scheme is on the accepted list, so false here comes from openURL rejecting, not from
  // outsideLink.
  await expect(openLink('geo:22.3,114.2')).resolves.toBe(false)
  await expect(openLink('https://domivera.test')).resolves.toBe(true)
})
