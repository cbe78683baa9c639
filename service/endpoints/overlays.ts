import { isLand, type Point } from '../data/coast'
import { TAIPEI, type Neighbourhood } from '../data/geography'
import { inLocale } from '../data/names'
import { Random } from '../data/random'
import type { World } from '../data/world'
import type { Records } from '../records'
import { Refusal, type Call, type Router } from '../router'

/**
 * What the map lays over itself: `boundaries` is a GeoJSON collection whose features
 * have the ids that `values` ({id, value}) names.
 */
export function addOverlayEndpoints(router: Router, world: World, records: Records): void {
  const placesOf = (cityId: unknown) => world.neighbourhoods.filter((place) => place.cityId === Number(cityId))
  const ring = (boundary: Point[]) => [...boundary, boundary[0]!].map(([latitude, longitude]) => [longitude, latitude])
  const feature = (id: number, name: string, places: Neighbourhood[]) => ({
    type: 'Feature',
    id,
    properties: { name },
    geometry: { type: 'MultiPolygon', coordinates: places.map((place) => [ring(place.boundary)]) },
  })

  router.on('GET /api/cities/*/schools/boundaries', ({ params: [cityId], query, locale }) => {
    const areas = world.schoolAreas.filter((area) => area.cityId === Number(cityId))
    const level = /secondary|high|middle/.test(query.domivera_custom_id ?? '') ? 'secondary' : 'primary'
    return {
      city: { id: Number(cityId), city_school_catchment_areas: areas.map((area) => records.schoolArea(area, locale)) },
      ...(query.domivera_custom_id && {
        boundaries: {
          type: 'FeatureCollection',
          features: areas
            .filter((area) => area.level === level)
            .map((area) =>
              feature(
                area.id,
                level === 'primary' ? area.net : inLocale(area.district, locale),
                placesOf(cityId).filter(({ id }) => area.neighbourhoodIds.includes(id)),
              ),
            ),
        },
      }),
    }
  })
  router.on('GET /api/cities/*/census/areas/polygons', ({ params: [cityId], locale }) => ({
    boundaries: {
      type: 'FeatureCollection',
      features: placesOf(cityId).map((place) => feature(place.id, inLocale(place.name, locale), [place])),
    },
  }))

  const values = ({ params: [cityId], query }: Call) => {
    const kind = String(query.domivera_custom_id ?? '')
    return { values: placesOf(cityId).map((place) => ({ id: place.id, value: valueFor(kind, place) })) }
  }
  for (const path of ['affordability', 'affordability/income', 'tracking/events/statistics', 'census/areas'])
    router.on(`GET /api/cities/*/${path}`, values)

  router.on('GET /api/cities/*/schools/info', ({ params: [cityId], query, locale }) => {
    const kind = String(query.domivera_custom_id ?? 'schools_primary')
    const rare = /esf|international|tertiary/.test(kind)
    const [en, zh] = /tertiary/.test(kind)
      ? ['College', '學院']
      : /primary|elementary/.test(kind)
        ? ['Primary School', '小學']
        : ['Secondary School', '中學']
    const schools = placesOf(cityId).flatMap((place) => {
      const random = new Random(place.id + kind.length * 7919)
      return ['St Clare|聖嘉勒', 'Lotus Hill|蓮山', 'Bright Morning|晨光']
        .slice(0, rare ? Number(random.chance(0.3)) : 3)
        .flatMap((source, index) => {
          const spot: Point = [
            place.position[0] + random.between(-0.004, 0.004),
            place.position[1] + random.between(-0.004, 0.004),
          ]
          const [first, firstZh] = source.split('|')
          const name = { en: `${first} ${place.name.en} ${en}`, zh: `${place.name.zh}${firstZh}${zh}` }
          return isLand(spot)
            ? [
                {
                  id: place.id * 10 + index,
                  name: inLocale(name, locale),
                  latitude: spot[0],
                  longitude: spot[1],
                  address: inLocale(place.name, locale),
                },
              ]
            : []
        })
    })
    return { schools }
  })

  const tragicEvents = ({ query, body, locale }: Call) => {
    const cityId = Number(body.city_id ?? body.data?.city_id ?? query.city_id ?? query.data?.city_id)
    if (!cityId) throw new Refusal(422, { message: 'A city is needed' })
    return {
      building_tragic_events: world.buildings
        .filter((building) => building.haunted && building.cityId === cityId)
        .map((building) => ({
          id: building.id,
          name: inLocale(building.name, locale),
          address: inLocale(building.address, locale),
          latitude: building.position[0],
          longitude: building.position[1],
          date: `${Math.max(building.builtYear + 1, 2004 + (building.id % 18))}-0${1 + (building.id % 9)}-12`,
          description: inLocale(
            { en: 'An accident was reported in this building.', zh: '此大廈曾有意外報道。' },
            locale,
          ),
        })),
    }
  }
  router.on('POST /api/building_tragic_events/search', tragicEvents)
  router.on('GET /api/building_tragic_events/search', tragicEvents)
}

const round = (value: number, digits = 1) => Math.round(value * 10 ** digits) / 10 ** digits

function valueFor(kind: string, place: Neighbourhood): number {
  const random = new Random(
    place.id * 31 + ([...kind].reduce((sum, letter) => sum * 7 + letter.charCodeAt(0), 0) % 100003),
  )
  // 0 in the cheapest, 1 in the dearest places.
  const wealth = Math.min(1, Math.max(0, (place.pricePerSqft / (place.cityId === TAIPEI ? 1.4 : 1) - 9000) / 18000))
  const mix = (poor: number, rich: number, spread: number) =>
    round(Math.max(0, poor + (rich - poor) * wealth + random.between(-spread, spread)))
  if (/income_bedrooms|income_flat/.test(kind)) {
    const rent = (place.pricePerSqft * (place.cityId === TAIPEI ? 0.018 : 0.029)) / 12
    return Math.round((rent * (kind.endsWith('bedrooms') ? 200 : 480)) / 100) * 100
  }
  if (/change/.test(kind)) return round(random.between(-4, 5))
  if (/tracking/.test(kind))
    return Math.round(
      random.between(400, 3000) * (1 + wealth) * (kind.endsWith('overall') ? 40 : kind.endsWith('month') ? 4 : 1),
    )
  if (/sex-ratio/.test(kind)) return round(random.between(0.78, 0.98), 2)
  if (/ethnicity-chinese|income-less-25000/.test(kind))
    return mix(kind.startsWith('census-e') ? 95 : 52, kind.startsWith('census-e') ? 74 : 22, 4)
  if (/language-english|ethnicity-non|residence|over-40000|education/.test(kind)) return mix(6, 34, 4)
  if (/housing-private/.test(kind)) return mix(38, 94, 6)
  if (/housing-public|less-15000/.test(kind)) return mix(42, 4, 5)
  return round(random.between(8, 32))
}
