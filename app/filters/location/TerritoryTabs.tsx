/*
 * Turns territories into scrollable tabs and leaves counting and page content to the caller's two
 * functions.
 */
import type { ReactNode } from 'react'

import { TabPages } from '../../common/blocks/lists/TabPages'
import { withCount } from '../../common/format/withCount'
import type { CityRegion } from '../../core/records'

type Props = {
  territories: readonly CityRegion[]
  selectedCountIn: (territory: CityRegion) => number
  renderPage: (territory: CityRegion) => ReactNode
}

export function TerritoryTabs({ territories, selectedCountIn, renderPage }: Props) {
  const pages = territories.map((territory) => ({
    key: String(territory.id),
    title: withCount(territory.name, selectedCountIn(territory)),
  }))
  // TabPages hands back a string key, so ids are compared as strings. A key that matches no
  // territory renders nothing.
  const pageOf = (key: string) => {
    const territory = territories.find(({ id }) => String(id) === key)
    return territory && renderPage(territory)
  }
  return <TabPages isScrollable pages={pages} renderPage={pageOf} />
}
