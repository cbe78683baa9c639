import { t } from '../../core/i18n'
import type { Listing } from '../../core/records'

/** The kinds of a commercial listing, as "Shop/Office". */
export const commercialTypesText = ({ commercial_listing }: Listing) =>
  (['shop', 'office', 'industrial'] as const)
    .filter((type) => commercial_listing?.[`is_type_commercial_${type}`])
    .map((type) => t(`filters.commercial_types.${type}`))
    .join('/')
