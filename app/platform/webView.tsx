import { type Ref, useImperativeHandle, useRef, useState } from 'react'
import type { StyleProp, ViewStyle } from 'react-native'
import { WebView as PhoneWebView } from 'react-native-webview'

/** A web page by address, or a page of our own as text. */
export type WebViewSource = { uri: string; headers?: Record<string, string> } | { html: string; baseUrl?: string }

export type WebViewHandle = {
  /** Calls the page's `toWebView` with the message. */
  postJson: (message: object) => void
  goBack: () => void
  reload: () => void
}

export type WebViewPage = { url: string; title: string; canGoBack: boolean }

export type WebViewProps = {
  source: WebViewSource
  ref?: Ref<WebViewHandle>
  /** The text that the page posted. */
  onMessage?: (text: string) => void
  onLoad?: () => void
  onError?: () => void
  /** After every navigation; a browser can't tell for foreign pages. */
  onPageChange?: (page: WebViewPage) => void
  /** A link that the view itself doesn't follow: any of an own page, else one of another scheme than http and https. */
  onOtherLink?: (url: string) => void
  /** Drags move what the page shows, never the screen around it. */
  keepsDrags?: boolean
  style?: StyleProp<ViewStyle>
  title?: string
}

const WEB = /^https?:/i

export function WebView({
  source,
  ref,
  onMessage,
  onLoad,
  onError,
  onPageChange,
  onOtherLink,
  keepsDrags,
  style,
  title,
}: WebViewProps) {
  const view = useRef<PhoneWebView>(null)
  // A view whose page process has ended is dead; a new one takes its place.
  const [life, setLife] = useState(0)
  const isOwnPage = 'html' in source
  useImperativeHandle(ref, () => ({
    postJson: (message) => {
      const text = JSON.stringify(JSON.stringify(message))
      view.current?.injectJavaScript(`window.toWebView && window.toWebView(JSON.parse(${text})); true`)
    },
    goBack: () => view.current?.goBack(),
    reload: () => view.current?.reload(),
  }))

  const mayLoad = (url: string): boolean => {
    if (url.startsWith('about:')) return true
    // An own page is never navigated away: its links open outside it.
    if (isOwnPage ? url === source.baseUrl : WEB.test(url)) return true
    onOtherLink?.(url)
    return false
  }

  return (
    <PhoneWebView
      key={life}
      ref={view}
      source={source}
      style={style}
      accessibilityLabel={title}
      originWhitelist={['*']}
      onShouldStartLoadWithRequest={({ url }) => mayLoad(url)}
      onMessage={onMessage && (({ nativeEvent }) => onMessage(nativeEvent.data))}
      onLoad={onLoad}
      onError={(event) => {
        // The library would put an English text over the page.
        event.preventDefault()
        onError?.()
      }}
      onNavigationStateChange={({ url, title: pageTitle, canGoBack }) =>
        onPageChange?.({ url, title: pageTitle, canGoBack })
      }
      onContentProcessDidTerminate={() => view.current?.reload()}
      onRenderProcessGone={() => setLife(life + 1)}
      nestedScrollEnabled={keepsDrags}
      // As browsers do: a secure page may show plain pictures, but runs no plain scripts.
      mixedContentMode="compatibility"
      startInLoadingState
      setSupportMultipleWindows={false}
      allowFileAccess={false}
      allowFileAccessFromFileURLs={false}
      allowUniversalAccessFromFileURLs={false}
    />
  )
}
