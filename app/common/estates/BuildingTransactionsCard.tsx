import { useLocalizationContext } from '../../core/stores/LocalizationContext'
import type { Building, City } from '../../core/records'
import type { ColumnRow } from '../blocks/columns/figureColumns'
import { openBuildingPage } from '../opening/openBuildingPage'
import { BuildingCard } from './BuildingCard'
import { ListingCountBox } from './ListingCountBox'

type Props = { building: Building; figures: ColumnRow; city: City }

/** A building's sales of a year against those of the year before. */
export function BuildingTransactionsCard({ building, figures, city }: Props) {
  const { t } = useLocalizationContext()
  return (
    <BuildingCard
      name={building.name}
      onPress={() => openBuildingPage(building.id, 'about', city)}
      figures={figures}
      side={
        <ListingCountBox
          title={t('neighbourhoods.popular_building_estates.sale_listings')}
          // A block's page lists its own offers only, not those of the whole estate.
          count={building.sale_listings_count ?? building.estate_level_sale_listings_count}
          onPress={() => openBuildingPage(building.id, 'sale', city)}
        />
      }
    />
  )
}
