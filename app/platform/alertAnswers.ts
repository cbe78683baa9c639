interface Answer {
  /** The phone doesn't tell where its own alerts are pressed. */
  x?: number
  y?: number
  heardAt: number
}

let last: Answer | undefined

/** The last press on a button of an alert, which is none of the app's own. */
export const lastAlertAnswer = (): Answer | undefined => last

export function noteAlertAnswer(place?: { x: number; y: number }): void {
  last = { ...place, heardAt: Date.now() }
}
