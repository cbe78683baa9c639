/*
 * Serves one set of blog posts in two forms: JSON lists shaped like the WordPress REST interface,
 * and an HTML page for a single post. The posts are made once, when the routes are added, so the
 * lists, the counts and the pages agree. The first wildcard of the path is the language, which
 * `wordsIn` turns into a picker of names; the links that `recordOf` writes lead back to the page
 * route.
 */
import { blogCategories, type BlogCategory, type BlogPost, makeBlog } from '../data/blog'
import type { Name } from '../data/names'
import { Document, Refusal, Reply, type Router } from '../router'

/**
 * Any language but `en`, an empty one included, gets the Chinese words.
 */
const wordsIn = (language: string) => (name: Name) => (language === 'en' ? name.en : name.zh)

/** The web site's blog: its feed, as the web site's publishing system gives it, and its posts. */
export function addBlog(router: Router): void {
  const posts = makeBlog()
  const countOf = ({ id }: BlogCategory) => posts.filter((one) => one.category.id === id).length

  router.on('GET /web/*/blog/wp-json/wp/v2/categories', ({ params: [language = ''], query }) => {
    const words = wordsIn(language)
    const categories = blogCategories.map((one) => ({
      id: one.id,
      name: words(one.name),
      slug: one.slug,
      count: countOf(one),
    }))
    // Names are compared in the language asked for, so the order of the same categories can differ
    // between languages.
    categories.sort((a, b) => (query.orderby === 'count' ? b.count - a.count : a.name.localeCompare(b.name)))
    // Empty categories go before the cut to `per_page`, or they would take up places in the
    // answer.
    const shown = categories.filter(({ count }) => count > 0 || query.hide_empty !== 'true')
    return new Reply(shown.slice(0, Number(query.per_page ?? 10)))
  })

  router.on('GET /web/*/blog/wp-json/wp/v2/posts', ({ params: [language = ''], query }) => {
    const words = wordsIn(language)
    // Without a search this is empty text, which every post contains, so nothing is filtered out.
    const wanted = String(query.search ?? '').toLowerCase()
    const found = posts.filter(
      ({ category, title, text }) =>
        (!query.categories || category.id === Number(query.categories)) &&
        `${words(title)} ${words(text)}`.toLowerCase().includes(wanted),
    )
    const size = Number(query.per_page ?? 10)
    const page = Number(query.page ?? 1)
    // Page 1 is exempt, so a search that finds nothing answers with an empty list. With 20 posts
    // at 10 a page, page 2 starts at 10 and passes, while page 3 starts at 20 and is refused.
    if (page > 1 && (page - 1) * size >= found.length) throw new Refusal(400, { code: 'rest_post_invalid_page_number' })
    return new Reply(found.slice((page - 1) * size, page * size).map((post) => recordOf(post, language)))
  })

  router.on('GET /web/*/blog/*', ({ params: [language = '', id] }) => {
    const post = posts.find((one) => String(one.id) === id)
    if (!post) throw new Refusal(404)
    const words = wordsIn(language)
    return new Document(
      'text/html',
      `<!doctype html><html lang="${language}"><meta charset="utf-8"><meta name="viewport" content="width=device-width">
<title>${words(post.title)}</title><style>body{font:16px/1.7 system-ui,sans-serif;margin:0 auto;max-width:640px;padding:24px;color:#333}
h1{color:#1D3960;font-size:24px;line-height:1.3}img{width:100%;border-radius:10px}small{color:#6A6A6A}</style>
<small>${words(post.category.name)}</small><h1>${words(post.title)}</h1><img src="${post.picture}?w=1200&amp;h=800" alt=""><p>${words(post.text)}</p></html>`,
    )
  })
}

/**
 * Both image sizes are the same picture with another size in its query. `wp:term` is a list of
 * lists, the category first and the tags second, and that order tells them apart. The time is cut
 * after the seconds, which leaves UTC without its zone mark.
 */
function recordOf({ id, title, category, tags, picture, modified }: BlogPost, language: string) {
  const words = wordsIn(language)
  const address = `/web/${language}/blog/${id}`
  return {
    id,
    guid: { rendered: address },
    link: address,
    title: { rendered: words(title) },
    modified: modified.toISOString().slice(0, 19),
    _embedded: {
      'wp:featuredmedia': [
        {
          media_details: {
            sizes: {
              medium: { source_url: `${picture}?w=400&h=300` },
              full: { source_url: `${picture}?w=1200&h=900` },
            },
          },
        },
      ],
      'wp:term': [
        [{ id: category.id, name: words(category.name), slug: category.slug }],
        tags.map((tag) => ({ name: words(tag), slug: encodeURIComponent(words(tag)) })),
      ],
    },
  }
}
