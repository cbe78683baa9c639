import { t } from '../../core/i18n'
import type { AreaSizeUnit } from '../../core/records'
import { AreaUnits } from '../format/AreaUnits'

export function roomAreaText(size: number | string | null | undefined, unit: AreaSizeUnit): string {
  const area = Number(size) ? AreaUnits.changeUnitAccordingToPreference(size, unit) : null
  return area === null ? 'N/A' : `${area} ${t(`commons.${unit}`)}`
}
