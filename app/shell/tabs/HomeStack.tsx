/*
 * Builds the home tab from the names in tabRoutes.Home, with screenOf finding the screen for each,
 * so a name added there needs no change here. When the stack is taken down, the hidden regions go
 * back to their initial state.
 */
import { createNativeStackNavigator } from '@react-navigation/native-stack'
import { useEffect } from 'react'

import { useHiddenRegionsContext } from '../../core/stores/HiddenRegionsContext'
import { tabRoutes } from '../../core/navigation/tabRoutes'
import { screenOf } from '../routes'
import { screenLayout } from '../screenLayout'

const Stack = createNativeStackNavigator()

export function HomeStack() {
  // What the user folded away lasts as long as this stack.
  useEffect(() => () => useHiddenRegionsContext.setState(useHiddenRegionsContext.getInitialState()), [])

  // No initial route is given, so the first name in the list is the screen that the stack starts
  // on.
  return (
    <Stack.Navigator screenLayout={screenLayout} screenOptions={{ headerShown: false, title: '' }}>
      {tabRoutes.Home.map((name) => (
        <Stack.Screen
          key={name}
          name={name}
          getComponent={screenOf(name)}
          options={name === 'SearchView' ? { animation: 'fade' } : undefined}
        />
      ))}
    </Stack.Navigator>
  )
}
