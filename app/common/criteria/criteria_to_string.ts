import type { t as translate } from '../../core/i18n'
import type { SearchCriteria } from './SearchCriteria'

/** The kind of search in one line: "Commercial Property for Rent (Shop/Office)". */
export function criteria_to_string(filter: SearchCriteria, t: typeof translate): string {
  const section = filter.is_rental ? 'for_rent' : 'for_sale'
  const title = t(`my_saved_search.search_helpers.${filter.is_commercial_listing ? 'commercial_' : ''}${section}`)
  const types = (['shop', 'office', 'industrial'] as const)
    .filter((type) => filter[`is_type_commercial_${type}`])
    .map((type) => t(`filters.commercial_types.${type}`))
  return types.length ? `${title} (${types.join('/')})` : title
}
