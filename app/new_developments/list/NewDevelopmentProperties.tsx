/*
 * Puts together the screen for searching new developments: a header with the search field, the
 * list, the filter bar over it and the contact sheet. State that more than one of them needs lives
 * here: the text goes to the list, the open menu to the filters, and the scroll position travels
 * from the list's handler to the bar through useScrollClamp. The chosen filter is not among it, as
 * list and bar both read that from the city store.
 */
import { useState } from 'react'
import { StyleSheet, View } from 'react-native'
import { useSafeAreaInsets } from 'react-native-safe-area-context'

import { IconButton } from '../../common/blocks/buttons/IconButton'
import { SearchField } from '../../common/blocks/fields/SearchField'
import { FollowSelectionOverlay } from '../../common/followings/FollowSelectionOverlay'
import { useScrollClamp } from '../../common/scrolling/useScrollClamp'
import { useCityContext } from '../../core/stores/CityContext'
import { useLocalizationContext } from '../../core/stores/LocalizationContext'
import { NavigationHelpers } from '../../core/navigation/NavigationHelpers'
import { useBackHandler } from '../../core/navigation/useBackHandler'
import type { NewPropertyDevelopment } from '../../core/records'
import { AppColors } from '../../core/style/AppColors'
import { Spacings } from '../../core/style/Spacings'
import { FILTER_BAR_HEIGHT } from '../../filters/bar/FilterBar'
import { NewDevelopmentContact } from '../contact/NewDevelopmentContact'
import { withPickedAgents } from '../rules/pickAgents'
import { NewDevelopmentFilters, type NewDevelopmentMenu } from './NewDevelopmentFilters'
import { NewDevelopmentList } from './NewDevelopmentList'

/** Finds what is being built in the current city. */
export function NewDevelopmentProperties() {
  const { t } = useLocalizationContext()
  const city = useCityContext((state) => state.currentCity)
  const { top, left, right } = useSafeAreaInsets()
  const [searchText, setSearchText] = useState('')
  // Null means that no menu is open. Holding one name instead of a flag for each menu means that
  // two can't be open together.
  const [currentFilter, setCurrentFilter] = useState<NewDevelopmentMenu | null>(null)
  // 500 is a stand-by until the area has been laid out, and again if a layout reports a height of
  // 0. The menus get what remains below the filter bar, less a margin.
  const [areaHeight, setAreaHeight] = useState(500)
  // Kept when the contact sheet closes, which is why openness has its own state: opening the same
  // development again finds the same agents, and the sheet can close without losing its content.
  const [contacted, setContacted] = useState<NewPropertyDevelopment>()
  const [isContactOpen, setIsContactOpen] = useState(false)
  const { scrollClamp, onScroll } = useScrollClamp(FILTER_BAR_HEIGHT)

  // Drawing happens only when the id differs from the last one. Going from one development to
  // another and back therefore draws anew for the first.
  const contact = (development: NewPropertyDevelopment) => {
    // The agents that were drawn for a development stay.
    if (development.id !== contacted?.id) setContacted(withPickedAgents(development))
    // Outside the condition, so that a second tap on the same development opens the sheet again.
    setIsContactOpen(true)
  }
  const closeCurrentFilter = () => setCurrentFilter(null)
  // The first step back closes an open menu and only the next one leaves the screen. The arrow in
  // the header and the back handler share this function, so both behave alike.
  const goBack = () => {
    if (currentFilter) closeCurrentFilter()
    else NavigationHelpers.pop()
  }
  useBackHandler(goBack)

  // The filters come after the list because later siblings are drawn over earlier ones where they
  // overlap. The contact sheet is mounted from the first contact on and then stays, with isOpen
  // alone deciding whether it shows.
  return (
    <FollowSelectionOverlay>
      <View style={[styles.screen, { paddingTop: top, paddingLeft: left, paddingRight: right }]}>
        <View style={styles.header}>
          <IconButton icon="chevron-back" size={26} label={t('commons.back')} onPress={goBack} />
          <SearchField
            value={searchText}
            onChangeText={setSearchText}
            placeholder={t('universal_search.new_development')}
            style={styles.field}
          />
        </View>
        <View style={styles.area} onLayout={({ nativeEvent }) => setAreaHeight(nativeEvent.layout.height || 500)}>
          <NewDevelopmentList searchText={searchText} onScroll={onScroll} onContact={contact} />
          <NewDevelopmentFilters
            currentFilter={currentFilter}
            setCurrentFilter={setCurrentFilter}
            closeCurrentFilter={closeCurrentFilter}
            scrollClamp={scrollClamp}
            maxMenuHeight={areaHeight - FILTER_BAR_HEIGHT - Spacings.XL}
          />
        </View>
        {contacted && city ? (
          <NewDevelopmentContact
            building={contacted}
            city={city}
            isOpen={isContactOpen}
            onOpenChange={setIsContactOpen}
          />
        ) : null}
      </View>
    </FollowSelectionOverlay>
  )
}

/**
 * The area fills what the header leaves, and its measured height limits the menus; without flex it
 * would no longer reflect the space available.
 */
const styles = StyleSheet.create({
  screen: { flex: 1, backgroundColor: AppColors.WHITE },
  header: { flexDirection: 'row', alignItems: 'center', paddingRight: Spacings.L, paddingVertical: Spacings.XS },
  field: { flex: 1 },
  area: { flex: 1, backgroundColor: '#F7F7F7' },
})
