/*
 * Holds the rules for choosing countries and cities, as pure functions that return new values and
 * leave their input alone. One group tells what is on offer for new projects or second-hand homes,
 * another what is chosen, and the toggles change the countries. Both toggles end in withCountries,
 * which keeps the cities in step.
 */
import type { CountryEntry, Id, OverseasFilter } from '../../core/records'
import { areAllSelected, toggleAll, toggleId } from '../../filters/selection/idSelection'

/** What is chosen in the filter menus: the criteria, and second-hand homes in place of new projects. */
export type OverseasChoice = OverseasFilter & { second_hand_listings_mode: boolean }

type Places = Pick<OverseasFilter, 'country_names_en' | 'city_ids'>
type Mode = Pick<OverseasChoice, 'second_hand_listings_mode'>

/**
 * Each country carries a flag for either kind, so the same entries give different lists when the
 * mode changes.
 */
export const countriesOnOffer = (entries: readonly CountryEntry[], { second_hand_listings_mode }: Mode) =>
  entries.filter((country) =>
    second_hand_listings_mode
      ? country.display_country_for_second_hand_listings
      : country.display_country_for_overseas_properties,
  )

/**
 * A country without a list of cities offers none.
 */
export const citiesOnOffer = ({ cities }: CountryEntry, { second_hand_listings_mode }: Mode) =>
  (cities ?? []).filter((city) =>
    second_hand_listings_mode ? city.display_city_for_second_hand_listings : city.display_city_for_overseas_properties,
  )

/** In the countries' own order, also those that aren't on offer. */
export const chosenCountries = (entries: readonly CountryEntry[], { country_names_en }: Places) =>
  entries.filter(({ name_en }) => country_names_en.includes(name_en))

/**
 * Counts among all of the country's cities, whether or not the current mode offers them.
 */
export const chosenCityCount = ({ cities }: CountryEntry, { city_ids }: Places) =>
  (cities ?? []).filter(({ id }) => city_ids.includes(id)).length

/** "All" of nothing isn't chosen. */
export const isAllChosen = <Key>(chosen: readonly Key[], offered: readonly Key[]) =>
  offered.length > 0 && areAllSelected(chosen, offered)

/** Without a country its cities go, too. */
function withCountries<Choice extends Places>(
  choice: Choice,
  names: string[],
  entries: readonly CountryEntry[],
): Choice {
  // Needs the full entries: a country missing from them would lose its chosen cities even when its
  // name is kept.
  const cities = chosenCountries(entries, { ...choice, country_names_en: names }).flatMap(
    (country) => country.cities ?? [],
  )
  // With cities 1 and 2 in country A and 3 in B, a choice of [1, 3] becomes [1] once the names are
  // just A. With no entries at all, every city goes.
  const kept = new Set<Id>(cities.map(({ id }) => id))
  return { ...choice, country_names_en: names, city_ids: choice.city_ids.filter((id) => kept.has(id)) }
}

export const toggleCountry = <Choice extends Places>(choice: Choice, name: string, entries: readonly CountryEntry[]) =>
  withCountries(choice, toggleId(choice.country_names_en, name), entries)

export const toggleAllCountries = <Choice extends Places>(
  choice: Choice,
  offered: readonly CountryEntry[],
  entries: readonly CountryEntry[],
) => {
  const names = offered.map(({ name_en }) => name_en)
  return withCountries(choice, toggleAll(choice.country_names_en, names), entries)
}
