import { DEVELOPERS } from '../data/buildings'
import { inLocale, slugOf } from '../data/names'
import type { World } from '../data/world'
import type { Records } from '../records'
import { idList, Refusal, type Router } from '../router'

export function addPlaceEndpoints(router: Router, world: World, records: Records): void {
  const own = world.cities.filter(({ id }) => id <= 2)
  const byIdOrSlug = <T extends { id: number; name: { en: string; zh: string } }>(items: T[], key: string): T => {
    const found = items.find((item) => String(item.id) === key || slugOf(item.name) === key.toLowerCase())
    if (!found) throw new Refusal(404)
    return found
  }

  router.on('GET /api/cities', ({ locale }) => ({ cities: own.map((city) => records.city(city, locale)) }))
  router.on('GET /api/cities/page/*/per/*', ({ query, locale }) => {
    const ids = idList(query.ids)
    return { cities: world.cities.filter(({ id }) => ids.includes(id)).map((city) => records.city(city, locale)) }
  })
  router.on('GET /api/cities/*', ({ params: [key = ''], locale }) => ({
    city: records.city(byIdOrSlug(world.cities, key), locale),
  }))
  router.on('GET /api/city_map_territories', ({ query, locale }) => ({
    cities: idList(query.city_ids).map((id) => ({
      id,
      city_map_territories: world.regions
        .filter((region) => region.cityId === id)
        .map((region) => records.region(region, locale)),
    })),
  }))
  router.on('GET /api/neighbourhoods', ({ query, locale }) => ({
    neighbourhoods: world.neighbourhoods
      .filter(({ cityId }) => cityId === Number(query.city_id))
      .map((place) => records.neighbourhood(place, locale)),
  }))
  router.on('GET /api/neighbourhoods/page/*/per/*', ({ query, locale }) => {
    const ids = idList(query.ids)
    return {
      neighbourhoods: world.neighbourhoods
        .filter(({ id }) => ids.includes(id))
        .map((place) => records.neighbourhood(place, locale)),
    }
  })
  router.on('GET /api/neighbourhoods/*', ({ params: [key = ''], locale }) => ({
    neighbourhood: records.neighbourhood(byIdOrSlug(world.neighbourhoods, key), locale),
  }))
  router.on('GET /api/public_transport/routes', ({ query, locale }) => ({
    public_transport_routes: world.lines
      .filter(({ cityId }) => cityId === Number(query.city_id))
      .map((line) => records.line(line, locale)),
  }))
  router.on('GET /api/real_estate/developer_entities', ({ locale }) => ({
    real_estate_developer_entities: DEVELOPERS.map((name, index) => ({ id: index + 1, name: inLocale(name, locale) })),
  }))
  router.on('GET /api/overseas_properties/countries', ({ locale }) => {
    const abroad = world.cities.filter(({ countryName }) => countryName)
    const countries = [...new Set(abroad.map(({ countryCode }) => countryCode))].map((code) =>
      abroad.filter(({ countryCode }) => countryCode === code),
    )
    const hasHomes = (city: { id: number }) => world.homesAbroad.some(({ building }) => building.cityId === city.id)
    return {
      countries: countries.map((cities) => ({
        id: cities[0]!.id + 900,
        name: inLocale(cities[0]!.countryName!, locale),
        name_en: cities[0]!.countryName!.en,
        flag_url: `/pictures/flag/${cities[0]!.countryCode}.png`,
        display_country_for_overseas_properties: true,
        display_country_for_second_hand_listings: cities.some(hasHomes),
        cities: cities.map((city) => ({
          id: city.id,
          name: inLocale(city.name, locale),
          display_city_for_overseas_properties: true,
          display_city_for_second_hand_listings: hasHomes(city),
        })),
      })),
    }
  })

  router.on('GET /api/buildings/page/*/per/*', ({ query, locale }) => ({
    buildings: [...new Set(idList(query.ids))]
      .flatMap((id) => world.buildingById.get(id) ?? [])
      .map((building) => records.building(building, locale)),
  }))
  router.on('GET /api/buildings/*', ({ params: [id], locale }) => {
    const building = world.buildingById.get(Number(id))
    if (!building) throw new Refusal(404)
    return { building: records.building(building, locale) }
  })

  router.on('POST /api/buildings/*/brochure/request/create', ({ params: [id], body, user }) => {
    if (!world.buildingById.has(Number(id))) throw new Refusal(404)
    if (!user && !body.authentication_handle) throw new Refusal(401)
    const email = body.building_brochure_request?.contact_email
    if (!email)
      throw new Refusal(422, { errors: [{ path: 'building_brochure_request.contact_email', type: 'invalid' }] })
    return {}
  })

  const finds = (names: { en: string; zh: string }, query: unknown) => {
    const text = String(query ?? '')
      .replace(/\s/g, '')
      .toLowerCase()
    return (
      text !== '' &&
      (['en', 'zh-TW', 'zh-CN'] as const).some((each) =>
        inLocale(names, each).replace(/\s/g, '').toLowerCase().includes(text),
      )
    )
  }
  router.on('GET /api/searches/neighbourhoods/page/*/per/*', ({ query, locale, params: [, size] }) => ({
    neighbourhoods: world.neighbourhoods
      .filter((place) => place.cityId === Number(query.city_id) && finds(place.name, query.query))
      .slice(0, Number(size))
      .map(({ id, name }) => ({ id, name: inLocale(name, locale) })),
  }))
  router.on('GET /api/searches/buildings/page/*/per/*', ({ query, locale, params: [, size] }) => ({
    buildings: world.buildings
      .filter(
        (building) =>
          building.cityId === Number(query.city_id) &&
          !building.estate &&
          finds(building.name, query.query) &&
          (query.page_property_type === 'commercial') === ['office', 'industrial', 'shop'].includes(building.kind),
      )
      .slice(0, Number(size))
      .map((building) => records.building(building, locale, 'brief')),
  }))
  router.on('GET /api/searches/popular/buildings', ({ query, locale }) => ({
    buildings: world.buildings
      .filter(
        ({ cityId, kind, blocks, phases, estate }) =>
          !estate &&
          cityId === Number(query.city_id ?? 1) &&
          (query.is_commercial_listing === 'true'
            ? kind === 'office'
            : kind === 'private' && blocks.length + phases.length > 0),
      )
      .slice(0, 8)
      .map(({ id, name }) => ({ id, name: inLocale(name, locale) })),
  }))
}
