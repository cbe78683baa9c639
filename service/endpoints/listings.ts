import { signedIn, type Accounts } from '../accounts'
import type { Listing } from '../data/listings'
import type { World } from '../data/world'
import type { Records } from '../records'
import { amount, idList, paged, Refusal, Reply, type Router } from '../router'
import { matcher, sorted } from '../search'

export function addListingEndpoints(router: Router, world: World, records: Records, accounts: Accounts): void {
  const listingOf = (id: unknown): Listing => {
    const listing = world.listingById.get(Number(id))
    if (!listing) throw new Refusal(404)
    return listing
  }

  router.on('POST /api/searches/listings', ({ body, locale, user }) => {
    let found: Listing[]
    if (body.ids) {
      found = [...new Set(idList(body.ids))].flatMap((id) => world.listingById.get(id) ?? [])
      if (body.sort) found = sorted(found, body.sort)
    } else {
      const saved =
        body.listing_search_id != null
          ? user?.searches.find(({ id }) => id === Number(body.listing_search_id))
          : undefined
      if (body.listing_search_id != null && !saved) throw new Refusal(404)
      const filter = saved ?? body.listing_search ?? {}
      const cityId = amount(body.city_id ?? filter.city_id)
      const earliest = Date.parse(body.earliest_posted_time_limit) || -Infinity
      const latest = Date.parse(body.latest_posted_time_limit) || Infinity
      const matches = matcher(filter)
      found = world.listings.filter((listing) => {
        const posted = Date.parse(listing.record.logical_posted_at)
        return (
          !listing.record.is_expired &&
          (cityId === null || listing.building.cityId === cityId) &&
          posted >= earliest &&
          posted <= latest &&
          matches(listing)
        )
      })
      if (!body.listing_count_only) found = sorted(found, body.sort)
    }
    if (body.listing_count_only) return { listing_count: found.length }
    const { page, pagination } = paged(found, body.page, body.page_size)
    return new Reply({ data: { listings: page.map((listing) => records.listing(listing, locale)) }, pagination })
  })
  router.on('GET /api/listings/*', ({ params: [id], locale }) => ({ listing: records.listing(listingOf(id), locale) }))
  router.on('POST /api/listings/tracking/events/*/increment', () => ({}))
  router.on('POST /api/listings/problems/reports', () => ({}))

  router.on('POST /api/listing_contact_requests', ({ body, user }) => {
    const request = body.listing_contact_request ?? {}
    const { record } = listingOf(request.listing_id)
    if (user?.enquiries.some(({ listing }) => listing.id === record.id)) {
      throw new Refusal(409, {
        errors: [{ path: 'listing_contact_request.conflicting_resource_already_exists', type: 'already_exists' }],
      })
    }
    const enquiry = {
      id: accounts.nextId() + 40000,
      ...request,
      listing: { id: record.id },
      listing_id: record.id,
      created_at: new Date().toISOString(),
      searcher_pinned_at: null,
      searcher_archived_at: null,
      is_unread: false,
    }
    user?.enquiries.unshift(enquiry)
    return { listing_contact_requests: [enquiry] }
  })
  router.on('GET /api/my/listings/contacts/requests', (call) => {
    const archived = call.query.chat_type === 'archived'
    const { page, pagination } = paged(
      signedIn(call).enquiries.filter(({ searcher_archived_at }) => Boolean(searcher_archived_at) === archived),
      call.query.page,
      call.query.page_size,
    )
    return new Reply({ data: { listing_contact_requests: page }, pagination })
  })
  router.on('GET /api/my/listings/contacts/requests/*', (call) => {
    const enquiry = signedIn(call).enquiries.find(({ id }) => id === Number(call.params[0]))
    if (!enquiry) throw new Refusal(404)
    return { listing_contact_request: enquiry }
  })
  router.on('PATCH /api/my/listings/contacts/requests/*', (call) => {
    const user = signedIn(call)
    const ids = idList(call.body.ids)
    const now = new Date().toISOString()
    const change = {
      mark_as_pinned: { searcher_pinned_at: now },
      mark_as_not_pinned: { searcher_pinned_at: null },
      mark_as_archived: { searcher_archived_at: now },
      mark_as_not_archived: { searcher_archived_at: null },
      mark_as_unread: { is_unread: true },
      mark_as_soft_deleted: {},
    }[call.params[0]!]
    if (!change) throw new Refusal(404)
    if (call.params[0] === 'mark_as_soft_deleted') user.enquiries = user.enquiries.filter(({ id }) => !ids.includes(id))
    for (const enquiry of user.enquiries) if (ids.includes(enquiry.id)) Object.assign(enquiry, change)
    return {}
  })
}
