/*
 * Makes up the texts that go with listings and projects, in English and Chinese. A listing's
 * choices come from one generator seeded by its id: the facts are gathered first, then an opening,
 * a closing, a style and a contact line are drawn, and a last draw settles which languages are
 * returned. Because that generator is shared with the fact gathering, the order and number of
 * draws decide the text. The two project texts draw nothing and go through inLocale to give one
 * language.
 */
import { type Building, fullName } from './buildings'
import type { Listing } from './listings'
import { inLocale, type Locale, type Name } from './names'
import type { Project } from './projects'
import { Random } from './random'

/**
 * Keyed by language code. A missing key means that the lister wrote nothing in that language.
 */
type Summary = Record<string, string>

/**
 * The order is a ranking, since a listing mentions the first view it has: with both sea and city
 * it speaks of the sea. Views that have no entry here, such as a pool or a court, give no
 * sentence.
 */
const VIEWS: [member: string, name: Name][] = [
  ['has_view_sea', { en: 'the sea', zh: '海景' }],
  ['has_view_mountain', { en: 'the hills', zh: '山景' }],
  ['has_view_racecourse', { en: 'the racecourse', zh: '馬場景' }],
  ['has_view_river', { en: 'the river', zh: '河景' }],
  ['has_view_garden', { en: 'the garden', zh: '園景' }],
  ['has_view_city', { en: 'the city', zh: '城市景' }],
]
const OPENINGS: Name[] = [
  { en: 'Bright, quiet and ready to move into.', zh: '光猛開揚，環境寧靜，即可入住。' },
  { en: 'A well-kept home with a practical layout.', zh: '單位保養良好，間隔實用。' },
  { en: 'Rarely on the market: the owner has lived here for ten years.', zh: '罕有放盤，業主自住十年。' },
  { en: 'Newly painted, with plenty of storage.', zh: '全屋新油漆，儲物空間充足。' },
  { en: 'A sunny flat that feels larger than it is.', zh: '採光充足，空間感十足。' },
]
const WORK_OPENINGS: Name[] = [
  { en: 'Practical premises on a busy street.', zh: '人流暢旺，間格實用。' },
  { en: 'Fitted out and ready for business.', zh: '附裝修，即可營業。' },
  { en: 'Open floor with windows on two sides.', zh: '全層開揚，兩邊大窗。' },
]
/**
 * The English wording is also data: describeListing looks for "rent" and "keys" in it to drop
 * closings that don't fit. The first and the last contain neither word, so the filtered list is
 * never empty.
 */
const CLOSINGS: Name[] = [
  { en: 'Viewings in the evening and at weekends are welcome.', zh: '歡迎平日晚間或週末預約睇樓。' },
  { en: 'The keys are with us, so you can see it today.', zh: '有匙在手，即日可睇。' },
  { en: 'The rent can be discussed for a two-year lease.', zh: '租約兩年，租金可議。' },
  { en: 'Please write to arrange a viewing.', zh: '有意請留言預約。' },
]

/**
 * What the lister wrote, by language. Some write a line, some a page in Markdown, some in one
 * language only, and some nothing.
 */
export function describeListing({ record, building, agency }: Listing): Summary | null {
  // The factor and offset differ from those in detailsOf of listings.ts, so the text and the
  // details of one listing don't start from the same seed. Id 100001 gives 1300018 here.
  const random = new Random(record.id * 13 + 5)
  if (random.chance(0.1)) return null
  // Takes a draw for commercial listings and none for homes. Moving this call would change the
  // opening, closing and style of commercial listings.
  const facts = factsOf({ record, building }, random)
  const opening = random.pick(record.is_commercial_listing ? WORK_OPENINGS : OPENINGS)
  // A listing for sale can't offer to discuss the rent, and a lister without an agency can't speak
  // of keys held "with us".
  const closing = random.pick(
    CLOSINGS.filter(({ en }) => (record.is_rental || !en.includes('rent')) && (agency || !en.includes('keys'))),
  )
  // Names that stand twice are twice as likely: one listing in five gets a single line, two plain
  // paragraphs and two Markdown.
  const style = random.pick(['line', 'plain', 'plain', 'markdown', 'markdown'])
  const phone = String(record.contact_phone)
  // Drawn whatever the style, though only Markdown prints it, so the draw for the languages below
  // keeps its place.
  const contact = random.chance(0.4)
    ? {
        en: `Call [${phone}](tel:${phone}) or write to [${record.contact_email}](mailto:${record.contact_email}).`,
        zh: `請致電 [${phone}](tel:${phone}) 或電郵 [${record.contact_email}](mailto:${record.contact_email})。`,
      }
    : undefined

  // Holds no draws of its own, so both languages carry the same opening, facts and closing.
  const write = (language: keyof Name) => {
    const name = fullName(building)[language]
    const lines = facts.map((fact) => fact[language])
    if (style === 'line') return opening[language]
    // English sentences need a space between them. Chinese ones end in a full-width stop and are
    // joined directly.
    if (style === 'plain')
      return [opening[language], lines.join(language === 'en' ? ' ' : ''), closing[language]].join('\n\n')
    const heading = language === 'en' ? 'What you get' : '單位特色'
    // The facts lose their final stop as bullets, and the contact line is spread in so that its
    // absence leaves no blank paragraph.
    return [
      `**${name}**${agency ? (language === 'en' ? ` with ${agency.name.en}` : `（${agency.name.zh}）`) : ''}`,
      opening[language],
      `### ${heading}`,
      lines.map((line) => `- ${line.replace(/[.。]$/, '')}`).join('\n'),
      closing[language],
      ...(contact ? [contact[language]] : []),
    ].join('\n\n')
  }

  const chinese = write('zh')
  // Below 0.15 the text is English alone, from 0.15 up to 0.3 Chinese alone, and otherwise all
  // three keys are filled.
  const languages = random.next()
  if (languages < 0.15) return { en: write('en') }
  // Older entries of Hong Kong's listers carry the territory's own code.
  if (languages < 0.3) return { 'zh-HK': chinese }
  return { en: write('en'), 'zh-TW': chinese, 'zh-CN': inLocale({ en: '', zh: chinese }, 'zh-CN') }
}

/** What the seller of a project abroad says of it, with the line breaks that its texts come with. */
export function describeProjectAbroad(building: Building, city: Name, locale: Locale) {
  const text = (en: string, zh: string) => inLocale({ en, zh }, locale)
  const { en, zh } = building.name
  return {
    general_description: text(
      `${en} is a new address in the heart of ${city.en}.<br/>Shops, parks and the railway are a short walk away.`,
      `${zh}位處${city.zh}核心地段。<br/>商店、公園及車站均在步行距離內。`,
    ),
    feature_description: text(
      '- Concierge around the clock<br>- Gym and pool<br>- Roof garden',
      '- 二十四小時禮賓服務<br>- 健身室及泳池<br>- 空中花園',
    ),
    project_completion_description: text(`Expected in ${building.builtYear}`, `預計${building.builtYear}年落成`),
  }
}

/** Some operators write nothing. */
export function describeServicedProject({ id, type, name, building }: Project, locale: Locale) {
  if (id % 7 === 0) return null
  const text = (en: string, zh: string) => inLocale({ en, zh }, locale)
  const { en, zh } = building.neighbourhood.name
  // Offices get a service_description and the other types a feature_description, so callers can't
  // count on either member.
  const isOffice = type === 'serviced_office' || type === 'coworking_space'
  return isOffice
    ? {
        general_description: text(
          `${name.en} has desks and private offices for teams of any size.<br/>Move in within a day, and stay for a month or for years.`,
          `${name.zh}提供不同大小的辦公桌及私人辦公室。<br/>一日內即可遷入，租期靈活。`,
        ),
        service_description: text(
          '- Reception and mail<br>- Meeting rooms<br>- Coffee and tea',
          '- 接待及郵件處理<br>- 會議室<br>- 咖啡及茶',
        ),
      }
    : {
        general_description: text(
          `${name.en} offers furnished rooms in the middle of ${en}.<br/>Bills and internet are included.`,
          `${name.zh}位於${zh}中心，全屋傢俬。<br/>租金包水電及上網。`,
        ),
        feature_description: text(
          '- Weekly cleaning<br>- Laundry room<br>- Shared roof terrace',
          '- 每週清潔<br>- 洗衣房<br>- 共用天台',
        ),
      }
}

/**
 * Facts come out in reading order. Both branches add at least one fixed sentence, so the list is
 * never empty.
 */
function factsOf({ record, building }: Pick<Listing, 'record' | 'building'>, random: Random): Name[] {
  const facts: Name[] = []
  const stop = building.nearStops[0]
  if (stop) {
    // A distance of 0.5 gives 7 minutes. One of 0.02 would round to 0 and is raised to 1, which
    // also selects the singular.
    const minutes = Math.max(1, Math.round(stop.distance * 14))
    facts.push({
      en: `${minutes} ${minutes === 1 ? 'minute' : 'minutes'} on foot to ${stop.stop.name.en} station.`,
      zh: `步行${minutes}分鐘到${stop.stop.name.zh}站。`,
    })
  }
  const view = VIEWS.find(([member]) => record[member])
  if (view) facts.push({ en: `Wide view of ${view[1].en}.`, zh: `開揚${view[1].zh}。` })
  if (record.is_commercial_listing) {
    facts.push({ en: 'Goods lift, and loading in front of the building.', zh: '設載貨電梯，門前可上落貨。' })
    if (random.chance(0.5)) facts.push({ en: 'Access around the clock.', zh: '二十四小時出入。' })
    return facts
  }
  // Studios and flats with one bedroom get no sentence, which also spares the English a singular
  // form.
  if (record.bedrooms_count > 1)
    facts.push({
      en: `${record.bedrooms_count} bedrooms, each with a window and room for a wardrobe.`,
      zh: `${record.bedrooms_count}間睡房，間間有窗，可放衣櫃。`,
    })
  if (record.has_feature_balcony)
    facts.push({ en: 'Balcony off the living room, large enough for a table.', zh: '客廳連露台，可放餐桌。' })
  if (record.last_renovated_year)
    facts.push({ en: `Renovated in ${record.last_renovated_year}.`, zh: `${record.last_renovated_year}年裝修。` })
  if (record.has_electrical_appliance) facts.push({ en: 'Appliances are included.', zh: '包電器。' })
  if (building.facilities.club_house)
    facts.push({ en: 'Residents’ club house with gym and reading room.', zh: '住客會所設健身室及閱讀室。' })
  if (building.petFriendly) facts.push({ en: 'Pets are welcome.', zh: '可養寵物。' })
  facts.push({ en: 'Supermarket, market and bus stops around the corner.', zh: '樓下即有超市、街市及巴士站。' })
  return facts
}
