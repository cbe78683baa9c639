import { type TabName, tabRoutes } from './tabRoutes'

export interface NavigatorState {
  key?: string
  type?: string
  index?: number
  routeNames?: readonly string[]
  routes: readonly { name: string; params?: object; state?: NavigatorState }[]
}

/** A navigator that has a route: where to send the action, and the screens to go through from there. */
interface FoundNavigator {
  mounted: NavigatorState
  through: string[]
}

type Navigator = FoundNavigator & { routeNames: readonly string[]; isStack: boolean }

const tabNames = Object.keys(tabRoutes) as TabName[]
const isTab = (name: string): name is TabName => name in tabRoutes

const focusedRoute = ({ routes, index }: NavigatorState) => routes[index ?? routes.length - 1]

const stackOfTab = (mounted: NavigatorState, tab: TabName, through: string[]): Navigator => ({
  mounted,
  through,
  routeNames: tabRoutes[tab],
  isStack: true,
})

/** The navigators that a screen will bring, where it was put in front but has not been drawn yet. */
function navigatorsToCome(mounted: NavigatorState, name: string | undefined): Navigator[] {
  if (name === 'MainTabs') {
    const tabs = { mounted, through: [name], routeNames: tabNames, isStack: false }
    return [tabs, stackOfTab(mounted, 'Home', [name, 'Home'])]
  }
  return name && isTab(name) ? [stackOfTab(mounted, name, [name])] : []
}

/** From the root to the innermost. */
function focusedNavigators(mounted: NavigatorState): Navigator[] {
  const route = focusedRoute(mounted)
  return [
    { mounted, through: [], routeNames: mounted.routeNames ?? [], isStack: mounted.type === 'stack' },
    ...(route?.state ? focusedNavigators(route.state) : navigatorsToCome(mounted, route?.name)),
  ]
}

/** The innermost focused navigator that has the route, else the tab that owns it. */
export function findNavigator(root: NavigatorState, name: string, onlyStacks = false): FoundNavigator | undefined {
  const focused = focusedNavigators(root).findLast(
    ({ routeNames, isStack }) => routeNames.includes(name) && (isStack || !onlyStacks),
  )
  if (focused) return focused
  if (isTab(name)) return { mounted: root, through: ['MainTabs'] }
  const owner = tabNames.find((tab) => (tabRoutes[tab] as readonly string[]).includes(name))
  return owner && { mounted: root, through: ['MainTabs', owner] }
}

/** The stack in front, when it holds more than its first screen. */
export function findStackToEmpty(root: NavigatorState): NavigatorState | undefined {
  const inner = focusedRoute(root)?.state
  if (inner) return findStackToEmpty(inner)
  return root.type === 'stack' && root.routes.length > 1 ? root : undefined
}
