/*
 * Sends enquiries about listings, and a brochure request, the way guests and users with an account
 * do. Most tests reach a form through a link or a notification, while `openRoute` puts a chosen
 * record straight on a screen. Failures are made by rules in the service, by held answers, or by
 * dropping an answer the service has already given. What counts in the end is which requests were
 * made and what the forms still hold.
 */
import { afterEach, beforeEach, expect, it } from 'vitest'

import { type OpenedApp, openApp, settledInHongKong } from './openApp'

let app: OpenedApp

beforeEach(async () => {
  app = await openApp({ stored: { ...settledInHongKong, HIDE_LISTINGS_DETAILS_ENQUIRY_TUTORIAL: true } })
  await app.page.getByRole('button', { name: 'Residential Rent' }).waitFor()
})
afterEach(async () => {
  expect(app.errors).toEqual([])
  await app.close()
})

const field = (name: string) => app.page.getByRole('textbox', { name, exact: true })
const toast = (text: string) => app.page.getByText(text).waitFor()
const contactButton = () => app.page.getByRole('button', { name: 'Contact', exact: true })

/**
 * Asks the service directly, past the app: with data it is a POST, without it a GET. The answer's
 * `data` is handed back unwrapped.
 */
const fromService = async (path: string, data?: object) => {
  const reply = await app.page.request.fetch(`${app.service.url}/api${path}`, { method: data ? 'POST' : 'GET', data })
  return (await reply.json()).data
}

/**
 * The same index leads to the same listing within a test, so a form can be opened again; the
 * listing is returned to compare ids.
 */
async function openForm(index = 0) {
  const { listings } = await fromService('/searches/listings', { city_id: 1, page: 1 })
  const link = `https://www.domivera.example/en/listings/${listings[index].id}`
  await app.page.evaluate((detail) => dispatchEvent(new CustomEvent('phone:url', { detail })), link)
  await contactButton().click()
  await field('Contact Name').waitFor()
  return listings[index]
}

/**
 * Includes attempts that failed, so a test can tell a repeated enquiry from a single one.
 */
const sentEnquiries = () =>
  app.requestsTo<{ listing_contact_request: { listing_id: number } }>('/api/listing_contact_requests', 'POST')

/** Opens a screen straight away, with records that no list would offer. */
const openRoute = (name: string, params: object) =>
  app.page.evaluate(
    ([name, params]) => {
      const root = document.getElementById('root')!
      // React keeps its tree under a property of the root element whose name ends differently each
      // time, so it is found by its beginning.
      const key = Object.keys(root).find((each) => each.startsWith('__reactContainer'))!
      type Fiber = { child?: Fiber; sibling?: Fiber; memoizedProps?: { navigation?: { navigate?: unknown } } }
      const waiting = [(root as unknown as Record<string, Fiber>)[key]]
      // Goes through the tree depth first with a stack. The child is pushed last and so comes
      // before the sibling.
      for (let fiber = waiting.pop(); fiber; fiber = waiting.pop()) {
        const navigation = fiber.memoizedProps?.navigation
        // The first component that was given a navigation object is enough. `void` keeps its
        // result from being carried out of the page.
        if (typeof navigation?.navigate === 'function') return void navigation.navigate(name, params)
        waiting.push(fiber.sibling, fiber.child)
        // The loop ends at the first empty entry it takes, so missing children and siblings are
        // dropped from the top. Without this, a leaf with no sibling would end the search while
        // other branches still wait.
        while (waiting.length && !waiting.at(-1)) waiting.pop()
      }
      throw new Error('No navigation')
    },
    [name, params] as const,
  )

it('keeps a guest’s enquiry through failures, signs him up once and sends it once', async () => {
  const { page, press } = app
  const listing = await openForm()
  await press('Send Enquiry')
  await page.getByText('* Contact Name must be filled').waitFor()
  await page.getByText('* Contact Email must be filled').waitFor()
  await field('Contact Name').fill('Gwen Guest')
  await field('Contact Email').fill('gwen@example.com')
  await field('Contact Phone').fill('9123 4567')
  await field('Additional Message').fill('Is it quiet?')
  await press('Back')
  await contactButton().click()
  // The first reading is about leaving the form; the reload below asks the same of a draft after
  // the whole page is gone.
  expect(await field('Additional Message').inputValue()).toBe('Is it quiet?')

  // The phone may end the app meanwhile.
  await page.reload()
  await page.getByRole('button', { name: 'Residential Rent' }).waitFor()
  await openForm()
  expect(await field('Contact Name').inputValue()).toBe('Gwen Guest')
  expect(await field('Additional Message').inputValue()).toBe('Is it quiet?')

  // Each failure is good for one request. The first press stops at the sign-up; the next one signs
  // up and then fails at the enquiry itself.
  await app.control('POST', 'rules', { path: '/users/registrations', status: 500, times: 1 })
  await press('Send Enquiry')
  await toast('Sign up failed')
  await app.control('POST', 'rules', { path: '/listing_contact_requests', status: 500, times: 1 })
  await press('Send Enquiry')
  await toast('This email could not be sent.')
  expect(await field('Additional Message').inputValue()).toBe('Is it quiet?')

  // The service gets it, but its answer is lost on the way.
  await page.route(
    '**/listing_contact_requests',
    async (route) => {
      // The request is really carried out before the connection is cut, so the service has the
      // enquiry while the app sees a failure.
      await route.fetch()
      await route.abort()
    },
    { times: 1 },
  )
  await press('Send Enquiry')
  await toast('Your enquiry has been sent!')
  await field('Contact Name').waitFor({ state: 'detached' })

  await toast('Please click here')
  await press('Skip tutorial')
  // One sign-up was refused and one went through; a third would mean that later presses signed him
  // up again.
  expect(await app.requestsTo('/users/registrations')).toHaveLength(2)
  const sent = await sentEnquiries()
  // The refused enquiry and the one whose answer was lost. The app has to report success without
  // posting a third.
  expect(sent).toHaveLength(2)
  expect(sent[0]!.body).toMatchObject({
    authentication_handle: 'gwen@example.com',
    listing_contact_request: {
      listing_id: listing.id,
      name: 'Gwen Guest',
      email: 'gwen@example.com',
      message: 'Is it quiet?',
      phone: '+85291234567',
    },
  })

  await contactButton().click()
  // The listing itself now remembers the enquiry, so its contact button has turned into this one.
  await page.getByRole('button', { name: 'Your enquiry has been sent!' }).waitFor()
})

it('sends a guest’s enquiry after he signed in to the account he has', async () => {
  const { page, press } = app
  await openForm(1)
  await field('Contact Name').fill('Dana')
  // This address already has an account, so the sign-up is refused and leads to signing in.
  await field('Contact Email').fill('demo@example.com')
  await press('Send Enquiry')
  await toast('This email address already exists')
  await press('OK')
  await page.getByPlaceholder('Password').fill('demo-pass')
  await press('Sign in')
  // Send isn't pressed again: signing in lets the waiting enquiry go.
  await toast('Your enquiry has been sent!')
  await field('Contact Name').waitFor({ state: 'detached' })
  await contactButton().waitFor()
  const [enquiry] = await sentEnquiries()
  // With no number typed, the country code alone is sent.
  expect(enquiry!.body.listing_contact_request).toMatchObject({ name: 'Dana', phone: '+852' })

  // The first enquiry shows where the inbox is.
  await toast('Please click here')
  await page.mouse.click(273, 815)
  await toast('Here is the enquiry you sent.')
  // It goes with the inbox.
  await page.keyboard.press('Escape')
  await page.getByText(/^Here is the enquiry you sent/).waitFor({ state: 'detached' })

  // A form opened again meanwhile can't send a second time: the late answer closes it, and nothing else.
  await openForm(2)
  // The user is signed in by now, so the form comes filled in from the account.
  expect(await field('Contact Phone').inputValue()).toBe('61234567')
  const release = await app.hold(/\/listing_contact_requests/)
  await press('Send Enquiry')
  await press('Back')
  await contactButton().click()
  // The form opened again knows of the enquiry under way and shows progress instead of letting it
  // be sent.
  await page.getByRole('progressbar', { name: 'Loading' }).waitFor()
  await release()
  await field('Contact Name').waitFor({ state: 'detached' })
  await contactButton().waitFor()

  // Nothing is lost of what was filled in when the failure comes after the form has gone.
  await openForm(3)
  await field('Contact Name').fill('Dana D.')
  await field('Additional Message').fill('Is it quiet?')
  // Without `times` the rule goes on failing. The answer is held as well, so that the form can be
  // left before the failure arrives.
  await app.control('POST', 'rules', { path: '/listing_contact_requests', status: 500 })
  const refuse = await app.hold(/\/listing_contact_requests/)
  await press('Send Enquiry')
  await press('Back')
  await refuse()
  await toast('This email could not be sent.')
  await contactButton().click()
  await expect.poll(() => field('Additional Message').inputValue()).toBe('Is it quiet?')
  // The account says "Dana Demo", so this also shows that a name typed by hand wins over the
  // account's.
  expect(await field('Contact Name').inputValue()).toBe('Dana D.')
})

it('offers a guest a password whose new account got lost on the way', async () => {
  const { page, press } = app
  await openForm()
  await field('Contact Name').fill('Lou')
  await field('Contact Email').fill('lou@example.com')
  await page.route(
    '**/users/registrations',
    async (route) => {
      // The account is made, but the app isn't told and reports a failed sign-up.
      await route.fetch()
      await route.abort()
    },
    { times: 1 },
  )
  await press('Send Enquiry')
  await toast('Sign up failed')
  await press('Send Enquiry')
  // The second try meets the account that the first one made. The guest has no password he knows,
  // so he is offered to set one.
  await toast('There is an account for this email address now.')
  await press('Set password')
  await toast('Password reset instruction sent')
  const [request] = await app.requestsTo('/users/passwords')
  expect(request!.body).toMatchObject({ user: { email: 'lou@example.com' } })
  // The address goes along to the sign-in screen and needn't be typed again.
  expect(await page.getByPlaceholder('Email').inputValue()).toBe('lou@example.com')
})

/** As a notification does, over whatever is open. */
async function openListing(id: number) {
  const detail = { marketing: { a: { mobile_launch_url: `domivera://listings?id=${id}` } } }
  await app.page.evaluate((given) => dispatchEvent(new CustomEvent('phone:push_opened', { detail: given })), detail)
}

it('asks about each listing on a form of its own', async () => {
  const { press } = app
  await openForm()
  await field('Additional Message').fill('Is it quiet?')
  const { listings } = await fromService('/searches/listings', { city_id: 1, page: 1 })
  await openListing(listings[1].id)
  await contactButton().click()
  // The second listing's form lies over the first one, and the first one's message must not show
  // up in it.
  expect(await field('Additional Message').inputValue()).toBe('')
  await press('Back')
  // The first Back closes the second form, the other its listing; the first form is still open
  // beneath them.
  await press('Back')
  expect(await field('Additional Message').inputValue()).toBe('Is it quiet?')
})

it('takes the contact details of whoever signs in while a guest’s form is open, and keeps the message', async () => {
  const { page, press } = app
  await openForm()
  await field('Contact Name').fill('Gwen Guest')
  await field('Contact Email').fill('gwen@example.com')
  // Another country is chosen so that the test sees the code replaced too, not only the number.
  await press('Country or Region +852')
  await page
    .getByRole('radio', { name: /^United Kingdom/ })
    .first()
    .click()
  await field('Contact Phone').fill('7400 123456')
  await field('Additional Message').fill('Is it quiet?')
  const { listings } = await fromService('/searches/listings', { city_id: 1, page: 1 })
  await openListing(listings[1].id)
  // Covered screens stay in the document and have such a button as well, so only the visible one
  // is clicked.
  await page.getByRole('button', { name: 'Add to Shortlist' }).filter({ visible: true }).click()
  await press(/Already have an account/)
  await app.signIn()
  await toast('Done, you have added this listing')
  await press('Back')

  // The form was open beneath while he signed in, and the account's details may reach it a moment
  // later.
  await expect.poll(() => field('Contact Name').inputValue()).toBe('Dana Demo')
  expect(await field('Additional Message').inputValue()).toBe('Is it quiet?')
  await press('Send Enquiry')
  await toast('Your enquiry has been sent!')
  const [enquiry] = await sentEnquiries()
  // Contact details come from the account, +852 in place of the United Kingdom's code included,
  // while the message is the guest's own.
  expect(enquiry!.body.listing_contact_request).toMatchObject({
    name: 'Dana Demo',
    email: 'demo@example.com',
    phone: '+85261234567',
    message: 'Is it quiet?',
  })
})

it('closes a sent form also after another about the same listing was closed', async () => {
  const { press } = app
  const { id } = await openForm()
  await field('Contact Name').fill('Kit')
  await field('Contact Email').fill('kit@example.com')
  await openListing(id)
  // A second form for the same listing is opened and closed above the first, which must still
  // learn that its own enquiry was sent.
  await contactButton().click()
  await press('Back')
  await press('Back')
  await press('Send Enquiry')
  await field('Contact Name').waitFor({ state: 'detached' })
})

it('refuses an enquiry about a closed listing before it signs a guest up', async () => {
  const { listings } = await fromService('/searches/listings', { city_id: 1, page: 1 })
  await openRoute('ListingContactRequest', { listing: { ...listings[0], is_paused: true } })
  await field('Contact Name').fill('Rae')
  await field('Contact Email').fill('rae@example.com')
  await app.press('Send Enquiry')
  await toast('This property is no longer available.')
  // Had the sign-up come first, the guest would have an account but no enquiry.
  expect(await app.requestsTo('/users/registrations')).toEqual([])
})

it('asks which room of a project an enquiry is about, and closes that question with the form', async () => {
  const { page, press } = app
  const { serviced_apartments } = await fromService('/serviced_apartments?city_id=1')
  // A project with a single listing would leave nothing to choose.
  const project = serviced_apartments.find(({ listings }: { listings: object[] }) => listings.length > 1)
  await openRoute('ListingContactRequestListingSelection', { project })
  await page.getByRole('radio').nth(1).click()
  await press('Next')
  await page.getByText(project.name).last().waitFor()
  await field('Contact Name').fill('Rae')
  await field('Contact Email').fill('rae@example.com')
  await press('Send Enquiry')
  await toast('Your enquiry has been sent!')
  // A trial click does all the checks but doesn't click. It passes once nothing covers the home
  // screen, so the question about the room has gone along with the form.
  await page.getByRole('button', { name: 'Residential Rent' }).click({ trial: true })
  const [enquiry] = await sentEnquiries()
  // The second radio button stands for the second listing of the project.
  expect(enquiry!.body.listing_contact_request.listing_id).toBe(project.listings[1].id)
})

it('asks for a project’s brochure, again after a failure', async () => {
  const { page, press } = app
  const { available_property_projects } = await fromService('/overseas_properties/available_property_projects')
  const [project] = available_property_projects
  await openRoute('BrochureRequest', { project })
  await field('Contact Name').fill('Rae')
  await field('Contact Email').fill('rae@example.com')
  await field('Contact Phone').fill('123')
  await press('Send Request')
  await page.getByText('* Invalid Contact Phone').waitFor()
  // An empty number is accepted although a wrong one isn't; it is sent as the bare country code.
  await field('Contact Phone').fill('')
  // Limited to POST, so that reading buildings still works.
  await app.control('POST', 'rules', { path: '/buildings', method: 'POST', status: 403, times: 1 })
  await press('Send Request')
  await toast('Due to unusual account activity')
  await press('Send Request')
  await toast('Your request has been sent successfully.')
  await page.getByRole('button', { name: 'Residential Rent' }).click({ trial: true })
  const sent = await app.requestsTo(`/buildings/${project.id}/brochure/request/create`)
  // The last request is the one that went through; the one before it was refused with 403.
  expect(sent.at(-1)!.body).toMatchObject({
    authentication_handle: 'rae@example.com',
    building_brochure_request: { contact_name: 'Rae', contact_email: 'rae@example.com', contact_phone: '+852' },
  })
})
