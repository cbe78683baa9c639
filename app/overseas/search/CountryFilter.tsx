/*
 * Lets the user pick countries for the search. The grid offers the countries that suit the chosen
 * kind of home, and each tap goes through toggleCountry or toggleAllCountries, which also drop
 * cities whose country is gone. Nothing is applied until the choice is confirmed.
 */
import { useCityContext } from '../../core/stores/CityContext'
import { AnimatedMenu } from '../../filters/menu/AnimatedMenu'
import { MenuFrame } from '../../filters/menu/MenuFrame'
import { ChoiceGrid } from './ChoiceGrid'
import type { ChoiceMenuProps } from './ChoiceMenuProps'
import { countriesOnOffer, toggleAllCountries, toggleCountry } from './OverseasChoice'

export function CountryFilter({ choice, setChoice, apply, resultCount, resultCountLoading, ...menu }: ChoiceMenuProps) {
  const entries = useCityContext((state) => state.countryEntries)
  // The toggles below get the full entries besides this shorter list, as the cities to keep are
  // looked up among all countries. Resetting clears the cities along with the countries, since a
  // city can't stay without its country.
  const offered = countriesOnOffer(entries, choice)
  return (
    <AnimatedMenu {...menu}>
      <MenuFrame
        showResultLabel
        resultCount={resultCount}
        resultCountLoading={resultCountLoading}
        onReset={() => setChoice((current) => ({ ...current, country_names_en: [], city_ids: [] }))}
        onConfirm={() => apply(choice)}
      >
        <ChoiceGrid
          items={offered.map(({ name_en, name }) => ({ key: name_en, name }))}
          chosen={choice.country_names_en}
          onToggle={(name) => setChoice((current) => toggleCountry(current, name, entries))}
          onToggleAll={() => setChoice((current) => toggleAllCountries(current, offered, entries))}
        />
      </MenuFrame>
    </AnimatedMenu>
  )
}
