/*
 * Builds the root navigator from the tabs and the list of root routes. The tabs come first, which
 * makes them the initial route.
 */
import { createNativeStackNavigator, type NativeStackNavigationOptions } from '@react-navigation/native-stack'

import { AppColors } from '../core/style/AppColors'
import { rootRoutes, screenOf } from './routes'
import { screenLayout } from './screenLayout'
import { MainTabs } from './tabs/MainTabs'

const Stack = createNativeStackNavigator()

/**
 * Keyed by a route's `look`; a route without one gets no options of its own.
 */
const looks: Record<string, NativeStackNavigationOptions> = {
  overlay: {
    presentation: 'transparentModal',
    animation: 'fade',
    contentStyle: { backgroundColor: AppColors.TRANSPARENT },
  },
  fading: { animation: 'fade', gestureEnabled: false },
}

/**
 * `getComponent` is called only when its screen is to be drawn, so a route costs little until
 * then. Initial parameters are merged with those of a navigation, so `isTopLevel` survives when a
 * caller doesn't mention it.
 */
export const RootStack = () => (
  <Stack.Navigator screenLayout={screenLayout} screenOptions={{ headerShown: false, title: '' }}>
    <Stack.Screen
      name="MainTabs"
      component={MainTabs}
      options={{ contentStyle: { backgroundColor: AppColors.BLACK } }}
    />
    {rootRoutes.map(({ name, look, isTopLevel }) => (
      <Stack.Screen
        key={name}
        name={name}
        getComponent={screenOf(name)}
        options={look && looks[look]}
        initialParams={isTopLevel ? { isTopLevel } : undefined}
      />
    ))}
  </Stack.Navigator>
)
