import { STREETS } from './buildings'
import { nameOf, type Name } from './names'
import type { World } from './world'

/** Three of each stand in every neighbourhood; their ids are the neighbourhood's with one more digit. */
const AROUND: Record<string, Name[]> = {
  schools: ['St Clare Primary School|聖嘉勒小學', 'Lotus Hill Primary School|蓮山小學', 'Bright Morning College|晨光書院'].map(nameOf), // prettier-ignore
  landmarks: ['Park|公園', 'Public Library|公共圖書館', 'Sports Centre|體育館'].map(nameOf),
  streets: STREETS.slice(0, 3),
}
const CATEGORIES = ['great_deals', 'luxury_homes', 'starter_homes', 'village_houses', 'home_ownership_scheme']

/** The name of what a user may follow, by the kind and the identity that the service's addresses use. */
export function followable(world: World): (kind: string, identity: unknown) => Name | undefined {
  const stops = new Map(world.lines.flatMap((line) => line.stops).map((stop) => [stop.id, stop.name]))
  const neighbourhoods = new Map(world.neighbourhoods.map((place) => [place.id, place.name]))
  return (kind, identity) => {
    const id = Number(identity)
    switch (kind) {
      case 'buildings':
        return world.buildingById.get(id)?.name
      case 'neighbourhoods':
        return neighbourhoods.get(id)
      case 'public_transport_stops':
        return stops.get(id)
      case 'countries':
        return world.cities.find(({ countryName }) => countryName?.en === identity)?.countryName
      case 'special_categories':
        return CATEGORIES.includes(String(identity)) ? nameOf(`${identity}|${identity}`) : undefined
      default: {
        const place = neighbourhoods.get(Math.floor(id / 10))
        const thing = AROUND[kind]?.[id % 10]
        return place && thing && { en: `${place.en} ${thing.en}`, zh: place.zh + thing.zh }
      }
    }
  }
}
