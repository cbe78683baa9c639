/*
 * Drives the loader with requests that the test itself answers or fails, so that the order of
 * replies is chosen and not left to timing. A test starts a list, answers an entry of `requests`
 * by its index, waits with `settle()` until the loader has taken the reply in, and then checks the
 * gathered ids or the pages asked for. Each test makes its own loader and requests, so none
 * depends on another.
 */
import { expect, test } from 'vitest'

import { createPagedLoader, type Page } from './createPagedLoader'

type Item = { id: number }
const pageOf = (...ids: number[]): Page<Item> => ({
  items: ids.map((id) => ({ id })),
  pagination: { last_page_number: 3 },
})
/**
 * Promise callbacks that are already queued run before a timer does, so the loader has handled the
 * reply by then.
 */
const settle = () => new Promise((resolve) => setTimeout(resolve))

/** Requests that the test answers itself, in any order. */
function openRequests() {
  const requests: { page: number; answer: (page: Page<Item>) => void; fail: () => void }[] = []
  const load = (page: number) =>
    new Promise<Page<Item>>((resolve, reject) =>
      requests.push({ page, answer: resolve, fail: () => reject(new Error('lost')) }),
    )
  return { requests, load }
}
const idsIn = (loader: ReturnType<typeof createPagedLoader<Item>>) => loader.getList().items.map(({ id }) => id)

test('grows page by page to the last, without asking twice or keeping an id twice', async () => {
  const { requests, load } = openRequests()
  const loader = createPagedLoader<Item>()
  loader.start('rent', load)
  // Page 1 is still on its way, so this asks for nothing.
  loader.fetchMore()
  requests[0]!.answer(pageOf(1, 2, 2))
  await settle()
  loader.fetchMore()
  loader.fetchMore()
  // Id 2 is held from page 1, so only 3 is added.
  requests[1]!.answer(pageOf(2, 3))
  await settle()
  loader.fetchMore()
  requests[2]!.answer(pageOf(4))
  await settle()
  // The next page would be 4, past the last page number 3 that `pageOf` gives.
  loader.fetchMore()
  expect(requests.map(({ page }) => page)).toEqual([1, 2, 3])
  expect(idsIn(loader)).toEqual([1, 2, 3, 4])
})

test('starts over with new criteria and drops the late reply to the old ones', async () => {
  const { requests, load } = openRequests()
  const loader = createPagedLoader<Item>()
  loader.start('rent', load)
  loader.start('sale', load)
  requests[1]!.answer(pageOf(7))
  await settle()
  requests[0]!.answer(pageOf(1))
  await settle()
  expect(idsIn(loader)).toEqual([7])
  // The list already answers to 'sale', so no third request goes out.
  loader.start('sale', load)
  expect(requests).toHaveLength(2)
})

test('a failed page keeps what is there and is asked for again only on a retry', async () => {
  const { requests, load } = openRequests()
  const loader = createPagedLoader<Item>()
  loader.start('rent', load)
  requests[0]!.answer(pageOf(1))
  await settle()
  loader.fetchMore()
  requests[1]!.fail()
  await settle()
  expect(loader.getList()).toMatchObject({ items: [{ id: 1 }], hasFailed: true, isLoading: false })
  // After a failure `fetchMore` does nothing; the page number stays at 2 for `retry`.
  loader.fetchMore()
  expect(requests).toHaveLength(2)
  loader.retry()
  requests[2]!.answer(pageOf(2))
  await settle()
  expect(requests[2]!.page).toBe(2)
  expect(idsIn(loader)).toEqual([1, 2])
})

test('a refresh keeps the items until the new first page is there', async () => {
  const { requests, load } = openRequests()
  const loader = createPagedLoader<Item>()
  loader.start('rent', load)
  requests[0]!.answer(pageOf(1, 2))
  await settle()
  void loader.refresh()
  expect(idsIn(loader)).toEqual([1, 2])
  // Page 1 replaces the list, so id 1 counts as new and comes after 9.
  requests[1]!.answer(pageOf(9, 1))
  await settle()
  expect(idsIn(loader)).toEqual([9, 1])
})

test('reports what each page has added, and nothing of a list that was left', async () => {
  const { requests, load } = openRequests()
  const loader = createPagedLoader<Item>()
  const added: number[][] = []
  const start = () => loader.start('rent', load, (items) => added.push(items.map(({ id }) => id)))
  start()
  requests[0]!.answer(pageOf(1, 2))
  await settle()
  loader.fetchMore()
  requests[1]!.answer(pageOf(2, 3))
  await settle()
  loader.fetchMore()
  loader.stop()
  requests[2]!.answer(pageOf(4))
  await settle()
  expect(added).toEqual([[1, 2], [3]])
  // Stopping in mid-load cleared the criteria, so the same 'rent' begins again at page 1.
  start()
  expect(requests.map(({ page }) => page)).toEqual([1, 2, 3, 1])
})
