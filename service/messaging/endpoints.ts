/*
 * Answers the requests by which a signed-in user opens, lists, marks and reads enquiries, and
 * those for the chat channels and attachments that belong to them. The handlers take the user from
 * the call, search that user's own enquiries and change what they find in place. A Refusal thrown
 * on the way ends the handler before any later step. New enquiries and attachments go through
 * chats, while listings are looked up in the world by id.
 */
import { signedIn, type User } from '../accounts'
import type { World } from '../data/world'
import { Document, idList, paged, Refusal, Reply, type Call, type Router } from '../router'
import type { Chats } from './Chats'
import { latestFirst, timeText, type Enquiry } from './Enquiry'

/** The web service's side of enquiries and chats. */
export function addEnquiryEndpoints(router: Router, world: World, chats: Chats): void {
  // The checks run from listing to contact fields to duplicates, and the enquiry is opened after
  // all of them have passed, so a refused request leaves nothing behind.
  router.on('POST /api/listing_contact_requests', (call) => {
    const user = signedIn(call)
    const request = call.body.listing_contact_request ?? {}
    const listing = world.listingById.get(Number(request.listing_id))
    if (!listing) throw new Refusal(404)
    // The first blank field ends the loop, so a request without name and phone is told about name
    // alone.
    for (const field of ['name', 'email', 'phone']) {
      if (!request[field]) {
        throw new Refusal(422, { errors: [{ path: `listing_contact_request.${field}`, type: 'blank' }] })
      }
    }
    // A user has at most one enquiry per listing through this route. Archived ones still count,
    // but a soft-deleted one has left the list and makes room for another.
    if (user.enquiries.some((enquiry) => enquiry.listing.id === listing.record.id)) {
      throw new Refusal(409, {
        errors: [{ path: 'listing_contact_request.conflicting_resource_already_exists', type: 'already_exists' }],
      })
    }
    // An empty message is stored as null, the same as one left out.
    const enquiry = chats.open(user, listing, request.message || null)
    chats.expectResponse(enquiry)
    return { listing_contact_requests: [enquiry] }
  })

  router.on('GET /api/my/listings/contacts/requests', (call) => {
    const { chat_type, query, page: number, page_size, include_serviced_apartments } = call.query
    // A search text replaces the archived filter, so a search finds archived and current enquiries
    // alike. Serviced apartments are dropped before either test unless the caller asks for them.
    const isWanted = (enquiry: Enquiry) => {
      const listing = world.listingById.get(enquiry.listing.id)!
      if (listing.project?.type === 'serviced_apartment' && include_serviced_apartments !== 'true') return false
      if (!query) return enquiry.is_archived_by_searcher === (chat_type === 'archived')
      const { name, neighbourhood } = listing.building
      const words = [name.en, name.zh, neighbourhood.name.en, neighbourhood.name.zh, listing.record.contact_name]
      // Joining with line breaks keeps a one-line query from matching across two fields, and join
      // turns a null message into an empty string.
      return [...words, enquiry.message].join('\n').toLowerCase().includes(String(query).toLowerCase())
    }
    // filter makes a new array, so sorting it does not reorder the user's own list.
    const found = signedIn(call).enquiries.filter(isWanted).sort(latestFirst)
    const { page, pagination } = paged(found, number, page_size)
    return new Reply({ data: { listing_contact_requests: page }, pagination })
  })
  router.on('GET /api/my/listings/contacts/requests/*', (call) => ({
    listing_contact_request: owned(signedIn(call), ({ id }) => id === Number(call.params[0])),
  }))
  // The last part of the path names the mark and the body lists the enquiries to put it on.
  router.on('PATCH /api/my/listings/contacts/requests/*', (call) => {
    const user = signedIn(call)
    const ids = idList(call.body.ids)
    const marks: Record<string, (enquiry: Enquiry) => void> = {
      mark_as_pinned: (enquiry) => (enquiry.searcher_pinned_at = timeText()),
      mark_as_not_pinned: (enquiry) => (enquiry.searcher_pinned_at = null),
      mark_as_archived: (enquiry) => (enquiry.is_archived_by_searcher = true),
      mark_as_not_archived: (enquiry) => (enquiry.is_archived_by_searcher = false),
      mark_as_unread: ({ domivera_chat_channel }) =>
        (domivera_chat_channel.marked_as_unread_by_searcher_at = timeText()),
      // Builds a new array instead of removing from the old one. It needs the user from the
      // enclosing handler, as the enquiry does not know its owner.
      mark_as_soft_deleted: (enquiry) => (user.enquiries = user.enquiries.filter((each) => each !== enquiry)),
    }
    const mark = marks[call.params[0]!]
    // An unknown mark is refused before anything changes.
    if (!mark) throw new Refusal(404)
    // Ids that are not among the user's enquiries are passed over without an error. The matches
    // are collected before the first mark runs, so deleting several in one request skips none.
    user.enquiries.filter(({ id }) => ids.includes(id)).forEach(mark)
    return {}
  })

  router.on('PATCH /api/domivera_chat_channels/*/touch', (call) => {
    const { domivera_chat_channel: channel } = ownedByChannel(call, call.params[0])
    const touched: unknown = call.body.attributes_to_touch
    if (!Array.isArray(touched)) throw new Refusal(422)
    if (touched.includes('last_message_created_at')) channel.last_message_created_at = timeText()
    // Reading also takes back an earlier mark as unread; otherwise the chat would keep that mark
    // after being opened.
    if (touched.includes('searcher_last_read_at')) {
      channel.searcher_last_read_at = timeText()
      channel.marked_as_unread_by_searcher_at = null
    }
    return {}
  })
  router.on('POST /api/domivera_chat_channels/attachments', (call) => {
    const { file, content_type, domivera_chat_channel_id } = call.body.attachment ?? {}
    // Called for its check alone: a channel that is not the user's ends the request with 404
    // before the file is looked at.
    ownedByChannel(call, domivera_chat_channel_id)
    if (typeof file !== 'string' || typeof content_type !== 'string') throw new Refusal(422)
    // The document is handed over as a function together with the owner's id, which the download
    // below compares.
    const id = chats.attach(signedIn(call).profile.id, () => new Document(content_type, Buffer.from(file, 'base64')))
    return new Reply({ attachment: { id, content_type } })
  })
  router.on('GET /api/domivera_chat_channels/attachments/*', (call) => {
    const attachment = chats.attachments.get(Number(call.params[0]))
    // A missing attachment gives undefined here, which differs from the user's id, so an unknown
    // id and somebody else's attachment get the same 404.
    if (attachment?.ownerId !== signedIn(call).profile.id) throw new Refusal(404)
    return attachment.read()
  })
}

/**
 * Searches one user's enquiries only, so an enquiry of another user looks just like one that does
 * not exist.
 */
function owned(user: User, isMeant: (enquiry: Enquiry) => boolean): Enquiry {
  const enquiry = user.enquiries.find(isMeant)
  if (!enquiry) throw new Refusal(404)
  return enquiry
}

/**
 * The id comes as text from a path or as a number from a body, hence the conversion. Anything that
 * is not a number becomes NaN, which equals no id and ends in 404.
 */
const ownedByChannel = (call: Call, channelId: unknown) =>
  owned(signedIn(call), ({ domivera_chat_channel }) => domivera_chat_channel.id === Number(channelId))
