import { createContext } from 'react'

import type { Place } from './followedPlaces'

/** The sheet of the page that a follow button stands on. */
interface FollowSelection {
  open: (place: Place) => void
  close: () => void
}

export const FollowSelectionContext = createContext<FollowSelection>({ open: () => {}, close: () => {} })
