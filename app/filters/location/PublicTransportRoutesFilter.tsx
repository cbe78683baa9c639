/*
 * Puts the list of public transport routes into a menu frame with reset, confirm and a result
 * count. The selection is held here and passed down as props, as there is just one list to feed.
 */
import { ScrollView } from 'react-native'

import type { FilterMenuProps } from '../FilterMenuProps'
import { MenuFrame } from '../menu/MenuFrame'
import { CityListFrame } from './CityListFrame'
import type { LocationRecord } from './locationRecord'
import { PublicTransportRoutesList } from './PublicTransportRoutesList'
import { useLocationSelection } from './useLocationSelection'

export function PublicTransportRoutesFilter<Filter extends LocationRecord>({
  resultCount,
  resultCountLoading,
  ...menu
}: FilterMenuProps<Filter>) {
  // What gets selected are stops, not routes: a route only groups its stops and its own id is
  // never stored.
  const { selectedIds, setSelectedIds, reset, confirm } = useLocationSelection('public_transport_stop_ids', menu)
  return (
    <MenuFrame onReset={reset} onConfirm={confirm} resultCount={resultCount} resultCountLoading={resultCountLoading}>
      <CityListFrame list="currentCityPublicTransportRoutes">
        <ScrollView>
          <PublicTransportRoutesList
            selectedPublicTransportStopIds={selectedIds}
            setSelectedPublicTransportStopIds={setSelectedIds}
          />
        </ScrollView>
      </CityListFrame>
    </MenuFrame>
  )
}
