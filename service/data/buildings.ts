/*
 * Makes up the buildings of the sample service, neighbourhood by neighbourhood, from a source of
 * random numbers. Each building passes through one function that draws its properties and lets the
 * caller override them. Estates are built on top of that: the estate comes first, then its phases
 * and blocks, which copy its shared properties and are linked both ways. The functions at the end
 * derive prices, ids and full names from those links.
 */
import { pick } from 'es-toolkit'

import { isLand, type Point } from './coast'
import { DEVELOPMENT_SALES, type DevelopmentSale } from './developmentSales'
import { HONG_KONG, stopsNear, TAIPEI, type Geography, type Neighbourhood, type Stop } from './geography'
import { nameOf, type Name } from './names'
import type { Random } from './random'

export type BuildingKind =
  'private' | 'public' | 'subsidised' | 'village' | 'house' | 'office' | 'industrial' | 'shop' | 'overseas' | 'new'

export interface Building {
  id: number
  cityId: number
  neighbourhood: Neighbourhood
  name: Name
  address: Name
  position: Point
  kind: BuildingKind
  builtYear: number
  /**
   * For an estate or a phase, the floors of its tallest block.
   */
  floors: number
  /** Where the building stands in its neighbourhood's price range; 1 is usual. */
  standing: number
  developerId: number
  management: Name
  estate?: Building
  phase?: Building
  phases: Building[]
  /**
   * In an estate with phases the blocks hang on the phases, and the estate's own list stays empty.
   */
  blocks: Building[]
  facilities: Record<
    'club_house' | 'gymnasium' | 'swimming_pool' | 'tennis_court' | 'elevator' | 'private_garden',
    boolean
  >
  petFriendly: boolean
  charging: boolean
  floorPlan: boolean
  haunted: boolean
  nearStops: { stop: Stop; distance: number }[]
  /** Only of new developments. */
  sale?: DevelopmentSale
}

/**
 * Split at any white space, line breaks included, so neither half of a pair may contain a space.
 */
const FIRST =
  `Golden|金輝 Jade|翠玉 Harbour|海港 Sunrise|朝陽 Evergreen|長青 Royal|帝景 Pearl|明珠 Elegance|雅景 Fairview|錦繡
Hillview|山景 Seaview|海景 Fortune|福來 Serene|安寧 Phoenix|鳳凰 Parkview|柏景 Camellia|茶花 Lotus|荷香 Maple|楓葉 Pine|青松 Cherry|櫻桃
Orchid|蘭香 Bamboo|翠竹 Crystal|晶瑩 Silver|銀輝 Starlight|星光 Breeze|清風 Prosperous|興旺 Majestic|雄偉 Linden|菩提 Moonlight|明月
Emerald|翡翠 Skyline|天際 Willow|垂柳 Bayside|灣畔 Cedar|香柏 Magnolia|玉蘭 Amber|琥珀 Summit|峰景`
    .split(/\s+/)
    .map(nameOf)

/**
 * Keyed by building kind, besides estate and taipei, which are asked for by name. Overseas has no
 * entry and gets the private endings.
 */
const LAST: Record<string, Name[]> = {
  private: [
    'Court|閣',
    'Mansion|大廈',
    'Heights|臺',
    'Garden|花園',
    'Terrace|台',
    'House|樓',
    'Tower|大廈',
    'Residence|名廬',
    'Place|居',
  ].map(nameOf),
  estate: ['Gardens|花園', 'Bay|灣', 'City|城', 'Park|苑', 'Harbour|港', 'Grove|林'].map(nameOf),
  taipei: ['Mansion|大樓', 'Garden|花園', 'Residence|居', 'Villa|苑', 'House|御所', 'Plaza|廣場'].map(nameOf),
  public: ['Estate|邨'].map(nameOf),
  subsidised: ['Court|苑'].map(nameOf),
  village: ['Village|村'].map(nameOf),
  house: ['Villas|別墅', 'Lodge|小築'].map(nameOf),
  office: ['Centre|中心', 'Plaza|廣場', 'Tower|商業大廈', 'Commercial Building|商業中心'].map(nameOf),
  industrial: ['Industrial Building|工業大廈', 'Industrial Centre|工業中心'].map(nameOf),
  shop: ['Arcade|商場', 'Plaza|廣場'].map(nameOf),
  new: ['Crest|峰', 'Vista|薈', 'Collection|匯', 'One|壹號'].map(nameOf),
}

export const STREETS = [
  'Station Road|車站路',
  'Market Street|街市街',
  'Garden Road|花園道',
  'Temple Street|廟街',
  'Hill Road|山道',
  'Main Street|正街',
  'School Lane|學校里',
  'Park Road|公園道',
  'Well Street|井街',
  'Bridge Street|橋街',
].map(nameOf)
const TAIPEI_STREETS = [
  'Minsheng Road|民生路',
  'Heping Road|和平路',
  'Guangfu Road|光復路',
  'Fuxing Road|復興路',
  'Renai Road|仁愛路',
  'Jianguo Road|建國路',
].map(nameOf)
const MANAGERS = [
  'Goodkeep Property Management|好管家物業管理',
  'Silverleaf Estate Services|銀葉屋苑服務',
  'Harbour Care Management|海灣物業管理',
].map(nameOf)

export function makeBuildings(geography: Geography, random: Random): Building[] {
  const buildings: Building[] = []
  // Holds only names made by freshName; "Tower 1" may come back in each estate.
  const taken = new Set<string>()
  const thisYear = new Date().getFullYear()

  // The first six tries join two words, as in "Golden Court". Later ones put the neighbourhood in
  // front, its Chinese name without a closing 區, which opens up many more combinations.
  function freshName(neighbourhood: Neighbourhood, endings: Name[]): Name {
    for (let attempt = 0; ; attempt += 1) {
      const first = random.pick(FIRST)
      const last = random.pick(endings)
      const name =
        attempt < 6
          ? { en: `${first.en} ${last.en}`, zh: first.zh + last.zh }
          : {
              en: `${neighbourhood.name.en} ${first.en} ${last.en}`,
              zh: neighbourhood.name.zh.replace(/區$/, '') + first.zh + last.zh,
            }
      const key = `${neighbourhood.cityId} ${name.en}`
      // Past attempt 60 a duplicate is accepted, so the loop ends even when the names run out. The
      // key includes the city, so two cities may share a name.
      if (!taken.has(key) || attempt > 60) {
        taken.add(key)
        return name
      }
    }
  }

  // Goes from the centre towards a random corner of the boundary, so a spread below 1 stays short
  // of that corner but for the small shift added at the end.
  function spotIn(neighbourhood: Neighbourhood, spread: number): Point {
    for (let attempt = 0; attempt < 20; attempt += 1) {
      const corner = random.pick(neighbourhood.boundary)
      // The square root moves spots outwards, which keeps them from crowding at the centre: a draw
      // of 0.25 with spread 0.75 goes 0.375 of the way, not 0.1875.
      const way = Math.sqrt(random.next()) * spread
      const spot: Point = neighbourhood.position.map(
        (centre, axis) =>
          Math.round((centre + (corner[axis]! - centre) * way + random.between(-0.0006, 0.0006)) * 1e6) / 1e6,
      ) as Point
      // Cities with an id above TAIPEI skip the coast test. Elsewhere a spot in the water is drawn
      // again, up to 20 times, and then the centre is used.
      if (isLand(spot) || neighbourhood.cityId > TAIPEI) return spot
    }
    return neighbourhood.position
  }

  // Overrides are spread in last and win over what was drawn. A given name or position also saves
  // the search for one.
  function add(neighbourhood: Neighbourhood, kind: BuildingKind, overrides: Partial<Building> = {}): Building {
    const taipei = neighbourhood.cityId === TAIPEI
    // Settled before the object is made, because the nearest stops are measured from it.
    const position = overrides.position ?? spotIn(neighbourhood, 0.75)
    const street = random.pick(taipei ? TAIPEI_STREETS : STREETS)
    const number = random.integer(1, 180)
    // Modern buildings are at most 12 years old and stand 0.12 higher in the price range; the
    // others date from 13 years ago or earlier, so the two spans don't overlap.
    const modern = random.chance(0.35)
    const low = kind === 'village' || kind === 'house'
    const large = modern || Boolean(overrides.estate)
    const lines = geography.lines.filter((line) => line.cityId === neighbourhood.cityId)
    // Lines that share a stop object would otherwise list it twice among the nearest.
    const stops = [...new Set(lines.flatMap((line) => line.stops))]
    // The id follows from the length of the list, so the first building is 20001. That keeps ids
    // unique only as long as each building is pushed before the next is made and none is taken
    // out.
    const building: Building = {
      id: 20001 + buildings.length,
      cityId: neighbourhood.cityId,
      neighbourhood,
      name:
        overrides.name ??
        freshName(neighbourhood, (taipei && kind === 'private' ? LAST.taipei : LAST[kind]) ?? LAST.private!),
      address: {
        en: `${number} ${street.en}, ${neighbourhood.name.en}`,
        zh: `${neighbourhood.name.zh}${street.zh}${number}號`,
      },
      position,
      kind,
      builtYear: modern ? random.integer(thisYear - 12, thisYear - 1) : random.integer(1968, thisYear - 13),
      floors: low ? 3 : random.integer(taipei ? 7 : 12, taipei ? 24 : 46),
      standing: random.between(0.86, 1.08) + (modern ? 0.12 : 0),
      developerId: random.integer(1, DEVELOPERS.length),
      management: random.pick(MANAGERS),
      phases: [],
      blocks: [],
      facilities: {
        club_house: large && !low,
        gymnasium: large && !low,
        swimming_pool: large && random.chance(0.6),
        tennis_court: large && random.chance(0.3),
        elevator: !low && random.chance(0.95),
        private_garden: random.chance(low ? 0.6 : 0.2),
      },
      petFriendly: random.chance(low ? 0.8 : 0.3),
      charging: random.chance(0.3),
      floorPlan: random.chance(0.5),
      haunted: random.chance(0.02),
      nearStops: stopsNear(stops, position, 1.2).slice(0, 4),
      ...overrides,
    }
    buildings.push(building)
    return building
  }

  /** An estate stands as a building of its own; its flats are in its blocks. */
  function addEstate(neighbourhood: Neighbourhood, kind: BuildingKind) {
    const name = freshName(neighbourhood, kind === 'private' ? LAST.estate! : LAST[kind]!)
    // The name is made beforehand because the phases below build theirs from it.
    const estate = add(neighbourhood, kind, { name, position: spotIn(neighbourhood, 0.6) })
    const block = (number: number, phase?: Building) => {
      // The shared properties come first, so that the block's own name and position replace the
      // estate's. The nearest stops remain those measured from the estate.
      const made = add(neighbourhood, kind, {
        ...pickShared(estate),
        estate,
        phase,
        name: { en: `Tower ${number}`, zh: `${number}座` },
        position: [
          estate.position[0] + random.between(-0.0009, 0.0009),
          estate.position[1] + random.between(-0.0009, 0.0009),
        ],
      })
      ;(phase ?? estate).blocks.push(made)
    }
    // Counts on across the phases: if phase 1 has towers 1 to 3, phase 2 begins with Tower 4.
    let number = 1
    if (kind === 'private' && random.chance(0.55)) {
      for (let index = 1; index <= random.integer(2, 3); index += 1) {
        const phase = add(neighbourhood, kind, {
          ...pickShared(estate),
          estate,
          name: { en: `${name.en} Phase ${index}`, zh: `${name.zh}${index}期` },
          builtYear: estate.builtYear + index - 1,
        })
        estate.phases.push(phase)
        for (let count = random.integer(2, 4); count > 0; count -= 1) block(number++, phase)
      }
    } else {
      for (let count = random.integer(3, 7); count > 0; count -= 1) block(number++)
    }
    // Replaces the floors that add drew. Phases go before the estate, which reads theirs: phases
    // of 20 and 31 floors make an estate of 31.
    for (const whole of [...estate.phases, estate])
      whole.floors = Math.max(...[...whole.phases, ...whole.blocks].map(({ floors }) => floors))
  }

  // The copies are shallow: an estate, its phases and its blocks share one facilities object, so
  // changing it in one changes it in all.
  const pickShared = (estate: Building) =>
    pick(estate, [
      'address',
      'position',
      'builtYear',
      'standing',
      'developerId',
      'management',
      'facilities',
      'petFriendly',
      'charging',
      'nearStops',
    ])

  // Walks through the sales in turn, so one comes back only after the others have been used.
  let developments = 0
  for (const neighbourhood of geography.neighbourhoods) {
    if (neighbourhood.cityId > TAIPEI) continue
    // Letters in kinds decide what is built. With l and p in Hong Kong, a neighbourhood gets seven
    // private buildings, a private, a public and a subsidised estate and a shop, and perhaps a
    // house or a new development.
    const has = (kind: string) => neighbourhood.kinds.includes(kind)
    for (let count = has('v') ? 2 : 7; count > 0; count -= 1) add(neighbourhood, 'private')
    if (has('l')) addEstate(neighbourhood, 'private')
    if (has('p') && neighbourhood.cityId === HONG_KONG) {
      addEstate(neighbourhood, 'public')
      addEstate(neighbourhood, 'subsidised')
    }
    if (has('v')) {
      for (let count = 4; count > 0; count -= 1) add(neighbourhood, 'village')
      add(neighbourhood, 'house')
    }
    if (neighbourhood.pricePerSqft > 26000 && !has('o')) add(neighbourhood, 'house')
    if (has('o')) for (let count = 4; count > 0; count -= 1) add(neighbourhood, 'office')
    if (has('i')) for (let count = 3; count > 0; count -= 1) add(neighbourhood, 'industrial')
    if (!has('v')) add(neighbourhood, 'shop')
    if (random.chance(0.28)) {
      const sale = DEVELOPMENT_SALES[developments++ % DEVELOPMENT_SALES.length]
      add(neighbourhood, 'new', { builtYear: thisYear + random.integer(0, 2), sale })
    }
  }
  // Overseas places get two buildings each and nothing else, finished this year or in the next
  // two.
  for (const neighbourhood of geography.neighbourhoods.filter(({ cityId }) => cityId > TAIPEI)) {
    for (let count = 2; count > 0; count -= 1)
      add(neighbourhood, 'overseas', { builtYear: thisYear + random.integer(0, 2) })
  }
  return buildings
}

/**
 * A building's developerId is drawn from 1 up to the length of this list, so adding a name widens
 * the draw.
 */
export const DEVELOPERS = [
  'Harbourstone Developments|海岩發展',
  'Cheung Wah Land|長華置地',
  'Silver Peak Properties|銀峰地產',
  'Eastern Gate Holdings|東閘集團',
  'Lotus Bay Estates|荷灣置業',
  'Grand Meridian Group|君域集團',
  'Tai Fung Construction|泰豐建業',
  'Northbridge Realty|北橋地產',
  'Pacific Crown Land|太冠地產',
  'Jadewater Development|翠水發展',
].map(nameOf)

/**
 * Factors on the neighbourhood's price: at 20000 with a standing of 1.1, a shop comes to 37400 and
 * a public flat to 9900.
 */
const WORTH: Record<BuildingKind, number> = {
  private: 1,
  public: 0.45,
  subsidised: 0.66,
  village: 0.75,
  house: 1.25,
  office: 0.95,
  industrial: 0.42,
  shop: 1.7,
  overseas: 1,
  new: 1.15,
}

/** What a square foot of net area sells for now, in the city's currency. */
export const usualPricePerSqft = ({ kind, neighbourhood, standing }: Building): number =>
  neighbourhood.pricePerSqft * standing * WORTH[kind]

/** The estate and phase a building belongs to, and itself. */
export const levelsOf = (building: Building): number[] =>
  [building.id, building.phase?.id, building.estate?.id].filter((id) => id !== undefined)

/**
 * Only blocks have names that start with "Tower" and need the name above them: "Golden Bay Phase 2
 * Tower 5". A phase already carries its estate's name, so it is returned as it is. Renaming the
 * blocks in addEstate would break this test.
 */
export const fullName = (building: Building): Name => {
  const above = building.phase ?? building.estate
  return above && building.name.en.startsWith('Tower')
    ? { en: `${above.name.en} ${building.name.en}`, zh: above.name.zh + building.name.zh }
    : building.name
}
