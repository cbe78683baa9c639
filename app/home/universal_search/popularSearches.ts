import { useLoader } from '../../common/loading/useLoader'
import type { PropertyType } from '../../common/search/findMatches'
import { AppInitializers } from '../../core/start/AppInitializers'
import { ajax_with_promise } from '../../core/web/ajax_with_promise'
import type { Reply } from '../../core/web/Reply'
import { serviceAddress } from '../../core/web/serviceAddress'

export async function fetchPopularSearches(is_rental: boolean | undefined, commercial: boolean): Promise<string[]> {
  await AppInitializers.run_initializers_promise()
  const reply: Reply<{ buildings?: { name: string }[] }> = await ajax_with_promise({
    url: serviceAddress(['searches', 'popular', 'buildings'], {
      is_rental,
      is_commercial_listing: commercial || undefined,
    }),
  })
  return (reply?.data?.buildings ?? []).map(({ name }) => name)
}

/** A list that can't be had is left out: it is only a suggestion. */
export function usePopularSearches(type: PropertyType, isRental: boolean | undefined): string[] {
  const { data } = useLoader(isRental, async () => {
    const [residential, commercial] = await Promise.all(
      [false, true].map((isCommercial) => fetchPopularSearches(isRental, isCommercial).catch(() => [])),
    )
    return { residential, commercial }
  })
  return data?.[type] ?? []
}
