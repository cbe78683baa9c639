import { type ReactNode, use, useRef, useState } from 'react'
import { StyleSheet, Text, useWindowDimensions, View } from 'react-native'
import { TabBar, TabView } from 'react-native-tab-view'

import { PageShownContext } from '../../../core/navigation/PageShownContext'
import { AppColors } from '../../../core/style/AppColors'
import { Spacings } from '../../../core/style/Spacings'
import { TextSizes } from '../../../core/style/TextSizes'
import { TextStyles } from '../../../core/style/TextStyles'
import { NumberFormat } from '../../format/NumberFormat'
import { FittingText } from '../texts/FittingText'
import { PageTab } from './PageTab'
import { useBuiltParts } from './useBuiltParts'

type Page<Key extends string> = {
  key: Key
  title: string
  /** How much the page lists, beside its title; nothing for 0. */
  count?: number
}

type Props<Key extends string> = {
  pages: readonly Page<Key>[]
  /** The place of the page that shows first. */
  initialIndex?: number
  renderPage: (key: Key, isActive: boolean) => ReactNode
  /** Tabs as wide as their titles in a bar that scrolls, in place of equal ones that fill it. */
  isScrollable?: boolean
  /** Off for pages that are swiped themselves; they change at once. */
  isSwipeable?: boolean
  /** Builds the other pages, too, once the first one stands. */
  isEager?: boolean
  /** Told of every change but the page that shows first. */
  onChange?: (key: Key) => void
}

/** Pages side by side, changed by their tabs or a swipe; each is built when it is first shown, unless told otherwise. */
export function TabPages<Key extends string>({
  pages,
  initialIndex = 0,
  renderPage,
  isScrollable,
  isSwipeable = true,
  isEager = false,
  onChange,
}: Props<Key>) {
  const { width } = useWindowDimensions()
  // By its key, as the pages before it may come and go.
  const [shown, setShown] = useState(pages[initialIndex]?.key)
  const index = Math.max(
    pages.findIndex(({ key }) => key === shown),
    0,
  )
  const isShown = use(PageShownContext)
  const builtPages = useBuiltParts(0, isEager ? pages.length : 0)
  const lastTold = useRef(shown)
  const labelWidth = isScrollable ? undefined : width / pages.length - 2 * styles.tab.paddingHorizontal
  const show = (next: number) => {
    const { key } = pages[next]!
    // The library tells some changes twice.
    if (key === lastTold.current) return
    lastTold.current = key
    setShown(key)
    onChange?.(key)
  }
  return (
    <TabView
      lazy={({ route }) => pages.findIndex(({ key }) => key === route.key) >= builtPages}
      navigationState={{ index, routes: [...pages] }}
      onIndexChange={show}
      initialLayout={{ width }}
      renderScene={({ route }) => {
        const isActive = route.key === pages[index]!.key
        return <PageShownContext value={isShown && isActive}>{renderPage(route.key, isActive)}</PageShownContext>
      }}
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
          renderTabBarItem={({ key, ...tab }) => <PageTab key={key} {...tab} />}
        />
      )}
      commonOptions={{ label: (label) => <TabLabel {...label} maxWidth={labelWidth} /> }}
    />
  )
}

type LabelProps = { route: { title: string; count?: number }; color: string; maxWidth?: number }

function TabLabel({ route: { title, count }, color, maxWidth }: LabelProps) {
  return (
    <View style={[styles.labelRow, { maxWidth }]}>
      <FittingText style={[styles.label, { color }]}>{title}</FittingText>
      {count ? (
        <Text maxFontSizeMultiplier={1.2} style={[styles.count, { backgroundColor: color }]}>
          {NumberFormat.number_to_delimited(count)}
        </Text>
      ) : null}
    </View>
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
  tab: { minHeight: Spacings.TOUCH_TARGET, paddingHorizontal: Spacings.XXS },
  ownWidth: { minHeight: Spacings.TOUCH_TARGET, paddingHorizontal: Spacings.L, width: 'auto' },
  labelRow: { flexDirection: 'row', alignItems: 'center', gap: Spacings.XS },
  label: { ...TextStyles.strong, flexShrink: 1 },
  count: {
    minWidth: 18,
    paddingHorizontal: 5,
    borderRadius: 9,
    overflow: 'hidden',
    fontSize: TextSizes.TINY,
    lineHeight: 18,
    fontWeight: '600',
    textAlign: 'center',
    color: AppColors.WHITE,
  },
  indicator: { height: 3, borderTopLeftRadius: 3, borderTopRightRadius: 3, backgroundColor: AppColors.NAV_BAR_COLOR },
})
