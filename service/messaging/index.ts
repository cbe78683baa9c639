/*
 * Sets up messaging on a router: one Chats object is shared by the messaging protocol, the enquiry
 * endpoints and a route for tests, and is returned to the caller. Messages published by the app
 * reach chats.answer through the callback given to the protocol.
 */
import type { Accounts } from '../accounts'
import type { World } from '../data/world'
import type { Call, Router } from '../router'
import { Chats } from './Chats'
import { addEnquiryEndpoints } from './endpoints'
import { addMessagingProtocol } from './protocol'

export function addMessaging(router: Router, world: World, accounts: Accounts): Chats {
  const chats = new Chats(world, accounts)
  addMessagingProtocol(router, chats.channels, (publication) => chats.answer(publication))
  addEnquiryEndpoints(router, world, chats)
  router.on('POST /__test/lister', ({ body }: Call) => {
    // The type check lets false through as a real setting, while a body without it leaves the
    // setting alone.
    if (typeof body.replies === 'boolean') chats.listersReply = body.replies
    // Without an enquiry the call was just about the setting.
    if (body.lcr_id === undefined) return {}
    const enquiry = chats.enquiryOf(body.lcr_id)
    // The response is recorded before any message, so one call can do both in that order.
    if (body.response_type) chats.respond(enquiry, body.response_type)
    if (!body.text && !body.photo && !body.voice) return {}
    // The token is a bigint, which JSON cannot hold, so it goes out as text.
    return { timetoken: String(chats.say(enquiry, body).token) }
  })
  return chats
}
