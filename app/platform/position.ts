import * as Location from 'expo-location'

export type Coordinates = { latitude: number; longitude: number }

/** 'denied' may still be asked; 'blocked' may not; 'unavailable': the phone's location services are off. */
export type PositionPermission = 'granted' | 'limited' | 'denied' | 'blocked' | 'unavailable'

function stateOf({ granted, canAskAgain, android }: Location.LocationPermissionResponse): PositionPermission {
  if (granted) return android?.accuracy === 'coarse' ? 'limited' : 'granted'
  return canAskAgain ? 'denied' : 'blocked'
}

/** Asks the user nothing. */
export async function checkPositionPermission(): Promise<PositionPermission> {
  if (!(await Location.hasServicesEnabledAsync())) return 'unavailable'
  return stateOf(await Location.getForegroundPermissionsAsync())
}

export const requestPositionPermission = async (): Promise<PositionPermission> =>
  stateOf(await Location.requestForegroundPermissionsAsync())

/** The position once, and again whenever the user moves. The result ends the watch. */
export function watchPosition(
  onPosition: (position: Coordinates) => void,
  onError: (error: unknown) => void,
): () => void {
  let isEnded = false
  let subscription: Location.LocationSubscription | undefined
  Location.watchPositionAsync(
    { accuracy: Location.Accuracy.Balanced },
    ({ coords }) => {
      if (!isEnded) onPosition({ latitude: coords.latitude, longitude: coords.longitude })
    },
    (reason) => {
      if (!isEnded) onError(new Error(reason))
    },
  ).then(
    (started) => {
      if (isEnded) started.remove()
      else subscription = started
    },
    (error) => {
      if (!isEnded) onError(error)
    },
  )
  return () => {
    isEnded = true
    subscription?.remove()
  }
}
