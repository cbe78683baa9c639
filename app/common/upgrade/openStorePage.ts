/*
 * Opens the app's store page, addressed by its bundle id.
 */
import { device } from '../../platform/device'
import { openLink } from '../links/openLink'

export function openStorePage(): void {
  void openLink(`market://details?id=${device.bundleId}`)
}
