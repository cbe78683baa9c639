import { useRef, useState } from 'react'

import type { WebViewHandle, WebViewPage } from '../platform/webView'

/** What a web view shows of the page at an address and of those that its links lead to, and the way back through them. */
export function useWebPage(address: string | null, close: () => void) {
  const view = useRef<WebViewHandle>(null)
  const [page, setPage] = useState<WebViewPage>({ url: '', title: '', canGoBack: false })
  const [failedAddress, setFailedAddress] = useState<string | null>(null)

  return {
    page,
    /** Another page may be opened in the viewer of a failed one. */
    isFailed: address !== null && address === failedAddress,
    goBack() {
      if (!page.canGoBack) return close()
      setFailedAddress(null)
      view.current?.goBack()
    },
    retry() {
      setFailedAddress(null)
      view.current?.reload()
    },
    view: { ref: view, onPageChange: setPage, onError: () => setFailedAddress(address) },
  }
}
