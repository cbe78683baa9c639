/*
 * Holds the state behind the location sheet: the open level, the ticks not yet confirmed, and
 * whether the warning shows. Ticks start from the ids in `search` and reach it only through
 * `confirm`, where `movedTo` works out the new search. Going back discards them.
 */
import { type Ref, useImperativeHandle, useRef, useState } from 'react'

import type { BottomSheetHandle } from '../../common/blocks/sheets/BottomSheet'
import { appliedLocationKind } from '../../filters/location/appliedLocationKind'
import { LOCATION_ALERT_HIDDEN, LocationAlert } from '../../filters/location/LocationAlert'
import type { LocationSubcategory } from '../../filters/location/LocationSubcategories'
import type { FilterSetter } from '../../filters/options/filterOptions'
import { usePendingSelection } from '../../filters/usePendingSelection'
import { keyValueStore, useStored } from '../../platform/keyValueStore'
import type { EditedSearch } from './editedSearch'
import { LocationFilterOverlay, type ShownLocation } from './LocationFilterOverlay'
import { locationIdsOf, movedTo } from './searchLocation'
import { useCityPlaces } from './useCityPlaces'

type Props = {
  ref: Ref<Pick<BottomSheetHandle, 'expand'>>
  search: EditedSearch
  edit: FilterSetter<EditedSearch>
}

/** The choice of places, and the warning before a second kind replaces the first. */
export function LocationSheets({ ref, search, edit }: Props) {
  const places = useCityPlaces()
  const sheet = useRef<BottomSheetHandle>(null)
  const [currentFilter, setCurrentFilter] = useState<ShownLocation>('location')
  const [selection, setSelection] = usePendingSelection(true, locationIdsOf(search))
  const [isAlertShown, setIsAlertShown] = useState(false)
  const isAlertHidden = useStored<boolean>(LOCATION_ALERT_HIDDEN, 'boolean') ?? false
  // The parent can only open the sheet; closing is left to the handlers below and the user's drag.
  useImperativeHandle(ref, () => ({ expand: () => sheet.current?.expand() }))

  const openKind = (kind: LocationSubcategory) => {
    // Judged by the ticks, not by the saved search. With neighbourhoods held, opening
    // 'public_transport_route' raises the warning; opening 'neighbourhoods' again, or any kind
    // while nothing is held, doesn't.
    const held = appliedLocationKind(selection, places.primaryAreas, places.secondaryAreas)
    setCurrentFilter(kind)
    setIsAlertShown(held !== null && held !== kind)
  }
  const goBack = () => {
    // Restores the search's own ids first, so unconfirmed ticks are gone at either level.
    setSelection(locationIdsOf(search))
    if (currentFilter === 'location') sheet.current?.close()
    else setCurrentFilter('location')
  }
  const confirm = () => {
    // In the menu there is nothing left to apply, so confirming just closes the sheet.
    if (currentFilter !== 'location') {
      edit((previous) => movedTo(previous, currentFilter, selection, places))
      // `search` still has its old value during this call, so the move is worked out a second time
      // to bring the ticks in line with the edited search.
      setSelection(locationIdsOf(movedTo(search, currentFilter, selection, places)))
      setCurrentFilter('location')
    }
    sheet.current?.close()
  }

  return (
    <>
      <LocationFilterOverlay
        ref={sheet}
        currentFilter={currentFilter}
        onOpenKind={openKind}
        selection={selection}
        setSelection={setSelection}
        onBack={goBack}
        onConfirm={confirm}
      />
      {isAlertHidden ? null : (
        <LocationAlert
          currentFilter={currentFilter}
          showOverlay={isAlertShown}
          setShowOverlay={setIsAlertShown}
          setShouldHideLocationAlert={(isHidden) => keyValueStore.set(LOCATION_ALERT_HIDDEN, isHidden)}
          filterObj={selection}
        />
      )}
    </>
  )
}
