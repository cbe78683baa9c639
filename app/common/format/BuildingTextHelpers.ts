/*
 * Puts together a building's address in the data language and a summary of its counts. The
 * composed address needs a street in that language and a neighbourhood; otherwise the building's
 * own `address` is used.
 */
import { getDataLocale, t } from '../../core/i18n'
import type { Building, City, Neighbourhood } from '../../core/records'

type Addressed = Pick<Building, 'address' | 'building_addresses'>

function street_address_for_building({ building_addresses }: Addressed) {
  if (!Array.isArray(building_addresses)) return undefined
  // An empty street becomes undefined too, as if there were no entry for the language.
  return building_addresses.find(({ locale }) => locale === getDataLocale())?.street_address || undefined
}

function building_address_for_building(
  building: Addressed,
  neighbourhood: Pick<Neighbourhood, 'name'> | null | undefined,
  city?: Pick<City, 'name'> | null,
) {
  const street = street_address_for_building(building)
  if (!street || !neighbourhood) return building.address
  // Street, neighbourhood and city, joined by commas; without a city it ends after the
  // neighbourhood.
  return [street, neighbourhood.name, ...(city ? [city.name] : [])].join(', ')
}

/**
 * A count of 0 or none leaves its line empty, so the line breaks remain.
 */
const building_summary = ({
  sale,
  rent,
  transaction,
  name,
}: {
  sale?: number
  rent?: number
  transaction?: number
  name: string
}) =>
  [
    sale ? t('buildings.sale_count', { count: sale, building_name: name }) : '',
    rent ? t('buildings.rent_count', { count: rent, building_name: name }) : '',
    transaction ? t('buildings.transaction_count', { count: transaction, building_name: name }) : '',
  ].join('\n')

export const BuildingTextHelpers = { building_address_for_building, street_address_for_building, building_summary }
