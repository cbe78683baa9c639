import { createContext } from 'react'

/** False for a page that another tab of the same screen hides, though it still stands. */
export const PageShownContext = createContext(true)
