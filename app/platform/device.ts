/*
 * Reads the app's identity and the phone's hardware once, on import; what the platform reports as
 * null becomes '' or 0.
 */
import * as Application from 'expo-application'
import * as Device from 'expo-device'

export const device = {
  version: Application.nativeApplicationVersion ?? '',
  buildNumber: Application.nativeBuildVersion ?? '',
  bundleId: Application.applicationId ?? '',
  apiLevel: Device.platformApiLevel ?? 0,
  brand: Device.brand ?? '',
  model: Device.modelName ?? '',
  isTablet: Device.deviceType === Device.DeviceType.TABLET,
}
