/*
 * Turns developments into plain records for lists, detail pages and single flats, in the words of
 * the given locale. The details start from the general building record, lay the list record over
 * it and then add or replace fields, with helpers for pictures, discounts, plans and agents. Much
 * of what varies between developments is derived from the seed, so it stays the same from call to
 * call, while dates counted in days from now move along with the clock.
 */
import { developerOf, type Development, type DevelopmentUnit, type Layout } from './data/developments'
import { inLocale, nameOf, type Locale } from './data/names'
import { Random } from './data/random'
import type { Records } from './records'

const DAY = 86400_000
const daysFrom = (time: number, days: number) => new Date(time + days * DAY).toISOString()

/** As a list shows it. */
export function listedDevelopment(development: Development, locale: Locale) {
  const { building, units, areas, prices, ready, seed } = development
  const { sale, neighbourhood, floors } = building
  const now = Date.now()
  // A fresh generator for each call repeats the same draws. first_price_list_date draws only where
  // there are prices, so it shifts the draw that first_sales_date gets; swapping the two would
  // change both.
  const random = new Random(seed)
  // A development's building must have a sale, here and in developmentDetails. The 12.5 below
  // equals what discountsOf offers with plan 1: 6 + 1 + 0.5 for the plan and its options, and 2 +
  // 3 for the bonuses still open.
  const hasDiscounts = sale!.hasPrices && sale!.timeline === 'price_list'
  const count = (status: DevelopmentUnit['status']) => units.filter((unit) => unit.status === status).length
  // Units without a listed price or a known area drop out. If none are left the minimum has to be
  // set to null, since Math.min of nothing is Infinity.
  const perSqft = units.flatMap(({ unit, listedPrice }) =>
    listedPrice && unit.netArea ? [Math.round(listedPrice / unit.netArea)] : [],
  )
  return {
    id: building.id,
    name: inLocale(building.name, locale),
    neighbourhood: { id: neighbourhood.id, name: inLocale(neighbourhood.name, locale) },
    latitude: building.position[0],
    longitude: building.position[1],
    images: picturesOf(development),
    minimum_unit_price: prices?.[0] ?? null,
    maximum_unit_price: prices?.[1] ?? null,
    minimum_unit_price_per_area: perSqft.length > 0 ? Math.min(...perSqft) : null,
    total_max_discount: hasDiscounts ? '12.5' : null,
    min_discount: hasDiscounts ? 3 : null,
    minimum_property_area_size: areas[0],
    maximum_property_area_size: areas[1],
    details: {
      unit_description:
        seed % 5 === 0
          ? inLocale({ en: `${units.length} flats and houses`, zh: `${units.length}個住宅單位及洋房` }, locale)
          : String(units.length),
      developer_entities: [developerOf(building), ...(seed % 4 === 0 ? [nameOf('Kingfisher Land|翠鳥地產')] : [])].map(
        (name) => ({ name: inLocale(name, locale) }),
      ),
    },
    sales_state: {
      sale_timeline: sale!.timeline,
      current_development_status: sale!.status,
      first_price_list_date: sale!.hasPrices ? daysFrom(now, -random.integer(200, 330)) : null,
      first_sales_date: daysFrom(now, sale!.hasBegun ? -random.integer(120, 190) : random.integer(20, 60)),
      estimated_material_date: ready,
      estimated_material_date_precision: ['display_date_precision_month', 'display_date_precision_year', null][
        seed % 3
      ],
      sale_location: sale!.hasBegun
        ? inLocale(
            { en: `${1 + (floors % 20)}/F, Harbour Gallery, Canton Road`, zh: `廣東道海港匯${1 + (floors % 20)}樓` },
            locale,
          )
        : null,
    },
    unit_summary: { for_sale: count('for_sale'), sold: count('sold'), not_for_sale_yet: count('not_for_sale_yet') },
  }
}

/** All about one. */
export function developmentDetails(development: Development, records: Records, locale: Locale) {
  const { building, towers, layouts, units, prices, ready, seed } = development
  const { sale } = building
  const now = Date.now()
  // Spread after the building record below, so its fields win where both have the same name. Its
  // details are replaced as a whole further down, which is why they are spread again there.
  const listed = listedDevelopment(development, locale)
  const bedrooms = layouts.map((layout) => layout.bedrooms)
  const inWords = (en: string, zh: string) => inLocale({ en, zh }, locale)
  // The newest comes first: with a count of 7, the first is number 7, printed 9 days ago, and the
  // next is number 6, printed 32 days ago. Each third one has no file name. Without prices there
  // are no documents, whatever the count.
  const documents = (kind: string, name: [string, string], count: number) =>
    Array.from({ length: sale!.hasPrices ? count : 0 }, (_, index) => ({
      printed_at: daysFrom(now, -9 - 23 * index),
      custom_sequence_label: String(count - index),
      file_url: `/web/documents/${kind}-${building.id}-${count - index}.pdf`,
      file_name: index % 3 === 2 ? null : `${inWords(...name)} ${count - index}`,
    }))
  // There must be at least one layout. Math.min and Math.max of nothing are infinite, and JSON
  // would turn that into null.
  const areas = layouts.map(({ area }) => area)
  return {
    ...records.building(building, locale),
    ...listed,
    built_year: new Date(ready).getUTCFullYear(),
    video_id: seed % 3 === 0 ? `sample-${seed}` : null,
    standalone_panorama_urls: seed % 4 === 1 ? [`/web/panorama/${seed}`] : [],
    created_at: daysFrom(now, -340),
    general_description: inWords(
      `${listed.name} offers ${units.length} flats over ${building.floors} floors in ${listed.neighbourhood.name}, minutes from the station.`,
      `${building.name.zh}位於${building.neighbourhood.name.zh}，樓高${building.floors}層，提供${units.length}個單位，鄰近車站。`,
    ),
    total_parking_space_count: Math.round(units.length / 6),
    has_feature_beam_plus: seed % 2 === 0,
    minimum_property_price: prices?.[0] ?? null,
    minimum_bedroom_count: Math.min(...bedrooms),
    maximum_bedroom_count: Math.max(...bedrooms),
    details: {
      ...listed.details,
      management_company_name: inLocale(building.management, locale),
      block_description: inWords(
        towers.length > 0 ? `${towers.length} towers` : '1 tower',
        `${Math.max(1, towers.length)}座`,
      ),
      unit_per_floor_description: String(Math.max(1, Math.round(layouts.length / Math.max(1, towers.length)))),
      school_catchment_area: primarySchoolArea(records.building(building, locale).school_catchment_areas),
      real_estate_project_website_url: `/web/developments/${building.id}`,
    },
    visible_new_development_sections: sale!.timeline ? ['all'] : ['none'],
    price_lists: documents('price-list', ['Price List', '價單'], sale!.timeline === 'tender' ? 0 : 7).map(
      ({ file_name: _, ...list }, index) => ({
        ...list,
        created_at: list.printed_at,
        unit_count: Math.max(1, Math.round(units.length / 8) - index),
        area_size_min: Math.min(...areas),
        area_size_max: Math.max(...areas),
        price_min: prices?.[0] ?? null,
        price_max: prices?.[1] ?? null,
      }),
    ),
    sales_arrangements: documents('sales-arrangement', ['Sales Arrangement', '銷售安排'], 6),
    sales_brochure: documents('sales-brochure', ['Sales Brochure', '售樓說明書'], 2),
    register_of_transactions: documents('register', ['Register of Transactions', '成交紀錄冊'], sale!.hasBegun ? 1 : 0),
    discounts: sale!.hasPrices && sale!.timeline === 'price_list' ? discountsOf(seed, now, locale) : [],
    ...plansOf(development, locale),
    is_housing_estate_parent: towers.length > 0,
    block_buildings: towers.map(({ id, name }) => ({ id, name: inLocale(name, locale) })),
    ...agentsOf(seed, locale),
  }
}

/**
 * The field comes untyped from the building record and has to be an array; without a primary entry
 * the result is null.
 */
const primarySchoolArea = (areas: unknown) =>
  (areas as { education_level: string }[]).find(({ education_level }) => education_level === 'primary') ?? null

/**
 * The keys become part of the picture's path and the values its banner_type. Order matters too, as
 * a scene's position goes into the picture number.
 */
const SCENES = {
  facade: 'property_appearance',
  living: 'show_room',
  bedroom: 'show_room',
  street: 'street_view',
  kitchen: 'show_room',
  lobby: 'clubhouse',
  shop: 'nearby_malls',
  view: null,
}

/** Some developments have no pictures yet. */
function picturesOf({ building, seed }: Development) {
  if (seed % 11 === 1) return []
  return Object.entries(SCENES).map(([scene, banner_type], index) => {
    // Each building has ten numbers and uses eight, so pictures of two buildings never clash:
    // building 52 has 520 to 527.
    const url = `/pictures/${scene}/${building.id * 10 + index}.jpg`
    return { url, full_url: `${url}?w=1600&h=1200`, banner_type }
  })
}

function discountsOf(seed: number, now: number, locale: Locale) {
  // The extra fields are spread last so that they replace the nulls above them.
  const discount = (
    number: number,
    discount_type: string,
    discount_rate: string,
    en: string,
    zh: string,
    more: object = {},
  ) => ({
    id: seed * 100 + number,
    title: inLocale({ en, zh }, locale),
    discount_type,
    discount_rate,
    discount_parent_id: null,
    expired_at: null,
    description: null,
    remarks: null,
    ...more,
  })
  const text = (en: string, zh: string) => inLocale({ en, zh }, locale)
  // Makes a discount an option of number 1, so it must equal the id given to that plan: 701 for
  // seed 7.
  const option = { discount_parent_id: seed * 100 + 1 }
  // Numbers 3 and 23 have expired, 22 ends in 90 days and the others have no end. Options 11 and
  // 12 stand apart from their plan, so they can be matched only by discount_parent_id, not by
  // place.
  return [
    discount(11, 'payment_schemes', '1.0', 'Early settlement', '提早付清', option),
    discount(2, 'payment_schemes', '4.0', '120-day payment plan', '120天付款計劃', {
      description: text(
        '5% on signing, a further 5% within 60 days, and the **balance within 120 days**.',
        '簽署臨時合約時付5%，60天內再付5%，**120天內付清餘款**。',
      ),
    }),
    discount(1, 'payment_schemes', '6.0', '90-day cash payment plan', '90天現金付款計劃', {
      description: text('- 5% on signing\n- 95% within 90 days', '- 簽署臨時合約時付5%\n- 90天內付95%'),
      remarks: text('One plan per buyer.', '每名買家只可選用一個計劃。'),
    }),
    discount(12, 'payment_schemes', '0.5', 'Without a mortgage', '不作按揭', option),
    discount(3, 'payment_schemes', '9.0', 'Opening weekend plan', '開售週末計劃', { expired_at: daysFrom(now, -30) }),
    discount(21, 'payment_bonus', '2.0', 'Stamp duty benefit', '印花稅優惠', {
      description: text('Paid back when the sale is completed.', '成交時回贈。'),
    }),
    discount(22, 'payment_bonus', '3.0', 'First 100 buyers', '首100名買家優惠', { expired_at: daysFrom(now, 90) }),
    discount(23, 'payment_bonus', '5.0', 'Spring offer', '春季優惠', { expired_at: daysFrom(now, -60) }),
  ]
}

function plansOf({ building, towers, layouts }: Development, locale: Locale) {
  const text = (en: string, zh: string) => inLocale({ en, zh }, locale)
  const picture = (bedrooms: number, id: number) => ({
    url: `/pictures/plan-${bedrooms}/${id}.jpg?w=1200&h=900`,
    thumb_image_url: `/pictures/plan-${bedrooms}/${id}.jpg?w=320&h=240`,
  })
  // Without a tower the building itself stands in. The site plan relies on this when it passes an
  // empty object.
  const blockOf = ({ tower }: Pick<Layout, 'tower'>) => ({
    building_id: tower?.id ?? building.id,
    building_name: inLocale(tower?.name ?? building.name, locale),
  })
  // Also the key by which layouts are grouped below, so layouts with equally many bedrooms fall
  // together, even across towers.
  const nameOfLayout = ({ bedrooms }: Layout) =>
    bedrooms === 0 ? text('Studio', '開放式') : text(`${bedrooms} Bedroom${bedrooms > 1 ? 's' : ''}`, `${bedrooms}房`)
  // Makes two fields from one name: 'net_area' with 300, null and 450 gives net_area_min 300 and
  // net_area_max 450. Missing values are skipped, and both fields are null if nothing remains.
  const range = (name: string, values: (number | null | undefined)[]) => {
    const known = values.filter((value) => value != null)
    return {
      [`${name}_min`]: known.length ? Math.min(...known) : null,
      [`${name}_max`]: known.length ? Math.max(...known) : null,
    }
  }
  // A Set keeps the order in which names first appear, so the groups follow the order of the
  // layouts.
  const names = [...new Set(layouts.map(nameOfLayout))]
  return {
    layout_details: names.map((layout_identifier) => {
      const own = layouts.filter((layout) => nameOfLayout(layout) === layout_identifier)
      return {
        layout_identifier,
        ...range(
          'net_area',
          own.map(({ area }) => area),
        ),
        real_estate_units_count: own.reduce((sum, layout) => sum + layout.units.length, 0),
      }
    }),
    real_estate_floor_plans: layouts.map((layout) => {
      // Gives an array, so callers must test its length, as an empty array is truthy. The card
      // below shows for_sale if a single unit is, then not_for_sale_yet, and sold only when
      // neither is found.
      const has = (status: string) => layout.units.filter((unit) => unit.status === status)
      return {
        id: layout.id,
        name: text(`Flat ${layout.flat}`, `${layout.flat}室`),
        ...picture(layout.bedrooms, layout.id),
        layout_identifier: nameOfLayout(layout),
        bedroom_count: layout.bedrooms,
        ...blockOf(layout),
        floor_plan_card_sale_status: has('for_sale').length
          ? 'for_sale'
          : has('not_for_sale_yet').length
            ? 'not_for_sale_yet'
            : 'sold',
        ...range(
          'net_area_size',
          layout.units.map(({ unit }) => unit.netArea),
        ),
        ...range(
          'sale_price',
          layout.units.map(({ listedPrice }) => listedPrice),
        ),
        ...range(
          'sold_price',
          has('sold').map(({ unit }) => unit.sales[0]?.price),
        ),
        total_count: layout.units.length,
        for_sale_count: has('for_sale').length,
        sold_count: has('sold').length,
        unit_records: layout.units.map(({ unit }) => unit.id),
      }
    }),
    building_floor_plans: [
      // The whole site, where there is more than one tower.
      ...(towers.length > 0
        ? [
            {
              id: building.id * 100 + 19,
              name: text('Site plan', '總平面圖'),
              ...picture(3, building.id),
              ...blockOf({}),
            },
          ]
        : []),
      ...(towers.length > 0 ? towers : [undefined]).map((tower, index) => ({
        id: building.id * 100 + 20 + index,
        name: text('Typical floor', '標準層'),
        ...picture(3, building.id * 10 + index),
        ...blockOf({ tower }),
      })),
    ],
    real_estate_unit_floor_plans: layouts.map(({ flat, bedrooms }, index) => {
      // Counting from 40 keeps clear of the site plan at 19 and of the typical floors from 20 on,
      // as long as there are at most 20 towers. Building 52 starts at 5240.
      const id = building.id * 100 + 40 + index
      return { id, name: text(`Flat ${flat}, top floor`, `頂層${flat}室`), url: picture(bedrooms, id).url }
    }),
  }
}

/**
 * Turns one flat into its record. Missing prices become 0, while missing dates and areas stay
 * null, so readers must treat the two differently. The sold price is that of the latest sale,
 * which stands first in the unit's list.
 */
export function developmentUnit(
  { unit, tower, status, listedPrice, soldAt, releasedAt, plans }: DevelopmentUnit,
  locale: Locale,
) {
  const { id, building, floor, flat, netArea, grossArea, sales } = unit
  const date = (time: number | null) => time && new Date(time).toISOString()
  // Number('G') is NaN, so a flat on a floor named G never counts as the top one. A top flat of
  // 500 gets a roof of 300; one of unknown area is reckoned as 300 and gets 180.
  const isTop = Number(floor) === building.floors
  return {
    id,
    building_id: tower?.id ?? building.id,
    building_name: inLocale(tower?.name ?? building.name, locale),
    floor,
    flat,
    sale_status: status,
    listed_price: listedPrice ?? 0,
    sold_price: sales[0]?.price ?? 0,
    sold_date: date(soldAt),
    release_date: date(releasedAt),
    net_area_size: netArea,
    gross_area_size: grossArea,
    balcony_area_size: netArea && netArea > 290 ? 22 : 0,
    utility_platform_area_size: netArea && netArea > 430 ? 16 : 0,
    air_conditioning_plant_room_area_size: 11,
    roof_area_size: isTop ? Math.round((netArea ?? 300) * 0.6) : 0,
    garden_area_size: floor === 'G' ? 180 : 0,
    floor_plans: plans,
  }
}

/**
 * The order must match the columns of MIXES, because agentsOf looks up the count by position.
 */
const AGENCIES = {
  midland_agent_users: 'midland_realty_international_limited',
  centaline_agent_users: 'centaline_property',
  hk_property_agent_users: 'hong_kong_property',
}
/** Which agencies sell a development, and with how many agents. */
const MIXES = [
  [5, 4, 2],
  [3, 0, 0],
  [0, 5, 0],
  [2, 0, 4],
  [0, 0, 0],
  [0, 0, 1],
]
const PEOPLE = [
  'Ada Lau|劉雅雯',
  'Marcus Ho|何文傑',
  'Vivian Tse|謝慧欣',
  'Jason Kwok|郭俊賢',
  'Cherry Mak|麥芷晴',
].map(nameOf)

/**
 * Gives one list per agency, empty where the mix says 0. The seed picks the mix: 8 % 6 is 2, so
 * seed 8 has five agents in the second list and none in the others.
 */
export function agentsOf(seed: number, locale: Locale) {
  return Object.fromEntries(
    Object.entries(AGENCIES).map(([list, agency_identifier], agency) => [
      list,
      Array.from({ length: MIXES[seed % MIXES.length]![agency]! }, (_, index) => {
        // At most three agencies and five agents each keep ids apart within a seed's hundred: the
        // five of seed 8 are 810 to 814.
        const id = seed * 100 + agency * 10 + index
        // The remainder keeps the local part at eight digits, from 55000000 to 64999998, and the
        // same id gets the same number each time.
        const phone = `852${5500_0000 + ((id * 7919) % 999_9999)}`
        // In each list the second agent has no licence number and the third no WhatsApp phone.
        // Messages are percent-encoded except for the one with the bare sign, on which
        // decodeURIComponent throws, so a reader must be ready for that.
        return {
          id,
          full_name: inLocale(PEOPLE[(seed + agency + index) % PEOPLE.length]!, locale),
          agent_license_number: index === 1 ? null : `S-${100000 + (id % 899999)}`,
          agency_identifier,
          contact_phone: phone,
          whatsapp_contact_phone: index === 2 ? null : phone,
          sms_contact_phone: phone,
          // The second has written his with a bare per cent sign.
          custom_whatsapp_message:
            agency === 1
              ? index === 1
                ? '100% interested'
                : encodeURIComponent('Is a 2-bedroom flat left? #1 & up')
              : null,
          web_url: agency === 1 ? `/web/agents/${id}` : null,
          avatar_image: { url: `/pictures/avatar/${(id % 40) + 1}.jpg` },
          agent_building_relationship_id: id * 3,
        }
      }),
    ]),
  )
}
