/*
 * Opens the store page by bundle id and ignores a failure.
 */
import { device } from '../../platform/device'
import { openURL } from '../../platform/links'

export function openStorePage(): void {
  openURL(`market://details?id=${device.bundleId}`).catch(() => {})
}
