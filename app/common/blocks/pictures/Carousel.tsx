import { type ReactNode, useEffectEvent, useLayoutEffect, useRef, useState } from 'react'
import {
  type NativeScrollEvent,
  type NativeSyntheticEvent,
  Platform,
  ScrollView,
  type StyleProp,
  StyleSheet,
  useWindowDimensions,
  View,
  type ViewStyle,
} from 'react-native'

import { AppColors } from '../../../core/style/AppColors'
import { Spacings } from '../../../core/style/Spacings'
import { IconButton } from '../buttons/IconButton'
import { PageDots } from './PageDots'
import { PageDotsOver } from './PageDotsOver'

type Props<Item> = {
  items: readonly Item[]
  /** `isNear` is true for the page shown and the ones about to be, so that a long row needn't load as a whole. */
  renderItem: (item: Item, index: number, isNear: boolean) => ReactNode
  keyOf?: (item: Item, index: number) => string | number
  /** The window's width less the margins when not given. */
  pageWidth?: number
  gap?: number
  /** Room before the first and after the last page. */
  margin?: number
  /** Over the pages, this far above their bottom edge; below them when not given. */
  dotsInset?: number
  dotsColor?: string
  /** "3/12" at the right of the dots, over the pages only. */
  hasCounter?: boolean
  style?: StyleProp<ViewStyle>
}

const byIndex = (_: unknown, index: number) => index

/** Pages side by side that settle on a whole page, with dots that tell which. */
export function Carousel<Item>({
  items,
  renderItem,
  keyOf = byIndex,
  gap = 0,
  margin = 0,
  pageWidth: givenWidth,
  dotsInset,
  dotsColor,
  hasCounter = false,
  style,
}: Props<Item>) {
  const { width } = useWindowDimensions()
  const pageWidth = givenWidth ?? width - 2 * margin
  const step = pageWidth + gap
  const scroller = useRef<ScrollView>(null)
  const [page, setPage] = useState(0)
  const [isHovered, setIsHovered] = useState(false)
  const current = Math.min(page, Math.max(items.length - 1, 0))

  const offset = useRef(0)
  const showPage = useEffectEvent(() => {
    // Scrolling makes the browser lay the page out, also to where it stands.
    if (offset.current !== page * step) scroller.current?.scrollTo({ x: page * step, animated: false })
  })
  useLayoutEffect(() => showPage(), [step])

  const followScroll = ({ nativeEvent }: NativeSyntheticEvent<NativeScrollEvent>) => {
    offset.current = nativeEvent.contentOffset.x
    const next = Math.min(Math.max(Math.round(offset.current / step), 0), items.length - 1)
    if (next !== page) setPage(next)
  }
  const arrow = (icon: 'chevron-back' | 'chevron-forward', target: number) =>
    target >= 0 && target < items.length ? (
      <IconButton
        icon={icon}
        label={`${target + 1} / ${items.length}`}
        style={[styles.arrow, icon === 'chevron-back' ? { left: Spacings.S } : { right: Spacings.S }]}
        onPress={() => scroller.current?.scrollTo({ x: target * step, animated: true })}
      />
    ) : null

  return (
    <View style={style}>
      <View
        onPointerEnter={({ nativeEvent }) => setIsHovered(nativeEvent.pointerType === 'mouse')}
        onPointerLeave={() => setIsHovered(false)}
      >
        <ScrollView
          ref={scroller}
          horizontal
          showsHorizontalScrollIndicator={false}
          snapToInterval={step}
          decelerationRate="fast"
          disableIntervalMomentum
          scrollEventThrottle={200}
          onScroll={followScroll}
          onMomentumScrollEnd={followScroll}
          contentContainerStyle={{ gap, paddingHorizontal: margin }}
          style={Platform.OS === 'web' ? [styles.snapping, { scrollPaddingLeft: margin } as ViewStyle] : undefined}
        >
          {items.map((item, index) => (
            <View key={keyOf(item, index)} style={[{ width: pageWidth }, styles.page]}>
              {renderItem(item, index, Math.abs(index - current) <= 1)}
            </View>
          ))}
        </ScrollView>
        {/* A mouse can't swipe. */}
        {Platform.OS === 'web' && isHovered ? arrow('chevron-back', current - 1) : null}
        {Platform.OS === 'web' && isHovered ? arrow('chevron-forward', current + 1) : null}
      </View>
      {dotsInset === undefined ? (
        items.length > 1 && (
          <View style={styles.dotsBelow}>
            <PageDots count={items.length} current={current} color={dotsColor} />
          </View>
        )
      ) : (
        <PageDotsOver
          count={items.length}
          current={current}
          color={dotsColor}
          inset={dotsInset}
          hasCounter={hasCounter}
        />
      )}
    </View>
  )
}

const styles = StyleSheet.create({
  snapping: { scrollSnapType: 'x mandatory' } as ViewStyle,
  page: { scrollSnapAlign: 'start', scrollSnapStop: 'always' } as ViewStyle,
  arrow: {
    position: 'absolute',
    top: '50%',
    width: 36,
    height: 36,
    marginTop: -18,
    borderRadius: 18,
    backgroundColor: AppColors.WHITE,
    boxShadow: '0 1px 4px #00000040',
  },
  dotsBelow: { marginTop: Spacings.M },
})
