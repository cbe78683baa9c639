/*
 * Takes a screen's loader straight from the map, with no separate download.
 */
import { laterScreens } from './laterScreens'
import type { LoadAnyScreen, ScreenName, StartScreenName } from './ScreenLoaders'

export const laterScreen = (name: Exclude<ScreenName, StartScreenName>): LoadAnyScreen => laterScreens[name]
