/**
 * Holds a fixed table that ties each country's English name to its URL words in English,
 * simplified and traditional Chinese. A lookup can go either way, from name to slug or from slug
 * to name, because no value occurs twice within a column. The slug must be read from the table and
 * not built from the name: "United Kingdom" has `uk` and "United States" has `usa`.
 */
export interface CountryIdentifier {
  /** The English name that the overseas filter and the web service use. */
  name: string
  /**
   * The slug fields spell the language with underscores, while `LinkLanguage` has `zh-cn` and
   * `zh-tw`, so a link language can't serve as a field name without conversion.
   */
  slug_en: string
  slug_zh_cn: string
  slug_zh_tw: string
}

/**
 * The Chinese slugs are plain characters, not percent-encoded. Both Chinese columns are filled
 * even where they agree, as for Singapore, so a reader needs no fallback from one to the other.
 */
const COUNTRY_IDENTIFIERS: readonly CountryIdentifier[] = [
  { name: 'Hong Kong', slug_en: 'hong-kong', slug_zh_cn: '香港', slug_zh_tw: '香港' },
  { name: 'Taiwan', slug_en: 'taiwan', slug_zh_cn: '台湾', slug_zh_tw: '台灣' },
  { name: 'China', slug_en: 'china', slug_zh_cn: '中国', slug_zh_tw: '中國' },
  { name: 'Singapore', slug_en: 'singapore', slug_zh_cn: '新加坡', slug_zh_tw: '新加坡' },
  { name: 'United Kingdom', slug_en: 'uk', slug_zh_cn: '英国', slug_zh_tw: '英國' },
  { name: 'United States', slug_en: 'usa', slug_zh_cn: '美国', slug_zh_tw: '美國' },
  { name: 'Canada', slug_en: 'canada', slug_zh_cn: '加拿大', slug_zh_tw: '加拿大' },
  { name: 'Australia', slug_en: 'australia', slug_zh_cn: '澳洲', slug_zh_tw: '澳洲' },
  { name: 'Japan', slug_en: 'japan', slug_zh_cn: '日本', slug_zh_tw: '日本' },
  { name: 'Brazil', slug_en: 'brazil', slug_zh_cn: '巴西', slug_zh_tw: '巴西' },
  { name: 'Thailand', slug_en: 'thailand', slug_zh_cn: '泰国', slug_zh_tw: '泰國' },
  { name: 'Vietnam', slug_en: 'vietnam', slug_zh_cn: '越南', slug_zh_tw: '越南' },
  { name: 'Philippines', slug_en: 'philippines', slug_zh_cn: '菲律宾', slug_zh_tw: '菲律賓' },
  { name: 'Cambodia', slug_en: 'cambodia', slug_zh_cn: '柬埔寨', slug_zh_tw: '柬埔寨' },
  { name: 'Indonesia', slug_en: 'indonesia', slug_zh_cn: '印尼', slug_zh_tw: '印尼' },
  { name: 'Malaysia', slug_en: 'malaysia', slug_zh_cn: '马来西亚', slug_zh_tw: '馬來西亞' },
  { name: 'Germany', slug_en: 'germany', slug_zh_cn: '德国', slug_zh_tw: '德國' },
  {
    name: 'United Arab Emirates',
    slug_en: 'united-arab-emirates',
    slug_zh_cn: '阿拉伯联合大公国',
    slug_zh_tw: '阿拉伯聯合大公國',
  },
  { name: 'Mauritius', slug_en: 'mauritius', slug_zh_cn: '毛里求斯', slug_zh_tw: '毛里求斯' },
  { name: 'Portugal', slug_en: 'portugal', slug_zh_cn: '葡萄牙', slug_zh_tw: '葡萄牙' },
  { name: 'Finland', slug_en: 'finland', slug_zh_cn: '芬兰', slug_zh_tw: '芬蘭' },
  { name: 'Cyprus', slug_en: 'cyprus', slug_zh_cn: '塞浦路斯', slug_zh_tw: '塞浦路斯' },
  { name: 'Myanmar', slug_en: 'myanmar', slug_zh_cn: '缅甸', slug_zh_tw: '緬甸' },
  { name: 'Vanuatu', slug_en: 'vanuatu', slug_zh_cn: '瓦努阿图', slug_zh_tw: '瓦努阿圖' },
  { name: 'Morocco', slug_en: 'morocco', slug_zh_cn: '摩洛哥', slug_zh_tw: '摩洛哥' },
  { name: 'Greece', slug_en: 'greece', slug_zh_cn: '希腊', slug_zh_tw: '希臘' },
  { name: 'South Africa', slug_en: 'south-africa', slug_zh_cn: '南非', slug_zh_tw: '南非' },
  { name: 'Switzerland', slug_en: 'switzerland', slug_zh_cn: '瑞士', slug_zh_tw: '瑞士' },
]

/**
 * Hands out the same array, not a copy; `readonly` protects it only at compile time.
 */
export const CountryHelper = { COUNTRY_IDENTIFIERS }
