/*
 * Joins the translated names of the kinds flagged true, in the fixed order shop, office,
 * industrial; null, undefined or no flags give an empty string.
 */
import { t as translate } from '../../core/i18n'

type CommercialTypes = { [type in 'shop' | 'office' | 'industrial' as `is_type_commercial_${type}`]?: boolean | null }

/** The kinds of a commercial property, as "Shop/Office". */
export const commercialTypesText = (types: CommercialTypes | null | undefined, t = translate) =>
  (['shop', 'office', 'industrial'] as const)
    .filter((type) => types?.[`is_type_commercial_${type}`])
    .map((type) => t(`filters.commercial_types.${type}`))
    .join('/')
