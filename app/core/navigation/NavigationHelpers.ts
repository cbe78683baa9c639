import { CommonActions, StackActions } from '@react-navigation/core'

import { findNavigator, findStackToEmpty } from './findNavigator'
import { navigationRef } from './navigationRef'
import type { PlainRoute, RouteName, RouteParams } from './RouteParams'
import { tabRoutes } from './tabRoutes'

type Params = object

type ParamsOf<Name extends RouteName> = [Name] extends [PlainRoute]
  ? [params?: RouteParams[Name]]
  : [params: RouteParams[Name]]

let isInitialized = false
const waitingCalls: (() => void)[] = []

const rootState = () => navigationRef.getRootState()!

const whenInitialized = (call: () => void) => {
  if (isInitialized) call()
  else waitingCalls.push(call)
}

/** Lays a screen inside a tab over the tab's first one, so that there is a way back. */
const insideTab = (screen: string, params: Params | undefined, pop: boolean) => ({
  screen,
  params,
  pop,
  initial: false,
})

function open(name: string, params: Params | undefined, isPush: boolean) {
  const opensTab = name in tabRoutes
  if (opensTab && params && 'screen' in params) params = { pop: true, initial: false, ...params }
  const adds = isPush && !opensTab

  const found = findNavigator(rootState(), name, adds)
  const [first = name, ...rest] = [...(found?.through ?? []), name]
  for (const screen of rest.reverse()) params = insideTab(screen, params, !adds)
  const action =
    adds && first === name ? StackActions.push(name, params) : CommonActions.navigate(first, params, { pop: true })
  navigationRef.dispatch({ ...action, target: found?.mounted.key })
}

function goBack() {
  if (!navigationRef.canGoBack()) return false
  navigationRef.goBack()
  return true
}

/** Moves through the screens by route name, from anywhere. Calls made before the navigator is there wait for it. */
export const NavigationHelpers = {
  /** Returns to the route when its stack already holds it. "back" goes back one screen. */
  navigate<Name extends RouteName | 'back'>(name: Name, ...[params]: ParamsOf<Exclude<Name, 'back'>>) {
    whenInitialized(() => {
      if (name === 'back') goBack()
      else open(name, params, false)
    })
  },

  /** Adds a screen, also when one of the same route is there. */
  push<Name extends RouteName>(name: Name, ...[params]: ParamsOf<Name>) {
    whenInitialized(() => open(name, params, true))
  },

  pop(count: unknown = 1) {
    const screens = typeof count === 'number' && !Number.isNaN(count) ? count : 1
    whenInitialized(() => {
      for (let gone = 0; gone < screens && goBack();) gone += 1
    })
  },

  popTo<Name extends RouteName>(name: Name, ...[params]: ParamsOf<Name>) {
    whenInitialized(() => navigationRef.dispatch(StackActions.popTo(name, params ?? {})))
  },

  popToTop() {
    const stack = isInitialized && findStackToEmpty(rootState())
    if (stack) navigationRef.dispatch({ ...StackActions.popToTop(), target: stack.key })
  },

  /** Closes everything over the tabs and starts them again at the home screen. */
  popToHome() {
    whenInitialized(() => {
      const home = rootState().routes[0]!
      navigationRef.resetRoot({ index: 0, routes: [{ name: home.name, params: withoutInnerScreen(home.params) }] })
    })
  },

  /** Resolves once the navigator is there and the calls that waited for it have been made. */
  whenReady: () => new Promise<void>((resolve) => whenInitialized(resolve)),

  setNavigationObjectInitialized() {
    isInitialized = true
    for (const call of waitingCalls.splice(0)) call()
  },
}

/** What was last opened inside the tabs would otherwise open again with them. */
function withoutInnerScreen(params: Params | undefined): Params | undefined {
  if (!params || !('screen' in params)) return params
  const { screen: _screen, params: _params, ...own } = params as Record<string, unknown>
  return own
}
