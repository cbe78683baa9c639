import type { ComponentProps } from 'react'
import type { GestureResponderEvent } from 'react-native'
import { type Route, TabBarItem } from 'react-native-tab-view'

import { pressOf, usePresses } from '../buttons/presses'

/** The library's own tab, which takes no taps that were meant for what lay there before. */
export function PageTab<Page extends Route>({ onPress, ...props }: ComponentProps<typeof TabBarItem<Page>>) {
  const presses = usePresses()
  return <TabBarItem {...props} onPress={(event?: GestureResponderEvent) => presses.onPress(pressOf(event), onPress)} />
}
