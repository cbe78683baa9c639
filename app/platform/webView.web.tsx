/*
 * Shows a web page or the app's own HTML in an iframe, with the handle and props of the phone's
 * view. Messages leave by `postMessage` and come in through one window listener, which drops those
 * from other senders. `onError`, `onPageChange` and `onOtherLink` are not called here.
 */
import { useEffect, useEffectEvent, useImperativeHandle, useRef, useState } from 'react'
import { ActivityIndicator, StyleSheet, View } from 'react-native'

import type { WebViewHandle, WebViewPage, WebViewProps, WebViewSource } from './webView'

export type { WebViewHandle, WebViewPage, WebViewProps, WebViewSource }

const WEB = /^https?:/i

/**
 * A sandboxed frame. An own page runs without an origin, so it can reach neither this page nor its
 * storage. Title, history and failures of a foreign page can't be read here.
 */
export function WebView({ source, ref, onMessage, onLoad, style, title }: WebViewProps) {
  const frame = useRef<HTMLIFrameElement>(null)
  // The iframe's key: raising it makes React mount a new frame, which loads the source again.
  const [visit, setVisit] = useState(0)
  const [isLoaded, setIsLoaded] = useState(false)
  const isOwnPage = 'html' in source

  useImperativeHandle(ref, () => ({
    postJson: (message) => frame.current?.contentWindow?.postMessage(message, '*'),
    goBack: () => {},
    reload: () => setVisit(visit + 1),
  }))

  // As an effect event it sees the latest props, so the listener below is added once per mount.
  const receive = useEffectEvent(({ source: sender, data }: MessageEvent) => {
    if (sender !== frame.current?.contentWindow || typeof data !== 'string') return
    // Keys pressed inside a frame don't reach the page around it. An own page therefore posts
    // 'Escape', which is repeated here as a key press and not passed to `onMessage`.
    if (isOwnPage && data === 'Escape') window.dispatchEvent(new KeyboardEvent('keydown', { key: data }))
    else onMessage?.(data)
  })
  useEffect(() => {
    const handle = (event: MessageEvent) => receive(event)
    window.addEventListener('message', handle)
    return () => window.removeEventListener('message', handle)
  }, [])

  // An address such as `mailto:someone` fails the test and leaves the frame blank.
  const content = isOwnPage ? { srcDoc: source.html } : { src: WEB.test(source.uri) ? source.uri : 'about:blank' }
  return (
    <View style={[styles.fill, style]}>
      <iframe
        key={visit}
        ref={frame}
        title={title ?? 'Web page'}
        {...content}
        sandbox={isOwnPage ? 'allow-scripts' : 'allow-scripts allow-same-origin allow-forms allow-popups'}
        referrerPolicy="no-referrer"
        style={{ border: 0, width: '100%', height: '100%' }}
        onLoad={() => {
          setIsLoaded(true)
          onLoad?.()
        }}
      />
      {isLoaded ? null : (
        <View style={styles.loading}>
          <ActivityIndicator />
        </View>
      )}
    </View>
  )
}

const styles = StyleSheet.create({
  fill: { flex: 1 },
  loading: { position: 'absolute', inset: 0, alignItems: 'center', justifyContent: 'center', pointerEvents: 'none' },
})
