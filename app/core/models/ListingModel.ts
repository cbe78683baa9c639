/*
 * Looks up listings singly or by a list of ids, and sends reports about them. Single lookups and
 * reports go with the user's session where there is one, while the lookup by ids goes without. The
 * finders unwrap the reply of their `fetch_` partner.
 */
import { uniq } from 'es-toolkit'

import type { Id, Listing } from '../records'
import { AuthenticationUtils } from '../session/AuthenticationUtils'
import { ajax_with_promise } from '../web/ajax_with_promise'
import type { Reply } from '../web/Reply'
import { serviceAddress } from '../web/serviceAddress'
import { requireList, requireRecord } from './requireMember'

export const ListingModel = {
  async fetch_one_from_server(id: Id | string): Promise<Reply<{ listing?: Listing }>> {
    const url = serviceAddress(['listings', id])
    return AuthenticationUtils.ajax_with_optional_auth_promise({ url })
  },

  async find(id: Id | string): Promise<Listing> {
    const reply = await ListingModel.fetch_one_from_server(id)
    return requireRecord(reply?.data?.listing, 'ListingModel.find error', { data: reply })
  },

  async fetch_all_from_server_by_ids(ids: Id[]): Promise<Reply<{ listings?: Listing[] }>> {
    // Goes through the search address as a POST, with the ids in the body and one page of 1000.
    return ajax_with_promise({
      url: serviceAddress(['searches', 'listings']),
      method: 'POST',
      data: { ids, page: 1, page_size: 1000 },
    })
  },

  async find_all_by_ids(ids: Id[]): Promise<Listing[]> {
    // `[7, 7, 9]` is sent as `[7, 9]`; an empty list is answered without a request.
    const distinctIds = uniq(ids)
    if (distinctIds.length === 0) return []
    const reply = await ListingModel.fetch_all_from_server_by_ids(distinctIds)
    // A reply without listings counts as none found, unlike in `find`, where the record is
    // required.
    return requireList(reply?.data?.listings ?? [], 'ListingModel.find_all_by_ids error', { data: reply })
  },

  async report_listing(listing_problem_report: object) {
    return AuthenticationUtils.ajax_with_optional_auth_promise({
      url: serviceAddress(['listings', 'problems', 'reports']),
      method: 'POST',
      data: { listing_problem_report },
      // After a lost reply, a further attempt could send a second report.
      retry: 0,
    })
  },
}
