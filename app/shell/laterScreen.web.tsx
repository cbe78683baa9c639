import { memoize, once } from 'es-toolkit'
import { lazy, Suspense } from 'react'

import type { LoadAnyScreen, ScreenName, StartScreenName } from './ScreenLoaders'

type LaterScreens = Record<LaterScreenName, LoadAnyScreen>
type LaterScreenName = Exclude<ScreenName, StartScreenName>

let laterScreens: LaterScreens | undefined

const load = async (): Promise<LaterScreens> => (laterScreens ??= (await import('./laterScreens')).laterScreens)

// Once the start has had its time.
if (typeof window !== 'undefined') {
  window.addEventListener('load', () => setTimeout(() => load().catch(() => {}), 400))
}

/** A browser reads a whole script before it shows anything, so these screens come in a file of their own. */
export const laterScreen = memoize((name: LaterScreenName): LoadAnyScreen =>
  // Always the same component, or a screen would start anew whenever its stack draws.
  once(() => {
    if (laterScreens) return laterScreens[name]()
    const Screen = lazy(async () => ({ default: (await load())[name]() }))
    return function LaterScreen(props: object) {
      return (
        <Suspense fallback={null}>
          <Screen {...props} />
        </Suspense>
      )
    }
  }),
)
