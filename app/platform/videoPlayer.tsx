/*
 * Shows a video's player page in an iframe, inside a small page that the web view holds. Play and
 * pause take two steps: the effect injects a script into the outer page, and that script posts the
 * command to the iframe.
 */
import { useEffect, useRef, useState } from 'react'
import { WebView } from 'react-native-webview'

import { playerAddress, playerCommand, type VideoPlayerProps } from './videoPlayerPage'

/**
 * `&` must be escaped before the quotes, or the `&` of a fresh `&quot;` would be escaped again.
 */
const pageAround = (url: string) => `<!doctype html>
<meta name="viewport" content="width=device-width">
<style>html, body, iframe { width: 100%; height: 100%; margin: 0; border: 0; display: block; background: #000 }</style>
<iframe src="${playerAddress(url).replaceAll('&', '&amp;').replaceAll('"', '&quot;')}" allow="autoplay; fullscreen" allowfullscreen></iframe>`

export function VideoPlayer({ url, isPlaying, origin, title, style }: VideoPlayerProps) {
  const view = useRef<WebView>(null)
  const [isLoaded, setIsLoaded] = useState(false)
  useEffect(() => {
    // The iframe exists only once the page has loaded; the change of `isLoaded` then runs the
    // effect again and sends the current state.
    if (!isLoaded) return
    // The command is JSON text already; the second `stringify` makes it a quoted string that can
    // stand in the script.
    const command = JSON.stringify(playerCommand(isPlaying))
    view.current?.injectJavaScript(`document.querySelector('iframe').contentWindow.postMessage(${command}, '*'); true`)
  }, [isPlaying, isLoaded])
  return (
    <WebView
      ref={view}
      source={{ html: pageAround(url), baseUrl: origin }}
      accessibilityLabel={title}
      onLoad={() => setIsLoaded(true)}
      mediaPlaybackRequiresUserAction={false}
      allowsFullscreenVideo
      setSupportMultipleWindows={false}
      allowFileAccess={false}
      // Some phones end the app when the screen around an opaque player slides away.
      style={[style, { opacity: 0.99 }]}
    />
  )
}
