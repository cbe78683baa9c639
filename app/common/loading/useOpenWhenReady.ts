import { useState } from 'react'

import { AppInitializers } from '../../core/start/AppInitializers'

/** Opens a screen once the data that every section needs has loaded; after a failure it opens nothing. */
export function useOpenWhenReady() {
  const [isWaiting, setIsWaiting] = useState(false)
  const openWhenReady = (open: () => void) => {
    setIsWaiting(true)
    AppInitializers.run_initializers_promise().then(
      () => {
        setIsWaiting(false)
        open()
      },
      () => setIsWaiting(false),
    )
  }
  return { isWaiting, openWhenReady }
}
