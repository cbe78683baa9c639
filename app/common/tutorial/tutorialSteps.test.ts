/*
 * Drives the tutorial through the shared CityContext store, without drawing a screen. run puts a
 * list and an index into the store, moveOn and skip change them, and active reads back the key of
 * the current step. The store outlives a test, so the list is set afresh before each one.
 */
import { beforeEach, expect, it, vi } from 'vitest'

import { CityContext } from '../../core/stores/CityContext'
import { activeStep, moveOn, skip } from './tutorialSteps'

const steps = [
  { key: 'first', text: '' },
  { key: 'second', text: '' },
]
const run = (tutorialItems: Parameters<typeof activeStep>[0]['tutorialItems'], activeTutorialItemIndex = 0) =>
  CityContext.setState({ tutorialItems, activeTutorialItemIndex })
const active = () => activeStep(CityContext.getState())?.key

beforeEach(() => run(steps))

// With two steps, 2 is one past the end, and -1, 0.5 and NaN find nothing in an array either. The
// result must be null itself, not undefined or false.
it.each([[null], [2], [-1], [0.5], [NaN]])('has no step at %s', (activeTutorialItemIndex) => {
  expect(activeStep({ tutorialItems: steps, activeTutorialItemIndex })).toBeNull()
})

it('goes through the steps and leaves the list to the screen', () => {
  moveOn()
  expect(active()).toBe('second')
  moveOn()
  expect(CityContext.getState()).toMatchObject({ tutorialItems: steps, activeTutorialItemIndex: null })
})

it('stays on a step that has its own tap', () => {
  const custom_click_action = vi.fn()
  run([{ ...steps[0]!, custom_click_action }, steps[1]!])
  moveOn()
  expect(active()).toBe('first')
  expect(custom_click_action).not.toHaveBeenCalled()
})

it('ends when skipped, unless the step does something else', () => {
  const custom_skip_action = vi.fn()
  run([{ ...steps[0]!, custom_skip_action }])
  skip()
  expect(custom_skip_action).toHaveBeenCalledOnce()
  // The mock changes nothing in the store, so the step is still on: a custom action replaces the
  // ending.
  expect(active()).toBe('first')
  run(steps)
  skip()
  expect(CityContext.getState()).toMatchObject({ tutorialItems: null, activeTutorialItemIndex: null })
})
