/*
 * Loads the blocks of an estate, or of one of its phases, and shows them as cards with the price
 * per area, the sale range and the rent range. The reader's settings decide the currency named in
 * the titles as well as the amounts in the figures, so both are made from the same city and
 * reading.
 */
import { CardPages } from '../../common/estates/CardPages'
import { fetchEstateBlocks } from '../../common/estates/fetchEstateBlocks'
import { useReading } from '../../common/format/useReading'
import { useLoader } from '../../common/loading/useLoader'
import { useLocalizationContext } from '../../core/stores/LocalizationContext'
import type { Building, City } from '../../core/records'
import { BuildingBlockCard } from './BuildingBlockCard'
import { blockFigures, currencyLabel } from './blockFigures'

type Props = {
  /**
   * Only the id is used, so callers may pass any record that has one.
   */
  building: Pick<Building, 'id'>
  /** All blocks of the estate without it. */
  selectedPhaseLevelBuilding?: Pick<Building, 'id'>
  city: City
}

/** The blocks of an estate with their prices and listings. */
export function BuildingBlockList({ building: { id }, selectedPhaseLevelBuilding: phase, city }: Props) {
  // Both ids form the loader's key, so that another phase counts as other data. CardPages is keyed
  // by the estate's id alone: it stays mounted when the phase changes and starts afresh for
  // another estate.
  const loader = useLoader([id, phase?.id], () => fetchEstateBlocks(id, phase?.id))
  const { t } = useLocalizationContext()
  const reading = useReading()
  const currency_code = currencyLabel(city, reading)
  return (
    <CardPages
      key={id}
      loader={loader}
      titles={[
        {
          text: t('buildings.building_blocks.price_per_area.sqft', { currency_code }),
          hint: t('buildings.building_blocks.price_per_area.popup'),
        },
        { text: t('buildings.building_blocks.sale_range', { currency_code }) },
        { text: t('buildings.building_blocks.rent_range', { currency_code }) },
      ]}
      figuresOf={(block) => {
        // The array has to keep the order of the titles above, as the columns are matched by
        // position.
        const { pricePerArea, sale, rent } = blockFigures(block, city, reading)
        return [{ text: pricePerArea }, { text: sale }, { text: rent }]
      }}
      renderCard={(block, figures) => <BuildingBlockCard building={block} figures={figures} city={city} />}
    />
  )
}
