/*
 * Lets the user pick cities inside the countries already chosen. CityFilter decides from the
 * applied filter in the store whether there is a country at all, and shows either a short hint or
 * CityMenu. CityMenu works on the choice it is handed: it turns the chosen countries into tabs,
 * and each tab into a grid of cities. Ticks change only that choice; the confirm button passes it
 * to apply.
 */
import { StyleSheet, Text, View } from 'react-native'

import { TabPages } from '../../common/blocks/lists/TabPages'
import { withCount } from '../../common/format/withCount'
import { useCityContext } from '../../core/stores/CityContext'
import { useLocalizationContext } from '../../core/stores/LocalizationContext'
import { TextStyles } from '../../core/style/TextStyles'
import { AnimatedMenu } from '../../filters/menu/AnimatedMenu'
import { MenuFrame } from '../../filters/menu/MenuFrame'
import { toggleAll, toggleId } from '../../filters/selection/idSelection'
import { ChoiceGrid } from './ChoiceGrid'
import type { ChoiceMenuProps } from './ChoiceMenuProps'
import { chosenCityCount, chosenCountries, citiesOnOffer } from './OverseasChoice'

/**
 * Serves both as the menu's height and as the hint's own height, so that the text is centred in a
 * menu that just fits it.
 */
const HEIGHT_WITHOUT_COUNTRY = 80

/** The cities of the chosen countries, a tab for each country. */
export function CityFilter({ customFilterHeight, ...menu }: ChoiceMenuProps) {
  const { t } = useLocalizationContext()
  // Read from the applied filter, not from the choice being edited, so the height and the content
  // can't change while cities are ticked.
  const hasCountry = useCityContext((state) => state.overseasFilter.country_names_en.length > 0)
  return (
    <AnimatedMenu {...menu} customFilterHeight={hasCountry ? customFilterHeight : HEIGHT_WITHOUT_COUNTRY}>
      {hasCountry ? (
        <CityMenu {...menu} />
      ) : (
        <View style={styles.hint}>
          <Text style={TextStyles.secondary}>{t('filters.cities.select_country')}</Text>
        </View>
      )}
    </AnimatedMenu>
  )
}

type MenuProps = Omit<ChoiceMenuProps, 'customFilterHeight'>

/**
 * Gets no height, as the AnimatedMenu around it has taken that already.
 */
function CityMenu({ choice, setChoice, apply, resultCount, resultCountLoading }: MenuProps) {
  const entries = useCityContext((state) => state.countryEntries)
  const countries = chosenCountries(entries, choice)
  // Works on the current choice rather than on the one of this render, so quick taps in a row
  // build on each other and the other criteria stay.
  const setCityIds = (change: (ids: number[]) => number[]) =>
    setChoice((current) => ({ ...current, city_ids: change(current.city_ids) }))

  // The key is a country's name_en, as set in pages below. A key that matches no chosen country
  // gives an empty page.
  const renderPage = (key: string) => {
    const country = countries.find(({ name_en }) => name_en === key)
    if (!country) return null
    const cities = citiesOnOffer(country, choice)
    // Only the cities shown in this tab are handed to toggleAll, not those of the other countries.
    const offeredIds = cities.map(({ id }) => id)
    return (
      <ChoiceGrid
        items={cities.map(({ id, name }) => ({ key: id, name }))}
        chosen={choice.city_ids}
        onToggle={(id) => setCityIds((ids) => toggleId(ids, id))}
        onToggleAll={() => setCityIds((ids) => toggleAll(ids, offeredIds))}
      />
    )
  }
  const pages = countries.map((country) => ({
    key: country.name_en,
    title: withCount(country.name, chosenCityCount(country, choice)),
  }))
  // Resetting empties the cities of every tab, not just of the open one, and keeps the countries.
  return (
    <MenuFrame
      showResultLabel
      resultCount={resultCount}
      resultCountLoading={resultCountLoading}
      onReset={() => setCityIds(() => [])}
      onConfirm={() => apply(choice)}
    >
      {pages.length ? <TabPages isScrollable pages={pages} renderPage={renderPage} /> : null}
    </MenuFrame>
  )
}

const styles = StyleSheet.create({
  hint: { height: HEIGHT_WITHOUT_COUNTRY, alignItems: 'center', justifyContent: 'center' },
})
