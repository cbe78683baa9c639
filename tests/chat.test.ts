/*
 * Plays through the chat in a real page against the sample service, mostly where things go wrong:
 * failed or held calls, reloads, lost photos and messages that arrive while the user reads. signIn
 * opens the app and fills the shared variable that the other helpers read, so it has to come first
 * in each test. Chats are opened by the event of a tapped notification, the other side's messages
 * are posted straight to the service, and rules or held calls decide when the app gets its
 * answers.
 */
import { afterEach, expect, it } from 'vitest'

import { type OpenedApp, openApp, settledInHongKong } from './openApp'

let app: OpenedApp

afterEach(async () => {
  // Fails a test whose steps all passed if the app reported an error on the way.
  expect(app.errors).toEqual([])
  await app.close()
})

const NEWEST = 40001
const LONG = 40007

/**
 * Goes from the test to the service directly, not through the page, so the app learns of the
 * message just as it would of one from somebody else.
 */
const listerWrites = (body: object) =>
  fetch(`${app.service.url}/__test/lister`, { method: 'POST', body: JSON.stringify(body) })

async function signIn() {
  app = await openApp({ stored: settledInHongKong })
  const { page, press } = app
  await page.getByText('Inbox').last().click()
  await press('Sign in')
  await app.signIn()
  // Waits for an entry of the inbox, so that no test goes on while signing in is still under way.
  await page
    .getByRole('button', { name: /^More: / })
    .first()
    .waitFor()
}

/** In the chat itself: the inbox below shows the last words too. */
const said = (text: string | RegExp) => app.page.getByRole('log').getByText(text, { exact: true })

/**
 * The function runs inside the page and can't see the test's variables, so the id is handed over
 * as an argument. It travels as a string in the event.
 */
const openChat = (id: number) =>
  app.page.evaluate((lcr_id) => {
    const detail = { data: { category: 'lcr_chat', lcr_id: String(lcr_id) } }
    dispatchEvent(new CustomEvent('phone:push_opened', { detail }))
  }, id)

/**
 * A reload empties the page's memory but not its storage, so whatever the chat shows afterwards
 * was stored or came from the service. The wait for the home screen matters: an event sent before
 * the app listens would be lost.
 */
async function restartInChat() {
  await app.page.reload()
  await app.page.getByRole('button', { name: 'Residential Rent' }).waitFor()
  await openChat(NEWEST)
  await said('See you on Saturday 👋').waitFor()
}

it('chats, and loses nothing when the service fails or the user goes back', async () => {
  await signIn()
  const { page, press, control } = app
  const input = page.getByRole('textbox')
  await listerWrites({ replies: false })
  await openChat(NEWEST)
  await said('See you on Saturday 👋').waitFor()

  // What is typed while a message is on its way stays, and so does a message that fails.
  const publish = await app.hold(/\/messaging\/publish/)
  await input.fill('Is there a lift?')
  await press('Send')
  // Types behind the text that is there, where fill would replace it.
  await input.pressSequentially(' And a gym?')
  await publish()
  await said('Is there a lift?').waitFor()
  // Only the sent words leave the field: "Is there a lift? And a gym?" keeps " And a gym?", with
  // its leading space.
  await expect.poll(() => input.inputValue()).toBe(' And a gym?')
  // Has no "times", so it fails every such call until the rules are deleted below.
  await control('POST', 'rules', { path: '/messaging/publish', status: 500 })
  await press('Send')
  await page.getByText('Sorry, an error occurred.').waitFor()
  expect(await input.inputValue()).toBe(' And a gym?')
  await control('DELETE', 'rules')

  // A half-written text waits for the user.
  await press('Back')
  await openChat(NEWEST)
  await expect.poll(() => input.inputValue()).toBe(' And a gym?')
  await press('Send')
  await expect.poll(() => input.inputValue()).toBe('')

  // A message still on its way can't be sent a second time by going back and returning.
  const release = await app.hold(/\/messaging\/publish/)
  await input.fill('Are pets fine?')
  await press('Send')
  await press('Back')
  await openChat(NEWEST)
  await expect.poll(() => input.inputValue()).toBe('Are pets fine?')
  // The words are back in the field, but without a Send button they can't go out twice.
  expect(await page.getByRole('button', { name: 'Send', exact: true }).count()).toBe(0)
  await release()
  await said('Are pets fine?').waitFor()
  await expect.poll(() => input.inputValue()).toBe('')

  await listerWrites({ lcr_id: NEWEST, text: 'Both, on the podium.' })
  await said('Both, on the podium.').waitFor()
  // Finding the words isn't enough, as a message shown twice would pass the wait above.
  expect(await said('Both, on the podium.').count()).toBe(1)
})

it('loses no words when the phone ends the app, and offers none again that arrived', async () => {
  await signIn()
  const { page, press, control } = app
  const input = page.getByRole('textbox')
  await listerWrites({ replies: false })
  await openChat(NEWEST)
  await control('POST', 'rules', { path: '/messaging/publish', status: 500 })
  await input.fill('We take it')
  await press('Send')
  await page.getByText('Sorry, an error occurred.').waitFor()
  await control('DELETE', 'rules')
  await restartInChat()
  // The failed message survived the reload, so it must have been stored and not just kept in the
  // field.
  expect(await input.inputValue()).toBe('We take it')

  // It arrives, but the app ends before it hears of that.
  const arrived = page.waitForRequest(/\/messaging\/publish/)
  // Passes the message on to the service but never answers the page, which therefore can't know
  // that it arrived.
  await page.route(/\/messaging\/publish/, async (route) => void (await route.fetch()))
  await press('Send')
  await arrived
  await app.lookOn()
  await restartInChat()
  await said('We take it').waitFor()
  // The stored text has to go once the chat itself shows the message, or the user would send it
  // again.
  await expect.poll(() => input.inputValue()).toBe('')
})

it('leads on from a chat that a notification opened over something else', async () => {
  await signIn()
  const { page, press } = app
  const home = page.getByRole('tab', { name: /Home/ })
  await press('Edit')
  await openChat(NEWEST)
  await said('See you on Saturday 👋').waitFor()
  // The list below has slid the tabs out of the window.
  await expect.poll(async () => (await home.boundingBox())!.y).toBeLessThan(page.viewportSize()!.height)
  // The click needs the tabs back inside the window, hence the wait for their position above.
  await home.click()

  // It overtakes a link, which then has nothing more to say.
  const answerLink = await app.hold(/\/neighbourhoods\/1003/)
  const link = 'domivera://neighbourhood_summary?id=1003'
  await page.evaluate((detail) => dispatchEvent(new CustomEvent('phone:url', { detail })), link)
  // Shows that the link is being followed and waits for its answer. Otherwise the notification
  // would have nothing to overtake.
  await page.getByRole('progressbar').first().waitFor()
  await openChat(NEWEST)
  await said('See you on Saturday 👋').waitFor()
  await answerLink()
  await home.click()
  // Can be pressed only if the late answer didn't put the neighbourhood over the home screen.
  await press('Residential Rent')
})

it('sends photos once, and goes on without the chat', async () => {
  await signIn()
  const { page, press, control } = app
  const photos = page.getByRole('button', { name: 'Photo', exact: true })
  await listerWrites({ replies: false })
  await openChat(NEWEST)
  await said('See you on Saturday 👋').waitFor()
  await listerWrites({ lcr_id: NEWEST, photo: true })
  await photos.first().waitFor()

  await control('POST', 'rules', { path: '/domivera_chat_channels/attachments', method: 'POST', status: 422 })
  await press('Add Photo')
  // Listens before the click, since a chooser that opens earlier would be missed.
  const chooser = page.waitForEvent('filechooser')
  let choosers = 0
  page.on('filechooser', () => (choosers += 1))
  // An impatient double tap must open one chooser, which the count below checks.
  await page.getByRole('button', { name: 'Choose a photo' }).dblclick()
  await (await chooser).setFiles({ name: 'plan.png', mimeType: 'image/png', buffer: await page.screenshot() })
  const unsent = page.getByRole('button', { name: 'Photo: Retry' })
  await unsent.waitFor()
  expect(choosers).toBe(1)
  await control('DELETE', 'rules')
  // The refused photo has to outlast a restart, because the retry below starts from it.
  await restartInChat()
  // A photo on its way goes on without the chat, and is there when the user comes back.
  const release = await app.hold(/\/domivera_chat_channels\/attachments/)
  const onItsWay = page.getByRole('progressbar', { name: 'Photo' })
  await unsent.click()
  await press('Retry')
  await onItsWay.waitFor()
  await press('Back')
  await openChat(NEWEST)
  await onItsWay.waitFor()
  await release()
  await onItsWay.waitFor({ state: 'detached' })
  // One photo from the lister and one from the user.
  await expect.poll(() => photos.count()).toBe(2)
  // The refused attempt and the retry make two. Leaving the chat and coming back must not add a
  // third.
  expect(await app.requestsTo('/domivera_chat_channels/attachments', 'POST')).toHaveLength(2)

  await photos.first().click()
  await press('Close photo viewer')
  await page.getByRole('button', { name: 'Close photo viewer' }).waitFor({ state: 'detached' })

  await listerWrites({ lcr_id: NEWEST, voice: true })
  await press('Voice message')
  const sound = page.frameLocator('iframe[title]').locator('audio')
  // The duration is NaN until the sound's details are loaded, so it is asked for repeatedly.
  await expect.poll(() => sound.evaluate((audio: HTMLAudioElement) => audio.duration)).toBeGreaterThan(1)
  await press('Back')
  await page.getByRole('button', { name: 'Voice message' }).waitFor()
})

it('keeps photos of several megabytes until they are sent', async () => {
  await signIn()
  const { page, press, control } = app
  await listerWrites({ replies: false })
  await openChat(NEWEST)
  await said('See you on Saturday 👋').waitFor()
  // Noise can't be compressed.
  const picture = await page.evaluate(() => {
    const canvas = Object.assign(document.createElement('canvas'), { width: 1900, height: 1900 })
    const context = canvas.getContext('2d')!
    const image = context.createImageData(1900, 1900)
    // Each pixel has four bytes, and every fourth, the opacity, is set to 255. The others are
    // random, which keeps the JPEG large.
    image.data.forEach((_, index) => (image.data[index] = index % 4 === 3 ? 255 : Math.random() * 256))
    context.putImageData(image, 0, 0)
    return canvas.toDataURL('image/jpeg', 0.9).split(',')[1]!
  })
  const file = { name: 'garden.jpg', mimeType: 'image/jpeg', buffer: Buffer.from(picture, 'base64') }
  // Guards the test's premise: a small picture would pass without showing anything about large
  // ones.
  expect(file.buffer.length).toBeGreaterThan(2_000_000)

  await control('POST', 'rules', { path: '/domivera_chat_channels/attachments', method: 'POST', status: 422 })
  const unsent = page.getByRole('button', { name: 'Photo: Retry' })
  for (const count of [1, 2]) {
    await press('Add Photo')
    const chooser = page.waitForEvent('filechooser')
    await press('Choose a photo')
    await (await chooser).setFiles(file)
    // Each photo must have been refused and kept before the next is chosen.
    await expect.poll(() => unsent.count()).toBe(count)
  }
  await control('DELETE', 'rules')
  await restartInChat()
  await expect.poll(() => unsent.locator('img').count()).toBe(2)
  // Sending one must leave the other waiting, so the count drops from 2 to 1.
  await unsent.last().click()
  await press('Retry')
  await page.getByRole('button', { name: 'Photo', exact: true }).waitFor()
  await expect.poll(() => unsent.count()).toBe(1)

  // One that is gone all the same isn't offered forever.
  await page.evaluate(() => caches.delete('unsentPhotos'))
  await unsent.click()
  await press('Retry')
  await page.getByText('This photo is no longer on your phone.').waitFor()
  await expect.poll(() => unsent.count()).toBe(0)
})

it('stays where the user reads while older messages load and new ones arrive', async () => {
  await signIn()
  const { press } = app
  await listerWrites({ replies: false })
  await openChat(LONG)
  await said(/^Answer 75:/).waitFor()

  const old = said(/^Question 30:/)
  // Scrolls back far enough that older messages have to be loaded above the one being read.
  await app.scrollUntil(() => old.isVisible(), -500)
  await app.lookOn(500)
  const before = await old.boundingBox()
  await listerWrites({ lcr_id: LONG, text: 'One more thing' })
  await app.lookOn(800)
  // The line being read may shift by less than two pixels, though a message was added below it.
  expect(Math.abs((await old.boundingBox())!.y - before!.y)).toBeLessThan(2)

  await press('Newest message')
  await said('One more thing').waitFor()
  // Goes on back to the opening words, past everything loaded so far.
  await app.scrollUntil(() => said('I am interested in this listing').isVisible(), -1500)
})
