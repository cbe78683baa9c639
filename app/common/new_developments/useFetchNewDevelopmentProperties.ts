/*
 * Loads a city's new developments page by page and, on the way, fills the years that the filters
 * offer. The hook hands its options to usePagedLoader, which calls back for a page by its number.
 * Each page waits for the app's initializers, asks the service and has its list checked before it
 * is returned. The years go to CityContext, which is shared with the rest of the app, so they are
 * written just for the city that is current when the reply arrives.
 */
import { isNotNil, uniq } from 'es-toolkit'

import { CityContext } from '../../core/stores/CityContext'
import { requireList } from '../../core/models/requireMember'
import type { Id, NewPropertyDevelopment } from '../../core/records'
import { AppInitializers } from '../../core/start/AppInitializers'
import { ajax_with_promise } from '../../core/web/ajax_with_promise'
import type { Reply } from '../../core/web/Reply'
import { serviceAddress } from '../../core/web/serviceAddress'
import { type Page, usePagedLoader } from '../loading/usePagedLoader'

type Options = {
  /** Nothing is loaded while it is missing. */
  city_id: Id | undefined
  /**
   * Sent under the name "query".
   */
  search_query?: string
  /**
   * Spread last into the address parameters, so a key such as page_size in here would replace the
   * one set before it.
   */
  search_criteria_set?: object
  page_size?: number
}

async function fetchNewDevelopmentPropertiesData(
  { city_id, search_query, search_criteria_set, page_size = 20 }: Options,
  page: number,
): Promise<Page<NewPropertyDevelopment>> {
  // Has to come before the request, which is built and sent after the initializers are through.
  await AppInitializers.run_initializers_promise()
  const reply: Reply<{ new_property_developments?: NewPropertyDevelopment[] }> = await ajax_with_promise({
    url: serviceAddress(['new_property_developments'], {
      page,
      page_size,
      city_id,
      query: search_query,
      ...search_criteria_set,
    }),
  })
  const items = requireList(reply?.data?.new_property_developments, 'fetchNewDevelopmentPropertiesData error', {
    data: reply,
  })
  // The user may have changed the city while the request was under way. Compared after the reply,
  // a late page of city 3 leaves the years of city 4 alone.
  if (CityContext.getState().currentCity?.id === city_id) offerMaterialYears(items)
  return { items, pagination: reply?.pagination }
}

/** The first developments seen of a city decide which years the filters offer. */
function offerMaterialYears(developments: NewPropertyDevelopment[]): void {
  // Missing dates go first, then those that can't be parsed, whose year is NaN: "2028-05-01", null
  // and "soon" leave 2028.
  const years = developments
    .map(({ sales_state }) => sales_state?.estimated_material_date)
    .filter(isNotNil)
    .map((date) => new Date(date).getFullYear())
    .filter(Number.isFinite)
  // Years that are known stay, so later pages and searches don't change the filters. A page
  // without a usable date leaves the list empty, and a later page may still fill it. Years 2028,
  // 2027, 2028 become 2027, 2028.
  CityContext.getState().setNewDevelopmentMaterialYears((known) =>
    known.length || !years.length ? known : uniq(years).sort((a, b) => a - b),
  )
}

/** A city's new developments, page by page; a page that fails can be asked for again. */
export function useFetchNewDevelopmentProperties(options: Options) {
  const { items, pagination, isLoading, hasFailed, fetchMore, retry } = usePagedLoader(
    options,
    (page) => fetchNewDevelopmentPropertiesData(options, page),
    { isPaused: !options.city_id },
  )
  // shouldFetch is the loader's isLoading under another name, and is also true while loading is
  // paused for want of a city.
  return { projects: items, pagination, shouldFetch: isLoading, hasFailed, fetchMore, retry }
}
