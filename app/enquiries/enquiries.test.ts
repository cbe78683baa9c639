/*
 * Runs the inbox from loading to sending against a local service, with the tests playing the other
 * side: listerWrites sends as the lister, and control sets how requests to a path fail or wait.
 * All tests share that service, the InboxContext store and the current loader, so the hook before
 * each one lets pending changes end before it signs in anew. Loading goes through startInbox, or
 * through loadInbox where the unread counts must be in as well. Results are read from the store
 * with threads, threadOf and textsOf, while find asks the service, so a test can compare the two.
 */
import { delay } from 'es-toolkit'
import { afterAll, beforeAll, beforeEach, expect, it, vi } from 'vitest'

import { readAttachment } from '../common/media/readAttachment'
import { InboxContext } from '../core/stores/InboxContext'
import { ListingContactRequestModel } from '../core/models/ListingContactRequestModel'
import type { Id, ListingContactRequest } from '../core/records'
import { SessionOver } from '../core/session/SessionOver'
import { UserSessionAuthenticationData } from '../core/session/UserSessionAuthenticationData'
import { chatClient } from '../platform/chatClient'
import { keyValueStore } from '../platform/keyValueStore'
import { sendEnquiry } from './forms/sendEnquiry'
import { openLocalInbox } from './localInbox.fixture'
import { uploadAttachment } from './messages/attachments'
import { fetchNewestMessages, fetchOlderMessages } from './messages/fetchMessages'
import { startLiveMessages } from './messages/liveMessages'
import { messagesOf } from './messages/mergeMessages'
import { sendAttachment, sendText, update_domivera_chat_channel_read_time } from './messages/sendMessage'
import { dropChangedText, takeArrivedTexts } from './messages/unanswered'
import { wholeChat } from './messages/wholeChat'
import { isChanging } from './threads/changingThreads'
import { createThreadLoader, type FilledList } from './threads/createThreadLoader'
import type { ThreadCriteria } from './threads/fetchInboxChatsData'
import {
  archiveThreads,
  deleteThreads,
  markThreadRead,
  markThreadsUnread,
  pinThreads,
  unarchiveThreads,
  unpinThreads,
} from './threads/threadActions'
import { getThreadListing } from './threads/threadListings'

/**
 * Opened once for all tests, since the hooks and helpers below reach the service through this one
 * variable.
 */
let inbox: Awaited<ReturnType<typeof openLocalInbox>>
beforeAll(async () => {
  inbox = await openLocalInbox()
})
afterAll(() => inbox.close())
// The loader and the ids used here are declared further down. That works because a hook runs only
// after the whole module has been evaluated.
beforeEach(async () => {
  // What the last test has changed may still be on its way.
  await vi.waitFor(() => expect([NEWEST, LONG].filter(isChanging)).toEqual([]))
  // Stopped before the longer wait, so that a loader still trying again doesn't go on filling the
  // store during the next test.
  loader.stop()
  // What a slow service was told last would reach it in the next test.
  await vi.waitFor(() => expect(ALL_CHANGED.filter(isChanging)).toEqual([]), 5000)
  // Channels left open would carry messages into a test that expects to hear nothing yet.
  chatClient.leaveAllChannels()
  await inbox.signIn()
})

const ENQUIRIES = '/my/listings/contacts/requests'
const NEWEST = 40001
const LONG = 40007
/**
 * Lies beyond the 20 threads of the first page, so it is absent from the store until a second page
 * is read.
 */
const ON_PAGE_2 = 40026
const ALL_CHANGED = [NEWEST, LONG, ON_PAGE_2]

const threads = () => InboxContext.getState().listingContactRequests
/**
 * Undefined at run time when the thread isn't listed, whatever the type says. Several tests rely
 * on that to show that a thread is gone.
 */
const threadOf = (id: Id) => threads().find((thread) => thread.id === id)!
/**
 * A thread that isn't in the inbox list, such as an archived one, has to be passed in, as threadOf
 * would not find it.
 */
const textsOf = (id: Id, thread = threadOf(id)) => wholeChat(thread, messagesOf(id)).map(({ text }) => text)
const setThreads = InboxContext.getState().setListingContactRequests

/**
 * A function, because the threads have to be those in the store at the moment of loading and not
 * those at the start of the run.
 */
const inboxList = (): FilledList => ({
  isSignedIn: true,
  criteria: { chatType: 'not_archived' },
  threads: threads(),
  setThreads,
})

/**
 * Replaced by each startInbox, so a test that starts it again must use this variable and not a
 * loader it kept from before.
 */
let loader = createThreadLoader()
/**
 * Taken before the spy goes in, so that a replaced countsSince can still ask the real one.
 */
const { countsSince } = chatClient
/**
 * The spy lets calls through. It stays in place from test to test, which is why calls are counted
 * from a starting point.
 */
const counting = vi.spyOn(chatClient, 'countsSince')
/**
 * Counts the calls from that index on whose promise was fulfilled; one that is pending or was
 * rejected doesn't count.
 */
const countedTimes = (from = 0) =>
  counting.mock.settledResults.slice(from).filter(({ type }) => type === 'fulfilled').length

/** With the messages and unread counts of its first page. */
async function loadInbox(criteria: ThreadCriteria = { chatType: 'not_archived' }, setList = setThreads) {
  // Read before the start, or the new load's own first call could be taken for an earlier one.
  const startedBefore = counting.mock.calls.length
  startInbox({ criteria, setThreads: setList })
  // Counts of an earlier load may come in meanwhile.
  await vi.waitFor(() => expect(loader.getState().shouldFetch).toBe(false))
  await vi.waitFor(() => expect(countedTimes(startedBefore)).toBeGreaterThan(0))
  // The counts have only just been returned here. One more turn of the event loop lets the loader
  // write them to the store.
  await delay(0)
  return loader
}

/**
 * Returns without waiting, for tests that look at the inbox while it loads or while a service is
 * away. Whatever is given in list replaces the usual inbox, such as other criteria or another
 * setter.
 */
function startInbox(list: Partial<FilledList> = {}, pagesAtOnce?: number) {
  loader.stop()
  loader = createThreadLoader(pagesAtOnce)
  loader.start('first', { ...inboxList(), ...list })
}

const find = (id: Id): Promise<ListingContactRequest> => ListingContactRequestModel.find(id)

it('loads the inbox page by page with what its rows show', async () => {
  const loader = await loadInbox()
  // A page holds 20 threads and the inbox 22, so one further page completes it.
  expect(threads()).toHaveLength(20)
  // Pinned threads stand before all others, and there are two of them.
  expect(
    threads()
      .slice(0, 3)
      .map(({ searcher_pinned_at }) => Boolean(searcher_pinned_at)),
  ).toEqual([true, true, false])
  expect(getThreadListing(threads()[0]!)).toMatchObject({ building: { name: expect.any(String) }, city: { id: 1 } })
  expect(threadOf(NEWEST).unreadMessagesCount).toBe(1)
  expect(textsOf(NEWEST)).toEqual([
    'I am interested in this listing',
    'We are a family of three looking for a quiet home near a school.',
    'This property is AVAILABLE. When can you view it?',
    'Hi, is the flat still available?',
    'Hello! Yes, it is. When would you like to see it?',
    'Would Saturday afternoon work?',
    'Saturday at 3 pm is fine. Please meet me in the lobby.',
    'Great, see you then!',
    'See you on Saturday 👋',
  ])

  loader.fetchMore()
  await vi.waitFor(() => expect(threads()).toHaveLength(22))
  // Nothing is left to read, so the loader must be idle at once, without a waitFor.
  loader.fetchMore()
  expect(loader.getState()).toMatchObject({ shouldFetch: false, hasFailed: false })
})

it('goes on without the web service: keeps and follows the threads, and reads them when it is back', async () => {
  await loadInbox()
  const before = threads()
  const heard = vi.fn()
  const stop = startLiveMessages(heard)
  // Refuses two readings. The test starts the loader once and then only waits, so the recovery
  // below has to come from the loader's own further tries.
  await inbox.control('rules', { path: ENQUIRIES, status: 500, times: 2 })
  loader.start('again', inboxList())
  await vi.waitFor(() => expect(loader.getState().hasFailed).toBe(true))
  // A failed reading must not empty or change the list that is already shown.
  expect(threads()).toEqual(before)
  // The live channel doesn't depend on the web service, so a message is heard while the list can't
  // be read.
  await inbox.listerWrites(LONG, 'Still here')
  await vi.waitFor(() => expect(heard).toHaveBeenCalledOnce())
  stop()
  await vi.waitFor(() => expect(loader.getState()).toMatchObject({ shouldFetch: false, hasFailed: false }), 15_000)
  expect(threads()).toHaveLength(20)
  expect(threadOf(LONG).unreadMessagesCount).toBe(1)
})

it('shows the threads while the messaging service is away, and their messages when it is back', async () => {
  // Only the first reading of the history is refused; the threads themselves come from the web
  // service and must not wait for it.
  await inbox.control('rules', { path: '/messaging/v3/history', status: 403, times: 1 })
  startInbox()
  await vi.waitFor(() => expect(threads()).toHaveLength(20))
  expect(loader.getState()).toMatchObject({ shouldFetch: false, hasFailed: false })
  expect(messagesOf(NEWEST)).toBeUndefined()
  // The longer limit leaves time for the loader to ask for the messages again by itself.
  await vi.waitFor(() => expect(threadOf(NEWEST).unreadMessagesCount).toBe(1), 10_000)
  expect(textsOf(NEWEST).at(-1)).toBe('See you on Saturday 👋')
})

it('misses no thread when pages shift', async () => {
  await loadInbox()
  expect(threadOf(ON_PAGE_2)).toBeUndefined()
  // With two threads gone from the first page, the later ones move up by two. ON_PAGE_2 now
  // belongs to the first page, and a loader that asked just for the second would skip it.
  await archiveThreads([NEWEST, LONG])
  loader.fetchMore()
  await vi.waitFor(() => expect(threads()).toHaveLength(20))
  expect(threadOf(ON_PAGE_2)).toBeDefined()

  // One that moves from the second page to the first while they are read.
  await unarchiveThreads([NEWEST, LONG])
  // Emptied so that the next load starts from nothing, not from the threads the first half has
  // gathered.
  InboxContext.setState({ listingContactRequests: [] })
  await loadInbox()
  // The message lifts the thread to the first page after that page was read, so the second page no
  // longer holds it.
  await inbox.listerWrites(ON_PAGE_2, 'Are you still looking?')
  loader.fetchMore()
  await vi.waitFor(() => expect(threads()).toHaveLength(22))
  expect(threadOf(ON_PAGE_2)).toBeDefined()
})

it('follows chats beyond the first page, and drops threads that are gone', async () => {
  // With five pages at once all 22 threads come without a call to fetchMore.
  startInbox({}, 5)
  await vi.waitFor(() => expect(threads()).toHaveLength(22))
  // Goes to the service past the store, as a deletion elsewhere would. The store learns of it when
  // the list is read again.
  await ListingContactRequestModel.mark_all_as_soft_deleted([NEWEST])
  loader.start('again', inboxList())
  await vi.waitFor(() => expect(threads()).toHaveLength(21))
  expect(threadOf(NEWEST)).toBeUndefined()
})

it('reads a long chat back to its beginning, each message once', async () => {
  await loadInbox()
  // The first load brings 25 messages and the next step adds 100, giving 125. The step after that
  // reaches the beginning.
  expect(messagesOf(LONG)).toMatchObject({ hasOlder: true, messages: { length: 25 } })
  await fetchOlderMessages(threadOf(LONG))
  expect(messagesOf(LONG)).toMatchObject({ hasOlder: true, messages: { length: 125 } })
  await fetchOlderMessages(threadOf(LONG))
  expect(messagesOf(LONG)?.hasOlder).toBe(false)
  const texts = textsOf(LONG)
  expect(texts[0]).toBe('I am interested in this listing')
  expect(texts.filter((text) => text?.startsWith('Question'))).toHaveLength(75)
  // A set drops duplicates, so equal sizes prove that no message was taken twice where two
  // readings meet.
  expect(new Set(texts).size).toBe(texts.length)
})

it('finds what was written during a long absence, without a gap', async () => {
  await loadInbox()
  chatClient.leaveAllChannels()
  // More than the 100 that one step back adds, so a single reading can't close the gap. With the
  // channels left, none of these messages comes in live.
  for (let number = 1; number <= 130; number++) await inbox.listerWrites(NEWEST, `Missed ${number}`)
  await loadInbox()
  expect(textsOf(NEWEST).filter((text) => text?.startsWith('Missed'))).toHaveLength(130)
  // What was known before the absence must still be there, joined to the new messages.
  expect(textsOf(NEWEST)[0]).toBe('I am interested in this listing')
})

it('shows what both sides write at once, each message once and in order', async () => {
  await loadInbox()
  const heard = vi.fn()
  const stop = startLiveMessages(heard)
  const unread = threadOf(NEWEST).unreadMessagesCount!
  // The message reaches the store by sending and again by the later reading, yet must show once.
  await sendText(threadOf(NEWEST), 'Is there a lift?')
  // Two messages whose times a number could not tell apart.
  await Promise.all([inbox.listerWrites(NEWEST, 'Yes'), inbox.listerWrites(NEWEST, 'Two, even')])
  // Sorted, because either of two messages written at once may come first.
  await vi.waitFor(() => expect(textsOf(NEWEST).slice(-2).sort()).toEqual(['Two, even', 'Yes']))
  await fetchNewestMessages([threadOf(NEWEST)])
  stop()

  expect(textsOf(NEWEST).filter((text) => text === 'Is there a lift?')).toHaveLength(1)
  // The 9 messages of the start, one from the user and two from the lister.
  expect(textsOf(NEWEST)).toHaveLength(12)
  // The user's own message adds nothing to the unread count and isn't announced, so just the
  // lister's two are counted.
  expect(threadOf(NEWEST).unreadMessagesCount).toBe(unread + 2)
  expect(heard).toHaveBeenCalledTimes(2)
  markThreadRead(threadOf(NEWEST))
  expect(threadOf(NEWEST).unreadMessagesCount).toBe(0)
})

it('hears nothing while the app rests, and all chats again from the moment of its return', async () => {
  await loadInbox()
  const heard = vi.fn()
  const stop = startLiveMessages(heard)
  chatClient.rest()
  // Neither does a page that is read meanwhile bring the chats back.
  await fetchNewestMessages([threadOf(LONG)])
  await inbox.listerWrites(NEWEST, 'Unheard')
  // Nothing can be waited for when nothing should happen, so this gives a wrongly open channel
  // time to deliver.
  await delay(200)
  expect(heard).not.toHaveBeenCalled()
  chatClient.resume()
  // Waits until the channel is followed; a message written earlier might slip by unheard and fail
  // the test for the wrong reason.
  await chatClient.follow(['enquiry-40001'])
  await inbox.listerWrites(NEWEST, 'Heard')
  await vi.waitFor(() => expect(heard).toHaveBeenCalledOnce())
  stop()
})

it('sends and receives in an archived thread that a push has opened', async () => {
  // The inbox isn't loaded here, so the thread is in no list and has to be handed to each call.
  const archived = await find(40006)
  expect(archived.is_archived_by_searcher).toBe(true)
  const stop = startLiveMessages(() => {})
  await fetchNewestMessages([archived])
  await sendText(archived, 'Still there?')
  await inbox.listerWrites(archived.id, 'I am')
  await vi.waitFor(() => expect(textsOf(archived.id, archived).slice(-2)).toEqual(['Still there?', 'I am']))
  stop()
})

it('brings an archived thread back with the lister’s message, counted and announced', async () => {
  await loadInbox()
  const ids = (list: ListingContactRequest[]) => list.map(({ id }) => id)
  const heard = vi.fn()
  const stop = startLiveMessages(heard)
  await archiveThreads([NEWEST])
  // Read from the archived list, where the thread has moved, since it must bring its count along
  // when it returns.
  const unread = InboxContext.getState().archivedListingContactRequests[0]!.unreadMessagesCount!
  // Comes before the lister's message, to show that sending alone leaves the thread archived.
  await sendText(await find(NEWEST), 'My own words bring nothing back')
  expect(ids(threads())).not.toContain(NEWEST)

  await inbox.listerWrites(NEWEST, 'It is free again')
  await vi.waitFor(() => expect(heard).toHaveBeenCalledOnce())
  stop()
  expect(threadOf(NEWEST)).toMatchObject({ is_archived_by_searcher: false, unreadMessagesCount: unread + 1 })
  expect(InboxContext.getState().archivedListingContactRequests).toEqual([])
  expect((await find(NEWEST)).is_archived_by_searcher).toBe(false)
})

it('keeps a chat whose lister writes while it is being archived, on the phone and on the service', async () => {
  await loadInbox()
  const stop = startLiveMessages(() => {})
  // Holds the answer back for half a second, so that the lister's message falls between the
  // request and its answer.
  await inbox.control('rules', { path: 'mark_as_archived', delay_ms: 500 })
  const archived = archiveThreads([NEWEST])
  await inbox.listerWrites(NEWEST, 'One moment')
  await vi.waitFor(() => expect(threadOf(NEWEST)).toBeDefined())
  await archived
  stop()
  // The archiving does reach the service, so the phone has to take it back there as well. That is
  // a further request, hence the wait.
  await vi.waitFor(async () => expect((await find(NEWEST)).is_archived_by_searcher).toBe(false))
  expect(threadOf(NEWEST)).toBeDefined()
})

it('leaves archived what was archived while the inbox was read anew', async () => {
  await loadInbox()
  await inbox.control('rules', { path: 'mark_as_archived', delay_ms: 500 })
  const archived = archiveThreads([NEWEST])
  // Passes the list on and tells when the new reading has reached the store. Without it the checks
  // below could pass on the old list.
  const setRead = vi.fn(setThreads)
  startInbox({ setThreads: setRead })
  await archived
  await vi.waitFor(() => expect(setRead).toHaveBeenCalled())
  expect(threadOf(NEWEST)).toBeUndefined()
  expect((await find(NEWEST)).is_archived_by_searcher).toBe(true)
})

it('shows what the user has changed as he left it, in every list that is read before the service has answered', async () => {
  const setFound = InboxContext.getState().setListingContactRequestsForSearching
  const DELETED = 40002
  const { listing } = await find(NEWEST)
  const contact = { name: 'Dana', email: 'demo@example.com', phone: '+852' }
  // A fresh enquiry, so that one of the changed threads also gets news from the service while its
  // pin is still waiting.
  const asked = (await sendEnquiry({
    listing_contact_request: { ...contact, listing_id: listing.id + 1, message: 'Is it quiet?' },
  }))!
  await loadInbox()
  const { building } = getThreadListing(threadOf(NEWEST))!
  await inbox.control('rules', { path: 'mark_as_', delay_ms: 3000 })
  // Stays uncalled until all three changes are answered. The check near the end uses it to prove
  // that every list was read before that.
  const answered = vi.fn()
  const changes = [archiveThreads([LONG]), pinThreads([NEWEST, asked]), deleteThreads([DELETED])]
  const all = Promise.all(changes).then(answered)

  await inbox.control('lister', { lcr_id: asked, response_type: 'property_available' })
  await loadInbox()
  // Both must hold in one thread: the pin known so far to the phone alone, and the response that
  // the service has just given.
  expect(threadOf(asked)).toMatchObject({
    searcher_pinned_at: expect.any(String),
    response: { response_type: 'property_available' },
  })
  expect(threadOf(NEWEST).searcher_pinned_at).toBeTruthy()
  expect([threadOf(LONG), threadOf(DELETED)]).toEqual([undefined, undefined])
  await loadInbox({ chatType: 'search', queryString: building!.name! }, setFound)
  const found = InboxContext.getState().listingContactRequestsForSearching
  expect(found.find(({ id }) => id === NEWEST)?.searcher_pinned_at).toBeTruthy()
  expect(answered).not.toHaveBeenCalled()
  // Lets the changes end inside this test, so that none of them reaches into the next one.
  await all
})

it('shows in each list what is unread, also while the messaging service is away', async () => {
  await loadInbox()
  // Without a number of times the rule goes on, so no retry can fetch the count. It has to come
  // from what the inbox already knows.
  await inbox.control('rules', { path: '/messaging/v3', status: 403 })
  const setFound = InboxContext.getState().setListingContactRequestsForSearching
  startInbox({ criteria: { chatType: 'search', queryString: 'house' }, threads: [], setThreads: setFound })
  const found = () => InboxContext.getState().listingContactRequestsForSearching
  await vi.waitFor(() => expect(found().find(({ id }) => id === NEWEST)?.unreadMessagesCount).toBe(1))
})

it('tells nobody of a failed message whose sender has signed out meanwhile', async () => {
  await loadInbox()
  // After a failed publish the sender looks into the history to see whether the message arrived.
  // The sign-out happens during that look, so the failure belongs to a session that is over.
  vi.spyOn(chatClient, 'publish').mockRejectedValueOnce(new Error('lost'))
  vi.spyOn(chatClient, 'history').mockImplementationOnce(async () => {
    UserSessionAuthenticationData.clear()
    throw new Error('lost')
  })
  await expect(sendText(threadOf(NEWEST), 'Anyone?')).rejects.toThrow(SessionOver)
})

it('takes a message whose reply was lost for sent, and shows it once', async () => {
  await loadInbox()
  // Kept from before the spy, so that the message really goes out and just its reply is lost.
  const publish = chatClient.publish
  const lost = vi.spyOn(chatClient, 'publish').mockImplementationOnce(async (...message) => {
    await publish(...message)
    throw new Error('lost')
  })
  await sendText(threadOf(NEWEST), 'Hello?')
  expect(textsOf(NEWEST).filter((text) => text === 'Hello?')).toHaveLength(1)
  // The same text stands in the chat already from the first sending. It must not be taken as proof
  // that this second one arrived.
  lost.mockRejectedValueOnce(new Error('never arrived'))
  await expect(sendText(threadOf(NEWEST), 'Hello?')).rejects.toThrow()
  lost.mockRestore()
})

/** The next message arrives, but neither its reply nor, so many times, the history. */
function loseReply(failedReadings: number) {
  const publish = chatClient.publish
  // Applies to one publish; later ones go through. The caller gets the spy to count the calls and
  // has to restore it.
  return vi.spyOn(chatClient, 'publish').mockImplementationOnce(async (...message) => {
    await publish(...message)
    await inbox.control('rules', { path: '/messaging/v3/history', status: 403, times: failedReadings })
    throw new Error('lost')
  })
}

it('sends no text twice while nobody can tell whether it arrived', async () => {
  await loadInbox()
  // Each of the first two sends fails at its look into the history. The third look succeeds, finds
  // the message, and the send ends well without publishing again.
  const publishing = loseReply(2)
  const send = () => sendText(threadOf(NEWEST), 'Hello?')
  await expect(send()).rejects.toThrow()
  await expect(send()).rejects.toThrow()
  await send()
  expect(publishing).toHaveBeenCalledOnce()
  // Said again on purpose, it goes out again.
  await send()
  publishing.mockRestore()
  await fetchNewestMessages([threadOf(NEWEST)])
  expect(textsOf(NEWEST).filter((text) => text === 'Hello?')).toHaveLength(2)
})

it('tells once that a text has arrived after all', async () => {
  await loadInbox()
  const publishing = loseReply(1)
  await expect(sendText(threadOf(NEWEST), 'Hello?')).rejects.toThrow()
  publishing.mockRestore()
  // A failed sending alone proves nothing: before the history has been read, the text may not be
  // reported as arrived.
  expect(takeArrivedTexts(NEWEST)).toEqual([])
  await fetchNewestMessages([threadOf(NEWEST)])
  expect(takeArrivedTexts(NEWEST)).toEqual(['Hello?'])
  // Handed out once. A second report would take the same words from the input again after the user
  // had retyped them.
  expect(takeArrivedTexts(NEWEST)).toEqual([])
})

it('knows after a restart what had been on its way, until the user changes it', async () => {
  await loadInbox()
  const publish = chatClient.publish
  let stored = ''
  const publishing = vi.spyOn(chatClient, 'publish').mockImplementation(async (...message) => {
    const timetoken = await publish(...message)
    // Taken after the message has gone out but before sendText learns of it, the moment at which
    // an ended app would leave its record. A string keeps it from changing along with the stored
    // object.
    stored = JSON.stringify(keyValueStore.getObject('unansweredMessages'))
    return timetoken
  })
  await sendText(threadOf(NEWEST), 'We take it')
  expect(takeArrivedTexts(NEWEST)).toEqual([])

  // As it was when the phone ended the app before the answer.
  const restart = () => keyValueStore.set('unansweredMessages', JSON.parse(stored))
  restart()
  // The record and the history together show that the text has arrived, so nothing is published a
  // second time.
  await sendText(threadOf(NEWEST), 'We take it')
  expect(publishing).toHaveBeenCalledOnce()
  restart()
  expect(takeArrivedTexts(NEWEST)).toEqual(['We take it'])
  restart()
  // Once the user has changed the text from "We take it" to "We", the record is dropped. The full
  // text sent afterwards is a new message, which makes two publishings.
  dropChangedText(NEWEST, 'We take it', 'We')
  await sendText(threadOf(NEWEST), 'We take it')
  expect(publishing).toHaveBeenCalledTimes(2)
  publishing.mockRestore()
})

it('counts a message once that comes live while the service counts', async () => {
  const stop = startLiveMessages(() => {})
  counting.mockImplementationOnce(async (times) => {
    // The counts are taken before the lister writes and returned after his message came in live,
    // so they don't include it. The one unread before and the live one make 2.
    const counts = await countsSince(times)
    await inbox.listerWrites(NEWEST, 'Just now')
    // The message must be in the store before the old counts are handed over, or the two would not
    // overlap.
    await vi.waitFor(() => expect(textsOf(NEWEST)).toContain('Just now'))
    return counts
  })
  await loadInbox()
  stop()
  expect(threadOf(NEWEST).unreadMessagesCount).toBe(2)
})

it('shows no thread as unread that was read while the inbox loaded', async () => {
  const history = chatClient.history
  const reading = vi.spyOn(chatClient, 'history').mockImplementationOnce((...wanted) => {
    // Runs when the messages are asked for. The thread is listed by then, but its unread count is
    // still to come.
    markThreadRead(threadOf(NEWEST))
    return history(...wanted)
  })
  await loadInbox()
  reading.mockRestore()
  expect(threadOf(NEWEST).unreadMessagesCount).toBe(0)
})

it('leaves a thread read while the service is slow to learn of it', async () => {
  await loadInbox()
  // Makes sure the service holds the chat as unread before the reading of it is delayed.
  await markThreadsUnread([NEWEST])
  await inbox.control('rules', { path: '/domivera_chat_channels/', delay_ms: 2000 })
  markThreadRead(threadOf(NEWEST))
  await loadInbox()
  // The service still says unread at this point, so the zero comes from what the phone remembers
  // of its pending change.
  expect(threadOf(NEWEST).unreadMessagesCount).toBe(0)
})

it('lists a chat that was opened before its page came, while the service is slow to learn of it', async () => {
  await inbox.control('rules', { path: '/domivera_chat_channels/', delay_ms: 2000 })
  // Neither thread is in the store yet, so the reading has to be remembered until its page
  // arrives. One lies on the first page and one on the second.
  for (const id of [NEWEST, ON_PAGE_2]) markThreadRead(await find(id))
  startInbox({}, 5)
  await vi.waitFor(() => expect(threads()).toHaveLength(22))
  expect(threadOf(NEWEST).unreadMessagesCount).toBe(0)
})

it('counts what came after the user had left, whenever the service learns that he had been there', async () => {
  await loadInbox()
  // The two chats cover two ways of having been there: LONG by writing in it, NEWEST by opening
  // it.
  await sendText(threadOf(LONG), 'Is there a lift?')
  await inbox.control('rules', { path: '/domivera_chat_channels/', delay_ms: 700 })
  markThreadRead(threadOf(NEWEST))
  await sendText(threadOf(LONG), 'And a garden?')
  const left = Date.now()
  for (const text of ['Are you there?', 'Hello?']) {
    for (const id of [NEWEST, LONG]) await inbox.listerWrites(id, text)
  }
  const unread = () => [NEWEST, LONG].map((id) => threadOf(id).unreadMessagesCount)
  // Read while the service may not yet know of the visit. Each chat has the lister's two messages
  // after it.
  await loadInbox()
  expect(unread()).toEqual([2, 2])

  for (const id of [NEWEST, LONG]) {
    const readAt = async () => Date.parse((await find(id)).domivera_chat_channel!.searcher_last_read_at!)
    // The service notes the time at which it learns of the visit, which is later than the lister's
    // messages. Waiting for that shows that the count doesn't simply follow the service's time.
    await vi.waitFor(async () => expect(await readAt()).toBeGreaterThan(left + 300))
  }
  await loadInbox()
  expect(unread()).toEqual([2, 2])
  // Read on another phone.
  await update_domivera_chat_channel_read_time(threadOf(NEWEST).domivera_chat_channel!.id)
  await loadInbox()
  expect(unread()).toEqual([0, 2])
})

it('counts it also on a phone whose clock is slow', async () => {
  await loadInbox()
  const { now } = Date
  // The service runs in the same process.
  const isPhone = () => /\/(app|service)\/(?!.*\.test)/.exec(new Error().stack!)?.[1] === 'app'
  const clock = vi.spyOn(Date, 'now').mockImplementation(() => now() - (isPhone() ? 3000 : 0))
  await inbox.control('rules', { path: '/domivera_chat_channels/', delay_ms: 300 })
  markThreadRead(threadOf(NEWEST))
  await inbox.listerWrites(NEWEST, 'Are you there?')
  // The answer has to come in while the clock is still slow, as it is then that the two times are
  // compared.
  await vi.waitFor(() => expect(isChanging(NEWEST)).toBe(false))
  await loadInbox()
  clock.mockRestore()
  expect(threadOf(NEWEST).unreadMessagesCount).toBe(1)
})

it('counts what came after a chat was read while the messaging service was away', async () => {
  await loadInbox()
  await inbox.control('rules', { path: '/messaging/v3/history', status: 403, times: 1 })
  // Loads anew with the history refused once, so the thread is listed while its latest messages
  // and count are still to come.
  startInbox()
  await vi.waitFor(() => expect(loader.getState().shouldFetch).toBe(false))
  markThreadRead(threadOf(NEWEST))
  await inbox.listerWrites(NEWEST, 'Hello?')
  // The later count must begin at the visit: 1 for the new message, not 2 with the one that was
  // unread before.
  await vi.waitFor(() => expect(threadOf(NEWEST).unreadMessagesCount).toBe(1), 10_000)
})

it('counts nothing up to the user’s own last message, also when the service missed that he was there', async () => {
  await loadInbox()
  // The refusal stays in force, so the service never learns of the visit and the user's own
  // message is all that marks how far he has read.
  await inbox.control('rules', { path: '/domivera_chat_channels/', status: 422 })
  markThreadRead(threadOf(LONG))
  await sendText(threadOf(LONG), 'Is there a lift?')
  await loadInbox()
  expect(threadOf(LONG).unreadMessagesCount).toBe(0)
  await inbox.listerWrites(LONG, 'Yes')
  await loadInbox()
  expect(threadOf(LONG).unreadMessagesCount).toBe(1)
})

it('sends the longest text there can be', async () => {
  const thread = await find(NEWEST)
  // Each of these characters takes three bytes in UTF-8, so the text is 9000 bytes long, far more
  // than its length suggests.
  await sendText(thread, '樓'.repeat(3000))
  expect(textsOf(NEWEST).at(-1)).toHaveLength(3000)
})

it('deletes for good what was deleted on another phone', async () => {
  await loadInbox()
  // A thread the service doesn't find is already gone, which is what the user wanted. The call
  // must therefore succeed and not put the thread back.
  await inbox.control('rules', { path: 'mark_as_soft_deleted', status: 404 })
  await deleteThreads([NEWEST])
  expect(threads().map(({ id }) => id)).not.toContain(NEWEST)
})

it('takes an action back once when the service refuses it', async () => {
  await loadInbox()
  const before = threads()
  await inbox.control('rules', { path: 'mark_as_', status: 422 })
  for (const action of [archiveThreads, deleteThreads, pinThreads]) {
    const acted = action([NEWEST, LONG])
    // Checked before awaiting: the list changes at once, without waiting for the service.
    expect(threads()).not.toEqual(before)
    await expect(acted).rejects.toThrow()
    // Each action starts from the list that the one before has restored, so a thread left out or
    // put back twice would also fail the next round.
    expect(threads().map(({ id }) => id)).toEqual(before.map(({ id }) => id))
    expect(InboxContext.getState().archivedListingContactRequests).toEqual([])
  }
})

it('shows a thread as the service has it after several changes were refused', async () => {
  await loadInbox()
  const before = threads()
  // The changes are already running when they get here, so both of a pair overlap. All must be
  // refused and the list must equal the one before, order and fields included.
  const all = async (...changes: Promise<void>[]) => {
    const results = await Promise.allSettled(changes)
    expect(results.map(({ status }) => status)).toEqual(changes.map(() => 'rejected'))
    expect(threads()).toEqual(before)
    expect(InboxContext.getState().archivedListingContactRequests).toEqual([])
  }
  await inbox.control('rules', { path: 'mark_as_', status: 422, delay_ms: 100 })
  // The unpinning starts from a thread that the phone shows as pinned. Going back to just that
  // state would leave a pin the service never took.
  await all(pinThreads([LONG]), unpinThreads([LONG]))
  await all(archiveThreads([LONG]), unarchiveThreads([LONG]))
  await all(archiveThreads([LONG]), deleteThreads([LONG]))
})

it('keeps the count of what came while the service refused to mark a chat unread', async () => {
  await loadInbox()
  const before = threadOf(NEWEST).unreadMessagesCount!
  const stop = startLiveMessages(() => {})
  await inbox.control('rules', { path: 'mark_as_', status: 422, delay_ms: 300 })
  const marking = markThreadsUnread([NEWEST])
  // Taken right after the call, while the request is still waiting, so it includes what the
  // marking itself adds.
  const marked = threadOf(NEWEST).unreadMessagesCount!
  await inbox.listerWrites(NEWEST, 'Hello?')
  await vi.waitFor(() => expect(threadOf(NEWEST).unreadMessagesCount).toBe(marked + 1))
  await expect(marking).rejects.toThrow()
  stop()
  // Only the marking's share is taken back. Restoring the old count as it was would lose the
  // message that came meanwhile.
  expect(threadOf(NEWEST).unreadMessagesCount).toBe(before + 1)
})

it('brings nothing back after the user has signed out', async () => {
  await loadInbox()
  await inbox.control('rules', { path: 'mark_as_', status: 422, delay_ms: 50 })
  const archived = archiveThreads([NEWEST])
  // The expectation is attached before the sign-out, so that the rejection already has a handler
  // when it comes.
  const read = expect(fetchOlderMessages(threadOf(LONG))).rejects.toThrow(SessionOver)
  UserSessionAuthenticationData.clear()
  // Empties the store by hand, as clearing the session here isn't relied on to do so. What is
  // still on its way must leave it empty.
  InboxContext.setState({ listingContactRequests: [], archivedListingContactRequests: [], lcrMessages: {} })
  await expect(archived).rejects.toThrow()
  await read
  expect(InboxContext.getState()).toMatchObject({
    listingContactRequests: [],
    archivedListingContactRequests: [],
    lcrMessages: {},
  })
})

it('asks nobody for an empty search, and finds threads by the place they are about', async () => {
  const setFound = InboxContext.getState().setListingContactRequestsForSearching
  // Goes through the same loader as the inbox but with the setter of the search list, so the two
  // lists don't overwrite each other.
  await loadInbox({ chatType: 'search', queryString: '' }, setFound)
  expect(InboxContext.getState().listingContactRequestsForSearching).toEqual([])
  await loadInbox()
  const { building } = getThreadListing(threadOf(NEWEST))!
  await loadInbox({ chatType: 'search', queryString: building!.name! }, setFound)
  expect(InboxContext.getState().listingContactRequestsForSearching.map(({ id }) => id)).toContain(NEWEST)
})

it('sends a photo that both sides can open, and shows the lister’s', async () => {
  const thread = await find(NEWEST)
  const base64 = btoa('a picture')
  const file = { base64, type: 'image/png', name: 'view.png', width: 40, height: 20 }
  // Two steps: the file is uploaded first, and the message then carries the attachment that came
  // back.
  await sendAttachment(thread, await uploadAttachment(thread.domivera_chat_channel!.id, file, () => {}))
  const own = messagesOf(NEWEST)!.messages.at(-1)!
  expect(own).toMatchObject({ attachment: { content_type: 'image/png', image_width: 40 } })
  // Read back through the address in the message, which shows that the very bytes arrived and not
  // just a message about them.
  expect(await readAttachment(own.image!)).toBe(`data:image/png;base64,${base64}`)

  await inbox.control('lister', { lcr_id: NEWEST, photo: true })
  await fetchNewestMessages([thread])
  const photo = messagesOf(NEWEST)!.messages.at(-1)!
  expect(await readAttachment(photo.image!)).toMatch(/^data:image\/jpeg;base64,/)
})

it('sends no photo again that came through unheard', async () => {
  const thread = await find(NEWEST)
  await fetchNewestMessages([thread])
  const file = { base64: btoa('a picture'), type: 'image/png' }
  const attachment = await uploadAttachment(thread.domivera_chat_channel!.id, file, () => {})
  const send = () => sendAttachment(thread, attachment)
  const lost = loseReply(1)
  // The photo goes out, but its reply and the look into the history both fail, so the sender can't
  // tell.
  await expect(send()).rejects.toThrow()
  // The same attachment is found in the history this time, so the send succeeds without a second
  // publish.
  await send()
  expect(lost).toHaveBeenCalledOnce()
  lost.mockRestore()
  expect(messagesOf(NEWEST)!.messages.filter(({ attachment }) => attachment)).toHaveLength(1)
})

it('shows a new enquiry at the top, and the lister’s answer with his first message', async () => {
  const { listing } = await find(NEWEST)
  const contact = { name: 'Dana', email: 'demo@example.com', phone: '+852' }
  const id = (await sendEnquiry({
    listing_contact_request: { ...contact, listing_id: listing.id + 1, message: 'Is it quiet?' },
  }))!
  await loadInbox()
  // The first thread without a pin is the new one, as pinned threads stay above it. No response
  // has come and there is no chat to read yet.
  expect(threads().find(({ searcher_pinned_at }) => !searcher_pinned_at)).toMatchObject({ id, response: null })
  expect(messagesOf(id)).toBeUndefined()

  const stop = startLiveMessages(() => {})
  const { inboxRefreshedCount } = InboxContext.getState()
  await inbox.control('lister', { lcr_id: id, response_type: 'property_available' })
  // Keeps the answer and the message apart in time, so that their order below is certain.
  await delay(5)
  await inbox.listerWrites(id, 'Very')
  // The rise of the count by one tells the rest of the app to read the inbox again, which the test
  // then does itself.
  await vi.waitFor(() => expect(InboxContext.getState().inboxRefreshedCount).toBe(inboxRefreshedCount + 1))
  stop()
  await loadInbox()
  // The answer and the message count as one each, though the answer is given as a response to the
  // enquiry and not written in the chat.
  expect(threadOf(id).unreadMessagesCount).toBe(2)
  const answer = 'This property is AVAILABLE. When can you view it?'
  expect(textsOf(id).slice(-3)).toEqual(['Is it quiet?', answer, 'Very'])
})

it('takes an enquiry for sent only when the service holds that very one', async () => {
  const { listing } = await find(NEWEST)
  const contact = { name: 'Dana', email: 'demo@example.com', phone: '+852', listing_id: listing.id + 2 }
  const send = (message: string) => sendEnquiry({ listing_contact_request: { ...contact, message } })
  const request = globalThis.fetch
  // The request reaches the service and is carried out; just the reply is replaced by an error, as
  // on a broken connection.
  const lose = () =>
    vi.spyOn(globalThis, 'fetch').mockImplementationOnce(async (...call) => {
      await request(...call)
      throw new TypeError('lost')
    })
  const { inboxRefreshedCount } = InboxContext.getState()
  // Nor can the phone see then what has become of it.
  await inbox.control('rules', { path: ENQUIRIES, status: 422, times: 1 })
  lose()
  await expect(send('Is it quiet?')).rejects.toThrow('lost')
  // So that the lister is heard, who knows nothing of the loss.
  expect(InboxContext.getState().inboxRefreshedCount).toBe(inboxRefreshedCount + 1)
  // The service holds an enquiry for this listing, but with other words, so it must not be passed
  // off as this one.
  await expect(send('Is it bright?')).rejects.toMatchObject({ message: 'CONFLICT' })
  // The same words match the enquiry whose reply was lost, so its id is returned. After that
  // nothing is in doubt any more, and the next try is a plain conflict.
  expect(await send('Is it quiet?')).toEqual(expect.any(Number))
  await expect(send('Is it quiet?')).rejects.toMatchObject({ message: 'CONFLICT' })

  // Another listing, for which no enquiry exists yet. This time the phone can look it up, so the
  // lost reply goes unnoticed by the caller.
  contact.listing_id += 1
  lose()
  expect(await send('Is it quiet?')).toEqual(expect.any(Number))
  vi.mocked(globalThis.fetch).mockRestore()
})
