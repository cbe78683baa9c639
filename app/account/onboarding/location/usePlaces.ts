import { useEffect, useState } from 'react'

import { useLoader } from '../../../common/loading/useLoader'
import { findPlaces, type Place } from './placeLookUp'

const TYPING_PAUSE_MS = 300

const none: Place[] = []

/** Places for the text, once the typing pauses. */
export function usePlaces(text: string): Place[] {
  const [settled, setSettled] = useState(text)
  useEffect(() => {
    const timer = setTimeout(() => setSettled(text), TYPING_PAUSE_MS)
    return () => clearTimeout(timer)
  }, [text])
  const { data = none } = useLoader(settled, () => findPlaces(settled))
  return text ? data : none
}
