/*
 * Replays one scroll through nextScrollClamp, step by step.
 */
import { expect, it } from 'vitest'

import { nextScrollClamp } from './nextScrollClamp'

it('follows the scrolling between 0 and the bar’s height, and is 0 at the top', () => {
  const offsets = [0, 30, 130, 110, 0, -20, 10]
  // The bar is 60 high: 30 + 100 stops at 60, then 20 back gives 40.
  const clamps = [0]
  offsets.slice(1).forEach((y, index) => clamps.push(nextScrollClamp(clamps.at(-1)!, offsets[index]!, y, 60)))
  expect(clamps).toEqual([0, 30, 60, 40, 0, 0, 30])
})
