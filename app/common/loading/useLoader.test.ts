// @vitest-environment happy-dom
import { act, createElement, useEffect } from 'react'
import { createRoot } from 'react-dom/client'
import { afterEach, beforeEach, expect, test, vi } from 'vitest'

import { LocalizationContext } from '../../core/stores/LocalizationContext'
import { useLoader } from './useLoader'

// React expects this flag wherever `act` is used, and warns without it.
vi.stubGlobal('IS_REACT_ACT_ENVIRONMENT', true)

type Loaded = ReturnType<typeof useLoader<string>>

let root: ReturnType<typeof createRoot>
let loaded: Loaded
/**
 * In the order of asking, so index 0 is the first request of the running test.
 */
let requests: { answer: (record: string) => void; fail: () => void }[]

/**
 * Gives the hook a component to run in and hands its result out. `load` is a new function at each
 * drawing, which must not cause a request by itself.
 */
function Page({ criteria }: { criteria: object }) {
  const result = useLoader(
    criteria,
    () => new Promise<string>((answer, reject) => requests.push({ answer, fail: () => reject(new Error('lost')) })),
  )
  // Without a dependency list this runs after each commit, so `loaded` is the result last drawn.
  useEffect(() => {
    loaded = result
  })
  return null
}

/**
 * The async `act` also runs the effects, so the request is in `requests` once this resolves.
 */
const show = (criteria: object) => act(async () => root.render(createElement(Page, { criteria })))

beforeEach(() => {
  requests = []
  root = createRoot(document.createElement('div'))
})
afterEach(() => {
  // Unmounted before the locale goes back to 'en', so that the change starts no request in a page
  // still standing.
  act(() => root.unmount())
  LocalizationContext.getState().setLocale('en')
})

test('loads once for criteria of the same content, and anew for others, without the old record', async () => {
  await show({ id: 1 })
  expect(loaded).toMatchObject({ data: undefined, isLoading: true, hasFailed: false })
  await act(async () => requests[0]!.answer('one'))
  // A new object, but its JSON text is the same, so the effect doesn't run again.
  await show({ id: 1 })
  expect(loaded).toMatchObject({ data: 'one', isLoading: false, hasFailed: false })
  expect(requests).toHaveLength(1)

  await show({ id: 2 })
  expect(loaded).toMatchObject({ data: undefined, isLoading: true })
  expect(requests).toHaveLength(2)
})

test('drops the late reply to earlier criteria', async () => {
  await show({ id: 1 })
  await show({ id: 2 })
  await act(async () => requests[1]!.answer('two'))
  // The effect's clean-up for id 1 ran when id 2 came, so this reply sets nothing.
  await act(async () => requests[0]!.answer('one'))
  expect(loaded.data).toBe('two')
})

test('tells of a failure until a retry', async () => {
  await show({ id: 1 })
  await act(async () => requests[0]!.fail())
  expect(loaded).toMatchObject({ isLoading: false, hasFailed: true })
  // A retry raises the attempt number, which is part of the request text, and so loads the same
  // criteria again.
  await act(async () => loaded.retry())
  expect(loaded).toMatchObject({ isLoading: true, hasFailed: false })
  await act(async () => requests[1]!.answer('one'))
  expect(loaded).toMatchObject({ data: 'one', hasFailed: false })
})

test('keeps the last record at hand while the next one is on its way or has failed', async () => {
  await show({ id: 1 })
  await act(async () => requests[0]!.answer('one'))
  await show({ id: 2 })
  expect(loaded).toMatchObject({ data: undefined, lastData: 'one' })
  // A failed outcome takes over the record before it, which is why `lastData` is still 'one' while
  // `data` is undefined.
  await act(async () => requests[1]!.fail())
  expect(loaded).toMatchObject({ data: undefined, lastData: 'one', hasFailed: true })
})

test('starts over in another language', async () => {
  await show({ id: 1 })
  await act(async () => requests[0]!.answer('one'))
  await act(async () => LocalizationContext.getState().setLocale('zh-HK'))
  expect(loaded).toMatchObject({ data: undefined, isLoading: true })
  expect(requests).toHaveLength(2)
})
