/*
 * Parses a posted text and lets its eventType pick which members are checked before the report is
 * passed on; broken JSON, an unknown type and a failed check end in null.
 */
import type { MapState, Report } from '../../../map_web_view/src/messages'
import { isPlace } from './isPlace'

const isMapState = (state: Partial<MapState> | undefined): boolean =>
  Number.isFinite(state?.lastZoom) && isPlace(state?.coordinates)

/** What the map page posted; nothing when it isn't what the page would say. */
export function readMapReport(text: string): Report | null {
  let report
  try {
    report = JSON.parse(text)
  } catch {
    return null
  }
  // JSON.parse also accepts the text null, hence the optional access; such a report falls to the
  // default case.
  switch (report?.eventType) {
    case 'mapInitialized':
    case 'updateDisplayedListingsCount':
    case 'logWebViewError':
      return report
    case 'showListOfListings':
      // An empty list passes, while a single id such as 1.5 rejects the whole report.
      return isMapState(report.mapState) &&
        Array.isArray(report.listingIds) &&
        report.listingIds.every(Number.isSafeInteger)
        ? report
        : null
    case 'showStreetView':
      return isMapState(report.mapState) ? report : null
    case 'pinPressed':
      return Number.isSafeInteger(report.index) ? report : null
    case 'spotHeld':
      return isPlace(report.coordinates) ? report : null
    default:
      return null
  }
}
