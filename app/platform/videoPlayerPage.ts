import type { StyleProp, ViewStyle } from 'react-native'

export type VideoPlayerProps = {
  /** The player's page with the video's id. */
  url: string
  isPlaying: boolean
  /** Of the page that shows the video; some players refuse to play without one. */
  origin: string
  title: string
  style?: StyleProp<ViewStyle>
}

/** Asks the player to take the commands below. */
export const playerAddress = (url: string) => `${url}?enablejsapi=1&playsinline=1&autoplay=1&rel=0`
export const playerCommand = (isPlaying: boolean) =>
  JSON.stringify({ event: 'command', func: isPlaying ? 'playVideo' : 'pauseVideo', args: [] })
