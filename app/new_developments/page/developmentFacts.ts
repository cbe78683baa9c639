/*
 * Turns a development's record into the rows and feature flags that the page lists. Facts are
 * gathered as pairs of a translation key and a value that may be missing, then those without a
 * value are dropped in a single pass, which also decides whether a value becomes a link. Features
 * go the same way, from pairs of a condition and a flag.
 */
import type { Fact } from '../../common/facts/FactRows'
import type { KeyFeature } from '../../common/facts/KeyFeatureGrid'
import { NumberFormat } from '../../common/format/NumberFormat'
import { webAddress } from '../../common/links/webAddress'
import { t, type TranslationKey } from '../../core/i18n'
import type { NewPropertyDevelopment } from '../../core/records'

type Details = NonNullable<NewPropertyDevelopment['details']>

/**
 * Gives "North (80)" for a district named North with identifier 80, and just "North" without the
 * identifier. If both are missing the result is an empty string, which later drops the row.
 */
function schoolNetText({ school_catchment_area: net }: Details): string | undefined {
  if (!net) return undefined
  return [net.district_name, net.school_net_identifier && `(${net.school_net_identifier})`].filter(Boolean).join(' ')
}

/**
 * A count of 0 gives undefined just like a missing one, so no parking row appears.
 */
const parkingText = (count: number | null | undefined) =>
  count ? t('singular_detail_pages.commons.parking_space', { n: NumberFormat.number_to_delimited(count) }) : undefined

/** What is known of the development; its address and the authority's web site stand there in any case. */
export function developmentFacts({
  address,
  built_year,
  total_parking_space_count,
  details,
}: NewPropertyDevelopment): Fact[] {
  const known: Details = details ?? {}
  // The order here is the order on the page. An empty list of developers joins to an empty string
  // and a built year of 0 becomes undefined, so neither leaves a bare label behind.
  const rows: [label: TranslationKey, value: string | null | undefined][] = [
    ['singular_detail_pages.commons.developer', known.developer_entities?.map(({ name }) => name).join('\n')],
    ['singular_detail_pages.commons.management_company_name', known.management_company_name],
    ['singular_detail_pages.commons.completion_year', built_year && built_year > 0 ? String(built_year) : undefined],
    ['singular_detail_pages.commons.car_park', parkingText(total_parking_space_count)],
    ['singular_detail_pages.commons.blocks', known.block_description],
    ['singular_detail_pages.commons.unit_per_floor', known.unit_per_floor_description],
    ['singular_detail_pages.commons.school_net', schoolNetText(known)],
    ['singular_detail_pages.commons.website', known.real_estate_project_website_url],
    ['singular_detail_pages.commons.srpe_website', t('singular_detail_pages.commons.srpe_website_url')],
  ]
  return [
    { label: t('commons.address'), value: address || '-' },
    ...rows.flatMap(([label, value]) =>
      value ? [{ label: t(label), value, link: /^(https?:)?\/\//i.test(value) ? webAddress(value) : null }] : [],
    ),
  ]
}

export function developmentFeatures(development: NewPropertyDevelopment): KeyFeature[] {
  // The constant assertion keeps each flag a literal type, from which the translation key below is
  // put together.
  const rows = [
    [development.has_club_house, 'club_house'],
    [development.has_gymnasium, 'gym'],
    [development.has_swimming_pool, 'pool'],
    [development.has_tennis_court, 'tennis'],
    [development.has_elevator, 'lift'],
    [development.has_private_garden, 'garden'],
    [development.is_pet_friendly, 'pet_friendly'],
    [development.has_feature_beam_plus, 'beam_plus'],
    [development.nearby_electric_vehicle_charging_station_exists, 'ev_charging_station'],
    [development.is_hong_kong_home_ownership_scheme_housing_estate, 'hos'],
    [development.is_public_housing, 'public_housing'],
  ] as const
  return rows.flatMap(([isThere, flag]) =>
    isThere ? [{ flag, translation: t(`filters.building_features.${flag}`) }] : [],
  )
}
