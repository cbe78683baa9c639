import { create } from 'zustand'

import { AppInitializers } from '../../core/start/AppInitializers'
import { loadAhead } from '../../core/start/loadAhead'

/** Whether the tabs that keep their badges right unvisited may be built: what the home screen shows comes first. */
export const useUnvisitedTabs = create(() => ({ mayBuild: false }))

/** Registered after the stores that the home screen shows. */
export const buildUnvisitedTabsAtStart = () =>
  AppInitializers.add_post_initializer(() =>
    loadAhead('others', async () => useUnvisitedTabs.setState({ mayBuild: true })),
  )
