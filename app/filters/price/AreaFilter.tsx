/*
 * Adapts the range filter to areas: bounds are shown in the unit the user has chosen, and what is
 * typed or dragged is converted back to square feet for the record.
 */
import { AreaUnits } from '../../common/format/AreaUnits'
import { useCityContext } from '../../core/stores/CityContext'
import { useLocalizationContext } from '../../core/stores/LocalizationContext'
import { areaBounds, type AreaRange, withAreaBounds } from './areaBounds'
import { RangeFilter, type RangeMenuProps } from './RangeFilter'
import { rangeOptions } from './rangeRules'

export function AreaFilter<Filter extends AreaRange>({ selectedFilter, city, ...menu }: RangeMenuProps<Filter>) {
  const { t } = useLocalizationContext()
  const unit = useCityContext((state) => state.currentAreaSizeUnit)
  // Serves the bounds and the city's options alike, so that the fields and the slider's stops are
  // in the same unit.
  const toShown = (area: number) => AreaUnits.changeUnitAccordingToPreference(area, unit)
  return (
    <RangeFilter
      {...menu}
      bounds={areaBounds(selectedFilter)}
      withBounds={withAreaBounds}
      toShown={toShown}
      toRecord={(area) => AreaUnits.changeUnitToSqft(area, unit)}
      options={rangeOptions(city?.area_options_for_listing_search?.map(toShown))}
      limit={6}
      suffix={t(`commons.${unit}`)}
    />
  )
}
