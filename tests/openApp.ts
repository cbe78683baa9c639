import type { Locator, Page, Request, Route } from 'playwright-core'
import { expect } from 'vitest'

import { SESSION_HEADER } from '../service/accounts'
import { startService } from '../service/startService'
import { keepToasts } from './keepToasts'
import { PATIENCE } from './limits'
import { openBrowser } from './openBrowser'
import { paceClicks } from './paceClicks'

const phone = { width: 390, height: 844 }

interface Options {
  /** The browser's language, which the app starts in. */
  language?: string
  /** What an earlier visit left in the key-value store. */
  stored?: Record<string, string | number | boolean>
  /** How the service answers from the first call on. */
  rule?: object
  /** How much larger than usual the visitor has texts, as a phone's settings offer. */
  fontScale?: number
}

/** What a visitor left who chose English and Hong Kong, and has searched before. */
export const settledInHongKong = {
  'I18n.locale': 'en',
  CURRENT_CITY: JSON.stringify({
    id: 1,
    name: 'Hong Kong',
    name_en: 'Hong Kong',
    url_slug_en: 'hong-kong',
    country_code: 'HK',
    currency_code: 'HKD',
    latitude: 22.3,
    longitude: 114.2,
  }),
  onboardingComplete: true,
}

/** A request as the service noted it. */
interface Asked<Body, Query> {
  method: string
  path: string
  query: Query
  body: Body
}

/** The built app on a service of its own, in a phone-sized window. */
export async function openApp({ language = 'en', stored = {}, rule, fontScale = 1 }: Options = {}) {
  const service = await startService({ appFolder: 'dist/web' })
  const control = (method: string, path: 'rules' | 'requests', body?: object) =>
    fetch(`${service.url}/__test/${path}`, { method, body: body && JSON.stringify(body) })
  if (rule) await control('POST', 'rules', rule)
  const browser = await openBrowser()
  const context = await browser.newContext({ viewport: phone, hasTouch: true, locale: language })
  const page = await context.newPage()
  page.setDefaultTimeout(PATIENCE)
  await Promise.all([paceClicks(page), keepToasts(page)])
  if (fontScale !== 1) {
    const settings = await context.newCDPSession(page)
    await settings.send('Page.setFontSizes', { fontSizes: { standard: Math.round(16 * fontScale) } })
  }
  const errors: string[] = []
  page.on('pageerror', (error) => errors.push(error.stack ?? error.message))
  await page.goto(`${service.url}/favicon.ico`)
  await page.evaluate(
    (entries) => {
      for (const [key, value] of Object.entries(entries)) localStorage.setItem(`settings/${key}`, String(value))
    },
    // Else the home screen's tutorials would lie over every journey.
    { HIDE_LAUNCH_PAD_TUTORIAL: true, HIDE_LAUNCH_PAD_SAVE_SEARCH_TUTORIAL: true, ...stored },
  )
  await page.goto(service.url)
  const press = (name: string | RegExp) => page.getByRole('button', { name, exact: true }).click()
  /** Gives the app time of its own for what should not happen: a busy machine takes longer. */
  const lookOn = (time = 300) => page.evaluate((ms) => new Promise((resolve) => setTimeout(resolve, ms)), time)
  /** Scrolls on, as fast as the app draws, until something is there. */
  async function scrollUntil(isThere: () => Promise<boolean>, step = 500) {
    await page.mouse.move(200, 450)
    const look = async () => {
      if (await isThere()) return true
      await page.mouse.wheel(0, step)
      await lookOn(50)
      return false
    }
    await expect.poll(look).toBe(true)
  }
  return {
    page,
    service,
    errors,
    press,
    scrollUntil,
    lookOn,
    /** Sections are built when the reader comes near them. */
    async scrollTo(target: Locator) {
      await scrollUntil(async () => (await target.count()) > 0)
      await target.first().scrollIntoViewIfNeeded()
    },
    /** Keeps back what the service is asked at an address, until the returned function lets it go and it was answered. */
    async hold(address: RegExp) {
      const held: Request[] = []
      let letGo = () => {}
      const isLetGo = new Promise<void>((resolve) => (letGo = resolve))
      const hold = async (route: Route) => {
        held.push(route.request())
        await isLetGo
        await route.continue()
      }
      await page.route(address, hold)
      return async () => {
        await expect.poll(() => held.length).toBeGreaterThan(0)
        const answers = held.map((request) => request.response())
        letGo()
        await Promise.all(answers)
        await lookOn()
      }
    },
    /** Waits until a text can be seen. */
    see: (text: string | RegExp) => page.getByText(text, { exact: true }).first().waitFor(),
    /** Starts the app by a link. */
    openLink: (link: string) => page.goto(`${service.url}/?link=${encodeURIComponent(link)}`),
    /** Fills in the form for those who have an account, as the sample user. */
    async signIn(email = 'demo@example.com', password = 'demo-pass') {
      await page.getByPlaceholder('Email').fill(email)
      await page.getByPlaceholder('Password').fill(password)
      await press('Sign in')
    },
    /** Answers a newcomer's questions with English and Hong Kong. */
    async settleIn() {
      await press('Confirm')
      await page.getByRole('radio', { name: 'Hong Kong' }).waitFor()
      await press('Confirm')
      await page.getByRole('button', { name: 'Residential Rent' }).waitFor()
    },
    /** Sets how the service answers (`rules`), or reads what it was asked (`requests`). */
    control,
    /** What the service was asked for at the paths with this ending, oldest first. */
    async requestsTo<Body = Record<string, unknown>, Query = Record<string, string>>(ending: string, method?: string) {
      const log = (await (await control('GET', 'requests')).json()) as { requests: Asked<Body, Query>[] }
      return log.requests.filter((asked) => asked.path.endsWith(ending) && (!method || asked.method === method))
    },
    async close() {
      await context.close()
      await service.close()
    },
  }
}

/** Makes calls for the sample user, as another phone of his would. */
export async function onAnotherPhone({ service }: Pick<OpenedApp, 'service'>) {
  const send = (method: string, path: string, body: object, headers = {}) =>
    fetch(`${service.url}/api${path}`, { method, headers, body: JSON.stringify(body) })
  const user = { email: 'demo@example.com', password: 'demo-pass' }
  const { data } = (await (await send('POST', '/users/sessions', { user })).json()) as {
    data: { user_session: { access_key: string; secret_access_key: string } }
  }
  const { access_key, secret_access_key } = data.user_session
  const session = { [SESSION_HEADER]: `${access_key}:${secret_access_key}` }
  return (method: string, path: string, body = {}) => send(method, path, body, session)
}

export type OpenedApp = Awaited<ReturnType<typeof openApp>>
export type { Page }
