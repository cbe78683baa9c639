import { type ReactNode, useState } from 'react'
import { StyleSheet, useWindowDimensions } from 'react-native'
import { TabBar, TabView } from 'react-native-tab-view'

import type { CityRegion } from '../../core/records'
import { AppColors } from '../../core/style/AppColors'
import { Spacings } from '../../core/style/Spacings'
import { TextStyles } from '../../core/style/TextStyles'
import { withCount } from '../../common/format/withCount'

type Props = {
  territories: readonly CityRegion[]
  selectedCountIn: (territory: CityRegion) => number
  renderPage: (territory: CityRegion) => ReactNode
}

/** A tab for each territory; a page is built when it is first shown. */
export function TerritoryTabs({ territories, selectedCountIn, renderPage }: Props) {
  const { width } = useWindowDimensions()
  const [index, setIndex] = useState(0)
  const routes = territories.map((territory) => ({
    key: String(territory.id),
    title: withCount(territory.name, selectedCountIn(territory)),
    territory,
  }))
  return (
    <TabView
      lazy
      navigationState={{ index: Math.min(index, routes.length - 1), routes }}
      onIndexChange={setIndex}
      initialLayout={{ width }}
      renderScene={({ route }) => renderPage(route.territory)}
      renderTabBar={(props) => (
        <TabBar
          {...props}
          scrollEnabled
          activeColor={AppColors.NAV_BAR_COLOR}
          inactiveColor={AppColors.LABEL_GRAY}
          style={styles.bar}
          tabStyle={styles.tab}
          indicatorStyle={styles.indicator}
        />
      )}
      commonOptions={{ labelStyle: styles.label }}
    />
  )
}

const styles = StyleSheet.create({
  bar: {
    elevation: 0,
    shadowOpacity: 0,
    borderBottomWidth: StyleSheet.hairlineWidth,
    borderBottomColor: AppColors.GRAY_FOR_BORDER,
    backgroundColor: AppColors.WHITE,
  },
  tab: { width: 'auto', minHeight: Spacings.TOUCH_TARGET, paddingHorizontal: Spacings.L },
  label: { ...TextStyles.strong, margin: 0 },
  indicator: { height: 3, borderTopLeftRadius: 3, borderTopRightRadius: 3, backgroundColor: AppColors.NAV_BAR_COLOR },
})
