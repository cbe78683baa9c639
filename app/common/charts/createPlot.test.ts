/*
 * Checks where a plot puts its points and which of them get a label, using one fixed chart size.
 */
import { expect, test } from 'vitest'

import { createPlot, labelledPoints } from './createPlot'

/**
 * Points span 50 to 270: 40 + 10 from the left, 20 + 10 from the right.
 */
const size = { width: 300, height: 100, left: 40, right: 20, top: 10, bottom: 10, sideMargin: 10 }

test('spreads points between the margins, and a single one stands in the middle', () => {
  const three = createPlot(3, size)
  expect([0, 1, 2].map(three.x)).toEqual([50, 160, 270])
  expect(createPlot(1, size).x(0)).toBe(160)
  expect([0, 1].map(three.y)).toEqual([90, 10])
})

// Twelve points lie 20 apart. The Chinese label needs 64 + 8 = 72, hence every fourth point;
// "2024" needs only 36, so the count decides and every third is labelled.
test.each([
  [1, 'Jan 2024', [0]],
  [6, '2024', [0, 2, 4]],
  [12, '2024', [0, 3, 6, 9]],
  [12, '2024年10月', [0, 4, 8]],
])('labels as many of %i points as fit with "%s"', (count, label, labelled) => {
  expect(labelledPoints(createPlot(count, size), Array(count).fill(label))).toEqual(labelled)
})
