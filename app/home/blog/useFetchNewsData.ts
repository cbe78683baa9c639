import { usePagedLoader } from '../../common/loading/usePagedLoader'
import { useLocalizationContext } from '../../core/stores/LocalizationContext'
import type { Id } from '../../core/records'
import { fetchNewsData, type NewsItem } from './blogFeed'

type Options = {
  page_size?: number
  searchTerm?: string
  /** Null for all. */
  categoryId?: Id | null
}

/** The blog's posts, page by page; a page that fails can be asked for again. */
export function useFetchNewsData({ page_size = 20, searchTerm = '', categoryId = null }: Options) {
  const { locale } = useLocalizationContext()
  const criteria = { page_size, searchTerm: searchTerm.trim(), categoryId }
  const { items, isLoading, hasFailed, fetchMore, retry } = usePagedLoader<NewsItem>(criteria, async (page) => {
    const posts = await fetchNewsData(locale, { ...criteria, page })
    // The feed doesn't say how many there are: after a full page there may be more.
    return { items: posts, pagination: { last_page_number: posts.length < page_size ? page : page + 1 } }
  })
  return { newsItems: items, shouldFetch: isLoading, hasFailed, fetchMore, retry }
}
