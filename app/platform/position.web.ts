/*
 * Answers for the phone's position functions with the browser's Geolocation. Each asks `places`
 * for it first: where there is none, the permission functions answer 'unavailable' and
 * `watchPosition` reports an error.
 */
import type { Coordinates, PositionPermission } from './position'

export type { Coordinates, PositionPermission }

const places = (): Geolocation | undefined => (typeof navigator === 'undefined' ? undefined : navigator.geolocation)

export async function checkPositionPermission(): Promise<PositionPermission> {
  if (!places()) return 'unavailable'
  const { state } = await navigator.permissions.query({ name: 'geolocation' })
  // The words shift: a browser that says 'denied' won't ask again, which is 'blocked' here, while
  // 'prompt' may still be asked, which is 'denied'.
  return ({ granted: 'granted', denied: 'blocked', prompt: 'denied' } as const)[state]
}

/** A browser asks only when the position itself is wanted. */
export const requestPositionPermission = (): Promise<PositionPermission> =>
  new Promise((resolve) => {
    // Only a refusal gives 'blocked'. Other errors, such as a timeout, still give 'granted', since
    // the question is the permission, not the position.
    const source = places()
    if (!source) resolve('unavailable')
    else
      source.getCurrentPosition(
        () => resolve('granted'),
        (error) => resolve(error.code === error.PERMISSION_DENIED ? 'blocked' : 'granted'),
      )
  })

export function watchPosition(
  onPosition: (position: Coordinates) => void,
  onError: (error: unknown) => void,
): () => void {
  const source = places()
  if (!source) {
    // Called before this function returns, so `onError` can't rely on having the function that
    // ends the watch.
    onError(new Error('No position here'))
    return () => {}
  }
  const watch = source.watchPosition(
    ({ coords }) => onPosition({ latitude: coords.latitude, longitude: coords.longitude }),
    onError,
  )
  return () => source.clearWatch(watch)
}
