/**
 * Keys the table below, which gives each site section its URL word in three languages. `satisfies`
 * makes the compiler reject a section that lacks a language, while `as const` keeps the exact
 * words as literal types. A word doesn't lead back to one key: `for-rent` stands under `for_rent`,
 * `for_rent_alt` and `for_rent_commercial`, which differ only in Chinese. Keys with a hyphen, such
 * as `coliving-spaces`, equal their English word and need bracket access.
 */
export type LinkLanguage = 'en' | 'zh-cn' | 'zh-tw'

/** The words by which the web site's addresses name their sections, in the reader's language. */
export const DeepLinkHelper = {
  for_rent: { en: 'for-rent', 'zh-cn': '租屋', 'zh-tw': '租屋' },
  for_rent_alt: { en: 'for-rent', 'zh-cn': '租房', 'zh-tw': '租屋' },
  for_rent_commercial: { en: 'for-rent', 'zh-cn': '出租', 'zh-tw': '出租' },
  for_sale: { en: 'for-sale', 'zh-cn': '买楼', 'zh-tw': '買樓' },
  for_sale_alt: { en: 'for-sale', 'zh-cn': '買房', 'zh-tw': '買樓' },
  for_sale_commercial: { en: 'for-sale', 'zh-cn': '出售', 'zh-tw': '出售' },
  transactions: { en: 'transactions', 'zh-cn': '楼市', 'zh-tw': '樓市' },
  transactions_alt: { en: 'transactions', 'zh-cn': '成交纪录', 'zh-tw': '成交紀錄' },
  countries: { en: 'countries', 'zh-cn': '国家', 'zh-tw': '國家' },
  cities: { en: 'cities', 'zh-cn': '城市', 'zh-tw': '城市' },
  mortgages: { en: 'mortgages', 'zh-cn': '按揭', 'zh-tw': '按揭' },
  calculator: { en: 'calculator', 'zh-cn': '按揭计算机', 'zh-tw': '按揭計算機' },
  international: { en: 'international', 'zh-cn': '海外物业', 'zh-tw': '海外物業' },
  commercial: { en: 'commercial', 'zh-cn': '工商铺', 'zh-tw': '工商舖' },
  'coliving-spaces': { en: 'coliving-spaces', 'zh-cn': '共享居住空间', 'zh-tw': '共享居住空間' },
  'serviced-office': { en: 'serviced-office', 'zh-cn': '服务式办公室', 'zh-tw': '服務式辦公室' },
  'serviced-apartments': { en: 'serviced-apartments', 'zh-cn': '酒店式公寓', 'zh-tw': '服務式住宅' },
  'coworking-space': { en: 'coworking-space', 'zh-cn': '共享工作空间', 'zh-tw': '共享工作空間' },
  'new-property-developments': { en: 'new-property-developments', 'zh-cn': '新盘', 'zh-tw': '新盤' },
} as const satisfies Record<string, Record<LinkLanguage, string>>
