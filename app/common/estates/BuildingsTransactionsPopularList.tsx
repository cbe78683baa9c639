/*
 * Loads a neighbourhood's popular estates with their sales and hands the loader to the cards.
 * Whether commercial ones are asked for follows the global filter of the city store.
 */
import { useCityContext } from '../../core/stores/CityContext'
import type { Building, City, Id, Neighbourhood } from '../../core/records'
import { ajax_with_promise } from '../../core/web/ajax_with_promise'
import type { Reply } from '../../core/web/Reply'
import { serviceAddress } from '../../core/web/serviceAddress'
import { useLoader } from '../loading/useLoader'
import { BuildingTransactionsPages } from './BuildingTransactionsPages'

/**
 * The flag goes into the address only when it is true. A reply without the list counts as an empty
 * one, for which the cards say that there is no history.
 */
async function fetchPopularEstates(neighbourhood: Id, is_commercial_listing: boolean): Promise<Building[]> {
  const reply: Reply<{ popular_estate_buildings?: Building[] }> = await ajax_with_promise({
    url: serviceAddress(
      ['neighbourhoods', neighbourhood, 'popular_buildings', 'transactions'],
      is_commercial_listing ? { is_commercial_listing } : undefined,
    ),
  })
  return reply?.data?.popular_estate_buildings ?? []
}

type Props = { neighbourhood: Neighbourhood; city: City }

/** What was sold lately in a neighbourhood's best known estates. */
export function BuildingsTransactionsPopularList({ neighbourhood: { id }, city }: Props) {
  // An unset flag and a false one ask for the same, and as a boolean they also give the loader the
  // same key.
  const isCommercial = useCityContext((state) => Boolean(state.globalFilter.is_commercial_listing))
  const loader = useLoader([id, isCommercial], () => fetchPopularEstates(id, isCommercial))
  return <BuildingTransactionsPages loader={loader} city={city} />
}
