import type { SharedValue } from 'react-native-reanimated'

import { bringBarBack } from './useSlidingBar'

type Menus<Menu> = {
  setCurrentFilter: (menu: Menu) => void
  closeCurrentFilter: () => void
  scrollClamp: SharedValue<number>
}

/** A button that opens its menu, with the bar fully in view, and closes it again. */
export const menuButton = <Menu>(menus: Menus<Menu>, menu: Menu, isOpen: boolean) => ({
  isOpen,
  onPress: () => {
    if (isOpen) return menus.closeCurrentFilter()
    bringBarBack(menus.scrollClamp)
    menus.setCurrentFilter(menu)
  },
})
