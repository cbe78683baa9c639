import { useState } from 'react'

import { useLatestRequest } from './useLatestRequest'

/** Opens the page of the latest place that was tapped, unless the user has left the screen by then. */
export function useOpenPlace() {
  const latest = useLatestRequest()
  const [isOpening, setIsOpening] = useState(false)
  const openPlace = <Place>(lookUp: Promise<Place>, open: (place: Place) => void): Promise<void> => {
    setIsOpening(true)
    return latest(lookUp)
      .then(open)
      .finally(() => setIsOpening(false))
  }
  return { isOpening, openPlace }
}

export type OpenPlace = ReturnType<typeof useOpenPlace>['openPlace']
