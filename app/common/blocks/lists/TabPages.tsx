import { type ReactNode, useState } from 'react'
import { StyleSheet, useWindowDimensions } from 'react-native'
import { TabBar, TabView } from 'react-native-tab-view'

import { AppColors } from '../../../core/style/AppColors'
import { Spacings } from '../../../core/style/Spacings'
import { TextStyles } from '../../../core/style/TextStyles'

type Props<Key extends string> = {
  pages: readonly { key: Key; title: string }[]
  /** The place of the page that shows first. */
  initialIndex?: number
  renderPage: (key: Key, isActive: boolean) => ReactNode
  /** Tabs as wide as their titles in a bar that scrolls, in place of equal ones that fill it. */
  isScrollable?: boolean
  /** Off for pages that are swiped themselves; they change at once. */
  isSwipeable?: boolean
}

/** Pages side by side, changed by their tabs or a swipe; each is built when it is first shown. */
export function TabPages<Key extends string>({
  pages,
  initialIndex = 0,
  renderPage,
  isScrollable,
  isSwipeable = true,
}: Props<Key>) {
  const { width } = useWindowDimensions()
  const [index, setIndex] = useState(initialIndex)
  return (
    <TabView
      lazy
      navigationState={{ index: Math.min(index, pages.length - 1), routes: [...pages] }}
      onIndexChange={setIndex}
      initialLayout={{ width }}
      renderScene={({ route }) => renderPage(route.key, route.key === pages[index]?.key)}
      swipeEnabled={isSwipeable}
      animationEnabled={isSwipeable}
      renderTabBar={(props) => (
        <TabBar
          {...props}
          scrollEnabled={isScrollable}
          activeColor={AppColors.NAV_BAR_COLOR}
          inactiveColor={AppColors.LABEL_GRAY}
          style={styles.bar}
          tabStyle={isScrollable ? styles.ownWidth : styles.tab}
          indicatorStyle={styles.indicator}
        />
      )}
      commonOptions={{ labelStyle: styles.label }}
    />
  )
}

const tab = { minHeight: Spacings.TOUCH_TARGET, paddingHorizontal: Spacings.L }

const styles = StyleSheet.create({
  bar: {
    elevation: 0,
    shadowOpacity: 0,
    borderBottomWidth: StyleSheet.hairlineWidth,
    borderBottomColor: AppColors.GRAY_FOR_BORDER,
    backgroundColor: AppColors.WHITE,
  },
  tab,
  ownWidth: { ...tab, width: 'auto' },
  label: { ...TextStyles.strong, margin: 0 },
  indicator: { height: 3, borderTopLeftRadius: 3, borderTopRightRadius: 3, backgroundColor: AppColors.NAV_BAR_COLOR },
})
