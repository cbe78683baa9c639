import { createNavigationContainerRef } from '@react-navigation/core'

import type { RouteParams } from './RouteParams'

export const navigationRef = createNavigationContainerRef<RouteParams>()

/** The screen that the user looks at; nothing before there is one. */
export const currentScreen = () => (navigationRef.isReady() ? navigationRef.getCurrentRoute()?.key : undefined)
