import { BuildingCard } from '../../common/estates/BuildingCard'
import { ListingCountBox } from '../../common/estates/ListingCountBox'
import { openBuildingPage } from '../../common/opening/openBuildingPage'
import { useReading } from '../../common/format/useReading'
import { useLocalizationContext } from '../../core/stores/LocalizationContext'
import type { Building, City } from '../../core/records'
import { CardFigure } from '../CardFigure'
import { blockFigures } from './blockFigures'

type Props = { building: Building; city: City }

/** A block of an estate: what it costs there, and what is on offer. */
export function BuildingBlockCard({ building, city }: Props) {
  const { t } = useLocalizationContext()
  const figures = blockFigures(building, city, useReading())
  const currency_code = figures.currency
  const open = (tab: 'about' | 'sale' | 'rental') => () => openBuildingPage(building.id, tab, city)
  return (
    <BuildingCard
      name={building.name}
      onPress={open('about')}
      side={
        <>
          <ListingCountBox title={t('commons.for_sale')} count={building.sale_listings_count} onPress={open('sale')} />
          <ListingCountBox
            title={t('commons.for_rent')}
            count={building.rental_listings_count}
            onPress={open('rental')}
          />
        </>
      }
    >
      <CardFigure
        label={t('buildings.building_blocks.price_per_area.sqft', { currency_code })}
        hint={t('buildings.building_blocks.price_per_area.popup')}
        value={figures.pricePerArea}
        share={30}
        lines={2}
      />
      <CardFigure
        label={t('buildings.building_blocks.sale_range', { currency_code })}
        value={figures.sale}
        share={36}
        lines={2}
      />
      <CardFigure
        label={t('buildings.building_blocks.rent_range', { currency_code })}
        value={figures.rent}
        share={33}
        lines={2}
      />
    </BuildingCard>
  )
}
