import { createAudioPlayer } from 'expo-audio'

/** Plays a sound once from its beginning; the result ends it early. */
export function playSound(address: string, onEnd: () => void): () => void {
  const player = createAudioPlayer(address)
  let isEnded = false
  const end = () => {
    if (isEnded) return
    isEnded = true
    player.pause()
    player.remove()
    onEnd()
  }
  player.addListener('playbackStatusUpdate', ({ didJustFinish }) => {
    if (didJustFinish) end()
  })
  player.play()
  return end
}
