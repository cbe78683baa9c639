import { t } from '../../core/i18n'
import { AreaUnits } from './AreaUnits'
import { NumberFormat } from './NumberFormat'
import type { Reading } from './Reading'

/** "1,200 sq. ft.", in the reader's unit. */
export const areaText = (sqft: number | null | undefined, { unit }: Pick<Reading, 'unit'>): string | undefined =>
  sqft
    ? t('commons.area_only_range', {
        area: NumberFormat.number_to_delimited(AreaUnits.changeUnitAccordingToPreference(sqft, unit)),
        unit: t(`commons.${unit}`),
      })
    : undefined
