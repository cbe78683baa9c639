/*
 * Gives the browser the same fields; only the version is read, from package.json.
 */
import { version } from '../../package.json'

export const device = {
  version,
  buildNumber: '0',
  bundleId: 'browser',
  apiLevel: 0,
  brand: 'Browser',
  model: 'Browser',
  isTablet: false,
}
