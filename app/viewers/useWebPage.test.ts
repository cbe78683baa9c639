// @vitest-environment happy-dom
import { act, createElement } from 'react'
import { createRoot } from 'react-dom/client'
import { expect, it, vi } from 'vitest'

import { useWebPage } from './useWebPage'

// React's act warns unless this flag is set.
vi.stubGlobal('IS_REACT_ACT_ENVIRONMENT', true)

it('goes back from a link that failed to the page before, and from the first page out', () => {
  const [close, goBack] = [vi.fn(), vi.fn()]
  let web!: ReturnType<typeof useWebPage>
  function Viewer() {
    // Each render replaces `web`, so read it anew after each act: an older one holds older state.
    web = useWebPage('https://example.com/', close)
    return null
  }
  act(() => createRoot(document.createElement('div')).render(createElement(Viewer)))
  // No web view is mounted here, so the test fills the ref itself; without a handle goBack would
  // reach nothing.
  web.view.ref.current = { goBack, reload: vi.fn(), postJson: vi.fn() }
  const arrive = (url: string, canGoBack: boolean) => act(() => web.view.onPageChange({ url, title: '', canGoBack }))

  arrive('https://example.com/', false)
  arrive('https://example.com/gone', true)
  act(() => web.view.onError())
  expect(web.isFailed).toBe(true)
  act(() => web.goBack())
  expect([web.isFailed, goBack.mock.calls.length, close.mock.calls.length]).toEqual([false, 1, 0])
  // Stands for the web view's report after going back; without it canGoBack would still be true.
  arrive('https://example.com/', false)
  act(() => web.goBack())
  expect(close).toHaveBeenCalledOnce()
})
