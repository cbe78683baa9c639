import { useState } from 'react'

/** Whether the user has ever been here: a tab that works unseen from the start draws nothing before. */
export function useVisited(isFocused: boolean): boolean {
  const [isVisited, setIsVisited] = useState(isFocused)
  if (isFocused && !isVisited) setIsVisited(true)
  return isVisited
}
