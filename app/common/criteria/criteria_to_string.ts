import type { t as translate } from '../../core/i18n'
import { commercialTypesText } from '../format/commercialTypesText'
import type { SearchCriteria } from './SearchCriteria'

/** The kind of search in one line: "Commercial Property for Rent (Shop/Office)". */
export function criteria_to_string(filter: SearchCriteria, t: typeof translate): string {
  const section = filter.is_rental ? 'for_rent' : 'for_sale'
  const title = t(`my_saved_search.search_helpers.${filter.is_commercial_listing ? 'commercial_' : ''}${section}`)
  const types = commercialTypesText(filter, t)
  return types ? `${title} (${types})` : title
}
