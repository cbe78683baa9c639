import { AppInitializers } from '../start/AppInitializers'
import { register_device } from './register_device'
import { sessionHooks } from './sessionHooks'

/** Loads the stores and registers for push messages as whoever the user is now. */
export function startOver(): void {
  // The registry tries again by itself.
  AppInitializers.run_initializers_promise().catch(() => undefined)
  sessionHooks.pushRegistration?.invokeNotificationRegistration(true)
  register_device()
  sessionHooks.pushRegistration?.registerWithOneSignalAndUpdateTags()
}
