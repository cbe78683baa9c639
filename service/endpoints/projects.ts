import type { Listing, ProjectType } from '../data/listings'
import { inLocale, slugOf } from '../data/names'
import type { Project } from '../data/projects'
import type { World } from '../data/world'
import type { Records } from '../records'
import { amount, idList, paged, Refusal, Reply, type Call, type Router, type Json } from '../router'

const KINDS: Record<string, ProjectType> = {
  serviced_apartments: 'serviced_apartment',
  coliving_spaces: 'coliving_space',
  serviced_offices: 'serviced_office',
  coworking_spaces: 'coworking_space',
}

export function addProjectEndpoints(router: Router, world: World, records: Records): void {
  for (const [kind, type] of Object.entries(KINDS)) {
    const ofKind = world.projects.filter(
      (project) => project.type === type || (type === 'serviced_apartment' && project.type === 'coliving_space'),
    )
    router.on(`GET /api/${kind}`, ({ query, locale }) => {
      const ids = idList(query[`${type}_ids`])
      const found =
        ids.length > 0 ? ofKind.filter(({ id }) => ids.includes(id)) : ofKind.filter(projectMatcher(type, query))
      if (query.request_type === 'project_count_only') return { project_count: found.length }
      return {
        [kind]: found
          .sort((a, b) => Number(b.featured) - Number(a.featured))
          .map((project) => records.project(project, locale)),
      }
    })
    router.on(`GET /api/${kind}/*/details`, ({ params: [key = ''], query, locale }) => {
      const place = String(query.neighbourhood ?? '').toLowerCase()
      const project = ofKind.find(
        ({ id, name, building }) =>
          String(id) === key ||
          (slugOf(name) === key.toLowerCase() &&
            (!place || slugOf(building.neighbourhood.name) === place || String(building.neighbourhood.id) === place)),
      )
      if (!project) throw new Refusal(404)
      return records.project(project, locale)
    })
  }

  const conciergeRegions = ({ query, locale }: Call) => ({
    regions: world.regions
      .filter(({ cityId, parentId }) => cityId === Number(query.city_id) && parentId !== null)
      .map(({ id, name }) => ({ id, name: inLocale(name, locale), region_type: 'city_region' })),
  })
  for (const kind of ['serviced_apartment_concierge', 'coliving_spaces/concierge']) {
    router.on(`GET /api/${kind}/regions`, conciergeRegions)
    router.on(`POST /api/${kind}/requests`, () => ({}))
  }

  router.on('GET /api/overseas_properties/available_property_projects', ({ query, locale }) => {
    const ids = idList(query.building_ids)
    const matches = overseasMatcher(world, query)
    const found = world.overseasProjects.filter(({ building, units }) =>
      ids.length > 0 ? ids.includes(building.id) : units.some(matches),
    )
    if (query.request_type === 'project_count_only') return { project_count: found.length }
    const { page, pagination } = paged(found, query.page, query.page_size ?? (ids.length > 0 ? 1000 : 20))
    return new Reply({
      data: { available_property_projects: page.map((project) => records.overseasProject(project, locale)) },
      pagination,
    })
  })

  router.on('GET /api/overseas_properties/second_hand_listings', ({ query, locale }) => {
    const found = world.homesAbroad.filter(overseasMatcher(world, query))
    if (query.request_type === 'listing_count_only') return { listing_count: found.length }
    const { page, pagination } = paged(found, query.page, query.page_size)
    return new Reply({
      data: { second_hand_listings: page.map((listing) => records.listing(listing, locale)) },
      pagination,
    })
  })
}

function within(value: number, min: unknown, max: unknown): boolean {
  return value >= (amount(min) ?? -Infinity) && value <= (amount(max) ?? Infinity)
}

/** Whether a home abroad stands in the places asked for, at the price in Hong Kong dollars and of the size. */
function overseasMatcher(world: World, query: Record<string, Json>): (home: Listing) => boolean {
  const cityIds = idList(query.city_ids)
  const countries: string[] = [query.country_names_en ?? []].flat()
  return ({ building, record }) => {
    const city = world.cities.find(({ id }) => id === building.cityId)!
    return (
      (cityIds.length === 0 || cityIds.includes(city.id)) &&
      (countries.length === 0 || countries.includes(city.countryName!.en)) &&
      within(record.price * city.inHongKongDollars, query.price_min, query.price_max) &&
      within(Number(record.net_area), query.area_min, query.area_max)
    )
  }
}

/** A project matches when one of its rooms has both the price and the size asked for. */
function projectMatcher(type: ProjectType, query: Record<string, Json>): (project: Project) => boolean {
  const places = idList(query.neighbourhood_ids)
  const providers = idList(query.serviced_office_provider_ids)
  const hasPrice = amount(query.price_min) !== null || amount(query.price_max) !== null
  const cityId = amount(query.city_id)
  return (project) =>
    (cityId === null || project.building.cityId === cityId) &&
    (places.length === 0 || places.includes(project.building.neighbourhood.id)) &&
    (providers.length === 0 || providers.includes(project.provider?.id ?? 0)) &&
    (type !== 'serviced_apartment' || query[`include_${project.type}`] !== 'false') &&
    project.rooms.some(
      ({ record }) =>
        within(Number(record.net_area), query.net_area_min, query.net_area_max) &&
        (!hasPrice || (record.price > 0 && within(record.price, query.price_min, query.price_max))),
    )
}
