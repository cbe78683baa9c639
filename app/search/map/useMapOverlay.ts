/*
 * Keeps the user's choice as codes and looks up the message for them on each render, so a change
 * of language or city also reaches an overlay already on the map. tapCategory and chooseItem make
 * the choice, hide clears it, and an effect sends the outcome to the page.
 */
import { useEffect, useEffectEvent, useState } from 'react'

import { useCityContext } from '../../core/stores/CityContext'
import { useLocalizationContext } from '../../core/stores/LocalizationContext'
import {
  type OverlayCategory,
  overlayCategories,
  type OverlayCategoryCode,
  type OverlayItem,
} from './overlayCategories'
import type { FireToWebView } from './useMapPage'

/** The overlay that the user chose, sent to the map page whenever it changes or the page has started anew. */
export function useMapOverlay(starts: number, fireToWebView: FireToWebView) {
  const { t, dataLocale } = useLocalizationContext()
  const city = useCityContext((state) => state.currentCity)
  const categories = city ? overlayCategories(city, t, dataLocale) : []

  const [selectedItemCode, setSelectedItemCode] = useState<string | null>(null)
  const [activeCode, setActiveCode] = useState<OverlayCategoryCode | null>(null)
  const [openCode, setOpenCode] = useState<OverlayCategoryCode | null>(null)

  const active = categories.find(({ category_code }) => category_code === activeCode)
  const items = active?.items?.flatMap((section) => section.items)
  // If the new city's table lacks the stored codes, nothing is found and the page is told to hide,
  // though the codes themselves stay.
  const overlay = active?.overlay ?? items?.find(({ item_code }) => item_code === selectedItemCode)?.overlay

  const draw = useEffectEvent(() => fireToWebView(overlay ?? { eventType: 'mapOverlayAction', action: 'hide' }))
  // The categories are rebuilt on each render, so overlay is a new object every time. Comparing
  // its text lets the effect run only when the content differs.
  const overlayText = JSON.stringify(overlay)
  useEffect(() => {
    if (starts) draw()
  }, [starts, overlayText])

  const hide = () => {
    setSelectedItemCode(null)
    setActiveCode(null)
  }
  return {
    categories,
    selectedItemCode,
    activeCode,
    /** The category whose list stands in place of the tiles. */
    open: categories.find(({ category_code, items: list }) => category_code === openCode && list),
    closeCategory: () => setOpenCode(null),
    hide,
    /** Tells whether the choice is made. */
    tapCategory({ category_code, items: list }: OverlayCategory): boolean {
      const isActive = category_code === activeCode
      // A second tap switches the category off. The first tap on one with a list merely opens the
      // list; activeCode then waits for chooseItem.
      setOpenCode(isActive ? null : category_code)
      if (isActive) hide()
      else if (!list) setActiveCode(category_code)
      return isActive || !list
    },
    chooseItem({ item_code }: OverlayItem, { category_code }: OverlayCategory) {
      setSelectedItemCode(item_code)
      setActiveCode(category_code)
    },
  }
}

export type MapOverlayChoice = ReturnType<typeof useMapOverlay>
