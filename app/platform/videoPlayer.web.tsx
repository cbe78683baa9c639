/*
 * Puts the player's page straight into an iframe and posts play or pause to it when `isPlaying`
 * changes. `origin` stays unused, as no page is built around the frame.
 */
import { useEffect, useRef } from 'react'
import { View } from 'react-native'

import { playerAddress, playerCommand, type VideoPlayerProps } from './videoPlayerPage'

export function VideoPlayer({ url, isPlaying, title, style }: VideoPlayerProps) {
  const frame = useRef<HTMLIFrameElement>(null)
  useEffect(() => {
    // With '*' the command arrives whatever origin the player's page has.
    frame.current?.contentWindow?.postMessage(playerCommand(isPlaying), '*')
  }, [isPlaying])
  return (
    <View style={style}>
      <iframe
        ref={frame}
        title={title}
        src={playerAddress(url)}
        allow="autoplay; fullscreen"
        sandbox="allow-scripts allow-same-origin allow-presentation"
        style={{ border: 0, width: '100%', height: '100%' }}
      />
    </View>
  )
}
