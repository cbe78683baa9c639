/*
 * Turns a building record into the rows and features that its about page shows. Both functions
 * follow one pattern: a table in page order is run through flatMap, which drops the entries
 * without a value and translates the labels of the others. To add a row, put it into the table at
 * the place where it should appear.
 */
import { handoverText, nearestStopText, schoolNetsText } from '../../common/facts/buildingFacts'
import type { Fact } from '../../common/facts/FactRows'
import type { KeyFeature } from '../../common/facts/KeyFeatureGrid'
import { NumberFormat } from '../../common/format/NumberFormat'
import { t, type TranslationKey } from '../../core/i18n'
import type { Building } from '../../core/records'

/**
 * Zero, negative and missing counts give undefined, which makes buildingFacts leave out the row: a
 * phase count of 0 isn't shown, 1234 units are shown as "1,234".
 */
const counted = (count: number | null | undefined) =>
  count && count > 0 ? NumberFormat.number_to_delimited(count) : undefined

/** What is known of the building, in the order of the page; the address stands there in any case. */
export function buildingFacts(building: Building, locale: string): Fact[] {
  const rows: [label: TranslationKey, value: string | null | undefined][] = [
    ['singular_detail_pages.commons.management_company_name', building.management_company_name],
    ['singular_detail_pages.commons.developer', building.developer_name],
    ['singular_detail_pages.commons.phase_count', counted(building.project_phase_count)],
    ['singular_detail_pages.commons.block_count', counted(building.project_housing_block_count)],
    ['singular_detail_pages.commons.unit_count', counted(building.project_housing_unit_count)],
    ['singular_detail_pages.commons.occupancy_date', handoverText(building, locale, 'buildings.handover_timeline')],
    ['singular_detail_pages.commons.mtr', nearestStopText(building)],
    ['singular_detail_pages.commons.school_net', schoolNetsText(building)],
  ]
  // The address stands outside the table because it is never dropped; a missing or empty one
  // becomes "-".
  return [
    { label: t('commons.address'), value: building.address || '-' },
    ...rows.flatMap(([label, value]) => (value ? [{ label: t(label), value }] : [])),
  ]
}

/**
 * The order is that of the table below, whatever the order of the fields in the record. A flag
 * that is false, null or missing gives no feature.
 */
export function buildingFeatures(building: Building): KeyFeature[] {
  // The closing "as const" keeps the flags as literal types, which lets the translation key built
  // from them below be checked by the compiler.
  const rows = [
    [building.has_club_house, 'club_house'],
    [building.has_gymnasium, 'gym'],
    [building.has_swimming_pool, 'pool'],
    [building.has_tennis_court, 'tennis'],
    [building.has_elevator, 'lift'],
    [building.has_private_garden, 'garden'],
    [building.is_pet_friendly, 'pet_friendly'],
    [building.nearby_electric_vehicle_charging_station_exists, 'ev_charging_station'],
    [building.is_hong_kong_home_ownership_scheme_housing_estate, 'hos'],
    [building.is_public_housing, 'public_housing'],
  ] as const
  return rows.flatMap(([isThere, flag]) =>
    isThere ? [{ flag, translation: t(`filters.building_features.${flag}`) }] : [],
  )
}
