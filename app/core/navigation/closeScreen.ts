import { StackActions } from '@react-navigation/core'

import type { RouteName, ScreenProps } from './RouteParams'

/**
 * Closes the screen, whatever lies over it by now, and with it others right below. Whoever left it in the meantime
 * stays where he is.
 */
export function closeScreen({ navigation, route }: ScreenProps<RouteName>, count = 1): void {
  const { key, routes } = navigation.getState()
  if (routes.some((each) => each.key === route.key)) navigation.dispatch({ ...StackActions.pop(count), target: key })
}
