import { useEffect } from 'react'

import type { Setter } from '../../core/contexts/createSharedState'
import type { Id } from '../../core/records'
import type { FilterMenuProps } from '../FilterMenuProps'
import { usePendingSelection } from '../usePendingSelection'
import { type LocationRecord, withLocation } from './locationRecord'

type Menu<Filter> = Pick<
  FilterMenuProps<Filter>,
  'opened' | 'closeCallback' | 'selectedFilter' | 'setSelectedFilter' | 'setTempFilter'
>

type Selection = { selectedIds: Id[]; setSelectedIds: Setter<Id[]>; confirm: () => void }

/**
 * What is ticked in a location menu until it is confirmed. It starts from the record whenever the menu opens;
 * `isOnOffer` leaves out what the menu doesn't show.
 */
export function useLocationSelection<Filter extends LocationRecord>(
  key: keyof LocationRecord,
  { opened, closeCallback, selectedFilter, setSelectedFilter, setTempFilter }: Menu<Filter>,
  isOnOffer: (id: Id) => boolean = () => true,
): Selection {
  const [selectedIds, setSelectedIds] = usePendingSelection(opened, (selectedFilter[key] ?? []).filter(isOnOffer))

  // The very record that confirming would write, so that the count beside it is true.
  useEffect(() => {
    if (opened) setTempFilter?.(() => withLocation(selectedFilter, key, selectedIds))
  }, [opened, setTempFilter, selectedFilter, key, selectedIds])

  const confirm = () => {
    setSelectedFilter((record) => withLocation(record, key, selectedIds))
    closeCallback()
  }

  return { selectedIds, setSelectedIds, confirm }
}
