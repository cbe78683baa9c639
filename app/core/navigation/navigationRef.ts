import { createNavigationContainerRef } from '@react-navigation/core'

import type { RouteName, RouteParams } from './RouteParams'

export const navigationRef = createNavigationContainerRef<RouteParams>()

/** They come over the user's screen unasked. */
const interruptions: readonly string[] = ['SessionOverlayBanner', 'Rate', 'MandatoryUpgrade'] satisfies RouteName[]

interface State {
  index?: number
  routes: readonly { key?: string; name: string; state?: State }[]
}

/** The key of the screen that the user has gone to; nothing before there is one. */
export function currentScreen(): string | undefined {
  if (!navigationRef.isReady()) return undefined
  let state: State | undefined = navigationRef.getRootState()
  let route
  while (state) {
    const upToFront = state.routes.slice(0, (state.index ?? state.routes.length - 1) + 1)
    route = upToFront.findLast(({ name }) => !interruptions.includes(name))
    state = route?.state
  }
  return route?.key
}

/** The tab in front, or the one below the pages that cover the tabs. */
export function currentTab(): string | undefined {
  const tabs = navigationRef.isReady()
    ? navigationRef.getRootState()?.routes.find(({ name }) => name === 'MainTabs')?.state
    : undefined
  return tabs?.routes[tabs.index ?? 0]?.name
}
