/*
 * Reads posts and categories from the blog's web feed and turns them into the plain shapes the
 * screens use. feedAddress builds the address for a locale, ajax_with_promise fetches it,
 * requireList takes the answer, and newsItemOf or a small map keeps just the needed fields. Posts
 * are fetched one page at a time, and a refused page after the first is returned as an empty page.
 */
import { uniq } from 'es-toolkit'

import { TextHelpers } from '../../common/format/TextHelpers'
import { AppConfig } from '../../core/config/AppConfig'
import { requireList } from '../../core/models/requireMember'
import type { Id } from '../../core/records'
import { ajax_with_promise } from '../../core/web/ajax_with_promise'
import { CustomError } from '../../core/web/CustomError'
import { toQueryString } from '../../core/web/queryString'

/** A post as the app shows it. */
export interface NewsItem {
  /** The post's address, by which it is known. */
  id: string
  blog_url: string
  /**
   * Null when the post comes with neither a medium nor a full picture.
   */
  image_url: string | null
  blog_title: string
  /**
   * The distinct category names in one string, joined by ' | '; empty when there are none.
   */
  categories: string
  date: string
  tags: string[]
}

export interface BlogCategory {
  id: Id
  name: string
}

/**
 * Serves both categories and tags: newsItemOf reads the name of a category but the slug of a tag.
 */
interface Term {
  name: string
  slug: string
}

type PictureSizes = Partial<Record<'medium' | 'full', { source_url?: string }>>

interface Post {
  guid?: { rendered: string }
  link: string
  title: { rendered: string }
  modified: string
  _embedded?: {
    'wp:featuredmedia'?: { media_details?: { sizes?: PictureSizes } }[]
    /** The categories, then the tags. */
    'wp:term'?: Term[][]
  }
}

interface PostsQuery {
  page_size: number
  page: number
  searchTerm: string
  categoryId: Id | null
}

/** One blog serves all who read Chinese. */
const blogLanguageOf = (locale: string) => (locale.startsWith('zh') ? 'zh-tw' : 'en')

/**
 * Fields of the query that are undefined don't appear in the address, and without a query there is
 * no question mark either.
 */
const feedAddress = (locale: string, list: 'posts' | 'categories', query: object = {}) => {
  const address = `${AppConfig.WEB_SITE_URL}/${blogLanguageOf(locale)}/blog/wp-json/wp/v2/${list}`
  const queryString = toQueryString(query)
  return queryString ? `${address}?${queryString}` : address
}

const { convert_char_code_to_char, standard_date_format } = TextHelpers

/** The feed cuts long slugs, at times within a character. */
function decoded(slug: string): string {
  // decodeURIComponent throws a URIError on a broken sequence such as '100%'. Without the catch,
  // one such tag would make the whole page of posts fail.
  try {
    return decodeURIComponent(slug)
  } catch {
    return slug
  }
}

function newsItemOf({ guid, link, title, modified, _embedded }: Post, locale: string): NewsItem {
  const sizes = _embedded?.['wp:featuredmedia']?.[0]?.media_details?.sizes
  // Prefers the medium picture and takes the full one only where medium is missing.
  const picture = sizes?.medium?.source_url ?? sizes?.full?.source_url
  // The order within 'wp:term' decides which list is which. Both defaults are needed, since a post
  // may come without embedded terms or with the categories alone.
  const [categories = [], tags = []] = _embedded?.['wp:term'] ?? []
  // The guid goes before the link, and the chosen address is both the id and the page to open.
  const blog_url = guid ? guid.rendered : link
  return {
    id: blog_url,
    blog_url,
    image_url: picture ? encodeURI(picture) : null,
    blog_title: convert_char_code_to_char(title.rendered),
    categories: convert_char_code_to_char(uniq(categories.map(({ name }) => name).filter(Boolean)).join(' | ')),
    date: standard_date_format(modified, blogLanguageOf(locale)),
    tags: tags.map(({ slug }) => decoded(slug)).filter(Boolean),
  }
}

export async function fetchNewsData(
  locale: string,
  { page_size, page, searchTerm, categoryId }: PostsQuery,
): Promise<NewsItem[]> {
  // The category is tested with ??, which drops only null and undefined, so an id of 0 would still
  // be sent. The search term is tested with ||, so that an empty one is left out.
  const posts = await ajax_with_promise<Post[]>({
    url: feedAddress(locale, 'posts', {
      page,
      per_page: page_size,
      order: 'desc',
      orderby: searchTerm ? 'relevance' : 'modified',
      _embed: 1,
      categories: categoryId ?? undefined,
      search: searchTerm || undefined,
    }),
    // Beyond the last page the feed answers as to a bad request, which asking again doesn't change.
    retry: page > 1 ? 0 : undefined,
  }).catch((error: unknown): Post[] => {
    // The same status on page 1 is a real failure and is thrown on, since there is no earlier page
    // whose end it could mark.
    if (page > 1 && error instanceof CustomError && error.response_status === 400) return []
    throw error
  })
  return requireList(posts, 'fetchNewsData error').map((post) => newsItemOf(post, locale))
}

/**
 * Copies just id and name, so that the feed's other fields, such as count, don't reach the
 * callers.
 */
async function fetchCategories(locale: string, query?: object): Promise<BlogCategory[]> {
  const categories = await ajax_with_promise<BlogCategory[]>({ url: feedAddress(locale, 'categories', query) })
  return requireList(categories, 'fetchCategories error').map(({ id, name }) => ({ id, name }))
}

/** The busiest first. */
export const fetchBlogSectionNewsCategories = (locale: string): Promise<BlogCategory[]> =>
  fetchCategories(locale, { orderby: 'count', order: 'desc', hide_empty: true, per_page: 20 })

/** All but the one that holds every post. */
export const fetchNewsCategories = async (locale: string): Promise<BlogCategory[]> =>
  (await fetchCategories(locale)).filter(({ name }) => name !== 'Blog' && name !== '博客')
