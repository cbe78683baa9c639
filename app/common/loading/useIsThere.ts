import { type RefObject, useEffect, useRef } from 'react'

/** For an answer that comes late: whether the component that asked still stands. */
export function useIsThere(): Readonly<RefObject<boolean>> {
  const isThere = useRef(false)
  useEffect(() => {
    isThere.current = true
    return () => {
      isThere.current = false
    }
  }, [])
  return isThere
}
