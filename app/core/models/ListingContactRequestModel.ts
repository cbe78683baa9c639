/*
 * Reads single enquiries, marks many at once and gives the comparison that orders the inbox. All
 * requests go through the signed-in user's session and share one address, whose last segment is
 * either an id or the name of a mark.
 */
import { type Id, type ListingContactRequest, timeOf } from '../records'
import { AuthenticationUtils } from '../session/AuthenticationUtils'
import type { Reply } from '../web/Reply'
import { serviceAddress } from '../web/serviceAddress'
import { requireRecord } from './requireMember'

const enquiryAddress = (segment: Id | string) => serviceAddress(['my', 'listings', 'contacts', 'requests', segment])

/**
 * Returns the method for one mark: 'pinned' gives a PATCH to `mark_as_pinned`, with all ids in one
 * body.
 */
const markAllAs = (mark: string) => async (ids: Id[]) =>
  AuthenticationUtils.ajax_with_auth_promise({
    url: enquiryAddress(`mark_as_${mark}`),
    method: 'PATCH',
    data: { ids },
  })

export const ListingContactRequestModel = {
  async fetch_one_from_server(id: Id | string): Promise<Reply<{ listing_contact_request?: ListingContactRequest }>> {
    return AuthenticationUtils.ajax_with_auth_promise({ url: enquiryAddress(id) })
  },

  async find(id: Id | string): Promise<ListingContactRequest> {
    const reply = await ListingContactRequestModel.fetch_one_from_server(id)
    return requireRecord(
      reply?.data?.listing_contact_request,
      'ListingContactRequestModel.fetch_one_from_server error in push notifications',
      { data: reply },
    )
  },

  mark_all_as_pinned: markAllAs('pinned'),
  mark_all_as_not_pinned: markAllAs('not_pinned'),
  mark_all_as_archived: markAllAs('archived'),
  mark_all_as_not_archived: markAllAs('not_archived'),
  mark_all_as_soft_deleted: markAllAs('soft_deleted'),
  mark_all_as_unread: markAllAs('unread'),

  /** The order of the inbox: pinned enquiries first, then the latest activity. */
  sortListingContactRequests(a: ListingContactRequest, b: ListingContactRequest): number {
    // Only whether an enquiry is pinned counts, not since when. If just `b` is pinned, 1 - 0 is
    // positive and puts `b` first; if both or neither are, the 0 lets the activity decide.
    const pinnedFirst = Number(Boolean(b.searcher_pinned_at)) - Number(Boolean(a.searcher_pinned_at))
    return pinnedFirst || lastActivityAt(b) - lastActivityAt(a)
  },
}

function lastActivityAt(enquiry: ListingContactRequest): number {
  // Takes the first time present in this order, not the latest of the three.
  const time =
    enquiry.domivera_chat_channel?.last_message_created_at || enquiry.response?.created_at || enquiry.created_at
  return timeOf(time)
}
