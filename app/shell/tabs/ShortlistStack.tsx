/*
 * Builds a native stack with one screen for each name in tabRoutes.ShortlistStack, its component
 * supplied through getComponent. All share one layout and hide the header; only 'Photos' sets an
 * animation, a fade.
 */
import { createNativeStackNavigator } from '@react-navigation/native-stack'

import { tabRoutes } from '../../core/navigation/tabRoutes'
import { screenOf } from '../routes'
import { screenLayout } from '../screenLayout'

const Stack = createNativeStackNavigator()

export const ShortlistStack = () => (
  <Stack.Navigator screenLayout={screenLayout} screenOptions={{ headerShown: false, title: '' }}>
    {tabRoutes.ShortlistStack.map((name) => (
      <Stack.Screen
        key={name}
        name={name}
        getComponent={screenOf(name)}
        options={name === 'Photos' ? { animation: 'fade' } : undefined}
      />
    ))}
  </Stack.Navigator>
)
