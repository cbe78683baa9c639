import { useEffect, useEffectEvent } from 'react'

import type { Setter } from '../../core/stores/createSharedState'
import type { Id } from '../../core/records'
import type { FilterMenuProps } from '../FilterMenuProps'
import { usePendingSelection } from '../usePendingSelection'
import { type LocationLists, type LocationRecord, withoutPlace, withTicked } from './locationRecord'

type Menu<Filter> = Pick<
  FilterMenuProps<Filter>,
  'opened' | 'closeCallback' | 'selectedFilter' | 'setSelectedFilter' | 'setTempFilter'
>

type Selection = { selectedIds: Id[]; setSelectedIds: Setter<Id[]>; reset: () => void; confirm: () => void }

/**
 * What is ticked in a location menu until it is confirmed. It starts from the record whenever the menu opens;
 * `isOnOffer` leaves out what the menu doesn't show.
 */
export function useLocationSelection<Filter extends LocationRecord>(
  key: keyof LocationLists,
  { opened, closeCallback, selectedFilter, setSelectedFilter, setTempFilter }: Menu<Filter>,
  isOnOffer: (id: Id) => boolean = () => true,
): Selection {
  const [selectedIds, setSelectedIds] = usePendingSelection(opened, (selectedFilter[key] ?? []).filter(isOnOffer))
  const [isReset, setIsReset] = usePendingSelection(opened, false)
  const confirmed = (record: Filter) => withTicked(isReset ? withoutPlace(record) : record, key, selectedIds)

  // The very record that confirming would write, so that the count beside it is true.
  const showConfirmed = useEffectEvent(() => setTempFilter?.(() => confirmed(selectedFilter)))
  useEffect(() => {
    if (opened) showConfirmed()
  }, [opened, selectedFilter, key, selectedIds, isReset])

  const reset = () => {
    setSelectedIds([])
    setIsReset(true)
  }
  const confirm = () => {
    setSelectedFilter(confirmed)
    closeCallback()
  }

  return { selectedIds, setSelectedIds, reset, confirm }
}
