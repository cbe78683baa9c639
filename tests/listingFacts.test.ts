/*
 * Shows a listing whose description is written by the test, and checks how it folds and which of
 * its links become real ones. The service supplies a genuine listing, a rule answers with the same
 * listing and the new text, and a link opens its page.
 */
import { afterEach, expect, it } from 'vitest'

import { openApp, type OpenedApp, settledInHongKong } from './openApp'

let app: OpenedApp
afterEach(() => app.close())

/**
 * Three paragraphs and eight numbered lines, 0 to 7, make the text taller than the folded height
 * of 80.
 */
const description = [
  'Bright and quiet.',
  '[Trap](javascript:alert(1))',
  '[Call](tel:+85212345678)',
  ...Array.from({ length: 8 }, (_, line) => `Line ${line}`),
].join('\n\n')

it('unfolds what the lister wrote, and follows only its harmless links', async () => {
  app = await openApp({ stored: { ...settledInHongKong, HIDE_LISTINGS_DETAILS_ENQUIRY_TUTORIAL: true } })
  const { page, service, press, control } = app
  const reply = await page.request.post(`${service.url}/api/searches/listings`, { data: { city_id: 1, page: 1 } })
  const [listing] = (await reply.json()).data.listings
  const body = { data: { listing: { ...listing, property_summary_translations: { en: description } } } }
  await control('POST', 'rules', { path: `/listings/${listing.id}`, method: 'GET', body })
  await app.openLink(`https://www.domivera.example/en/listings/${listing.id}`)

  const text = page.getByText('Bright and quiet.')
  await text.waitFor()
  const heightShown = () =>
    text.evaluate((element) => {
      // The paragraph keeps its own height when folded, so the measure is the nearest ancestor
      // with a maximum height, which cuts the text off.
      let clip = element.parentElement!
      while (getComputedStyle(clip).maxHeight === 'none') clip = clip.parentElement!
      return clip.clientHeight
    })
  expect(await heightShown()).toBe(80)
  await press('See More')
  await expect.poll(heightShown).toBeGreaterThan(250)

  expect(await page.getByRole('link', { name: 'Call' }).count()).toBe(1)
  // The words of the refused link stay readable; only the link itself is missing.
  expect(await page.getByText('Trap').count()).toBe(1)
  expect(await page.getByRole('link', { name: 'Trap' }).count()).toBe(0)

  await press('See Less')
  await expect.poll(heightShown).toBe(80)
  expect(app.errors).toEqual([])
})
