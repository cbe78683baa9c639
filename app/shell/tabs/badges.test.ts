/*
 * Checks the cap of 99: a tab turns 100 into '99+', while the app icon holds 110 at 99.
 */
import { expect, it } from 'vitest'

import { appIconBadge, tabBadge } from './badges'

it.each([
  [0, undefined],
  [99, 99],
  [100, '99+'],
])('%s unread show %s on the tab', (count, badge) => expect(tabBadge(count)).toBe(badge))

it('adds up what the app icon shows', () => {
  expect(appIconBadge(1, 2, 3)).toBe(6)
  expect(appIconBadge(60, 30, 20)).toBe(99)
})
