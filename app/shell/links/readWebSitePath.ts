/*
 * Reads a web site path from both ends into an action and its params. The language comes off
 * first, then a leading word and the city, then a section; the closing word is taken from the end,
 * and what remains is read as places. These steps shorten one shared array, so their order is the
 * grammar of the path. The words are compared in the language of the path, and a closing word can
 * override the action found before it.
 */
import { CountryHelper } from '../../core/links/CountryHelper'
import { DeepLinkHelper, type LinkLanguage } from '../../core/links/DeepLinkHelper'
import type { Link, LinkParams } from './Link'

type Word = keyof typeof DeepLinkHelper

/**
 * Pairs the word looked up in DeepLinkHelper with the action it leads to. The two spellings
 * differ, as in 'serviced-office' and 'serviced_offices'.
 */
const sections: [Word, string][] = [
  ['coliving-spaces', 'coliving_spaces'],
  ['serviced-office', 'serviced_offices'],
  ['serviced-apartments', 'serviced_apartments'],
  ['coworking-space', 'coworking_spaces'],
  ['new-property-developments', 'new_development'],
]
const rentWords: Word[] = ['for_rent', 'for_rent_alt', 'for_rent_commercial']
const saleWords: Word[] = ['for_sale', 'for_sale_alt', 'for_sale_commercial']
const transactionWords: Word[] = ['transactions', 'transactions_alt']

/**
 * Serves twice: the keys are the languages accepted as first segment, the values name the field
 * that holds a country's slug in that language.
 */
const countrySlugs = { en: 'slug_en', 'zh-cn': 'slug_zh_cn', 'zh-tw': 'slug_zh_tw' } as const

/**
 * Own keys only, so that a segment like "constructor" doesn't pass as a language.
 */
const isLinkLanguage = (segment: string | undefined): segment is LinkLanguage =>
  segment !== undefined && Object.hasOwn(countrySlugs, segment)

/** "12" of "12-central". */
const headOf = (segment: string) => segment.split('-', 1)[0]!
/** The number that a segment starts with, else the whole of it. */
const idOf = (segment: string) => (/^\d+$/.test(headOf(segment)) ? headOf(segment) : segment)

/** Takes the next segment, or the one after it where the next only announces it. */
const take = (rest: string[], isAnnounced: boolean) => rest.splice(0, isAnnounced ? 2 : 1)[isAnnounced ? 1 : 0]

/**
 * What an address of the web site shows: its path names a section or a place step by step and may close with a word
 * for what is wanted there. Without a link the app has no screen for it. Throws where the path makes no sense.
 */
export function readWebSitePath(path: string): { language: LinkLanguage; link?: Link } {
  // Decoding comes before splitting, so an encoded slash separates segments too. The filter drops
  // the empty pieces around leading, trailing and doubled slashes. Malformed encoding throws here.
  const segments = decodeURIComponent(path).split('/').filter(Boolean)
  const [first] = segments
  // Without a language the first segment already belongs to the path, so none is dropped.
  if (!isLinkLanguage(first)) return { language: 'en', link: readSegments(segments, 'en', path) }
  return { language: first, link: readSegments(segments.slice(1), first, path) }
}

function readSegments(rest: string[], language: LinkLanguage, path: string): Link | undefined {
  const isWord = (segment: string | undefined, ...words: Word[]) =>
    words.some((word) => DeepLinkHelper[word][language] === segment)

  const [first] = rest
  const isOverseas = isWord(first, 'international')
  const isListings = first === 'listings'
  const isCommercial = isWord(first, 'commercial')
  const params: LinkParams = { is_rental: false, is_commercial_listing: isCommercial }
  if (!first) return { action: 'home', params }
  if (first === 'blog') return { action: 'blog', params }

  if (isOverseas || isListings || isCommercial) rest.shift()
  // "c/hong-kong" and "hong-kong" both give "hong-kong". Overseas and listing paths have no city
  // at this place, so their next segment must stay.
  if (!isOverseas && !isListings) params.city_id = take(rest, rest[0] === 'c')
  // Comes after the city is taken: in "/en/mortgages/calculator" the first word is read as the
  // city, and no action is found.
  if (isWord(rest[0], 'mortgages') && isWord(rest[1], 'calculator')) return { action: 'mortgage_calculator', params }

  const section = sections.find(([word]) => isWord(rest[0], word))?.[1]
  if (section) rest.shift()

  const last = rest.at(-1)
  const isRent = isWord(last, ...rentWords)
  const isSale = isWord(last, ...saleWords)
  const isTransactions = isWord(last, ...transactionWords)
  // Must go before the places are read, or "for-rent" in "12-central/for-rent" would be taken for
  // a building.
  if (isRent || isSale || isTransactions) rest.pop()

  let action: string | undefined
  if (isOverseas) {
    action = 'overseas_properties'
    const slug = take(rest, isWord(rest[0], 'countries'))
    // An unknown slug leaves country_id undefined, and the overseas action still stands.
    const country = CountryHelper.COUNTRY_IDENTIFIERS.find((each) => each[countrySlugs[language]] === slug)
    params.country_id = country?.name
    params.city_id = take(rest, isWord(rest[0], 'cities'))
    // For "japan/cities/77-tokyo/880-some-tower" the city keeps its whole segment, "77-tokyo",
    // while the id is cut to "880".
    params.id = rest[0] && headOf(rest[0])
  } else if (isListings) {
    action = 'listings'
    params.id = rest[0]
  } else {
    action = readPlaces(rest, params, section)
  }

  // Tested on the path itself, because the segments are used up by now. A building's path holds
  // "/n/" as well, so "/b/" is tried first.
  const place = path.includes('/b/') ? 'building' : path.includes('/n/') ? 'neighbourhood' : undefined
  if (isTransactions) action = `${place ?? 'all'}_transactions`
  // The closing word outranks the section: "new-property-developments/for-sale" becomes
  // residential_sales. Commercial comes before the place, so a commercial path with "/n/" gives a
  // commercial search.
  if (isRent || isSale) {
    params.is_rental = isRent
    if (isCommercial) action = isRent ? 'commercial_rental' : 'commercial_sales'
    else if (place) action = `${place}_listings`
    else action = isRent ? 'residential_rental' : 'residential_sales'
  }
  return action ? { action, params } : undefined
}

/** A neighbourhood, a building in it and a listing in that, each perhaps announced by its letter. */
function readPlaces(rest: string[], params: LinkParams, section: string | undefined): string | undefined {
  const announcesListing = () => rest[0] === 'l' || rest[0] === 'e'
  // An announced segment or a serviced apartment may be a name: "tsim-sha-tsui" stays whole, while
  // "12-central" still gives "12". Elsewhere the part before the first hyphen is the id.
  const takeId = (isAnnounced: boolean, isWhole = isAnnounced || section === 'serviced_apartments') => {
    const segment = take(rest, isAnnounced)
    if (!segment) throw new Error('The path ends where a place should follow')
    return isWhole ? idOf(segment) : headOf(segment)
  }

  let action = section ?? (params.is_commercial_listing ? 'commercial_home' : undefined)
  if (rest.length && !announcesListing()) {
    const isAnnounced = rest[0] === 'n'
    params.neighbourhood_id = takeId(isAnnounced)
    // Keeps a section found earlier; an announced building below replaces it.
    if (isAnnounced) action ??= 'neighbourhood_summary'
  }
  if (rest.length && !announcesListing()) {
    const isAnnounced = rest[0] === 'b'
    params.id = takeId(isAnnounced)
    if (isAnnounced) action = 'building_summary'
  }
  if (rest.length) {
    const isAnnounced = announcesListing()
    // A listing's id takes the place of the building's: "n/12/b/345/l/4821" ends with id "4821".
    params.id = takeId(isAnnounced, true)
    // An announced listing replaces a summary, but within a section it stays that section's
    // project. Unannounced, a third segment counts as a listing just where no action was found
    // yet.
    if (isAnnounced || !action) action = section ?? 'listings'
  }
  return action
}
