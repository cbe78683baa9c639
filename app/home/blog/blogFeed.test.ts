/*
 * Checks the blog feed functions against a fake web service: how raw posts become news items,
 * which addresses are requested, which failures count as the end of the list, and which categories
 * are dropped. Each test sets an answer for an address and then looks at the result or at the
 * recorded requests, which is why the service is reset before each one.
 */
import { beforeEach, expect, test } from 'vitest'

import { AppConfig } from '../../core/config/AppConfig'
import { fakeService } from '../../core/web/fakeService.fixture'
import { fetchNewsCategories, fetchNewsData } from './blogFeed'

const service = fakeService()
const feed = (language: string) => `${AppConfig.WEB_SITE_URL}/${language}/blog/wp-json/wp/v2`
beforeEach(() => service.reset())

/**
 * The query the post tests start from; they override only the fields that matter to them.
 */
const first = { page_size: 2, page: 1, searchTerm: '', categoryId: null }

test('reads posts with all they may lack', async () => {
  // There is no medium size here, so the full one must be used, and its space must come out as
  // %20.
  const sizes = { full: { source_url: 'https://a/b c.jpg?w=1' } }
  service.answer(`${feed('zh-tw')}/posts`, [
    {
      guid: { rendered: 'https://a/?p=1' },
      link: 'https://a/1',
      title: { rendered: 'It&#8217;s &amp; on' },
      modified: '2026-03-09T10:00:00',
      _embedded: {
        'wp:featuredmedia': [{ media_details: { sizes } }],
        'wp:term': [
          [{ name: 'A &amp; B' }, { name: '' }, { name: 'A &amp; B' }, { name: 'C' }],
          [{ slug: '%E6%88%BF' }, { slug: '100%' }],
        ],
      },
    },
    { link: 'https://a/2', title: { rendered: 'Two' }, modified: '' },
  ])
  // The locale zh-CN is answered by the zh-tw feed. The empty and the repeated category vanish,
  // '%E6%88%BF' is decoded to 房, and '100%', which is no valid encoding, stays as it is. The
  // second post has no guid, so its link serves as id and address.
  expect(await fetchNewsData('zh-CN', first)).toEqual([
    {
      id: 'https://a/?p=1',
      blog_url: 'https://a/?p=1',
      image_url: 'https://a/b%20c.jpg?w=1',
      blog_title: 'It’s & on',
      categories: 'A & B | C',
      date: '2026年3月9日',
      tags: ['房', '100%'],
    },
    {
      id: 'https://a/2',
      blog_url: 'https://a/2',
      image_url: null,
      blog_title: 'Two',
      categories: '',
      date: '',
      tags: [],
    },
  ])
})

test('asks for the latest posts, or for the best matches', async () => {
  service.answer(`${feed('en')}/posts`, [])
  await fetchNewsData('en', first)
  await fetchNewsData('en', { ...first, searchTerm: 'pets', categoryId: 4 })
  // An empty search term and a null category leave no trace in the first address, while a search
  // term also switches the order to relevance.
  expect(service.paths()).toEqual([
    `${feed('en')}/posts?page=1&per_page=2&order=desc&orderby=modified&_embed=1`,
    `${feed('en')}/posts?page=1&per_page=2&order=desc&orderby=relevance&_embed=1&categories=4&search=pets`,
  ])
})

test('takes a refused further page for the end, and any other failure for one', async () => {
  service.answer(`${feed('en')}/posts`, new Response('{}', { status: 400 }))
  expect(await fetchNewsData('en', { ...first, page: 2 })).toEqual([])
  // One request only: a further page that is refused must not be tried again.
  expect(service.requests).toHaveLength(1)
  // Still page 2, so it is the status alone that turns the empty result into an error.
  service.answer(`${feed('en')}/posts`, new Response('{}', { status: 500 }))
  await expect(fetchNewsData('en', { ...first, page: 2 })).rejects.toThrow()
})

test('leaves out only the category named as the blog itself', async () => {
  // Used as the callback of map, it receives the index as id, so 'Blog tips' gets 2. That name
  // also shows that the comparison is with the whole name, not its beginning.
  const named = (name: string, id: number) => ({ id, name, count: 1 })
  service.answer(`${feed('zh-tw')}/categories`, ['Blog', '博客', 'Blog tips'].map(named))
  expect(await fetchNewsCategories('zh-HK')).toEqual([{ id: 2, name: 'Blog tips' }])
})
