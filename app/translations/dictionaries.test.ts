/*
 * Checks the real dictionaries of all locales against counts and lists of known exceptions kept
 * here. Each nested dictionary is flattened once into a map from dotted key to text, which most
 * checks then read. Adding or removing a text therefore means updating the counts, and a
 * deliberate difference between languages has to be entered in the matching list.
 */
import * as OpenCC from 'opencc-js'
import { describe, expect, it } from 'vitest'
import { dictionaryFor, findText, interfaceLocales, type DictionaryNode, type InterfaceLocale } from '.'

/**
 * Walks the tree depth first and joins the names on the way down with dots: { a: { b: 'x' } }
 * gives [['a.b', 'x']]. Each form of a plural set becomes a leaf of its own.
 */
const leavesOf = (node: DictionaryNode, path = ''): [string, string][] =>
  Object.entries(node).flatMap(([name, value]) =>
    typeof value === 'string' ? [[path + name, value]] : leavesOf(value, `${path}${name}.`),
  )

const texts = Object.fromEntries(
  interfaceLocales.map((locale) => [locale, new Map(leavesOf(dictionaryFor(locale)))]),
) as Record<InterfaceLocale, Map<string, string>>

/**
 * Sorted, so the expected lists below have to be in the same order.
 */
const missingFrom = (locale: InterfaceLocale, other: InterfaceLocale) =>
  [...texts[other].keys()].filter((key) => !texts[locale].has(key)).sort()

// Texts per section: English, each Chinese dictionary.
const sizes: Record<string, [en: number, zh: number]> = {
  commons: [244, 242],
  chat: [65, 65],
  concierge: [45, 45],
  universal_search: [25, 25],
  errors: [5, 6],
  functional_popups: [37, 37],
  flashes: [3, 3],
  buildings: [48, 48],
  filters: [247, 247],
  brochure_request: [6, 6],
  listing_contact_request: [27, 27],
  singular_detail_pages: [197, 197],
  report_listing: [12, 12],
  shortlists: [2, 2],
  overseas_properties: [6, 6],
  change_language: [1, 1],
  change_unit: [1, 1],
  launchpad: [23, 23],
  login: [69, 68],
  home_pages: [16, 16],
  maps: [14, 14],
  list_views: [30, 30],
  quit: [1, 1],
  shortlist: [10, 10],
  blog_news: [2, 2],
  more: [52, 52],
  my_notifications: [35, 35],
  my_saved_search: [50, 48],
  my_enquiries: [23, 23],
  inbox: [36, 37],
  edit_contact_details: [12, 12],
  edit_password: [12, 12],
  my_news_feeds: [46, 46],
  follows: [23, 23],
  transactions: [138, 137],
  neighbourhoods: [12, 12],
  deep_linking: [5, 5],
  mobile_on_boarding: [50, 50],
  ar: [5, 5],
  map_overlay: [69, 69],
  tutorials: [11, 11],
  mortgage_calculator: [47, 47],
  individual_agency_section: [9, 9],
  photos: [11, 11],
  tutorial: [16, 16],
  new_development: [79, 79],
}

// Chinese word order names a place or thing where English needs none, or the other way round.
const placeholdersDiffer = new Set([
  'buildings.follow_the_latest',
  'filters.alerts.location_alert',
  'list_views.no_listings',
  'list_views.no_other_listings',
  'login.signup_and_agree.by_checking',
  'my_enquiries.contact',
  'singular_detail_pages.maps.building_search',
  'singular_detail_pages.maps.neighbourhood_search',
  'singular_detail_pages.maps.recent_transactions',
  'transactions.comparison.period.time_period.range',
])

// Texts that stand in Traditional characters in the Simplified dictionary too.
const keptTraditional = [
  'edit_contact_details.',
  'map_overlay.politics.district_council_2011.political_votes',
  'my_news_feeds.title',
  'neighbourhoods.description',
  'transactions.comparison.period.none',
  'transactions.set_earlier_error',
]

describe('dictionaries', () => {
  // Forms count one by one: a set with "one" and "other" adds two to its section, a plain text
  // adds one. A section absent from sizes fails as well, since the whole objects are compared.
  it.each(interfaceLocales)('hold every text of every section in %s', (locale) => {
    const counted: Record<string, number> = {}
    for (const key of texts[locale].keys()) {
      const section = key.slice(0, key.indexOf('.'))
      counted[section] = (counted[section] ?? 0) + 1
    }
    expect(counted).toEqual(
      Object.fromEntries(Object.entries(sizes).map(([section, [en, zh]]) => [section, locale === 'en' ? en : zh])),
    )
  })

  it('share one key tree but for the known gaps', () => {
    for (const locale of ['zh-TW', 'zh-CN'] as const) {
      // Compares arrays, so the keys must also come in the same order.
      expect([...texts[locale].keys()]).toEqual([...texts['zh-HK'].keys()])
    }
    expect(missingFrom('en', 'zh-HK')).toEqual([
      'commons.bedroom',
      'commons.confirm_listing_count',
      'commons.confirm_result_count',
      'commons.subscription',
      'errors.conflicting_resource_already_exists',
      'inbox.information_displayed',
    ])
    // Together the two lists explain the differing sizes: commons has 242 Chinese texts, less the
    // 4 that English lacks, plus the 6 Chinese lacks, which makes 244 in English.
    expect(missingFrom('zh-HK', 'en')).toEqual([
      'commons.bedroom.one',
      'commons.bedroom.other',
      'commons.confirm_listing_count.one',
      'commons.confirm_listing_count.other',
      'commons.confirm_result_count.one',
      'commons.confirm_result_count.other',
      'login.and',
      'my_saved_search.location_helpers.city_region',
      'my_saved_search.location_helpers.district',
      'transactions.feedback_message.end',
    ])
  })

  // Compares sets of placeholders, so neither their order in a sentence nor a repeat matters. Keys
  // without an English counterpart are passed over.
  it('use the same placeholders in every language', () => {
    const placeholdersOf = (locale: InterfaceLocale) => {
      const found = new Map<string, Set<string>>()
      // Dropping the form also lets a plain Chinese text meet an English set: 'commons.bedroom' is
      // compared with 'commons.bedroom.one' and 'commons.bedroom.other' taken together.
      for (const [key, text] of texts[locale]) {
        // A "one" form may write its number out, so the forms of a set count together.
        const name = key.replace(/\.(zero|one|other)$/, '')
        const names = found.get(name) ?? new Set()
        for (const [placeholder] of text.matchAll(/[%$]\{\w*\}/g)) names.add(placeholder)
        found.set(name, names)
      }
      return found
    }
    const english = placeholdersOf('en')
    for (const locale of ['zh-HK', 'zh-TW', 'zh-CN'] as const) {
      const differing = [...placeholdersOf(locale)].filter(([key, names]) => {
        const expected = english.get(key)
        return expected && !placeholdersDiffer.has(key) && [...names].sort().join() !== [...expected].sort().join()
      })
      expect(differing, locale).toEqual([])
    }
  })

  it('have no empty text, broken placeholder or unfilled setting', () => {
    for (const locale of interfaceLocales) {
      // The pattern catches an empty or malformed '%{}', an unclosed '%{name' and a bare '{name}'
      // without its sign; '%{name}' and '${name}' pass. A remaining '[[' means a setting was not
      // filled in.
      const broken = [...texts[locale]].filter(
        ([, text]) => text === '' || text.includes('[[') || /%(?!\{\w+\})\{|%\{\w*(?![\w}])|(?<![%$])\{/.test(text),
      )
      expect(broken, locale).toEqual([])
    }
  })

  it('write Simplified Chinese in Simplified characters', () => {
    const simplify = OpenCC.Converter({ from: 't', to: 'cn' })
    // A text already in Simplified characters comes out of the converter unchanged, so any change
    // points to a Traditional one. Exceptions match by the start of the key, so
    // 'edit_contact_details.' exempts its whole section.
    const traditional = [...texts['zh-CN']].filter(
      ([key, text]) => simplify(text) !== text && !keptTraditional.some((start) => key.startsWith(start)),
    )
    expect(traditional).toEqual([])
  })
})

describe('findText', () => {
  it('finds what the nested dictionaries hold, by key or by one form of a set', () => {
    // findText reads the rows without the dictionaries, so this keeps the two ways to a text in
    // agreement.
    for (const locale of interfaceLocales) {
      for (const [key, text] of texts[locale]) expect(findText(locale, key), `${locale} ${key}`).toBe(text)
    }
  })

  // Covers a bare section, an unknown key, a form asked of a plain text, a form the set does not
  // have and an unknown section.
  it.each(['commons', 'commons.', 'commons.unknown', 'commons.ok.one', 'commons.beds_count.one', 'nowhere.ok', ''])(
    'finds nothing under "%s"',
    (key) => expect(findText('en', key)).toBeUndefined(),
  )
})
