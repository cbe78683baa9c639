/*
 * Connects a CheckList to the neighbourhood selection held in context. It keeps no state, so
 * several of these lists under one host show and change the same ids, each offering only the
 * neighbourhoods it is given.
 */
import { use } from 'react'

import type { Neighbourhood } from '../../core/records'
import { CheckList } from '../selection/CheckList'
import { NeighbourhoodSelectionContext } from './NeighbourhoodSelectionContext'

type Props = {
  applicableNeighbourhoods: readonly Neighbourhood[]
  allLabel?: string
  renderAsSecondaryList?: boolean
}

export function NeighbourhoodButtonList({ applicableNeighbourhoods, allLabel = 'all', renderAsSecondaryList }: Props) {
  const { selectedNeighbourhoodIds, setSelectedNeighbourhoodIds } = use(NeighbourhoodSelectionContext)
  return (
    <CheckList
      items={applicableNeighbourhoods}
      selectedIds={selectedNeighbourhoodIds}
      setSelectedIds={setSelectedNeighbourhoodIds}
      allLabel={allLabel}
      isSecondary={renderAsSecondaryList}
    />
  )
}
