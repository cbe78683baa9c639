interface PushRegistration {
  invokeNotificationRegistration(asksForPermission: boolean): void
  registerWithOneSignalAndUpdateTags(): void
}

/** What a session's start and end set off elsewhere. Handed over when the app starts: all of it needs sessions itself. */
export const sessionHooks = {
  setLoggedIn: null as ((loggedIn: boolean) => void) | null,
  pushRegistration: null as PushRegistration | null,
  /** Ends a session that the service no longer takes. */
  sign_out: null as (() => void) | null,
}
