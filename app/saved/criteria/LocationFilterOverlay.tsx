/*
 * Shows a sheet with two levels: a menu of the kinds of places, and the list of the kind that
 * `currentFilter` names. The caller owns both the level and the ticked ids; the code here reports
 * presses and passes ticks on through `setSelection`. `KindList` gives each list its own part of
 * the selection, by context for neighbourhoods and school areas, by props for transport stops.
 * Where the city has territories to show, neighbourhoods and school areas are split into tabs.
 */
import type { Ref } from 'react'
import { ScrollView, StyleSheet, Text, View } from 'react-native'
import Animated, { FadeIn, FadeOut } from 'react-native-reanimated'

import { TextButton } from '../../common/blocks/buttons/TextButton'
import { BottomSheet, type BottomSheetHandle } from '../../common/blocks/sheets/BottomSheet'
import { type CityLists, useCityContext } from '../../core/stores/CityContext'
import type { Setter } from '../../core/stores/createSharedState'
import { useLocalizationContext } from '../../core/stores/LocalizationContext'
import type { Id, SchoolCatchmentArea } from '../../core/records'
import { AppColors } from '../../core/style/AppColors'
import { Spacings } from '../../core/style/Spacings'
import { TextStyles } from '../../core/style/TextStyles'
import { CityListFrame } from '../../filters/location/CityListFrame'
import { regionsHolding, territoriesAmong } from '../../filters/location/cityRegions'
import { LocationKindRow } from '../../filters/location/LocationKindRow'
import { LOCATION_SUBCATEGORIES, type LocationSubcategory } from '../../filters/location/LocationSubcategories'
import { NeighbourhoodButtonList } from '../../filters/location/NeighbourhoodButtonList'
import { NeighbourhoodSelectionContext } from '../../filters/location/NeighbourhoodSelectionContext'
import { NeighbourhoodTabView } from '../../filters/location/NeighbourhoodTabView'
import { PublicTransportRoutesList } from '../../filters/location/PublicTransportRoutesList'
import { areDistricts } from '../../filters/location/schoolAreas'
import { SchoolCatchmentAreaSelectionContext } from '../../filters/location/SchoolCatchmentAreaSelectionContext'
import { SchoolCatchmentAreasList } from '../../filters/location/SchoolCatchmentAreasList'
import { SchoolCatchmentAreasTabView } from '../../filters/location/SchoolCatchmentAreasTabView'
import type { LocationIds } from './searchLocation'

/**
 * One value for both levels: the menu, or the kind whose list is open.
 */
export type ShownLocation = 'location' | LocationSubcategory

type Props = {
  ref: Ref<BottomSheetHandle>
  /** "location" for the list of kinds. */
  currentFilter: ShownLocation
  onOpenKind: (kind: LocationSubcategory) => void
  /** Ticked so far; it outlives a sheet that is dragged shut. */
  selection: LocationIds
  /**
   * Takes a new selection or a function of the held one; `KindList` relies on the second form.
   */
  setSelection: Setter<LocationIds>
  /**
   * Serves as Cancel in the menu and as Back in a list, so the caller has to tell the two apart by
   * `currentFilter`.
   */
  onBack: () => void
  /**
   * Can be pressed at both levels. The sheet doesn't close itself; that is left to the caller.
   */
  onConfirm: () => void
}

/**
 * The city list that `CityListFrame` is given for each kind. Both school kinds name the same one,
 * and `KindList` picks the primary or secondary areas later. A new kind without an entry here
 * fails the type check.
 */
const LIST_OF_KIND: Record<LocationSubcategory, keyof CityLists> = {
  neighbourhoods: 'currentCityNeighbourhoods',
  public_transport_route: 'currentCityPublicTransportRoutes',
  city_primary_school_catchment_area: 'currentCitySchoolCatchmentAreas',
  city_secondary_school_catchment_area: 'currentCitySchoolCatchmentAreas',
}

/** Where a saved search looks: one kind of place at a time. */
export function LocationFilterOverlay({
  ref,
  currentFilter,
  onOpenKind,
  selection,
  setSelection,
  onBack,
  onConfirm,
}: Props) {
  const { t } = useLocalizationContext()
  const isMenu = currentFilter === 'location'
  // Keying the page by `currentFilter` makes each change a new mount, so the old page can fade out
  // while the new one fades in.
  return (
    <BottomSheet ref={ref} stops={['90%']} isDraggedByHandle>
      <View style={styles.head}>
        <TextButton title={t(isMenu ? 'commons.cancel' : 'commons.back')} onPress={onBack} />
        <Text role="heading" style={TextStyles.title}>
          {t('commons.location')}
        </Text>
        <TextButton title={t('commons.confirm')} onPress={onConfirm} />
      </View>
      <View style={styles.body}>
        <Animated.View
          key={currentFilter}
          entering={FadeIn.duration(300)}
          exiting={FadeOut.duration(300)}
          style={styles.page}
        >
          {isMenu ? (
            Object.values(LOCATION_SUBCATEGORIES).map((kind) => (
              <LocationKindRow key={kind} label={t(`commons.${kind}`)} onPress={() => onOpenKind(kind)} />
            ))
          ) : (
            <CityListFrame list={LIST_OF_KIND[currentFilter]}>
              <KindList kind={currentFilter} selection={selection} setSelection={setSelection} />
            </CityListFrame>
          )}
        </Animated.View>
      </View>
    </BottomSheet>
  )
}

type KindListProps = Pick<Props, 'selection' | 'setSelection'> & { kind: LocationSubcategory }

function KindList({ kind, selection, setSelection }: KindListProps) {
  // Both lists are read for every kind, because hooks can't stand after the early returns below.
  const primaryAreas = useCityContext((city) => city.currentCityPrimarySchoolCatchmentAreas)
  const secondaryAreas = useCityContext((city) => city.currentCitySecondarySchoolCatchmentAreas)
  // Narrows the setter of the whole selection to one of its members. A function is applied inside
  // the updater, so two quick ticks build on each other: with [3] held under `neighbourhood_ids`,
  // `(ids) => [...ids, 7]` leaves [3, 7] there and the other members as they were.
  const setIds =
    (key: keyof LocationIds): Setter<Id[]> =>
    (value) =>
      setSelection((held) => ({ ...held, [key]: typeof value === 'function' ? value(held[key]) : value }))

  if (kind === 'neighbourhoods')
    return (
      <NeighbourhoodSelectionContext
        value={{
          selectedNeighbourhoodIds: selection.neighbourhood_ids,
          setSelectedNeighbourhoodIds: setIds('neighbourhood_ids'),
        }}
      >
        <Neighbourhoods />
      </NeighbourhoodSelectionContext>
    )
  // The kind is named after routes, but what gets ticked and stored are the ids of stops.
  if (kind === 'public_transport_route')
    return (
      <ScrollView>
        <PublicTransportRoutesList
          selectedPublicTransportStopIds={selection.public_transport_stop_ids}
          setSelectedPublicTransportStopIds={setIds('public_transport_stop_ids')}
        />
      </ScrollView>
    )
  // The two school kinds remain. They share `city_school_catchment_area_ids` and differ only in
  // the areas offered, so the ids alone don't tell which kind was ticked.
  return (
    <SchoolCatchmentAreaSelectionContext
      value={{
        selectedCitySchoolCatchmentAreaIds: selection.city_school_catchment_area_ids,
        setSelectedCitySchoolCatchmentAreaIds: setIds('city_school_catchment_area_ids'),
      }}
    >
      <SchoolAreas areas={kind === 'city_primary_school_catchment_area' ? primaryAreas : secondaryAreas} />
    </SchoolCatchmentAreaSelectionContext>
  )
}

/**
 * The territories for the tabs, worked out from the city's neighbourhoods even when school areas
 * are shown. An empty result makes both callers fall back to a single list.
 */
function useTerritories() {
  const regions = useCityContext((city) => city.currentCityTerritories)
  const neighbourhoods = useCityContext((city) => city.currentCityNeighbourhoods)
  return regionsHolding(neighbourhoods, territoriesAmong(regions))
}

function Neighbourhoods() {
  const neighbourhoods = useCityContext((city) => city.currentCityNeighbourhoods)
  const territories = useTerritories()
  if (territories.length > 0)
    return <NeighbourhoodTabView territories={territories} allApplicableNeighbourhoods={neighbourhoods} />
  return (
    <ScrollView>
      <NeighbourhoodButtonList applicableNeighbourhoods={neighbourhoods} />
    </ScrollView>
  )
}

function SchoolAreas({ areas }: { areas: readonly SchoolCatchmentArea[] }) {
  const territories = useTerritories()
  if (territories.length > 0)
    return <SchoolCatchmentAreasTabView territories={territories} applicableCitySchoolCatchmentAreas={areas} />
  // The areas themselves decide whether the region dropdown is hidden, so the primary and
  // secondary lists of one city can differ in this.
  return (
    <ScrollView>
      <SchoolCatchmentAreasList applicableCitySchoolCatchmentAreas={areas} hideRegionDropdown={areDistricts(areas)} />
    </ScrollView>
  )
}

/**
 * `body` has to stretch, because its absolutely placed pages give it no height.
 */
const styles = StyleSheet.create({
  head: {
    flexDirection: 'row',
    alignItems: 'center',
    justifyContent: 'space-between',
    paddingHorizontal: Spacings.L,
    borderBottomWidth: StyleSheet.hairlineWidth,
    borderBottomColor: AppColors.GRAY_FOR_BORDER,
  },
  body: { flex: 1 },
  // One over the other while they fade.
  page: { position: 'absolute', inset: 0, backgroundColor: AppColors.WHITE },
})
