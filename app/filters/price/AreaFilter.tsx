import { AreaUnits } from '../../common/format/AreaUnits'
import { useCityContext } from '../../core/stores/CityContext'
import { useLocalizationContext } from '../../core/stores/LocalizationContext'
import type { City } from '../../core/records'
import { areaBounds, type AreaRange, withAreaBounds } from './areaBounds'
import { RangeFilter, type RangeMenuProps } from './RangeFilter'
import { rangeOptions } from './rangeRules'

type Props<Filter> = RangeMenuProps<Filter> & {
  /** Whose area steps these are; the current city when left out. */
  city?: City | null
}

export function AreaFilter<Filter extends AreaRange>({ selectedFilter, city, ...menu }: Props<Filter>) {
  const { t } = useLocalizationContext()
  const unit = useCityContext((state) => state.currentAreaSizeUnit)
  const currentCity = useCityContext((state) => state.currentCity)
  const areas = (city ?? currentCity)?.area_options_for_listing_search
  const toShown = (area: number) => AreaUnits.changeUnitAccordingToPreference(area, unit)
  return (
    <RangeFilter
      {...menu}
      bounds={areaBounds(selectedFilter)}
      withBounds={withAreaBounds}
      toShown={toShown}
      toRecord={(area) => AreaUnits.changeUnitToSqft(area, unit)}
      options={rangeOptions(areas?.map(toShown))}
      limit={6}
      suffix={t(`commons.${unit}`)}
    />
  )
}
