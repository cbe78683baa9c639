// @vitest-environment happy-dom
import { act, createElement, useLayoutEffect } from 'react'
import { createRoot } from 'react-dom/client'
import { expect, test, vi } from 'vitest'

import { usePagedLoader } from './usePagedLoader'

vi.stubGlobal('IS_REACT_ACT_ENVIRONMENT', true)

/** What each drawing showed. */
const drawn: string[] = []

/**
 * Each place has one item named after it, so an item left over from another place would show in
 * the text.
 */
function List({ place }: { place: string }) {
  const { items, isLoading } = usePagedLoader({ place }, async () => ({ items: [{ id: `home in ${place}` }] }))
  // A layout effect runs at each commit, so even a drawing that is replaced at once is noted.
  useLayoutEffect(() => {
    drawn.push(`${place}: ${isLoading ? 'loading' : ''}${items.map(({ id }) => id)}`)
  })
  return null
}

test('never shows the old items under new criteria, not even for a moment', async () => {
  const root = createRoot(document.createElement('div'))
  const show = (place: string) => act(async () => root.render(createElement(List, { place })))
  await show('Central')
  await show('Sai Kung')
  // The set drops repeated drawings and keeps the order of first appearance; old items under 'Sai
  // Kung' would add an entry.
  expect([...new Set(drawn)]).toEqual([
    'Central: loading',
    'Central: home in Central',
    'Sai Kung: loading',
    'Sai Kung: home in Sai Kung',
  ])
  act(() => root.unmount())
})
