import { type ReactNode, useEffectEvent, useLayoutEffect, useRef, useState } from 'react'
import {
  type NativeScrollEvent,
  type NativeSyntheticEvent,
  Platform,
  ScrollView,
  type StyleProp,
  StyleSheet,
  Text,
  useWindowDimensions,
  View,
  type ViewStyle,
} from 'react-native'

import { AppColors } from '../../../core/style/AppColors'
import { Spacings } from '../../../core/style/Spacings'
import { TextStyles } from '../../../core/style/TextStyles'
import { IconButton } from '../buttons/IconButton'
import { PageDots } from './PageDots'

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
  initialPage?: number
  onPageChange?: (page: number) => void
  /** Over the pages, this far above their bottom edge; below them when not given. */
  dotsInset?: number
  dotsColor?: string
  /** "3/12" at the right of the dots, over the pages only. */
  hasCounter?: boolean
  /** For a list that recycles its rows: a change starts the carousel anew. */
  recyclingKey?: string | number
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
  initialPage = 0,
  onPageChange,
  dotsInset,
  dotsColor,
  hasCounter = false,
  recyclingKey,
  style,
}: Props<Item>) {
  const { width } = useWindowDimensions()
  const pageWidth = givenWidth ?? width - 2 * margin
  const step = pageWidth + gap
  const scroller = useRef<ScrollView>(null)
  const [page, setPage] = useState(initialPage)
  const [isHovered, setIsHovered] = useState(false)
  const current = Math.min(page, Math.max(items.length - 1, 0))

  // Of the carousels in a list most are never swiped: they build their first page, and keep the room of the others.
  const [isTouched, setIsTouched] = useState(recyclingKey === undefined)
  const isInUse = isTouched || isHovered
  const pages = isInUse ? items : items.slice(0, initialPage + 1)
  const contentWidth = items.length * step - gap + 2 * margin

  const [shownKey, setShownKey] = useState(recyclingKey)
  if (shownKey !== recyclingKey) {
    setShownKey(recyclingKey)
    setPage(initialPage)
    setIsTouched(false)
  }
  const offset = useRef(0)
  const showPage = useEffectEvent(() => {
    // Scrolling makes the browser lay the page out, also to where it stands.
    if (offset.current !== page * step) scroller.current?.scrollTo({ x: page * step, animated: false })
  })
  useLayoutEffect(() => showPage(), [recyclingKey, step])

  const followScroll = ({ nativeEvent }: NativeSyntheticEvent<NativeScrollEvent>) => {
    offset.current = nativeEvent.contentOffset.x
    const next = Math.min(Math.max(Math.round(offset.current / step), 0), items.length - 1)
    if (next === page) return
    setPage(next)
    onPageChange?.(next)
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
  const isOver = dotsInset !== undefined

  return (
    <View style={style}>
      <View
        onTouchStart={() => setIsTouched(true)}
        onPointerEnter={({ nativeEvent }) => setIsHovered(nativeEvent.pointerType === 'mouse')}
        onPointerLeave={() => setIsHovered(false)}
      >
        <ScrollView
          ref={scroller}
          horizontal
          showsHorizontalScrollIndicator={false}
          contentOffset={{ x: initialPage * step, y: 0 }}
          snapToInterval={step}
          decelerationRate="fast"
          disableIntervalMomentum
          scrollEventThrottle={200}
          onScroll={followScroll}
          onMomentumScrollEnd={followScroll}
          contentContainerStyle={{ gap, paddingHorizontal: margin, minWidth: contentWidth }}
          style={Platform.OS === 'web' ? [styles.snapping, { scrollPaddingLeft: margin } as ViewStyle] : undefined}
        >
          {pages.map((item, index) => (
            <View key={keyOf(item, index)} style={[{ width: pageWidth }, styles.page]}>
              {renderItem(item, index, Math.abs(index - current) <= (isInUse ? 1 : 0))}
            </View>
          ))}
        </ScrollView>
        {/* A mouse can't swipe. */}
        {Platform.OS === 'web' && isHovered ? arrow('chevron-back', current - 1) : null}
        {Platform.OS === 'web' && isHovered ? arrow('chevron-forward', current + 1) : null}
      </View>
      {items.length > 1 ? (
        <View style={isOver ? [styles.dotsOver, { bottom: dotsInset }] : styles.dotsBelow}>
          <PageDots count={items.length} current={current} color={dotsColor} fullDots={isOver ? 1 : undefined} />
          {hasCounter ? <Text style={styles.counter}>{`${current + 1}/${items.length}`}</Text> : null}
        </View>
      ) : null}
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
  dotsOver: { position: 'absolute', left: 0, right: 0, justifyContent: 'center', pointerEvents: 'none' },
  counter: {
    ...TextStyles.caption,
    position: 'absolute',
    right: Spacings.L,
    fontWeight: 'bold',
    color: AppColors.WHITE,
  },
})
