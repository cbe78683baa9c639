/*
 * Measures in a real page whether texts, figures and buttons stay readable and within reach on a
 * narrow screen, with letters of normal and of double size. Each test calls `open` first, because
 * it fills the shared `app` that `brokenFigures` and the closing hook rely on. The measuring runs
 * inside the page with DOM ranges, while the tests poll the outcome from outside, since a layout
 * may still move after a text has appeared. Screens are reached by pressing buttons or through
 * links.
 */
import type { Locator } from 'playwright-core'
import { afterEach, expect, it } from 'vitest'

import { sampleWorld } from '../service/data/world'
import { openApp, type OpenedApp, settledInHongKong } from './openApp'

/**
 * Serves both as the usual viewport width and as the right edge in `isWhole`, so a test opened at
 * another width can't rely on `isWhole` as it stands.
 */
const WIDTH = 320

let app: OpenedApp
async function open(fontScale = 1, settings = {}, width = WIDTH) {
  const hidden = { HIDE_NOTIFICATION_PROMPT: true, HIDE_SEARCH_FILTER_TUTORIAL: true, HIDE_SAVE_SEARCH_TUTORIAL: true }
  // Later spreads win: `settings` can override the hidden prompts as well as what
  // `settledInHongKong` holds.
  app = await openApp({ fontScale, stored: { ...settledInHongKong, ...hidden, ...settings } })
  await app.page.setViewportSize({ width, height: 568 })
}
afterEach(() => app.close())

/** Whether all of a text can be read: nothing of it is left out or runs off the edge. */
const isWhole = (text: Locator) =>
  text.evaluate((element, width) => {
    // The range measures the letters themselves, while the element's box is the room that the
    // layout gave them. Text that has been cut off is larger than its box.
    const range = document.createRange()
    range.selectNodeContents(element)
    const words = range.getBoundingClientRect()
    const box = element.getBoundingClientRect()
    // The slack allows for rounding and for letters slightly taller than their line: in a box of
    // 100 by 20, words of 101 by 24 pass and words 102 wide don't. The last two conditions compare
    // with the screen instead of the box. `width` comes in as an argument because the function
    // runs in the page, where `WIDTH` doesn't exist.
    return words.width <= box.width + 1 && words.height <= box.height + 4 && words.left >= 0 && words.right <= width
  }, WIDTH)

it('leaves no name, figure or button out on the smallest phones', async () => {
  await open()
  const { page, press } = app
  const shows = async (text: Locator) => {
    await text.waitFor()
    await expect.poll(() => isWhole(text)).toBe(true)
  }
  await shows(page.getByText('New Territories East', { exact: true }))
  await shows(page.getByText('New Territories West', { exact: true }))

  await press('Mortgage Calculator')
  await shows(page.getByText('0 Months', { exact: true }))
  await shows(page.getByText('HK$2,400,000').first())

  await app.openLink('https://www.domivera.example/en/hong-kong/n/1013/b/20139')
  await press('Contact')
  await press('Hong Kong Property')
  await shows(page.getByText('SMS', { exact: true }).last())

  await app.openLink('domivera://neighbourhood_listings?id=1052')
  await press('Price')
  const maximum = page.getByLabel('Maximum').filter({ visible: true }).first()
  await maximum.fill('123456789')
  // The separators make the text longer, 11 characters for 9 digits, so they have to be there
  // before the width is judged.
  expect(await maximum.inputValue()).toBe('123,456,789')
  // The value of an input is not among its child nodes, so a range can't measure it. A field
  // scrolls as soon as its value is wider than itself, hence a difference of 0 means that the
  // whole number shows.
  await expect.poll(() => maximum.evaluate((field) => field.scrollWidth - field.clientWidth)).toBe(0)
})

it('gives a figure that has no room beside its name a line of its own, as large as the visitor has texts', async () => {
  // Chosen by its traits instead of a fixed id. The id goes into a link below, so the service has
  // to serve the same world as the one made here.
  const development = sampleWorld(1).developments.find(
    ({ building, towers }) =>
      building.cityId === 1 && towers.length > 0 && building.sale!.status === 'sales_in_progress_off_plan',
  )!.building.id
  await open(2)
  const { page, press, see } = app
  /** On one line of letters of this size. */
  const stands = async (figure: string, size: number) => {
    // The same figure may stand on the page more than once; the last visible one is judged.
    const text = page.getByText(figure, { exact: true }).filter({ visible: true }).last()
    await text.scrollIntoViewIfNeeded()
    await expect.poll(() => isWhole(text)).toBe(true)
    const look = () =>
      text.evaluate((element) => {
        // Height divided by line height gives the number of lines: 72 over 36 is 2, a wrapped
        // figure, and 36 over 36 is 1. Rounding absorbs fractions. A line height of "normal" would
        // parse to NaN and fail the comparison.
        const { fontSize, lineHeight } = getComputedStyle(element)
        return [parseFloat(fontSize), Math.round(element.clientHeight / parseFloat(lineHeight))]
      })
    expect(await look()).toEqual([size, 1])
  }
  await press('Mortgage Calculator')
  await press('Mortgage Breakdown')
  await stands('HK$2,040,274', 30)
  await press('Installment')
  await see('Month 1')
  await stands('3,594,083', 30)

  await app.openLink(`domivera://building_summary?id=${development}&city_id=1`)
  await page.getByText('Last updated').first().waitFor()
  const hotline = page.getByRole('button', { name: 'Hotline and Sale Location' })
  await app.scrollTo(hotline)
  // Both boxes are relative to the viewport, so they can only be compared when taken at the same
  // scroll position, with no scrolling in between.
  const [above, below] = await Promise.all([
    hotline.boundingBox(),
    page.getByText('Estimated Material Date', { exact: true }).boundingBox(),
  ])
  // The button has to end before the label begins: at y 100 and 48 high, it needs the label at 148
  // or lower. Side by side, the two would overlap in height.
  expect(above!.y + above!.height).toBeLessThanOrEqual(below!.y)
  await app.scrollTo(page.getByText('Garden', { exact: true }))
  await stands('Garden', 26)
  // Narrowed to the text inside the button, because the button's own box says nothing about how
  // its letters fit.
  const block = page.getByRole('button', { name: 'Tower 1', exact: true }).getByText('Tower 1')
  await app.scrollTo(block)
  await expect.poll(() => isWhole(block)).toBe(true)

  await page.mouse.wheel(0, -5000)
  const layout = page.getByRole('button', { name: / : Flat A/ }).first()
  await app.scrollTo(layout)
  await layout.click()
  // The outer pattern finds a row by its floor and price, the inner one the short price alone:
  // "HK$8.5M" matches, "HK$8,500,000" doesn't.
  const price = page.getByRole('button', { name: /^\d+\/F.*HK\$/ }).getByText(/^HK\$[\d.]+M$/)
  // The price depends on the data, so its text is read from the page first and then looked up
  // again by `stands`.
  await stands((await price.first().textContent())!, 28)
  const discounts = page.getByRole('button', { name: 'Discount Rate' }).getByText('Discount Rate').last()
  await expect.poll(() => isWhole(discounts)).toBe(true)

  await app.openLink('domivera://building_summary?id=20773&city_id=1')
  // Matches five digits with a separator, such as 12,345, but neither 9,800 nor 123,456.
  const blockPrice = page.getByText(/^\d\d,\d{3}$/).first()
  await app.scrollTo(blockPrice)
  await stands((await blockPrice.textContent())!, 28)
})

/** Figures, and these words, that go on in the next line or run off the edge. */
const brokenFigures = (words: string[]) =>
  app.page.evaluate((known) => {
    // Walks text nodes, not elements, so that each word has an exact place. A figure put together
    // from two nodes is judged as two words.
    const texts = document.createTreeWalker(document.body, NodeFilter.SHOW_TEXT)
    const broken: string[] = []
    for (let node = texts.nextNode(); node; node = texts.nextNode()) {
      // Leaves out hidden elements, including those with `visibility: hidden`, and with them the
      // text of scripts and styles in the body.
      if (!node.parentElement!.checkVisibility({ visibilityProperty: true })) continue
      for (const { 0: word, index } of node.textContent!.matchAll(/\S+/g)) {
        // Lets through the given words and whatever is a figure as a whole, such as "HK$12,345",
        // "+3.5%" or "4.2億". "12/F" and a lone "HK$" are skipped.
        if (!known.includes(word) && !/^[+-]?(HK\$|JP¥|Rp)?\d[\d,.]*(%|[KMBT]|萬?億?)$/.test(word)) continue
        const range = document.createRange()
        range.setStart(node, index)
        range.setEnd(node, index + word.length)
        const { left, right } = node.parentElement!.getBoundingClientRect()
        const lines = Array.from(range.getClientRects())
        // A range yields a rectangle for each line it touches. Tops of 100.2 and 120.2 round to
        // two values, so the word is broken; 100.1 and 100.3 count as one line. A word on one line
        // is still reported when it passes its parent's sides by more than 1.
        if (new Set(lines.map(({ top }) => Math.round(top))).size > 1) broken.push(word)
        else if (lines.some((line) => line.left < left - 1 || line.right > right + 1)) broken.push(`${word} is cut`)
      }
    }
    return broken
  }, words)

// The title uses the first three values in order; the fourth, the font scale, doesn't appear in
// it.
it.each([
  ['zh-HK', 'JPY', 360, 1],
  ['en', 'IDR', 360, 1],
  ['zh-HK', 'IDR', 320, 2],
] as const)('breaks no figure, unit or title of a column, in %s and %s at %i points', async (...settings) => {
  const [locale, currency, width, fontScale] = settings
  const reading = { 'I18n.locale': locale, USER_PREFERRED_CURRENCY: currency, USER_PREFERRED_AREA_SIZE_UNIT: 'sqm' }
  await open(fontScale, reading, width)
  const { page } = app
  const isChinese = locale === 'zh-HK'
  const areWhole = async (lastTitle: string, words: string[]) => {
    const title = page.getByText(lastTitle).filter({ visible: true }).last()
    // Comes before the measuring, because a page that shows no figures yet would also give an
    // empty list and pass.
    await app.scrollTo(title)
    await expect.poll(() => brokenFigures(words)).toEqual([])
  }
  await app.openLink('domivera://overseas_properties?countries=Japan')
  await page
    .getByRole('button', { name: isChinese ? '東京' : 'Tokyo' })
    .first()
    .click()
  // One list serves both languages: a word that isn't on the page is never met and does no harm.
  await areWhole(isChinese ? '起價' : 'Starting From', ['單位類型', '面積', '平方米', 'Apartment', 'm²'])

  await app.openLink('domivera://neighbourhood_transactions?id=1052&city_id=1')
  const titles = ['平均平方米價', '成交宗數', '成交總額', 'price/m²', 'count', 'value']
  await areWhole(isChinese ? '售盤' : 'For Sale', titles)

  await app.openLink('domivera://building_summary?id=20773&city_id=1')
  await areWhole(isChinese ? '租金範圍' : 'For Rent Price Range', [
    '平均呎價',
    '售價範圍',
    '租金範圍',
    'Price',
    'Range',
  ])
})

it.each([1, 2])(
  'keeps options apart whose texts take several lines, with texts %i times as large',
  async (fontScale) => {
    await open(fontScale)
    const { page, press } = app
    await press('Residential Rent')
    await press('More Filters')
    await page.getByRole('tab', { name: 'Building Features' }).click()
    const options = page.getByRole('checkbox')
    await options.filter({ hasText: 'Harbourstone Developments' }).scrollIntoViewIfNeeded()
    // Measures all rows in one go, so their places share one scroll position.
    const texts = await options.evaluateAll((rows) =>
      rows.map((row) => {
        const range = document.createRange()
        // Takes the text in the row's last child, since the boxes of neighbouring rows may touch
        // while their texts are well apart.
        range.selectNodeContents(row.lastChild!)
        const { left, right, top, bottom } = range.getBoundingClientRect()
        return { name: row.textContent, left, right, top, bottom }
      }),
    )
    const GAP = 8
    // Compares each pair once. On either axis the gap is the later start minus the earlier end,
    // negative when the two overlap. A pair is crowded only if both gaps are below 8: under a text
    // that ends at 100, one in the same column starting at 106 is reported, one at 108 isn't.
    const crowded = texts.flatMap((one, index) =>
      texts
        .slice(index + 1)
        .filter(
          (other) =>
            Math.max(one.left, other.left) - Math.min(one.right, other.right) < GAP &&
            Math.max(one.top, other.top) - Math.min(one.bottom, other.bottom) < GAP,
        )
        .map((other) => [one.name, other.name]),
    )
    expect(crowded).toEqual([])
    const short = await options.filter({ hasText: 'Pet Friendly' }).boundingBox()
    // With larger letters the row may grow, so the height is fixed for the normal size only.
    if (fontScale === 1) expect(short!.height).toBe(44)
  },
)

it('shows the title and the way out of every card over the app, and scrolls to its last button', async () => {
  await open(2)
  const { page, press, service } = app
  const button = (name: string) => page.getByRole('button', { name, exact: true }).last()
  const isInSight = async (target: Locator) => {
    await target.waitFor()
    await expect
      .poll(async () => {
        // Asks for the viewport at every attempt, because this test changes its height between 568
        // and 300.
        const { y, height } = (await target.boundingBox())!
        return y >= 0 && y + height <= page.viewportSize()!.height
      })
      .toBe(true)
  }
  /** A trial click fails on what lies beyond the screen. */
  const canPress = (name: string) => button(name).click({ trial: true })

  await press('Commercial')
  await canPress('Coworking Spaces')

  await app.openLink('domivera://my_saved_searches')
  await page.getByPlaceholder('Email').fill('newcomer@example.com')
  await page.getByRole('checkbox', { name: 'Terms and Conditions' }).click()
  await press('Register')
  await isInSight(page.getByRole('heading', { name: 'Attention' }))
  await canPress('Accept and Sign Up')
  await isInSight(button('Back'))
  await button('Back').click()

  await press(/Already have an account/)
  await press('Forgot your password?')
  // As much as a keyboard leaves.
  await page.setViewportSize({ width: WIDTH, height: 300 })
  await isInSight(page.getByRole('heading', { name: 'Forgot Password?' }))
  await canPress('Send me reset password instructions')
  await isInSight(button('Cancel'))
  await page.setViewportSize({ width: WIDTH, height: 568 })
  await button('Cancel').click()

  // Reached by scrolling, the next page of a sheet still begins at its top.
  await app.signIn()
  await page
    .getByText(/^Email Notification Frequency: /)
    .first()
    .click()
  await page.getByText('Email Notification Frequency', { exact: true }).click()
  const isCovered = (target: Locator) =>
    target.evaluate((element) => {
      // Tests the centre of the element: at left 20 and 280 wide, that is x 160. Beyond the screen
      // `elementFromPoint` returns null, which no element contains, so a target out of sight
      // counts as covered too.
      const { left, top, width, height } = element.getBoundingClientRect()
      return !element.contains(document.elementFromPoint(left + width / 2, top + height / 2))
    })
  await expect.poll(() => isCovered(button('Confirm'))).toBe(false)

  // Has to be in place before the page is loaded anew, or the service itself would answer the
  // question about versions.
  await page.route('**/api/minimum_supported_version*', (route) =>
    route.fulfill({ json: { android_version: '99.0.0' } }),
  )
  await page.goto(service.url)
  await isInSight(page.getByText('New version available'))
  await canPress('Update Now')
})
