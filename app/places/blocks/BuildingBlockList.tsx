import { CardPages } from '../../common/estates/CardPages'
import { fetchEstateBlocks } from '../../common/estates/fetchEstateBlocks'
import { useLoader } from '../../common/loading/useLoader'
import type { Building, City } from '../../core/records'
import { BuildingBlockCard } from './BuildingBlockCard'

type Props = {
  building: Pick<Building, 'id'>
  /** All blocks of the estate without it. */
  selectedPhaseLevelBuilding?: Pick<Building, 'id'>
  city: City
}

/** The blocks of an estate with their prices and listings. */
export function BuildingBlockList({ building: { id }, selectedPhaseLevelBuilding: phase, city }: Props) {
  const loader = useLoader([id, phase?.id], () => fetchEstateBlocks(id, phase?.id))
  return (
    <CardPages key={id} loader={loader} renderCard={(block) => <BuildingBlockCard building={block} city={city} />} />
  )
}
