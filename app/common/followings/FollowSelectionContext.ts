import { createContext } from 'react'

import type { Followable } from './Followable'

/** The sheet of the page that a follow button stands on. */
interface FollowSelection {
  open: (place: Followable) => void
  close: () => void
}

export const FollowSelectionContext = createContext<FollowSelection>({ open: () => {}, close: () => {} })
