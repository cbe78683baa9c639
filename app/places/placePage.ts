import type { Place } from '../common/followings/Followable'
import type { FollowType } from '../common/followings/FollowingsApi'
import type { RouteParams } from '../core/navigation/RouteParams'

export type PageParams = RouteParams['NeighbourhoodOrBuildingPage']

export type PlaceTab = NonNullable<PageParams['initial_route_key']>

/** The page's place as the follow buttons take it. */
export function placeOf({ building, neighbourhood }: PageParams, follow_type: FollowType): Place {
  const { id, name } = building ?? neighbourhood
  return { type: building ? 'building' : 'neighbourhood', id, name, follow_type }
}

/** Sales are on record in Hong Kong only, and those of a whole neighbourhood for homes alone. */
export function tabsOf({ building, city }: PageParams, isCommercial: boolean): PlaceTab[] {
  const hasTransactions = city.name_en === 'Hong Kong' && Boolean(building || !isCommercial)
  return ['about', ...(hasTransactions ? (['transaction'] as const) : []), 'rental', 'sale']
}

export const screenViewEvent = ({ building }: PageParams, isCommercial: boolean, tab: 'rental' | 'sale') =>
  `${isCommercial ? 'c' : 'r'}${tab === 'rental' ? 'r' : 's'}_${building ? 'building' : 'neighbourhood'}_screenview`
