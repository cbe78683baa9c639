import { createContext } from 'react'

/** What the present row of a long list shows: its controls are drawn again for other items. */
export const RowContext = createContext<string | undefined>(undefined)
