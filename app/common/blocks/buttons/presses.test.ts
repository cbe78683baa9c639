// @vitest-environment happy-dom
import { act, createElement, useEffect } from 'react'
import { createRoot } from 'react-dom/client'
import { beforeEach, expect, it, vi } from 'vitest'

import { noteAlertAnswer } from '../../../platform/alertAnswers'
import { usePresses } from './presses'

vi.stubGlobal('IS_REACT_ACT_ENVIRONMENT', true)

const heard: string[] = []
const press: Record<string, (at: number, x?: number) => void> = {}

function Control({ name }: { name: string }) {
  const presses = usePresses()
  useEffect(() => {
    press[name] = (at, x = 100) => presses.onPress({ x, y: 200, at }, () => heard.push(name))
  })
  return null
}

let start = 0
beforeEach(() => {
  heard.length = 0
  start += 10_000
  act(() =>
    createRoot(document.createElement('div')).render(
      ['edit', 'confirm'].map((key) => createElement(Control, { key, name: key })),
    ),
  )
})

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

it.each([
  ['at its spot', { x: 100, y: 200 }, 100, []],
  ['anywhere where the phone tells no place', undefined, 250, []],
  ['but not beside it', { x: 100, y: 200 }, 160, ['edit']],
])('leaves out quick taps after the answer to an alert, %s', (_, place, x, expected) => {
  vi.useFakeTimers({ now: Date.now() + start })
  noteAlertAnswer(place)
  vi.advanceTimersByTime(150)
  press.edit!(start, x)
  press.edit!(start + 150, x)
  expect(heard).toEqual(expected.flatMap((name) => [name, name]))
  vi.advanceTimersByTime(500)
  press.edit!(start + 650, x)
  expect(heard.at(-1)).toBe('edit')
  vi.useRealTimers()
})
