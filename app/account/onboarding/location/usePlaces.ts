/*
 * Keeps a list of suggestions in step with a text field, without a request for each keystroke.
 */
import { useEffect, useState } from 'react'

import { useLoader } from '../../../common/loading/useLoader'
import { findPlaces, type Place } from './placeLookUp'

const TYPING_PAUSE_MS = 300

/**
 * One shared array, so that an empty result is the same object on every render.
 */
const none: Place[] = []

/** Places for the text, once the typing pauses. */
export function usePlaces(text: string) {
  const [settled, setSettled] = useState(text)
  useEffect(() => {
    const timer = setTimeout(() => setSettled(text), TYPING_PAUSE_MS)
    return () => clearTimeout(timer)
  }, [text])
  const { data = none, isLoading, hasFailed, retry } = useLoader(settled, () => findPlaces(settled))
  // Blank text hides the earlier places at once, before the pause is over.
  const isAsked = Boolean(text.trim())
  return {
    places: isAsked ? data : none,
    isLoading: isAsked && (isLoading || settled !== text),
    hasFailed: isAsked && hasFailed,
    retry,
  }
}
