/*
 * Draws one block of an estate as a card with its figures, and beside them the numbers of homes
 * for sale and for rent. The card and its two boxes open the block's own page, each at another
 * tab. The figures come ready made from the list, which has to give them in the order of its
 * titles.
 */
import type { ColumnRow } from '../../common/blocks/columns/figureColumns'
import { BuildingCard } from '../../common/estates/BuildingCard'
import { ListingCountBox } from '../../common/estates/ListingCountBox'
import { openBuildingPage } from '../../common/opening/openBuildingPage'
import { useLocalizationContext } from '../../core/stores/LocalizationContext'
import type { Building, City } from '../../core/records'

type Props = { building: Building; figures: ColumnRow; city: City }

/** A block of an estate: what it costs there, and what is on offer. */
export function BuildingBlockCard({ building, figures, city }: Props) {
  const { t } = useLocalizationContext()
  // Returns a handler for the tab instead of opening it, so it can be called while rendering.
  const open = (tab: 'about' | 'sale' | 'rental') => () => openBuildingPage(building.id, tab, city)
  return (
    <BuildingCard
      name={building.name}
      onPress={open('about')}
      figures={figures}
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
    />
  )
}
