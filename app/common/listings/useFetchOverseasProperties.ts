/*
 * Fetches projects abroad one page at a time and hands them to a list through usePagedLoader. The
 * fetch waits for the app's initializers, sends paging and criteria together in the address, and
 * turns the reply into a page of items with its paging record.
 */
import { requireList } from '../../core/models/requireMember'
import type { Id, OverseasFilter, OverseasProject } from '../../core/records'
import { AppInitializers } from '../../core/start/AppInitializers'
import { ajax_with_promise } from '../../core/web/ajax_with_promise'
import type { Reply } from '../../core/web/Reply'
import { serviceAddress } from '../../core/web/serviceAddress'
import { usePagedLoader, type Page } from '../loading/usePagedLoader'

/** What the user searches for, or the projects of these buildings: none for an empty list. */
type Criteria = OverseasFilter | { building_ids: Id[] }

export async function fetchOverseasPropertiesData(
  page: number,
  page_size: number | undefined,
  criteria: Criteria,
): Promise<Page<OverseasProject>> {
  if ('building_ids' in criteria && criteria.building_ids.length === 0) return { items: [] }
  await AppInitializers.run_initializers_promise()
  // The criteria are spread last, so a page or page_size among them would replace the argument.
  const query = { page, page_size, ...criteria }
  const reply: Reply<{ available_property_projects?: OverseasProject[] }> = await ajax_with_promise({
    url: serviceAddress(['overseas_properties', 'available_property_projects'], query),
  })
  // A reply without data gives undefined here and is left to requireList, so that it doesn't pass
  // for an empty page.
  const projects = reply?.data?.available_property_projects
  return {
    items: requireList(projects, 'fetchOverseasPropertiesData error', { data: reply }),
    pagination: reply?.pagination,
  }
}

/** The projects abroad that answer to the criteria, page by page. */
export function useFetchOverseasProperties({
  search_criteria_set,
  page_size,
}: {
  search_criteria_set: Criteria
  page_size?: number
}) {
  // The page size goes in with the criteria, as pages of another size wouldn't line up with those
  // loaded.
  const { items, isLoading, ...rest } = usePagedLoader<OverseasProject>([search_criteria_set, page_size], (page) =>
    fetchOverseasPropertiesData(page, page_size, search_criteria_set),
  )
  return { ...rest, projects: items, shouldFetch: isLoading }
}
