import { type RefObject, useRef, useState } from 'react'
import type { LayoutChangeEvent, NativeScrollEvent, NativeSyntheticEvent, ScrollView } from 'react-native'

import type { MoreSectionKey } from './moreSections'

/** How long a scroll by the program may take to set out, and how long it may then pause. */
const SCROLL_START = 600
const SCROLL_PAUSE = 100

/** The tab follows the topmost section in view, but not while the program scrolls past others. */
export function useSectionTabs(sectionKeys: MoreSectionKey[], list: RefObject<ScrollView | null>, isComplete: boolean) {
  const [tab, setTab] = useState(sectionKeys[0]!)
  // Measured here, as a section that moves without changing its size isn't always laid out anew.
  const heights = useRef<Partial<Record<MoreSectionKey, number>>>({})
  /** Within its section. */
  const buildingAgeOffset = useRef(0)
  const heldUntil = useRef(0)
  /** Asked for before all sections stood. */
  const awaited = useRef<MoreSectionKey>(undefined)

  const scrollTo = (key: MoreSectionKey, offset = 0) => {
    const all = sectionKeys.map((section) => heights.current[section])
    const isReady = isComplete && !all.includes(undefined)
    awaited.current = isReady ? undefined : key
    if (!isReady) return
    const before = all.slice(0, sectionKeys.indexOf(key))
    heldUntil.current = performance.now() + SCROLL_START
    list.current?.scrollTo({ y: before.reduce<number>((sum, height) => sum + height!, offset) })
  }

  const followScroll = ({ nativeEvent }: NativeSyntheticEvent<NativeScrollEvent>) => {
    const now = performance.now()
    if (now < heldUntil.current) {
      heldUntil.current = Math.max(heldUntil.current, now + SCROLL_PAUSE)
      return
    }
    let end = 0
    const topmost = sectionKeys.find((key) => {
      end += heights.current[key] ?? Infinity
      return end > nativeEvent.contentOffset.y + 1
    })
    if (topmost) setTab(topmost)
  }

  return {
    selectedKey: sectionKeys.includes(tab) ? tab : sectionKeys[0]!,
    select: (key: MoreSectionKey) => {
      setTab(key)
      scrollTo(key)
    },
    scrollToBuildingAge: () => scrollTo('building_features', buildingAgeOffset.current),
    measureBuildingAge: (y: number) => {
      buildingAgeOffset.current = y
    },
    measure: (key: MoreSectionKey) => (event: LayoutChangeEvent) => {
      heights.current[key] = event.nativeEvent.layout.height
      if (awaited.current) scrollTo(awaited.current)
    },
    listProps: {
      onScroll: followScroll,
      onScrollBeginDrag: () => {
        heldUntil.current = 0
        awaited.current = undefined
      },
    },
  }
}
