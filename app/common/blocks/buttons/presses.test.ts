// @vitest-environment happy-dom
import { act, createElement, useEffect } from 'react'
import { createRoot } from 'react-dom/client'
import { afterEach, beforeEach, expect, it, vi } from 'vitest'

import { noteAlertAnswer } from '../../../platform/alertAnswers'
import { RowContext } from '../lists/RowContext'
import { type Control as PressedControl, pressedControl, usePresses } from './presses'

// Tells React that act is in use here; without it, state updates in these tests would log
// warnings.
vi.stubGlobal('IS_REACT_ACT_ENVIRONMENT', true)

const heard: string[] = []
/**
 * Lets a test press a mounted control by its name, with a time in milliseconds and, if need be,
 * another x or action.
 */
const press: Record<string, (at: number, x?: number, action?: () => void) => void> = {}

function Control({ name }: { name: string }) {
  const presses = usePresses()
  // Runs after every render, as onPress closes over whether the control is busy. An older one
  // would still let presses through.
  useEffect(() => {
    press[name] = (at, x = 100, action) => presses.onPress({ x, y: 200, at }, action ?? (() => heard.push(name)))
  })
  return null
}

/**
 * The last press is kept in the module and outlives a test, so each test has to start well past
 * the double tap time.
 */
let start = 0
beforeEach(() => {
  heard.length = 0
  // Long after the last test's presses.
  start += 10_000
  vi.useFakeTimers({ now: start })
  act(() =>
    createRoot(document.createElement('div')).render(
      ['edit', 'confirm'].map((key) => createElement(Control, { key, name: key })),
    ),
  )
})
afterEach(() => void vi.useRealTimers())

// Taps read as name, milliseconds after the start, and x, which is 100 when left out. With 160 the
// finger is 60 away, beyond the 24 of one spot. The confirm at 500 is dropped in the second case
// because the one at 200 was just 300 ms before and still counts as a press on edit.
it.each([
  ['another control that came under the finger', ['edit 0', 'confirm 200'], ['edit']],
  ['a third tap of the same spree', ['edit 0', 'confirm 200', 'confirm 500'], ['edit']],
  ['another control a moment later', ['edit 0', 'confirm 500'], ['edit', 'confirm']],
  ['another control elsewhere', ['edit 0', 'confirm 200 160'], ['edit', 'confirm']],
  ['the same control, however fast', ['edit 0', 'edit 80', 'edit 160'], ['edit', 'edit', 'edit']],
])('of quick taps, hears %s or not', (_, taps, expected) => {
  for (const tap of taps) {
    const [name, after, x] = tap.split(' ')
    press[name!]!(start + Number(after), x === undefined ? undefined : Number(x))
  }
  expect(heard).toEqual(expected)
})

it('a row that a list uses again is not busy with what its former item led to', () => {
  const root = createRoot(document.createElement('div'))
  const show = (item: string) =>
    act(() => root.render(createElement(RowContext, { value: item }, createElement(Control, { name: 'row' }))))
  const pressed: (PressedControl | undefined)[] = []
  // A second apart, so no tap is dropped as part of a double tap. The control can be read only
  // while the action runs.
  const tap = () => press.row!((start += 1000), undefined, () => pressed.push(pressedControl()))

  show('first')
  tap()
  act(() => pressed[0]!.setIsBusy(true))
  tap()
  expect(pressed).toHaveLength(1)

  // The new context value gives the same component a new control, which isn't busy although the
  // former one never finished.
  show('second')
  tap()
  expect(pressed).toHaveLength(2)
  expect(pressed[1]).not.toBe(pressed[0])
  act(() => pressed[1]!.setIsBusy(true))
  // The former item's late end must not clear the busy state of the item shown now.
  act(() => pressed[0]!.setIsBusy(false))
  tap()
  expect(pressed).toHaveLength(2)
})

// An answer without a place counts as given wherever the next press is. The second press is 150 ms
// after the first, which was put down to the alert, so it shares its fate; the last is 500 ms
// later and is heard.
it.each([
  ['at its spot', { x: 100, y: 200 }, 100, []],
  ['anywhere where the phone tells no place', undefined, 250, []],
  ['but not beside it', { x: 100, y: 200 }, 160, ['edit']],
])('leaves out quick taps after the answer to an alert, %s', (_, place, x, expected) => {
  noteAlertAnswer(place)
  vi.advanceTimersByTime(150)
  press.edit!(start, x)
  press.edit!(start + 150, x)
  expect(heard).toEqual(expected.flatMap((name) => [name, name]))
  vi.advanceTimersByTime(500)
  press.edit!(start + 650, x)
  expect(heard.at(-1)).toBe('edit')
})
