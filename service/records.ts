/*
 * Turns the world's objects into the field names and shapes the app reads, with names and
 * descriptions in the caller's language. Bigger records are put together from smaller ones: a
 * project contains its listings and a short building, a whole building contains its stops, school
 * areas and relatives. The constructor goes through the world once to note what each neighbourhood
 * has to offer, and the other methods build a fresh object at each call. Texts come from the
 * description helpers, of which the two for buildings and neighbourhoods stand at the end.
 */
import { fullName, type Building } from './data/buildings'
import { describeListing, describeProjectAbroad, describeServicedProject } from './data/descriptions'
import { developerOf } from './data/developments'
import {
  TAIPEI,
  type City,
  type Line,
  type Neighbourhood,
  type Region,
  type SchoolArea,
  type Stop,
} from './data/geography'
import type { Listing } from './data/listings'
import { inLocale, slugOf, type Locale } from './data/names'
import type { OverseasProject, Project } from './data/projects'
import type { World } from './data/world'

/** The records as the app reads them, in the caller's language. */
export class Records {
  /**
   * By neighbourhood id, with just the flags that are true. Filled by the constructor and read by
   * neighbourhood().
   */
  private readonly flags = new Map<number, Record<string, boolean>>()

  constructor(private readonly world: World) {
    // Each neighbourhood needs its entry before the first mark, which writes into it without
    // checking.
    for (const { id } of world.neighbourhoods) this.flags.set(id, {})
    const mark = (building: Building, flag: string) => {
      this.flags.get(building.neighbourhood.id)![flag] = true
    }
    // Has to name a flag for each type of project, as the lookup below has no fallback.
    const flagOf = {
      serviced_apartment: 'has_serviced_apartments',
      coliving_space: 'has_coliving_spaces',
      coworking_space: 'has_coworking_spaces',
      serviced_office: 'has_serviced_offices',
    }
    for (const { building, type } of world.projects) mark(building, flagOf[type])
    for (const { building } of world.developments) mark(building, 'has_new_property_developments')
    // Homes for rent or sale set no flag; commercial listings set one of two. Projects,
    // developments or listings added to the world after construction are not reflected.
    for (const { building, record } of world.listings) {
      if (record.is_commercial_listing)
        mark(building, record.is_rental ? 'has_rental_commercial_listings' : 'has_sale_commercial_listings')
    }
  }

  city(city: City, locale: Locale) {
    // Depends on the numbering of cities: ids up to TAIPEI have services and new developments,
    // higher ones do not.
    const own = city.id <= TAIPEI
    // Prices for Taipei are four times as high, so its lowest rent option is 20000 where the
    // others have 5000. Areas are not scaled.
    const scale = city.id === TAIPEI ? 4 : 1
    const options = (amounts: number[]) => amounts.map((amount) => amount * scale)
    return {
      id: city.id,
      name: inLocale(city.name, locale),
      name_en: city.name.en,
      url_slug_en: slugOf(city.name),
      country_code: city.countryCode,
      currency_code: city.currency,
      latitude: city.position[0],
      longitude: city.position[1],
      rental_price_options_for_listing_search: options([
        5000, 10000, 15000, 20000, 25000, 30000, 40000, 50000, 75000, 100000, 150000,
      ]),
      sale_price_options_for_listing_search: options([2e6, 4e6, 6e6, 8e6, 10e6, 15e6, 20e6, 30e6, 50e6, 100e6]),
      area_options_for_listing_search: [200, 300, 400, 500, 600, 800, 1000, 1500, 2000, 3000],
      supports_serviced_apartments: own,
      supports_serviced_offices: own,
      supports_coworking_spaces: own,
      supports_new_property_developments: own,
      supports_sale_commercial_listings: own,
      supports_rental_commercial_listings: own,
    }
  }

  /**
   * Names its neighbourhoods by id alone; their full records come from neighbourhood().
   */
  region(region: Region, locale: Locale) {
    return {
      id: region.id,
      name: inLocale(region.name, locale),
      parent_city_region_id: region.parentId,
      display_order_indicator: String(region.order),
      neighbourhoods: region.neighbourhoodIds.map((id) => ({ id })),
    }
  }

  neighbourhood(place: Neighbourhood, locale: Locale) {
    // The place must belong to the world given to the constructor, or there is no entry to read.
    // Flags never set are sent as false, so the app finds all seven fields on each neighbourhood.
    const flags = this.flags.get(place.id)!
    return {
      id: place.id,
      city_id: place.cityId,
      name: inLocale(place.name, locale),
      name_en: place.name.en,
      name_zh_tw: place.name.zh,
      name_zh_cn: inLocale(place.name, 'zh-CN'),
      display_order_indicator_zh: place.id % 1000,
      latitude: place.position[0],
      longitude: place.position[1],
      coordinates: place.boundary,
      general_description: describe(place, locale),
      ...Object.fromEntries(
        [
          'has_serviced_apartments',
          'has_coliving_spaces',
          'has_rental_commercial_listings',
          'has_sale_commercial_listings',
          'has_new_property_developments',
          'has_coworking_spaces',
          'has_serviced_offices',
        ].map((flag) => [flag, Boolean(flags[flag])]),
      ),
    }
  }

  /**
   * An arrow function that uses no other member; line() and building() call it for the stops they
   * list.
   */
  stop = (stop: Stop, locale: Locale) => ({
    id: stop.id,
    name: inLocale(stop.name, locale),
    latitude: stop.position[0],
    longitude: stop.position[1],
  })

  /**
   * The stops keep the order they have on the line.
   */
  line(line: Line, locale: Locale) {
    return {
      id: line.id,
      name: inLocale(line.name, locale),
      hex_color_code: line.colour,
      external_line_identifier: line.code,
      company_identifier: null,
      public_transport_stops: line.stops.map((stop) => this.stop(stop, locale)),
    }
  }

  /**
   * The ending is cut in its traditional and its simplified form, and only at the very end, so an
   * English name stays as it is.
   */
  schoolArea = (area: SchoolArea, locale: Locale) => ({
    id: area.id,
    education_level: area.level,
    school_net_identifier: area.net,
    // The app adds the word for district itself.
    district_name: inLocale(area.district, locale).replace(/[區区]$/, ''),
    city_region_record_id: area.regionId,
  })

  /**
   * The brief form holds no relatives. The whole form asks for its estate and phase in brief,
   * which stops the recursion after one step, though an estate leads to phases and these lead back
   * to it. The return type is written out because a method that calls itself cannot have it
   * inferred here.
   */
  building(building: Building, locale: Locale, depth: 'whole' | 'brief' = 'whole'): Record<string, unknown> {
    const { facilities } = building
    const brief = (other: Building) => this.building(other, locale, 'brief')
    // The smallest form, for lists of phases and blocks.
    const child = (other: Building) => ({ id: other.id, name: inLocale(other.name, locale) })
    // The children count covers direct children: an estate of 2 phases with 3 blocks each has 2,
    // not 8.
    const record = {
      id: building.id,
      name: inLocale(fullName(building), locale),
      address: inLocale(building.address, locale),
      neighbourhood_id: building.neighbourhood.id,
      neighbourhood: { id: building.neighbourhood.id, name: inLocale(building.neighbourhood.name, locale) },
      latitude: building.position[0],
      longitude: building.position[1],
      is_new_development: building.kind === 'new',
      built_year: building.builtYear,
      housing_estate_children_buildings_count: building.phases.length + building.blocks.length,
    }
    if (depth === 'brief') return record
    // Blocks standing directly in the estate and those inside its phases, for the totals below.
    const blocks = [...building.blocks, ...building.phases.flatMap((phase) => phase.blocks)]
    // The project counts appear only where there are blocks, as spreading false adds nothing.
    // Units are reckoned at six a floor with this building's own floor count, so 4 blocks of 30
    // floors give 720. Addresses are sent in all three languages whatever the caller's own, while
    // the other names follow the locale.
    return {
      ...record,
      building_addresses: (['en', 'zh-TW', 'zh-CN'] as const).map((each) => ({
        locale: each,
        street_address: inLocale(building.address, each),
      })),
      parent_building_with_type_estate: building.estate ? brief(building.estate) : null,
      parent_building_with_type_phase: building.phase ? brief(building.phase) : null,
      housing_estate_phase_level_children_buildings: building.phases.map((phase) => ({
        ...child(phase),
        block_level_children_buildings: phase.blocks.map(child),
      })),
      housing_estate_block_level_children_buildings: building.blocks.map(child),
      ...(blocks.length > 0 && {
        project_phase_count: building.phases.length,
        project_housing_block_count: blocks.length,
        project_housing_unit_count: blocks.length * building.floors * 6,
      }),
      highest_labeled_floor: building.floors,
      developer_name: inLocale(developerOf(building), locale),
      management_company_name: inLocale(building.management, locale),
      related_real_estate_developer_entities: [
        { id: building.developerId, name: inLocale(developerOf(building), locale) },
      ],
      is_public_housing: building.kind === 'public',
      is_hong_kong_home_ownership_scheme_housing_estate: building.kind === 'subsidised',
      has_club_house: facilities.club_house,
      has_gymnasium: facilities.gymnasium,
      has_swimming_pool: facilities.swimming_pool,
      has_tennis_court: facilities.tennis_court,
      has_elevator: facilities.elevator,
      has_private_garden: facilities.private_garden,
      is_pet_friendly: building.petFriendly,
      nearby_electric_vehicle_charging_station_exists: building.charging,
      nearest_public_transport_stops: building.nearStops.map(({ stop, distance }) => ({
        ...this.stop(stop, locale),
        walking_time_in_seconds: Math.round(distance * 840),
      })),
      school_catchment_areas: this.world.schoolAreas
        .filter(({ id }) => building.neighbourhood.schoolAreaIds.includes(id))
        .map((area) => this.schoolArea(area, locale)),
      floor_plan_images: Array.from({ length: building.floorPlan ? 1 + (building.id % 3) : 0 }, (_, index) => {
        // The id times ten plus the index keeps file names apart, since there are at most three
        // plans. Building 7 has two, plan-1/70.jpg and plan-2/71.jpg.
        const plan = `/pictures/plan-${1 + index}/${building.id * 10 + index}.jpg`
        // Both sizes are the same picture in the same proportion of 4 to 3.
        return {
          versions: { enlarged: { url: `${plan}?w=1200&h=900` }, thumbnail: { url: `${plan}?w=460&h=345` } },
        }
      }),
      ...handoverOf(building),
      general_description: describeBuilding(building, locale),
    }
  }

  listing(listing: Listing, locale: Locale) {
    const { record, project, agency } = listing
    // Stays undefined for a listing outside any project, and then none of the project fields below
    // is added.
    const link = project && { id: project.id, name: inLocale(project.name, locale) }
    // The record is spread first, so the fields after it win over any of the same name. A listing
    // in a project gets exactly one link, under a key that depends on the type; both kinds of
    // office share business_center and are told apart by its type field.
    return {
      ...record,
      property_summary_translations: describeListing(listing),
      property_agency_name: agency ? inLocale(agency.name, locale) : null,
      real_estate_agency_logo_url: agency?.logo ?? null,
      ...(project?.type === 'serviced_apartment' && { serviced_apartment: link }),
      ...(project?.type === 'coliving_space' && { coliving_space: link }),
      ...((project?.type === 'serviced_office' || project?.type === 'coworking_space') && {
        business_center: { ...link, type: project.type },
      }),
    }
  }

  /**
   * The ranges come from the project's rooms and need at least one: the minimum of no numbers is
   * Infinity, which JSON writes as null.
   */
  project(project: Project, locale: Locale) {
    // Reads one field from each room's record by name. Number turns null into 0, so a room without
    // a value pulls the minimum down to 0.
    const members = (name: string) => project.rooms.map(({ record }) => Number(record[name]))
    // Offices have no bedrooms, so their range is sent as null instead of zeros.
    const office = project.type === 'serviced_office' || project.type === 'coworking_space'
    // The building goes in its brief form, while the rooms go in full through listing(), each with
    // a link back to this project. The provider field is left out altogether when there is none.
    return {
      id: project.id,
      name: inLocale(project.name, locale),
      building: this.building(project.building, locale, 'brief'),
      images: project.images,
      video_id: project.video,
      youtube_video_id: null,
      is_featured: project.featured,
      is_serviced_apartment: project.type === 'serviced_apartment',
      entry_type_identifier: project.type,
      area_size_range: {
        min_net_area_size: Math.min(...members('net_area')),
        max_net_area_size: Math.max(...members('net_area')),
        min_gross_area_size: Math.min(...members('gross_area')),
        max_gross_area_size: Math.max(...members('gross_area')),
      },
      bedrooms_count_range: office
        ? null
        : {
            minimum_bedroom_count: Math.min(...members('bedrooms_count')),
            maximum_bedroom_count: Math.max(...members('bedrooms_count')),
          },
      ...describeServicedProject(project, locale),
      listings: project.rooms.map((room) => this.listing(room, locale)),
      ...(project.provider && { provider: project.provider }),
    }
  }

  /**
   * The project has no id of its own and goes by that of its building.
   */
  overseasProject({ building, images, featured, units }: OverseasProject, locale: Locale) {
    // The city must be among the world's cities and have a country name, as neither is checked
    // before use.
    const city = this.world.cities.find(({ id }) => id === building.cityId)!
    // Areas and bedroom counts are gathered once here, for the lowest and highest values below.
    const areas = units.map(({ record }) => Number(record.net_area))
    const rooms = units.map(({ record }) => record.bedrooms_count)
    // The lowest price is found in the city's own currency, then converted and rounded once:
    // 500,000 at a rate of 8 becomes 4,000,000. Extras go by the building's id: 9 has a video, 8 a
    // panorama, 12 both and 10 neither.
    return {
      id: building.id,
      name: inLocale(building.name, locale),
      address: inLocale(building.address, locale),
      building: this.building(building, locale, 'brief'),
      latitude: building.position[0],
      longitude: building.position[1],
      images,
      video_id: building.id % 3 === 0 ? `sample-${building.id}` : null,
      standalone_panorama_urls: building.id % 4 === 0 ? [`/web/panorama/${building.id}`] : [],
      ...describeProjectAbroad(building, city.name, locale),
      is_featured: featured,
      country: { name: inLocale(city.countryName!, locale), currency_code: city.currency },
      city: { id: city.id, name: inLocale(city.name, locale) },
      min_price_in_hkd: Math.round(Math.min(...units.map(({ record }) => record.price)) * city.inHongKongDollars),
      area_size_range: { min_net_area_size: Math.min(...areas), max_net_area_size: Math.max(...areas) },
      bedrooms_count_range: { minimum_bedroom_count: Math.min(...rooms), maximum_bedroom_count: Math.max(...rooms) },
      listings: units.map((unit) => this.listing(unit, locale)),
    }
  }
}

/** Known for the newer buildings; estates are handed over block by block. */
function handoverOf({ id, builtYear, phases, blocks }: Building) {
  // Both fields are absent, not null, for buildings finished more than 15 years ago and for ids
  // that divide by 4. The limit moves with the clock, so a building loses its dates as the years
  // pass.
  if (builtYear < new Date().getFullYear() - 15 || id % 4 === 0) return {}
  // From 0 to 10, which Date.UTC reads as January to November. Id 25 gives 3, so April.
  const month = id % 11
  // Fixed to UTC, so the day does not shift with the server's time zone.
  const time = (year: number) => new Date(Date.UTC(year, month, 15)).toISOString()
  // A single building has one handover date and a null end; an estate ends exactly a year after it
  // began.
  return {
    handover_start_time: time(builtYear),
    handover_end_time: phases.length + blocks.length > 0 ? time(builtYear + 1) : null,
  }
}

function describeBuilding(building: Building, locale: Locale): string | null {
  const { phases, blocks, facilities, floors, neighbourhood, builtYear } = building
  // Only estates, made of phases or blocks, get a text; a single tower has null.
  if (phases.length + blocks.length === 0) return null
  // Adds the blocks inside phases to the direct ones, the same total as the block count in
  // building().
  const towers = blocks.length + phases.reduce((sum, phase) => sum + phase.blocks.length, 0)
  if (locale === 'en') {
    // A missing facility leaves false in the list, and filter takes it out.
    const extras = [
      facilities.club_house && 'a club house',
      facilities.swimming_pool && 'a swimming pool',
      facilities.tennis_court && 'tennis courts',
      facilities.private_garden && 'gardens',
    ].filter(Boolean)
    // The pattern matches just the last comma and what follows, so "a club house, a swimming pool,
    // gardens" ends in "a swimming pool and gardens". One extra has no comma and stays as it is,
    // and with none the whole sentence is dropped.
    return `${fullName(building).en} has ${towers} towers of up to ${floors} floors in ${neighbourhood.name.en}, completed in ${builtYear}.${extras.length ? ` Residents share ${extras.join(', ').replace(/, ([^,]*)$/, ' and $1')}.` : ''}`
  }
  // The same facilities in the same order as in English, so a new one has to be added to both
  // lists.
  const extras = [
    facilities.club_house && '會所',
    facilities.swimming_pool && '泳池',
    facilities.tennis_court && '網球場',
    facilities.private_garden && '花園',
  ].filter(Boolean)
  const zh = `${fullName(building).zh}位於${neighbourhood.name.zh}，共${towers}座，樓高最多${floors}層，${builtYear}年落成。${extras.length ? `設有${extras.join('、')}。` : ''}`
  // English has returned above, so only the Chinese locales get here, and inLocale gives the text
  // in the caller's form of Chinese.
  return inLocale({ en: '', zh }, locale)
}

/**
 * Picks one of three characters and may add a sentence on estates, all from the kinds of the
 * place. The choices are written once for English and once for Chinese and have to stay in step.
 */
function describe(place: Neighbourhood, locale: Locale): string {
  const has = (kind: string) => place.kinds.includes(kind)
  if (locale === 'en') {
    // The first match wins: a place with both v and o is described as quiet, and one with neither
    // as residential.
    const character = has('v')
      ? 'a quiet place of low houses, close to the hills and the water'
      : has('o')
        ? 'a lively district where homes, shops and offices stand side by side'
        : 'a residential district with shops and schools within a short walk'
    // Tested on its own, so the sentence on estates can follow any of the three characters.
    return `${place.name.en} is ${character}.${has('l') ? ' Its larger estates have club houses and gardens.' : ''}`
  }
  const character = has('v')
    ? '環境寧靜，村屋依山傍水'
    : has('o')
      ? '住宅、商舖與寫字樓並立，生活便利'
      : '以住宅為主，商店和學校近在咫尺'
  // Written once in Chinese and passed through inLocale, as in describeBuilding.
  return inLocale(
    { en: '', zh: `${place.name.zh}${character}。${has('l') ? '區內大型屋苑設有會所和花園。' : ''}` },
    locale,
  )
}
