import { AppInitializers } from '../../core/start/AppInitializers'
import { openPage } from './openPage'

/** Opens a screen once the data that every section needs has loaded. */
export const openWhenReady = (open: () => void): void =>
  void openPage(async () => {
    await AppInitializers.run_initializers_promise()
    return open
  })
