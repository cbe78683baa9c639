/*
 * Turns a room's stored sizes into one text in the wanted unit.
 */
import { t } from '../../core/i18n'
import type { AreaSizeUnit, Listing, ServicedKind } from '../../core/records'
import { AreaUnits } from '../format/AreaUnits'

/** Offices are measured with their share of the common parts. */
export function roomAreaText(
  { gross_area_size, net_area_size }: Pick<Listing, 'gross_area_size' | 'net_area_size'>,
  unit: AreaSizeUnit,
  kind?: ServicedKind,
): string {
  const isOffice = kind === 'so' || kind === 'cws'
  // Sizes may be strings: "0.0" becomes 0 and falls through to the net area.
  const size = (isOffice && Number(gross_area_size)) || Number(net_area_size)
  // Catches 0 and NaN alike, so "n/a" or a missing size gives N/A.
  return size ? `${AreaUnits.changeUnitAccordingToPreference(size, unit)} ${t(`commons.${unit}`)}` : 'N/A'
}
