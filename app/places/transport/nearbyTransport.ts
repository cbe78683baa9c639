/*
 * Fetches the public transport stops around a building and shapes them for display. The fetched
 * reply goes through `groupsInOrder`, which fixes the order of the groups; the other exported
 * functions work on the stops, distances and names found in them. They share no state and leave
 * the lists they are given unchanged.
 */
import { sortBy, uniq } from 'es-toolkit'

import { StringUtils } from '../../common/format/StringUtils'
import { hasText, t } from '../../core/i18n'
import { requireRecord } from '../../core/models/requireMember'
import type { Id, PublicTransportStop } from '../../core/records'
import { ajax_with_promise } from '../../core/web/ajax_with_promise'
import type { Reply } from '../../core/web/Reply'
import { serviceAddress } from '../../core/web/serviceAddress'

const TYPES = ['train', 'tram', 'bus', 'minibus', 'ferry'] as const

export interface TransportGroup {
  type: (typeof TYPES)[number]
  stops: readonly PublicTransportStop[]
}

interface SentGroup {
  transport_type_identifier: string
  public_transport_stops?: PublicTransportStop[] | null
}

/** The kinds of transport near a building, in the order of the page. */
export async function fetchNearbyTransport(buildingId: Id): Promise<TransportGroup[]> {
  const url = serviceAddress(['buildings', buildingId, 'nearby_public_transport_stops'])
  const reply: Reply<{ public_transport_stops_grouped_by_transport_type?: SentGroup[] }> = await ajax_with_promise({
    url,
  })
  const data = requireRecord(reply?.data, 'fetchNearbyTransport error', { data: reply })
  return groupsInOrder(data.public_transport_stops_grouped_by_transport_type ?? [])
}

export const groupsInOrder = (groups: readonly SentGroup[]): TransportGroup[] =>
  TYPES.flatMap((type) => {
    // A kind that isn't in TYPES is dropped, and of two groups of the same kind the first one
    // counts. A group without a list of stops still appears, with an empty one.
    const group = groups.find(({ transport_type_identifier }) => transport_type_identifier === type)
    return group ? [{ type, stops: group.public_transport_stops ?? [] }] : []
  })

/**
 * A stop without a distance counts as infinitely far, so it comes last.
 */
export const nearestFirst = (stops: readonly PublicTransportStop[]): PublicTransportStop[] =>
  sortBy(stops, [({ distance_to_building_in_km: distance }) => distance ?? Infinity])

/**
 * 1.25 becomes 12.5, is rounded to 13 and gives "1.3 km"; 2 gives "2.0 km".
 */
export const distanceText = (kilometres: number): string => `${(Math.round(kilometres * 10) / 10).toFixed(1)} km`

export interface CompanyRoutes {
  /** None for the routes that run under no company's name. */
  company?: string
  names: string[]
}

/** The lines that stop nearby, each once, by who runs them; those of nobody in particular come last. */
export function routesByCompany(stops: readonly PublicTransportStop[]): CompanyRoutes[] {
  const routes = stops.flatMap(({ public_transport_routes }) => public_transport_routes ?? [])
  // A missing identifier and an empty one both count as '', and routes without a name are left
  // out.
  const namesOf = (identifier: string) =>
    uniq(
      routes
        .filter(({ company_identifier, name }) => name && (company_identifier || '') === identifier)
        .map(({ name }) => name),
    )
  // Empty identifiers are dropped here, since their routes get the entry without a company below.
  // The order is that of the identifiers, not of the names shown.
  const identifiers = uniq(routes.flatMap(({ company_identifier }) => company_identifier || [])).sort()
  return [
    ...identifiers.map((identifier) => ({ company: companyName(identifier), names: namesOf(identifier).sort() })),
    { names: namesOf('') },
  ].filter(({ names }) => names.length > 0)
}

function companyName(identifier: string): string {
  // "City-Bus 7" looks up the key ending in "city_bus_7"; without a text for it, the identifier
  // itself is shown.
  const key = `buildings.public_transport.companies.${identifier.toLowerCase().replace(/[^a-z0-9_]+/g, '_')}`
  return hasText(key) ? t(key) : identifier
}

/** Whether a route's name needs a row for itself. */
export const isLongName = (name: string): boolean =>
  name.length > 6 || (name.length > 4 && StringUtils.isChineseInput(name))
