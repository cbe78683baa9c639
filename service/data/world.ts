/*
 * Builds the sample world from one seed: geography first, then buildings, then the listings,
 * projects, sales and developments that rest on them. Several makers are handed the same
 * generator, so the order of these calls is part of the result.
 */
import { memoize } from 'es-toolkit'
import { makeBuildings, type Building } from './buildings'
import { makeDevelopments, type Development } from './developments'
import { makeGeography, type Geography } from './geography'
import { makeListings, type Listing } from './listings'
import { makeHomesAbroad, makeOverseasProjects, makeProjects, type OverseasProject, type Project } from './projects'
import { Random } from './random'
import { Sales } from './sales'

export interface World extends Geography {
  buildings: Building[]
  listings: Listing[]
  projects: Project[]
  overseasProjects: OverseasProject[]
  /** Second-hand. */
  homesAbroad: Listing[]
  developments: Development[]
  sales: Sales
  listingById: Map<number, Listing>
  buildingById: Map<number, Building>
}

function makeWorld(seed: number): World {
  // One moment for all makers, so that their dates agree. It stays as it is for as long as the
  // memoized world is kept.
  const now = Date.now()
  const geography = makeGeography()
  const random = new Random(seed)
  const buildings = makeBuildings(geography, random)
  const plain = makeListings(buildings, random, now)
  const projects = makeProjects(buildings, random, now, 200001)
  const overseasProjects = makeOverseasProjects(buildings, random, now, 300001)
  // With a generator of their own, these homes don't depend on how many draws the makers above
  // have used.
  const homesAbroad = makeHomesAbroad(buildings, new Random(seed + 1), now, 400001)
  const listings = [
    ...plain,
    ...projects.flatMap(({ rooms }) => rooms),
    ...overseasProjects.flatMap(({ units }) => units),
    ...homesAbroad,
  ]
  // Has to come before makeDevelopments, which is handed it. No units are made until someone asks.
  const sales = new Sales(buildings, seed, now)
  return {
    ...geography,
    buildings,
    listings,
    projects,
    overseasProjects,
    homesAbroad,
    developments: makeDevelopments(buildings, sales, now),
    sales,
    listingById: new Map(listings.map((listing) => [listing.record.id, listing])),
    buildingById: new Map(buildings.map((building) => [building.id, building])),
  }
}

/** Nothing that callers do changes a world, so all services of a process share it. */
export const sampleWorld = memoize(makeWorld)
