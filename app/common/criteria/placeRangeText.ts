import type { t as translate } from '../../core/i18n'
import type { LocationRange } from '../../core/records'

/** "Around Central Station (within 500m)" */
export const placeRangeText = (range: Partial<LocationRange>, t: typeof translate): string =>
  t('my_saved_search.search_helpers.place_search_title', {
    location_name: range.location_name ?? '',
    radius: range.radius_in_meter ?? '',
  })
