import { useState } from 'react'

/** A note that an icon shows and hides, and a touch anywhere else in `area` hides. */
export function useNotice() {
  const [isShown, setIsShown] = useState(false)
  return {
    isShown,
    toggle: () => setIsShown(!isShown),
    area: {
      // Asked only when nothing below the finger takes the touch, as the icon does.
      onStartShouldSetResponder: () => {
        setIsShown(false)
        return false
      },
    },
  }
}

export type Notice = ReturnType<typeof useNotice>
