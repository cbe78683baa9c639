/*
 * Shows a few resale listings of a development and opens the whole list over the screen. One
 * filter, made from the building and the commercial setting, feeds both the short fetch and the
 * overlay, so both run the same search. The open state lives here because the section's button
 * sets it and the overlay reports back through onOpenChange.
 */
import { useState } from 'react'
import { StyleSheet, View } from 'react-native'

import { SelectedSliderListItem } from '../../common/listings/SelectedSliderListItem'
import { isAdvertisementItem, useFetchListingsData } from '../../common/listings/useFetchListingsData'
import { Section } from '../../common/sections/Section'
import { useCityContext } from '../../core/stores/CityContext'
import { useLocalizationContext } from '../../core/stores/LocalizationContext'
import { Spacings } from '../../core/style/Spacings'
import type { SectionProps } from '../developmentPage'
import { ListingsOverlay } from '../gallery/ListingsOverlay'
import { OverScreen } from '../SheetLayer'
import { resaleSearch } from './resaleSearch'

/**
 * The most rows in the section; the request asks for one more.
 */
const SHOWN = 3

/** The newest flats that are sold on while the development is still being built; nothing without any. */
export function NewDevelopmentListings({ building }: Pick<SectionProps, 'building'>) {
  const { t } = useLocalizationContext()
  const isCommercial = useCityContext((state) => state.globalFilter.is_commercial_listing)
  const filter = resaleSearch(building.id, isCommercial)
  const { items } = useFetchListingsData({ page_size: SHOWN + 1, sort: 'time_desc', listing_search: filter })
  const [isListOpen, setIsListOpen] = useState(false)

  // Advertisements and listings without a building, neighbourhood or city are left out, so the row
  // component gets items that have all three.
  const listings = items
    .slice(0, SHOWN)
    .flatMap((item) => (isAdvertisementItem(item) || !item.building || !item.neighbourhood || !item.city ? [] : item))
  // Stands after the hooks, which React needs to run in the same order on every render.
  if (!items.length) return null
  return (
    <>
      <Section title={t('new_development.listing')} onSeeMore={() => setIsListOpen(true)}>
        <View style={styles.rows}>
          {listings.map((item) => (
            <SelectedSliderListItem key={item.id} {...item} showShortlistButton={false} />
          ))}
        </View>
      </Section>
      <OverScreen>
        <ListingsOverlay filter={filter} isOpen={isListOpen} onOpenChange={setIsListOpen} />
      </OverScreen>
    </>
  )
}

const styles = StyleSheet.create({ rows: { gap: Spacings.M } })
