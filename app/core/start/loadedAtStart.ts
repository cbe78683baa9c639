import { AppInitializers } from './AppInitializers'
import { type KindOfLoad, loadNow } from './loadAhead'

/** For a screen that shows what the start of the app loads: this goes first, and the screen waits for no more than it. */
export async function loadedAtStart(kind: KindOfLoad): Promise<void> {
  await AppInitializers.run_initializers_promise().catch(() => undefined)
  await loadNow(kind)
}
