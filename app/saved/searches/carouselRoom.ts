import { PixelRatio } from 'react-native'

import { keyValueStore } from '../../platform/keyValueStore'

const KEY = 'SAVED_SEARCH_CAROUSEL_HEIGHT'

/** Of several searches; the three lines of a card grow with the text. */
const usualHeight = () => 183 + 67 * Math.max(0, PixelRatio.getFontScale() - 1)

/** Set once the user has been shown saved searches of his own on the home screen. */
export const SAVED_SEARCHES_SEEN = 'HIDE_LAUNCH_PAD_SAVE_SEARCH_TUTORIAL'

// Older versions of the app measured nothing.
const get = () => keyValueStore.getNumber(KEY) ?? (keyValueStore.getBoolean(SAVED_SEARCHES_SEEN) ? usualHeight() : 0)
const set = (height: number) => {
  if (height !== keyValueStore.getNumber(KEY)) keyValueStore.set(KEY, height)
}

/** The room that home keeps for the saved searches until they are loaded: as high as they were last. */
export const carouselRoom = {
  isKept: (): boolean => Boolean(get()),
  height: (): number => get() || usualHeight(),
  /** A home screen that is hidden measures nothing. */
  measured: (height: number): void => {
    if (height > 0) set(height)
  },
  keepFor: (searches: readonly unknown[]): void => set(searches.length ? carouselRoom.height() : 0),
}
