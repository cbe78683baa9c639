import type { Listing } from '../data/listings'
import type { World } from '../data/world'
import type { Records } from '../records'
import { amount, idList, paged, Refusal, Reply, type Router } from '../router'
import { matcher, sorted } from '../search'

export function addListingEndpoints(router: Router, world: World, records: Records): void {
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
}
