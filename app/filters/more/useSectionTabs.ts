import { type RefObject, useEffect, useRef, useState } from 'react'
import type { FlatList, ViewToken } from 'react-native'

import type { MoreSectionKey } from './moreSections'

/** How long a scroll by the program takes, during which the sections that pass by don't count. */
const SCROLL_TIME = 600

/** The tab follows the topmost section in view, but for a section scrolled to until the user drags the list again. */
export function useSectionTabs(sectionKeys: MoreSectionKey[], list: RefObject<FlatList<MoreSectionKey> | null>) {
  const [tab, setTab] = useState({ key: sectionKeys[0]!, isHeld: false })
  const release = () => setTab((current) => ({ ...current, isHeld: false }))
  const releaseTimer = useRef<ReturnType<typeof setTimeout>>(undefined)
  useEffect(() => () => clearTimeout(releaseTimer.current), [])

  // The list takes no other function later.
  const [onViewableItemsChanged] = useState(
    () =>
      ({ viewableItems }: { viewableItems: ViewToken<MoreSectionKey>[] }) => {
        const topmost = viewableItems[0]?.item
        if (topmost) setTab((current) => (current.isHeld ? current : { ...current, key: topmost }))
      },
  )

  const scroll = (key: MoreSectionKey, offset: number) =>
    list.current?.scrollToIndex({ index: sectionKeys.indexOf(key), viewOffset: -offset, animated: true })

  return {
    selectedKey: sectionKeys.includes(tab.key) ? tab.key : sectionKeys[0]!,
    select: (key: MoreSectionKey) => {
      clearTimeout(releaseTimer.current)
      setTab({ key, isHeld: true })
      scroll(key, 0)
    },
    /** Brings a place within a section to the top, without the tab running along. */
    scrollTo: (key: MoreSectionKey, offset: number) => {
      if (!sectionKeys.includes(key)) return
      clearTimeout(releaseTimer.current)
      setTab((current) => ({ ...current, isHeld: true }))
      releaseTimer.current = setTimeout(release, SCROLL_TIME)
      scroll(key, offset)
    },
    listProps: {
      viewabilityConfig: VIEWABILITY,
      onViewableItemsChanged,
      onScrollBeginDrag: release,
      // A section that isn't laid out yet can't be scrolled to.
      onScrollToIndexFailed: release,
    },
  }
}

const VIEWABILITY = { itemVisiblePercentThreshold: 0.1, minimumViewTime: 10 }
