let lastRequest = 0
/** The one that made the session what it is. */
let decidingRequest = 0

export interface SessionRequest {
  /** Whether somebody has signed in or out who asked for it later, and so meant that. */
  isOvertaken: () => boolean
  decide: () => void
}

/** Gives a sign-in or sign-out its place among all of them, as it is asked for. */
export function sessionRequest(): SessionRequest {
  const request = ++lastRequest
  return {
    isOvertaken: () => request < decidingRequest,
    decide: () => {
      decidingRequest = request
    },
  }
}
