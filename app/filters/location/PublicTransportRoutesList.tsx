/*
 * Draws a folding group per route, with a check list of stops inside. The selected stop ids belong
 * to the caller, whereas which groups are open is local state that is lost on unmount.
 */
import { useState } from 'react'

import { FoldingGroup } from '../../common/blocks/lists/FoldingGroup'
import { SearchCriteriaHelpers } from '../../common/criteria/SearchCriteriaHelpers'
import { useCityContext } from '../../core/stores/CityContext'
import type { Setter } from '../../core/stores/createSharedState'
import type { Id } from '../../core/records'
import { CheckList } from '../selection/CheckList'

type Props = {
  selectedPublicTransportStopIds: Id[]
  setSelectedPublicTransportStopIds: Setter<Id[]>
}

/** The city's lines, each opening onto its stops. */
export function PublicTransportRoutesList({
  selectedPublicTransportStopIds,
  setSelectedPublicTransportStopIds,
}: Props) {
  const routes = useCityContext((city) => city.currentCityPublicTransportRoutes)
  // Starts empty, so each route is folded at first. This is the reverse of the region lists, which
  // record what is hidden.
  const [openLines, setOpenLines] = useState<(string | null | undefined)[]>([])
  // Keyed by the external line identifier rather than the route id, so routes that share an
  // identifier open and close together. From ['A'], toggling 'B' gives ['A', 'B'], and toggling
  // 'A' again leaves ['B'].
  const toggle = (line: string | null | undefined) =>
    setOpenLines((lines) => (lines.includes(line) ? lines.filter((open) => open !== line) : [...lines, line]))
  return routes.map(({ id, name, hex_color_code, external_line_identifier: line, public_transport_stops: stops }) => (
    <FoldingGroup
      key={id}
      name={name}
      count={SearchCriteriaHelpers.matching_ids_in_object_array_count(selectedPublicTransportStopIds, stops)}
      isExpanded={openLines.includes(line)}
      onToggle={() => toggle(line)}
      color={hex_color_code}
    >
      <CheckList
        items={stops ?? []}
        selectedIds={selectedPublicTransportStopIds}
        setSelectedIds={setSelectedPublicTransportStopIds}
        isSecondary
      />
    </FoldingGroup>
  ))
}
