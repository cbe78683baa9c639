import type { SharedValue } from 'react-native-reanimated'

import type { City } from '../../core/records'
import type { FilterSetter } from '../options/filterOptions'
import { useLiveCount } from './useLiveCount'
import { useWorkingCopy } from './useWorkingCopy'
import { FILTER_BAR_HEIGHT } from './FilterBar'
import { bringBarBack } from './useSlidingBar'

/** Which menu is open, as the screen with the bar holds it. */
export interface BarMenus<Menu> {
  currentFilter: Menu | null
  setCurrentFilter: (menu: Menu) => void
  closeCurrentFilter: () => void
  scrollClamp: SharedValue<number>
  filterBarOffset?: number
}

interface Options<Filter, Menu> extends BarMenus<Menu> {
  /** Where the filter searches, which need not be where the user does. */
  city: City | null
  filter: Filter
  setFilter: FilterSetter<Filter>
  fetchCount: (filter: Filter) => Promise<number>
  /** What the count depends on besides the filter. */
  countedIn: string
  /** Where one menu holds several. */
  openMenu?: Menu | null
}

/** What a bar of filters hands to its frame, menus and buttons. The menus change a working copy, whose results are counted. */
export function useFilterBar<Filter extends object, Menu extends string>({
  city,
  filter,
  setFilter,
  fetchCount,
  countedIn,
  currentFilter,
  openMenu = currentFilter,
  setCurrentFilter,
  closeCurrentFilter,
  scrollClamp,
  filterBarOffset = FILTER_BAR_HEIGHT,
}: Options<Filter, Menu>) {
  const [workingCopy, setWorkingCopy] = useWorkingCopy(filter, currentFilter)
  const count = useLiveCount(workingCopy, countedIn, fetchCount, currentFilter)
  const panel = (menu: Menu) => ({
    opened: openMenu === menu,
    closeCallback: closeCurrentFilter,
    customFilterTopOffset: filterBarOffset,
    scrollClamp,
  })
  return {
    bar: { isMenuOpen: currentFilter !== null, closeCurrentFilter, filterBarOffset, scrollClamp },
    workingCopy,
    setWorkingCopy,
    count,
    /** For a menu that counts nothing. */
    panel,
    menu: (name: Menu) => ({
      ...panel(name),
      ...count,
      city,
      selectedFilter: filter,
      setSelectedFilter: setFilter,
      setTempFilter: setWorkingCopy,
    }),
    /** Opens its menu, with the bar fully in view, and closes it again. */
    button: (menu: Menu, open = setCurrentFilter) => ({
      isOpen: openMenu === menu,
      onPress() {
        if (openMenu === menu) return closeCurrentFilter()
        bringBarBack(scrollClamp)
        open(menu)
      },
    }),
  }
}
