/*
 * Lets the user pick which room type of a project an enquiry is about before the contact form
 * opens. The project, its city and the property type arrive as route parameters; the listings are
 * turned into text columns, and each becomes a radio row beneath a header that uses the same
 * columns. The chosen listing sits in local state, which drives the marks, the check against the
 * user's earlier enquiries and what is handed to the next screen. The enquiry itself isn't sent
 * here: the button passes the choice on and logs an event.
 */
import { useState } from 'react'
import { ScrollView, StyleSheet, View } from 'react-native'
import { useSafeAreaInsets } from 'react-native-safe-area-context'

import { Button } from '../../common/blocks/buttons/Button'
import { Touchable } from '../../common/blocks/buttons/Touchable'
import { ColumnFigures } from '../../common/blocks/columns/ColumnFigures'
import { ColumnTitles } from '../../common/blocks/columns/ColumnTitles'
import { Icon } from '../../common/blocks/pictures/Icon'
import { TopBar } from '../../common/blocks/screen/TopBar'
import { useReading } from '../../common/format/useReading'
import { overseas_listing_type } from '../../common/listings/listingTexts'
import { roomAreaText } from '../../common/projects/roomAreaText'
import { roomPriceText } from '../../common/projects/roomPriceText'
import { useRoomColumns } from '../../common/projects/useRoomColumns'
import { CityContext } from '../../core/stores/CityContext'
import { useLocalizationContext } from '../../core/stores/LocalizationContext'
import { NavigationHelpers } from '../../core/navigation/NavigationHelpers'
import type { ScreenProps } from '../../core/navigation/RouteParams'
import { useBackHandler } from '../../core/navigation/useBackHandler'
import { AppColors } from '../../core/style/AppColors'
import { Spacings } from '../../core/style/Spacings'
import { AnalyticsInstance } from '../../platform/analytics'
import { useEnquiredListings } from './useEnquiredListings'

export function ListingContactRequestListingSelection({ route }: ScreenProps<'ListingContactRequestListingSelection'>) {
  const { project, displayWhatsAppIfAvailable, propertyType, city } = route.params
  const { t } = useLocalizationContext()
  const { bottom } = useSafeAreaInsets()
  const reading = useReading()
  // The first listing is chosen from the start, which rests on the project having at least one.
  // The state holds the listing object itself and the rows compare by reference, so a copy with
  // the same id wouldn't show as chosen.
  const [selected, setSelected] = useState(project.listings[0]!)
  // Worked out for whichever listing is chosen now: one already asked about disables the button,
  // and picking another frees it again. The list of enquiries starts out empty, so the button is
  // enabled until they have loaded.
  const isSent = useEnquiredListings().includes(selected.id)
  useBackHandler()
  // The rows are matched to the listings by index further down, so this mapping has to keep their
  // order and number. The last argument adds up what a row spends outside its columns: the padding
  // on both sides, the mark and the gap after it. It must change together with the row style.
  const { columns, rows } = useRoomColumns(
    project.listings.map((listing) => ({
      type: overseas_listing_type(listing),
      area: roomAreaText(listing, reading.unit, propertyType),
      price: roomPriceText(listing, project.country ?? city, reading),
    })),
    t('singular_detail_pages.key_details.starting_from_header'),
    2 * Spacings.L + MARK_SIZE + Spacings.M,
  )

  const goOn = () => {
    // An empty project name falls through to the building's name, and an empty one there becomes
    // undefined: '' with a building called 'Tower A' gives 'Tower A'.
    NavigationHelpers.push('ListingContactRequest', {
      serviced_resource_name: project.name || project.building?.name || undefined,
      listing: selected,
      fromSelectionScreen: true,
      displayWhatsAppIfAvailable,
    })
    AnalyticsInstance.logEvent(`${CityContext.getState().currentSearchSection}_project_contact_listing_selected`)
  }

  return (
    <View style={styles.screen}>
      <TopBar title={t('singular_detail_pages.forms.select_room_type')} />
      <ScrollView style={styles.page}>
        <View style={[styles.row, styles.header]}>
          <View style={styles.mark} />
          <ColumnTitles columns={columns} />
        </View>
        <View role="radiogroup" aria-label={t('singular_detail_pages.forms.select_room_type')}>
          {project.listings.map((listing, index) => (
            <Touchable
              key={listing.id}
              role="radio"
              aria-checked={listing === selected}
              onPress={() => setSelected(listing)}
              style={styles.row}
            >
              <Icon
                name={listing === selected ? 'radio-button-on' : 'radio-button-off'}
                size={MARK_SIZE}
                color={listing === selected ? AppColors.NAV_BAR_COLOR : AppColors.GRAY_FOR_INACTIVE_COMPONENT}
              />
              <ColumnFigures row={rows[index]!} />
            </Touchable>
          ))}
        </View>
      </ScrollView>
      <View style={[styles.foot, { paddingBottom: bottom + Spacings.M }]}>
        <Button title={t('mobile_on_boarding.next')} disabled={isSent} onPress={goOn} />
      </View>
    </View>
  )
}

/**
 * Shared by the icon, the blank above it in the header and the width sum, which keeps the titles
 * in line with the figures.
 */
const MARK_SIZE = 22

const styles = StyleSheet.create({
  screen: { flex: 1, backgroundColor: AppColors.WHITE },
  page: { flex: 1 },
  row: {
    minHeight: 56,
    flexDirection: 'row',
    alignItems: 'center',
    gap: Spacings.M,
    paddingHorizontal: Spacings.L,
    paddingVertical: Spacings.S,
    borderBottomWidth: StyleSheet.hairlineWidth,
    borderBottomColor: AppColors.LIGHT_GRAY_SEPARATOR,
  },
  header: { minHeight: 40, backgroundColor: AppColors.GRAY_FOR_BACKGROUND_LIGHT },
  mark: { width: MARK_SIZE },
  foot: {
    paddingHorizontal: Spacings.L,
    paddingTop: Spacings.M,
    borderTopWidth: StyleSheet.hairlineWidth,
    borderTopColor: AppColors.GRAY_FOR_BORDER,
  },
})
