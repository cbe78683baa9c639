/*
 * Lets the user change the criteria of a saved search and sends them together on confirm. The
 * outer component picks the record to start from, the one in the user's store before the one in
 * the route, and mounts the editor with it. The editor keeps one working copy in state, which the
 * sections read and change through edit. On confirm, what the range and age fields still hold is
 * added, the copy is saved, the caller gets the result through updateListingSearch, and the screen
 * closes.
 */
import { isEqual } from 'es-toolkit'
import { useRef, useState } from 'react'
import { ScrollView, StyleSheet, Text, useWindowDimensions, View } from 'react-native'

import { TextButton } from '../../common/blocks/buttons/TextButton'
import { useBuiltParts } from '../../common/blocks/lists/useBuiltParts'
import { TopBar } from '../../common/blocks/screen/TopBar'
import type { BottomSheetHandle } from '../../common/blocks/sheets/BottomSheet'
import { BusyLayer } from '../../common/blocks/states/BusyLayer'
import { FailedRow } from '../../common/blocks/states/FailedRow'
import { tellDeleted } from '../../common/criteria/tellDeleted'
import { tellUnsaved } from '../../common/criteria/tellUnsaved'
import { useSend } from '../../common/feedback/useSend'
import { useCityContext } from '../../core/stores/CityContext'
import { useLocalizationContext } from '../../core/stores/LocalizationContext'
import { useUserContext } from '../../core/stores/UserContext'
import { closeScreen } from '../../core/navigation/closeScreen'
import type { ScreenProps } from '../../core/navigation/RouteParams'
import { useBackHandler } from '../../core/navigation/useBackHandler'
import type { ListingSearch } from '../../core/records'
import { AppColors } from '../../core/style/AppColors'
import { Spacings } from '../../core/style/Spacings'
import { TextStyles } from '../../core/style/TextStyles'
import { CategoryFrame } from '../../filters/more/CategoryFrame'
import { MoreSection } from '../../filters/more/MoreSection'
import { ButtonList } from '../../filters/options/ButtonList'
import type { FilterSetter } from '../../filters/options/filterOptions'
import { BuildingAgeFilter, type BuildingAgeHandle } from '../../filters/price/BuildingAgeFilter'
import { agesOf } from '../../filters/price/buildingAgeRules'
import type { RangeHandle } from '../../filters/price/RangeFilter'
import { criteriaCategories } from './criteriaCategories'
import { listingTypeOptions } from './criteriaOptions'
import { edited, type EditedSearch, editedSearchOf, withDeveloperRecords } from './editedSearch'
import { LocationChips } from './LocationChips'
import { LocationSheets } from './LocationSheets'
import { PriceAndArea } from './PriceAndArea'
import { saveCriteria } from './saveCriteria'
import { locationChips, withoutChip } from './searchLocation'
import { useCityPlaces } from './useCityPlaces'
import { useSearchCity } from './useSearchCity'

/** As many as show when the screen comes in. */
const FIRST_CATEGORIES = 2

/**
 * Both components pass this same key to useSend, so the outer one asks about the very sending that
 * the editor starts. It is made from the id, so search 7 and search 8 are told apart.
 */
const sendingOf = ({ id }: ListingSearch) => `saved search ${id}`

/** Changes what a saved search looks for; nothing leaves the screen before the user confirms. */
export function SavedSearchFilter(screen: ScreenProps<'SavedSearchFilter'>) {
  const { initialFilter } = screen.route.params
  const { isSending } = useSend(sendingOf(initialFilter))
  // The store's record may be newer than the route's. It is undefined while the list isn't loaded
  // or no longer holds the id, and then the route's record serves.
  const present = useUserContext((user) => user.savedListingSearches?.find(({ id }) => id === initialFilter.id))
  // Opened again while a change is being saved, it starts from what came of that.
  const [isEarly, setIsEarly] = useState(isSending)
  // Set while rendering, so that React starts over before it shows the old editor again. It goes
  // from true to false once and never back, so a save begun in this editor doesn't mount it anew
  // and drop what the user has entered.
  if (isEarly && !isSending) setIsEarly(false)
  return <CriteriaEditor key={String(isEarly)} {...screen} initialFilter={present ?? initialFilter} />
}

/**
 * The record to start from, which may be another than the one in route.params.
 */
type EditorProps = ScreenProps<'SavedSearchFilter'> & { initialFilter: ListingSearch }

function CriteriaEditor({ route, navigation, initialFilter }: EditorProps) {
  const { t } = useLocalizationContext()
  const { updateListingSearch } = route.params
  const developers = useCityContext((city) => city.realEstateDeveloperEntities)
  // Read from initialFilter at mounting only. A later change of the stored search leaves the
  // user's edits alone, and a new key is needed to start from another record.
  const [search, setSearch] = useState(() => editedSearchOf(initialFilter))
  const [scrollEnabled, setScrollEnabled] = useState(true)
  const priceAndArea = useRef<RangeHandle<EditedSearch>>(null)
  const buildingAge = useRef<BuildingAgeHandle>(null)
  const locationSheet = useRef<Pick<BottomSheetHandle, 'expand'>>(null)
  const places = useCityPlaces()
  // The search may belong to another city than the present one. The city found here is the
  // search's own; isCurrent decides whether its places can be shown as chips.
  const { city, isCurrent, hasFailed, retry } = useSearchCity(search.city_id)
  const { isSending, send } = useSend(sendingOf(initialFilter))
  const isNarrow = useWindowDimensions().width < 340
  useBackHandler()

  // Works on the previous state, not on the search of this render, so that two changes made before
  // the next render both count. Passing through edited also clears what doesn't fit a new listing
  // type.
  const edit: FilterSetter<EditedSearch> = (change) => setSearch((previous) => edited(previous, change))

  const { building_age_min, building_age_max } = search
  const categories = criteriaCategories(t, search, developers)
  // Follows the length of the list, which isn't fixed: the developers have a category only while
  // the city has some.
  const builtCount = useBuiltParts(FIRST_CATEGORIES, categories.length)

  const confirm = () =>
    send(async () => {
      // A field may still be in use.
      const typed = priceAndArea.current!.withTypedBound(search)
      // The age filter sits in a category that may not be built yet, and then its ref is null. The
      // ages of the search stand in, the comparison below finds them equal, and nothing is written
      // over them.
      const ages = buildingAge.current?.currentAges() ?? agesOf(search)
      // Ages are laid over the typed bounds, not over search, or those bounds would be lost. The
      // developer records come last, made from the ids that are ticked by now.
      const wanted = withDeveloperRecords(isEqual(ages, agesOf(search)) ? typed : { ...typed, ...ages }, developers)
      // Puts the typed bounds into the state before sending. If saving fails, the lines below are
      // skipped and the screen stays open with all that was entered.
      setSearch(wanted)
      const saved = await saveCriteria(wanted)
      // Null means that the search was deleted elsewhere, so the caller gets no update.
      if (saved) updateListingSearch(saved)
      else tellDeleted()
      // Reached after a deletion too, since there is nothing left to edit.
      closeScreen({ route, navigation })
    }, tellUnsaved)

  return (
    <View style={styles.screen}>
      <TopBar
        title={t('my_saved_search.saved_search_title_empty')}
        right={<TextButton title={t('commons.confirm')} onPress={confirm} style={styles.confirm} />}
      />
      <View style={styles.page}>
        <ScrollView
          scrollEnabled={scrollEnabled}
          keyboardShouldPersistTaps="handled"
          contentContainerStyle={[styles.content, isNarrow && styles.narrow]}
        >
          {hasFailed ? <FailedRow onRetry={retry} style={styles.failed} /> : null}
          <CategoryFrame title={t('commons.location')}>
            {isCurrent ? (
              <LocationChips
                chips={locationChips(search, places, t)}
                onRemove={(chip) => edit((previous) => withoutChip(previous, chip))}
                onAdd={() => locationSheet.current?.expand()}
              />
            ) : (
              // Only the places of the present city are known, and they would be wrong here.
              <Text style={styles.city}>{city?.name}</Text>
            )}
          </CategoryFrame>
          <CategoryFrame title={t('filters.listing_type')}>
            <ButtonList options={listingTypeOptions(t)} filterObj={search} setFilterObj={edit} style={styles.choice} />
          </CategoryFrame>
          <PriceAndArea ref={priceAndArea} search={search} edit={edit} city={city} />
          <MoreSection
            categories={categories.slice(0, builtCount)}
            isComplete={builtCount === categories.length}
            selection={search}
            setSelection={(change) => edit((previous) => ({ ...previous, ...change(previous) }))}
            buildingAgeFilter={
              <BuildingAgeFilter
                ref={buildingAge}
                filterObj={{ building_age_min, building_age_max }}
                setFilterObj={(change) => edit((previous) => ({ ...previous, ...change(agesOf(previous)) }))}
                scrollEnabled={scrollEnabled}
                setScrollEnabled={setScrollEnabled}
              />
            }
          />
        </ScrollView>
        <BusyLayer isBusy={isSending} />
      </View>
      <LocationSheets ref={locationSheet} search={search} edit={edit} />
    </View>
  )
}

const styles = StyleSheet.create({
  screen: { flex: 1, backgroundColor: AppColors.WHITE },
  page: { flex: 1 },
  confirm: { paddingHorizontal: Spacings.L },
  content: { paddingBottom: Spacings.XXL },
  narrow: { paddingHorizontal: Spacings.XS },
  failed: { padding: Spacings.L },
  city: { ...TextStyles.body, paddingHorizontal: Spacings.L },
  choice: { paddingHorizontal: Spacings.L },
})
