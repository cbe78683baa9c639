import { CardPages } from '../../common/estates/CardPages'
import { useLoader } from '../../common/loading/useLoader'
import type { Building, City, Id, Neighbourhood } from '../../core/records'
import { ajax_with_promise } from '../../core/web/ajax_with_promise'
import type { Reply } from '../../core/web/Reply'
import { serviceAddress } from '../../core/web/serviceAddress'
import { PopularBuildingsCard } from './PopularBuildingsCard'

async function fetchPopularBuildings(neighbourhood: Id): Promise<Building[]> {
  const url = serviceAddress(['neighbourhoods', neighbourhood, 'popular_buildings'])
  const reply: Reply<{ popular_estate_buildings?: Building[] }> = await ajax_with_promise({ url })
  return reply?.data?.popular_estate_buildings ?? []
}

type Props = { neighbourhood: Neighbourhood; city: City }

export function PopularBuildingsList({ neighbourhood, city }: Props) {
  const loader = useLoader(neighbourhood.id, () => fetchPopularBuildings(neighbourhood.id))
  return (
    <CardPages
      loader={loader}
      renderCard={(building) => <PopularBuildingsCard building={building} neighbourhood={neighbourhood} city={city} />}
    />
  )
}
