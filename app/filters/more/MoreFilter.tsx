/*
 * Puts the More menu into the sliding panel, which takes the measurements while the menu takes the
 * rest; `opened` goes to both. The panel unmounts its content after closing, so state kept inside
 * the menu starts afresh at the next opening.
 */
import type { Building, ListingSearchFilter, Neighbourhood } from '../../core/records'
import type { FilterMenuProps } from '../FilterMenuProps'
import { AnimatedMenu } from '../menu/AnimatedMenu'
import { MoreMenu } from './MoreMenu'

type Props = FilterMenuProps<ListingSearchFilter> & {
  /** On a building's own page. */
  building?: Building | null
  neighbourhood?: Neighbourhood | null
  /**
   * Left out, it falls back to the panel's own default of 500.
   */
  customFilterHeight?: number
}

export const MoreFilter = ({ scrollClamp, customFilterTopOffset, customFilterHeight, building, ...menu }: Props) => (
  <AnimatedMenu
    opened={menu.opened}
    scrollClamp={scrollClamp}
    customFilterTopOffset={customFilterTopOffset}
    customFilterHeight={customFilterHeight}
  >
    <MoreMenu {...menu} hasBuilding={Boolean(building)} />
  </AnimatedMenu>
)
