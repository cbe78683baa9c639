/*
 * Generates rental projects for two cities, and homes for sale in overseas buildings, from a list
 * of buildings that already exists. Each unit starts as an ordinary listing from makeListing,
 * after which Object.assign overwrites the fields of its record that differ here. Randomness comes
 * from the Random passed in, so adding or moving a draw changes which draw every later field
 * receives. Listing ids count up from the caller's firstListingId, and the caller has to space
 * those starts so that the ranges do not overlap.
 */
import type { Building } from './buildings'
import { TAIPEI } from './geography'
import { makeListing, NEGOTIABLE, pictures, roundPrice, type Listing, type ProjectType } from './listings'
import { nameOf, type Name } from './names'
import type { Random } from './random'

export interface Project {
  id: number
  type: ProjectType
  name: Name
  building: Building
  featured: boolean
  images: { url: string }[]
  video: string | null
  rooms: Listing[]
  provider?: { id: number; name: string; show_provider_link: boolean; provider_logo_url: string }
}

/**
 * hongKong and taipei are numbers of projects to make, area holds the smallest and largest net
 * size, and perSqft is the rent before makeProjects adjusts it for place and size.
 */
const KINDS = {
  serviced_apartment: {
    hongKong: 30,
    taipei: 8,
    area: [230, 900],
    perSqft: 72,
    names: ['Suites|服務式住宅', 'Residences|寓所', 'Apartments|公寓'],
  },
  coliving_space: {
    hongKong: 16,
    taipei: 6,
    area: [80, 190],
    perSqft: 68,
    names: ['Commons|共居', 'Collective|共享公寓', 'Nest|小窩'],
  },
  serviced_office: {
    hongKong: 26,
    taipei: 8,
    area: [60, 900],
    perSqft: 88,
    names: ['Business Centre|商務中心', 'Executive Offices|行政辦公室'],
  },
  coworking_space: {
    hongKong: 22,
    taipei: 8,
    area: [30, 240],
    perSqft: 92,
    names: ['Works|工房', 'Hive|蜂巢', 'Desk Club|共享空間'],
  },
} as const
/**
 * Position matters: the index gives the provider id and logo number, so Juniper is provider 1 with
 * logo 20. Add new brands at the end to keep the others stable.
 */
export const BRANDS = [
  'Juniper|杜松',
  'Harbour & Hill|海與山',
  'Tangram|七巧',
  'Kindling|星火',
  'Lumen|流光',
  'Oakline|橡線',
  'Marigold|金盞',
  'Northstar|北星',
  'Papaya|木瓜',
  'Sable|墨',
  'Tidewater|潮汐',
  'Willowbrook|柳溪',
].map(nameOf)

export function makeProjects(buildings: Building[], random: Random, now: number, firstListingId: number): Project[] {
  const projects: Project[] = []
  let listingId = firstListingId
  for (const [type, kind] of Object.entries(KINDS) as [ProjectType, (typeof KINDS)[ProjectType]][]) {
    const isOffice = type === 'serviced_office' || type === 'coworking_space'
    for (const cityId of [1, 2]) {
      const sites = buildings.filter(
        (building) =>
          building.cityId === cityId &&
          building.kind === (isOffice ? 'office' : 'private') &&
          building.blocks.length === 0 &&
          building.phases.length === 0 &&
          !building.estate &&
          !building.neighbourhood.kinds.includes('v'),
      )
      for (let count = cityId === TAIPEI ? kind.taipei : kind.hongKong; count > 0; count -= 1) {
        const building = random.pick(sites)
        const brandIndex = random.integer(0, BRANDS.length - 1)
        const brand = BRANDS[brandIndex]!
        const ending = nameOf(random.pick(kind.names))
        // Unique because each pass pushes its project before the next begins. The counts in KINDS
        // add up to 124, giving ids 5001 to 5124.
        const id = 5001 + projects.length
        const name = {
          en: `${brand.en} ${ending.en} ${building.neighbourhood.name.en}`,
          zh: `${brand.zh}${ending.zh}．${building.neighbourhood.name.zh}`,
        }
        const project: Project = {
          id,
          type,
          name,
          building,
          featured: random.chance(0.2),
          images: pictures(building, type, 2, id, random),
          video: random.chance(0.15) ? `sample-${id}` : null,
          rooms: [],
          ...(isOffice && {
            provider: {
              id: brandIndex + 1,
              name: brand.en,
              show_provider_link: true,
              provider_logo_url: `/pictures/logo/${20 + brandIndex}.png`,
            },
          }),
        }
        const place = building.neighbourhood.pricePerSqft / (cityId === TAIPEI ? 28000 : 18500)
        for (let rooms = random.integer(2, 6), index = 0; index < rooms; index += 1) {
          const room = makeListing(listingId++, building, random, now)
          // Runs from 0 for the first room to 1 for the last: five rooms give 0, 0.25, 0.5, 0.75
          // and 1. The single-room case avoids 0 / 0, which would be NaN.
          const share = rooms === 1 ? 0 : index / (rooms - 1)
          // The first room gets exactly the minimum area. In a serviced apartment the last falls
          // between 230 + 670 × 0.5 = 565 and 900, so sizes need not rise steadily from room to
          // room.
          const net = Math.round(kind.area[0] + (kind.area[1] - kind.area[0]) * share * random.between(0.5, 1))
          const perSqft =
            kind.perSqft * place * (1 - share * 0.25) * (cityId === TAIPEI ? 0.95 : 1) * random.between(0.9, 1.1)
          const isHome = type === 'serviced_apartment'
          // Must run after makeListing, whose values it replaces. Net 390 gives gross 500 and one
          // bedroom, while a home under 330 counts as a studio with none.
          Object.assign(room.record, {
            is_rental: true,
            is_commercial_listing: isOffice,
            is_expired: false,
            is_paused: false,
            price: random.chance(0.06) ? NEGOTIABLE : roundPrice(perSqft * net),
            net_area: net,
            gross_area: Math.round(net / 0.78),
            net_area_size: net.toFixed(1),
            gross_area_size: (net / 0.78).toFixed(1),
            bedrooms_count: isHome ? Math.min(3, Math.floor(net / 330)) : 0,
            bathrooms_count: isOffice ? 0 : 1,
            property_images: project.images,
            special_payment_status: null,
            listed_by_agent: false,
            furnished: 'included',
            own_in_company_structure: false,
            occupy_by_tenant: false,
            has_feature_foreclosure: false,
            video_id: null,
            floor: null,
            floor_description: null,
            ...(isOffice && { commercial_type_identifier: type }),
          })
          room.agency = undefined
          room.project = { id, name, type }
          project.rooms.push(room)
        }
        projects.push(project)
      }
    }
  }
  return projects
}

export interface OverseasProject {
  building: Building
  images: { url: string }[]
  featured: boolean
  units: Listing[]
}

/**
 * Every building uses four consecutive listing ids, one for each bedroom count from 0 to 3, so the
 * third building starts at firstListingId + 8.
 */
export function makeOverseasProjects(
  buildings: Building[],
  random: Random,
  now: number,
  firstListingId: number,
): OverseasProject[] {
  let listingId = firstListingId
  return buildings
    .filter((building) => building.kind === 'overseas')
    .map((building) => ({
      building,
      featured: random.chance(0.3),
      images: ['facade', 'living', 'bedroom', 'kitchen'].map((scene, index) => ({
        url: `/pictures/${scene}/${building.id * 10 + index}.jpg`,
      })),
      units: [0, 1, 2, 3].map((bedrooms) => {
        const unit = homeAbroad(listingId++, building, bedrooms, random, now)
        // Set here and not in homeAbroad, because makeHomesAbroad uses that function too and its
        // resales should not carry this marker.
        unit.record.building_type_identifier = 'overseas_marketing'
        return unit
      }),
    }))
}

/**
 * bedrooms must be 0 to 3, as it indexes the size table; anything else would make the area and
 * price NaN. Two bedrooms give 730 × 0.92 to 730 × 1.1, about 672 to 803.
 */
function homeAbroad(id: number, building: Building, bedrooms: number, random: Random, now: number): Listing {
  const home = makeListing(id, building, random, now)
  const net = Math.round([340, 480, 730, 1080][bedrooms]! * random.between(0.92, 1.1))
  Object.assign(home.record, {
    is_rental: false,
    is_commercial_listing: false,
    is_expired: false,
    is_paused: false,
    bedrooms_count: bedrooms,
    bathrooms_count: Math.max(1, bedrooms),
    net_area: net,
    net_area_size: net,
    gross_area: Math.round(net / 0.85),
    price: roundPrice(net * building.neighbourhood.pricePerSqft * building.standing),
  })
  return home
}

/** Homes that their owners sell again; not every city has any. */
export function makeHomesAbroad(buildings: Building[], random: Random, now: number, firstListingId: number): Listing[] {
  let listingId = firstListingId
  // Cities whose id is a multiple of three are left out, so 6 is skipped and 7 is kept.
  return buildings
    .filter(({ kind, cityId }) => kind === 'overseas' && cityId % 3 !== 0)
    .flatMap((building) =>
      Array.from({ length: random.integer(1, 4) }, () =>
        homeAbroad(listingId++, building, random.integer(0, 3), random, now),
      ),
    )
}
