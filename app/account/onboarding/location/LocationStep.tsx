/*
 * Lets the user search by name for neighbourhoods, districts and places, and shows below the box
 * what is chosen. The text feeds two searches, matchingAreas over the city's own lists and
 * usePlaces for places; a pick empties the box and goes into the filter through searchingAt. The
 * filter then limits what is offered: no places beside chosen neighbourhoods, no areas beside a
 * chosen place. Onboarding keeps the text and the map switch, while this component keeps whether
 * the results are open.
 */
import { union } from 'es-toolkit'
import { useState } from 'react'
import { ActivityIndicator, Keyboard, StyleSheet, View } from 'react-native'

import { IconButton } from '../../../common/blocks/buttons/IconButton'
import { Pressable } from '../../../common/blocks/buttons/Pressable'
import { TextField } from '../../../common/blocks/fields/TextField'
import { BusyLayer } from '../../../common/blocks/states/BusyLayer'
import { FailedRow } from '../../../common/blocks/states/FailedRow'
import { FilterConstants } from '../../../common/criteria/FilterConstants'
import { useSend } from '../../../common/feedback/useSend'
import { useCityContext } from '../../../core/stores/CityContext'
import { useLocalizationContext } from '../../../core/stores/LocalizationContext'
import type { Id, ListingSearchFilter } from '../../../core/records'
import { AppColors } from '../../../core/style/AppColors'
import { Spacings } from '../../../core/style/Spacings'
import { chosenPlace, searchingAt } from '../../../filters/location/locationRecord'
import type { FilterSetter } from '../../../filters/options/filterOptions'
import { ChosenAreas } from './ChosenAreas'
import { ChosenPlace } from './ChosenPlace'
import { LocationMap } from './LocationMap'
import { matchingAreas } from './matchingAreas'
import { locatePlace, type Place } from './placeLookUp'
import { SearchHint } from './SearchHint'
import { SearchResults } from './SearchResults'
import { usePlaces } from './usePlaces'

/**
 * For a place chosen while the filter has no radius. As it is one of the options, ChosenPlace has
 * a button to mark.
 */
const DEFAULT_RADIUS = FilterConstants.PLACE_SEARCH_RADIUS_OPTIONS[0]!.value

type Props = {
  filter: ListingSearchFilter
  setFilter: FilterSetter<ListingSearchFilter>
  searchText: string
  setSearchText: (text: string) => void
  isMapShown: boolean
  setIsMapShown: (isShown: boolean) => void
}

/** Where to search: in some neighbourhoods, or around a place. */
export function LocationStep({ filter, setFilter, searchText, setSearchText, isMapShown, setIsMapShown }: Props) {
  const { t } = useLocalizationContext()
  const cityNeighbourhoods = useCityContext((state) => state.currentCityNeighbourhoods)
  const cityRegions = useCityContext((state) => state.currentCityTerritories)
  // Open from the start, so a text kept from an earlier visit to this step shows its results
  // again.
  const [areResultsShown, setAreResultsShown] = useState(true)
  const { isSending: isLocating, send } = useSend()
  const search = usePlaces(searchText)

  const hasAreas = filter.neighbourhood_ids.length > 0
  const hasPlace = chosenPlace(filter) !== null
  // With a place chosen, the typed text is kept from the areas and can bring up only other places.
  const { neighbourhoods, districts } = matchingAreas(hasPlace ? '' : searchText, cityNeighbourhoods, cityRegions)
  const places = hasAreas ? [] : search.places
  // A search for places that is loading or has failed also opens the panel, even if no area
  // matches, so that the spinner or the retry row can be seen. Beside chosen areas it doesn't
  // count.
  const isPending = !hasAreas && (search.isLoading || search.hasFailed)
  const hasResults = areResultsShown && (isPending || neighbourhoods.length + districts.length + places.length > 0)

  // Picks come through here too, with an empty text. Typing opens the results again after
  // closeResults and puts the map away.
  const type = (text: string) => {
    setSearchText(text)
    setAreResultsShown(true)
    setIsMapShown(false)
  }
  // The text stays in the box; the next change to it brings the results back.
  const closeResults = () => {
    Keyboard.dismiss()
    setAreResultsShown(false)
  }
  const addNeighbourhoods = (ids: Id[]) => {
    type('')
    // The union leaves out duplicates: with 3 and 7 chosen, a district of 7 and 9 makes it 3, 7
    // and 9.
    setFilter((previous) => searchingAt(previous, { neighbourhood_ids: union(previous.neighbourhood_ids, ids) }))
  }
  const choosePlace = ({ place_id, description }: Place) => {
    type('')
    // A suggestion has no coordinates, so they are looked up first, with the BusyLayer shown
    // meanwhile. If the look-up fails, the filter is not touched and the former location stays.
    void send(async () => {
      const { lat, lng } = await locatePlace(place_id)
      const range = { latitude: String(lat), longitude: String(lng), location_name: description }
      setFilter((previous) => {
        // Read from the filter as it is after the look-up. A radius set before is kept when one
        // place replaces another.
        const radius_in_meter = previous.location_range.radius_in_meter ?? DEFAULT_RADIUS
        return searchingAt(previous, { location_range: { ...range, radius_in_meter } })
      })
    })
  }

  // Follows the same rule as the results: places only, neighbourhoods only, or both while nothing
  // is chosen.
  const hint = hasPlace ? 'enter_place' : hasAreas ? 'enter_neighbourhood' : 'enter_neighbourhood_place'
  // The Pressable around the answer is there to close the results by a tap beside them. It is no
  // control of its own, so it is kept out of the tab order. The results come after the map and so
  // lie above it.
  return (
    <View style={styles.step}>
      <TextField
        value={searchText}
        onChangeText={type}
        placeholder={t(`mobile_on_boarding.${hint}`)}
        maxLength={255}
        autoCorrect={false}
        returnKeyType="done"
        right={
          hasAreas || hasPlace ? (
            <IconButton
              icon={isMapShown ? 'map' : 'map-outline'}
              label={t('singular_detail_pages.maps.map')}
              color={AppColors.HYPERLINK_BLUE}
              onPress={() => setIsMapShown(!isMapShown)}
            />
          ) : undefined
        }
      />
      <View style={styles.below}>
        <Pressable accessible={false} tabIndex={-1} onPress={closeResults} style={styles.answer}>
          {hasPlace ? (
            <ChosenPlace range={filter.location_range} setFilter={setFilter} />
          ) : hasAreas ? (
            <ChosenAreas ids={filter.neighbourhood_ids} setFilter={setFilter} />
          ) : (
            <SearchHint />
          )}
        </Pressable>
        {isMapShown && (hasAreas || hasPlace) ? <LocationMap filter={filter} style={styles.map} /> : null}
        {hasResults ? (
          <SearchResults
            sections={[
              {
                title: t('commons.neighbourhoods'),
                rows: neighbourhoods.map(({ id, name }) => ({ id, name, choose: () => addNeighbourhoods([id]) })),
              },
              {
                title: t('commons.districts'),
                rows: districts.map((region) => ({
                  id: region.id,
                  name: region.name,
                  // A district is not stored itself, just the ids of its neighbourhoods. They are
                  // made numbers because union compares strictly and would keep 7 and "7" as two.
                  // A district without a list adds nothing.
                  choose: () => addNeighbourhoods((region.neighbourhoods ?? []).map(({ id }) => Number(id))),
                })),
              },
              {
                title: t('commons.places'),
                rows: places.map((place) => ({
                  id: place.place_id,
                  name: place.description,
                  choose: () => choosePlace(place),
                })),
              },
            ]}
          >
            {!isPending ? null : search.isLoading ? (
              <ActivityIndicator color={AppColors.NAV_BAR_COLOR} style={styles.pending} />
            ) : (
              <FailedRow onRetry={search.retry} style={styles.pending} />
            )}
          </SearchResults>
        ) : null}
        <BusyLayer isBusy={isLocating} />
      </View>
    </View>
  )
}

/**
 * The map is laid over the answer without pushing it down, and "below" is the frame that it fills,
 * up to a height of 520.
 */
const styles = StyleSheet.create({
  step: { flexGrow: 1, gap: Spacings.M },
  // Also where little of the screen is left, results and map have room to be used.
  below: { flexGrow: 1, minHeight: 240 },
  answer: { flexGrow: 1, cursor: 'auto' },
  pending: { padding: Spacings.L },
  map: { position: 'absolute', inset: 0, maxHeight: 520, borderRadius: Spacings.CORNER },
})
