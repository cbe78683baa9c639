/*
 * Loads the popular buildings of a neighbourhood and shows them as pages of cards under three
 * column titles. useLoader runs the request, CardPages draws from the loader, and for each
 * building the figures are made first and then passed to its card. Titles and figures are matched
 * by position, so a column added or moved in one has to change in the other too.
 */
import { CardPages } from '../../common/estates/CardPages'
import { NumberFormat } from '../../common/format/NumberFormat'
import { useLoader } from '../../common/loading/useLoader'
import { useLocalizationContext } from '../../core/stores/LocalizationContext'
import type { Building, City, Id, Neighbourhood } from '../../core/records'
import { ajax_with_promise } from '../../core/web/ajax_with_promise'
import type { Reply } from '../../core/web/Reply'
import { serviceAddress } from '../../core/web/serviceAddress'
import { PopularBuildingsCard } from './PopularBuildingsCard'

async function fetchPopularBuildings(neighbourhood: Id): Promise<Building[]> {
  const url = serviceAddress(['neighbourhoods', neighbourhood, 'popular_buildings'])
  const reply: Reply<{ popular_estate_buildings?: Building[] }> = await ajax_with_promise({ url })
  // A reply without data or without the list counts as no buildings, so callers get an array
  // either way.
  return reply?.data?.popular_estate_buildings ?? []
}

/**
 * A count of 0 is shown as "-" just like a missing one, while 1234 becomes "1,234" in English.
 */
const countText = (count: number | null | undefined) => (count ? NumberFormat.number_to_delimited(count) : '-')

type Props = { neighbourhood: Neighbourhood; city: City }

export function PopularBuildingsList({ neighbourhood, city }: Props) {
  // The neighbourhood's id is the loader's key and also what the request is made with; the two
  // have to stay the same id.
  const loader = useLoader(neighbourhood.id, () => fetchPopularBuildings(neighbourhood.id))
  const { t } = useLocalizationContext()
  return (
    <CardPages
      loader={loader}
      titles={[
        { text: t('neighbourhoods.popular_building_estates.block_count') },
        { text: t('neighbourhoods.popular_building_estates.unit_count') },
        { text: t('neighbourhoods.popular_building_estates.built_year') },
      ]}
      figuresOf={(building) => [
        { text: countText(building.project_housing_block_count) },
        { text: countText(building.project_housing_unit_count) },
        { text: building.project_handover_date || '-' },
      ]}
      renderCard={(building, figures) => (
        <PopularBuildingsCard building={building} figures={figures} neighbourhood={neighbourhood} city={city} />
      )}
    />
  )
}
