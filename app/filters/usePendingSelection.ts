import { isEqual } from 'es-toolkit'
import { useState } from 'react'

import type { Setter } from '../core/stores/createSharedState'

/** What is chosen in a menu until it is confirmed. It starts from what the record holds whenever the menu opens. */
export function usePendingSelection<Selection>(opened: boolean, held: Selection): [Selection, Setter<Selection>] {
  const [selection, setSelection] = useState(held)
  const [loaded, setLoaded] = useState({ opened, held })
  if (opened !== loaded.opened || !isEqual(held, loaded.held)) {
    setLoaded({ opened, held })
    if (opened) setSelection(held)
  }
  return [selection, setSelection]
}
