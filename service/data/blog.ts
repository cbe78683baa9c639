/*
 * Makes up the blog of the sample service in English and Chinese. A fixed list of articles and a
 * run of generated monthly reports are both dated back from the given moment, then merged, sorted
 * from new to old and numbered. The categories are shared objects: a post refers to the same one
 * that the exported list holds.
 */
import { nameOf, type Name } from './names'

export interface BlogCategory {
  id: number
  name: Name
  slug: string
}

export interface BlogPost {
  id: number
  title: Name
  /**
   * Can hold numeric HTML entities, as the article on pets does for its apostrophes.
   */
  text: Name
  category: BlogCategory
  /** The same in both languages' addresses. */
  tags: Name[]
  /**
   * A path from the root of the service, such as /pictures/living/900.jpg for the first article.
   */
  picture: string
  modified: Date
}

const category = (id: number, slug: string, name: string): BlogCategory => ({ id, slug, name: nameOf(name) })

/**
 * Ids are given by hand and have to stay unique; 1 is taken by the first entry of blogCategories.
 */
const MARKET = category(2, 'market', 'Market news|市場消息')
const BUYING = category(3, 'buying', 'Buying guide|置業指南')
const RENTING = category(4, 'renting', 'Renting|租屋貼士')
const LIVING = category(5, 'living', 'Home and living|家居生活')
const PLACES = category(6, 'neighbourhoods', 'Neighbourhoods|社區漫步')

/** The first is the publishing system's own, and empty. */
export const blogCategories = [category(1, 'blog', 'Blog|博客'), MARKET, BUYING, RENTING, LIVING, PLACES]

/**
 * Read by position in makeBlog. The picture is the name of a folder under /pictures, and the other
 * texts hold English and Chinese with a bar between.
 */
type Article = [category: BlogCategory, picture: string, tags: string, title: string, text: string]

/**
 * The order sets the dates: the first article is the newest, and one inserted at the top makes the
 * others four days older.
 */
const articles: Article[] = [
  [
    BUYING,
    'living',
    'first-home budget|首次置業 預算',
    'What a first home costs beyond its price|首次置業，樓價以外的開支',
    'Stamp duty, a lawyer, the agent and the first coat of paint: set aside a twentieth of the price before you make an offer.|印花稅、律師費、佣金，還有入伙前的油漆：出價之前，先預留樓價約百分之五。',
  ],
  [
    PLACES,
    'view',
    'harbour walks|海港 散步',
    'Five quiet neighbourhoods near the harbour|海港旁五個寧靜社區',
    'A few minutes from the ferry the streets turn narrow and the shops close early. We walked five of them on a Sunday morning.|離開碼頭不過幾分鐘，街道變窄，店舖早早關門。我們在星期日早上走訪了五個社區。',
  ],
  [
    BUYING,
    'plan-2',
    'floor-plan viewing|平面圖 睇樓',
    'How to read a floor plan|如何看懂平面圖',
    'Start with the door, walk the plan with a finger, and look where the sun comes in. Thick lines are walls that have to stay.|由大門開始，用手指走一遍，再看陽光從哪裡進來。粗線代表不能拆的牆。',
  ],
  [
    RENTING,
    'bedroom',
    'pets lease|寵物 租約',
    'Renting with a pet: what to ask|帶寵物租屋要問甚麼',
    'Ask for the building&#8217;s rules in writing, not only for the landlord&#8217;s word, and agree on who pays for scratched floors.|除了業主的口頭答應，也要看大廈公契，並講明刮花地板由誰負責。',
  ],
  [
    LIVING,
    'kitchen',
    'kitchen storage small-homes|廚房 收納 小單位',
    'Small kitchens that work|好用的小廚房',
    'One long worktop beats two short ones. Hang what you use each day, and put the rest above the door.|一張長枱面勝過兩張短的。每天要用的掛起來，其餘放到門頂。',
  ],
  [
    RENTING,
    'lobby',
    'lease deposit|租約 按金',
    'Your lease, line by line|逐句看懂租約',
    'The break clause, the deposit and the repairs: three paragraphs decide most quarrels between tenants and landlords.|退租條款、按金和維修：租客與業主的爭執，多半由這三段決定。',
  ],
  [
    LIVING,
    'living',
    'light plants|採光 植物',
    'Bring more light into a north-facing flat|讓朝北單位更明亮',
    'Pale floors, a mirror across from the window and curtains that clear the glass do more than another lamp.|淺色地板、窗對面的鏡子，以及不遮玻璃的窗簾，比多一盞燈更有用。',
  ],
  [
    PLACES,
    'street',
    'schools families|學校 家庭',
    'Where families move for the schools|為學校而搬的家庭都去了哪裡',
    'School nets move rents by a tenth. These streets lie just inside the line and still have a park at the corner.|校網能令租金相差一成。這些街道剛好在界線之內，轉角還有公園。',
  ],
  [
    BUYING,
    'facade',
    'new-developments payment|新盤 付款',
    'New development or second-hand?|買新盤還是二手樓？',
    'One is new and not there yet, the other is there and not new. We compare price, size and the time until you hold the keys.|一個全新但未落成，一個現成但不新。我們比較樓價、面積和收樓時間。',
  ],
  [
    LIVING,
    'bathroom',
    'renovation|裝修',
    'A new bathroom in ten days|十日換個新浴室',
    'Order the tiles before the workers, keep the pipes where they are, and ask the neighbours for the quiet hours.|先訂瓷磚再約師傅，水管位置不變，並先向鄰居問好安靜時段。',
  ],
  [
    PLACES,
    'cottage',
    'village-houses islands|村屋 離島',
    'A village house, an hour from the office|離公司一小時的村屋',
    'More room, a roof of your own and a ferry timetable to learn by heart.|更大的空間、自己的天台，還有一張要背熟的船期表。',
  ],
]

const MONTHS_OF_REPORTS = 24
const DAY = 86400_000

const textIn = (date: Date, locale: string) => date.toLocaleDateString(locale, { year: 'numeric', month: 'long' })

/** Articles every few days, and between them a report for each past month. */
export function makeBlog(now = new Date()): BlogPost[] {
  // Article 0 is 1 day old, article 1 is 5 days old and article 10 is 41. The picture numbers go
  // up by ten along with them, from 900 to 1000.
  const written = articles.map(([category, picture, tags, title, text], index) => ({
    category,
    picture: `/pictures/${picture}/${900 + index * 10}.jpg`,
    tags: tagsOf(tags),
    title: nameOf(title),
    text: nameOf(text),
    modified: new Date(now.getTime() - (index * 4 + 1) * DAY),
  }))
  // Each report is dated nine o'clock on the first day after the month it covers, so last month's
  // carries the first of this month.
  const reports = Array.from({ length: MONTHS_OF_REPORTS }, (_, index) => {
    // Date carries negative months over into the year before: in March, index 0 is February and
    // index 2 is month -1, which is December. Day 1 exists in every month, so none is skipped when
    // today is the 31st.
    const month = new Date(now.getFullYear(), now.getMonth() - 1 - index, 1)
    const [en, zh] = [textIn(month, 'en'), textIn(month, 'zh-TW')]
    return {
      category: MARKET,
      picture: `/pictures/${index % 2 ? 'offices' : 'facade'}/${500 + index * 10}.jpg`,
      tags: tagsOf('rents prices|租金 樓價'),
      title: { en: `Prices and rents in ${en}`, zh: `${zh}樓價與租金` },
      text: {
        en: `What was paid for homes in ${en}, district by district, and how long they had been on offer.`,
        zh: `${zh}各區住宅的成交價，以及放盤多久才售出或租出。`,
      },
      modified: new Date(month.getFullYear(), month.getMonth() + 1, 1, 9),
    }
  })
  // Numbered only after sorting, so a higher id means a newer post: 11 articles and 24 reports get
  // 1000 down to 966. Articles move with now while reports keep to the calendar, so an article's
  // id can differ from one day to another.
  return [...written, ...reports]
    .sort((a, b) => b.modified.getTime() - a.modified.getTime())
    .map((post, index) => ({ id: 1000 - index, ...post }))
}

/**
 * Spaces part the tags, so a tag of two English words needs a hyphen: "first-home budget|首次置業 預算"
 * gives first-home with 首次置業 and budget with 預算. The languages are paired by position, and a tag
 * without a Chinese partner keeps its English text.
 */
function tagsOf(source: string): Name[] {
  const { en, zh } = nameOf(source)
  const inChinese = zh.split(' ')
  return en.split(' ').map((tag, index) => ({ en: tag, zh: inChinese[index] ?? tag }))
}
