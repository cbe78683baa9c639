/*
 * Searches listings, shows one, and accepts tracking events and problem reports. A search takes
 * either a list of ids or a filter, and both ways lead to the same `found` list, which is then
 * counted or paged and turned into records. Tracking and reports store nothing: they check the
 * body, refuse what does not fit and answer with an empty object.
 */
import type { Accounts } from '../accounts'
import type { Listing } from '../data/listings'
import type { World } from '../data/world'
import { followedMatcher } from '../followed'
import type { Records } from '../records'
import { amount, idList, paged, Refusal, Reply, type Router } from '../router'
import { matcher, sorted } from '../search'

const PROBLEM_TYPES = ['not_available', 'wrong_building_name', 'wrong_building_address', 'spam', 'others']

const invalid = (path: string) => new Refusal(422, { errors: [{ path, type: 'invalid' }] })

export function addListingEndpoints(router: Router, world: World, records: Records, accounts: Accounts): void {
  const listingOf = (id: unknown): Listing => {
    const listing = world.listingById.get(Number(id))
    if (!listing) throw new Refusal(404)
    return listing
  }

  router.on('POST /api/searches/listings', ({ body, locale }) => {
    let found: Listing[]
    if (body.ids) {
      // Repeated ids are dropped and unknown ones skipped without an error. The order asked for
      // stays unless a sort is given, and expired or paused listings are included, as the checks
      // of the other branch do not apply.
      found = [...new Set(idList(body.ids))].flatMap((id) => world.listingById.get(id) ?? [])
      if (body.sort) found = sorted(found, body.sort)
    } else {
      const saved = body.listing_search_id != null ? accounts.findSearch(Number(body.listing_search_id)) : undefined
      // An unknown saved search is refused; otherwise it would fall through to the body's filter
      // or an empty one and find far too much.
      if (body.listing_search_id != null && !saved) throw new Refusal(404)
      const filter = saved ?? body.listing_search ?? {}
      // A city in the body goes before that of the filter, and null means every city.
      const cityId = amount(body.city_id ?? filter.city_id)
      const earliest = Date.parse(body.earliest_posted_time_limit) || -Infinity
      const latest = Date.parse(body.latest_posted_time_limit) || Infinity
      // The news feed names what the user follows instead of a filter, and wants nothing else.
      const matches = body.hide_all_on_default_filter ? followedMatcher(body, world) : matcher(filter)
      // Undefined switches the check off; for an ordinary search renting or buying is left to the
      // filter.
      const isRental: unknown = body.hide_all_on_default_filter ? body.is_rental : undefined
      found = world.listings.filter((listing) => {
        const posted = Date.parse(listing.record.logical_posted_at)
        return (
          !listing.record.is_expired &&
          !listing.record.is_paused &&
          (cityId === null || listing.building.cityId === cityId) &&
          posted >= earliest &&
          posted <= latest &&
          (isRental === undefined || listing.record.is_rental === isRental) &&
          matches(listing)
        )
      })
      // Order makes no difference to a count, so the sort is spared.
      if (!body.listing_count_only) found = sorted(found, body.sort)
    }
    if (body.listing_count_only) return { listing_count: found.length }
    const { page, pagination } = paged(found, body.page, body.page_size)
    return new Reply({ data: { listings: page.map((listing) => records.listing(listing, locale)) }, pagination })
  })
  router.on('GET /api/listings/*', ({ params: [id], locale }) => ({ listing: records.listing(listingOf(id), locale) }))
  router.on('POST /api/listings/tracking/events/*/increment', ({ params: [event], body }) => {
    if (event !== 'impression' && event !== 'page_view') throw new Refusal(404)
    if (idList(body.listing_ids).length === 0) throw invalid('listing_ids')
    return {}
  })
  router.on('POST /api/listings/problems/reports', ({ body }) => {
    const report = body.listing_problem_report ?? {}
    // Called just for its 404: a report on an unknown listing is refused before its other members
    // are looked at.
    listingOf(report.listing_id)
    if (!PROBLEM_TYPES.includes(report.problem_type)) throw invalid('listing_problem_report.problem_type')
    if (!/^[^\s@]+@[^\s@]+\.[^\s@]+$/.test(report.reporter_email ?? ''))
      throw invalid('listing_problem_report.reporter_email')
    // The phone may be left out, but if given it needs a plus sign and 6 to 15 digits.
    if (report.reporter_phone && !/^\+\d{6,15}$/.test(report.reporter_phone))
      throw invalid('listing_problem_report.reporter_phone')
    return {}
  })
}
