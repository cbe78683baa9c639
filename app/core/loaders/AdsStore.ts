/*
 * Fetches the advertisements and spreads them over three uses: one slot per listing list, a pool
 * for the full-screen listing, and a session banner that is opened straight away. A reply is used
 * only if it holds a list and the locale and city are still those of the call; otherwise the store
 * stays as it was. The time and link of the last banner live in the key-value store, so they
 * outlast the store object.
 */
import { version } from '../../../package.json'
import { keyValueStore } from '../../platform/keyValueStore'
import { getDataLocale } from '../i18n'
import { CityModel } from '../models/CityModel'
import { NavigationHelpers } from '../navigation/NavigationHelpers'
import type { Advertisement } from '../records'
import { inSession } from '../session/inSession'
import { loadAhead } from '../start/loadAhead'
import { loadGuard } from '../start/loadGuard'
import { ajax_with_promise } from '../web/ajax_with_promise'
import type { Reply } from '../web/Reply'
import { serviceAddress } from '../web/serviceAddress'

const SAME_BANNER_PAUSE_MS = 12 * 60 * 60 * 1000
const LAST_SHOWN_AT_KEY = 'ADVERT_BANNER_LAST_SHOWN_AT'
const LAST_URL_KEY = 'ADVERT_BANNER_LAST_URL'

/** The placement whose advertisement each slot of the listing lists shows. */
const SLOT_PLACEMENTS = {
  list_view_residential_rent_ad: 'city_level_residential_for_rent',
  list_view_residential_sale_ad: 'city_level_residential_for_sale',
  list_view_commercial_rent_ad: 'city_level_commercial_for_rent',
  list_view_commercial_sale_ad: 'city_level_commercial_for_sale',
  neighbourhood_page_rr_ad: 'neighbourhood_level_residential_for_rent',
  neighbourhood_page_rs_ad: 'neighbourhood_level_residential_for_sale',
  neighbourhood_page_cr_ad: 'neighbourhood_level_commercial_for_rent',
  neighbourhood_page_cs_ad: 'neighbourhood_level_commercial_for_sale',
  building_page_rr_ad: 'building_level_residential_for_rent',
  building_page_rs_ad: 'building_level_residential_for_sale',
  building_page_cr_ad: 'building_level_commercial_for_rent',
  building_page_cs_ad: 'building_level_commercial_for_sale',
} as const

export type AdvertisementSlot = keyof typeof SLOT_PLACEMENTS

/**
 * `slotsFrom([])` runs while the module loads and gives every slot null, so `SLOT_PLACEMENTS` has
 * to be defined above this point.
 */
export const AdsStore = {
  ...slotsFrom([]),
  full_screen_listing_ads: [] as Advertisement[],

  async fetch_and_invoke_ads(): Promise<void> {
    // Taken before the request, so that it compares against the locale and city at the time of the
    // call.
    const stillWanted = loadGuard(getDataLocale, () => CityModel.current?.id)
    const url = serviceAddress(['advertisements'], { app_version: version })
    const ask = () => ajax_with_promise<Reply<{ advertisements?: Advertisement[] }>>({ url })
    const request = inSession(() => loadAhead('others', ask))
    const reply = await request.catch(() => null)
    const ads = reply?.data?.advertisements
    // A failed request ends here too, as null. An empty list passes and clears what was shown.
    if (!Array.isArray(ads) || !stillWanted()) return

    AdsStore.full_screen_listing_ads = ads.filter(
      (ad) => ad.ad_type === 'image_banner_with_link' && ad.ad_position === 'full_listing_screen',
    )
    // Every slot is present in the result, if only as null, so advertisements that are gone don't
    // linger.
    Object.assign(AdsStore, slotsFrom(ads))
    showSessionBannerWhenDue(ads)
  },

  /** Picks by weight in percent; what is missing to 100 goes to the first. */
  get_full_screen_listing_ad(): Advertisement | undefined {
    const drawn = Math.random() * 100
    let total = 0
    const picked = AdsStore.full_screen_listing_ads.find((ad) => {
      // A missing or non-numeric weight counts as 0. With weights 30 and 70 and a draw of 45, the
      // total goes 30, then 100, and the second is picked.
      total += Number(ad.probability_percent) || 0
      return total >= drawn
    })
    return picked ?? AdsStore.full_screen_listing_ads[0]
  },
}

function slotsFrom(ads: Advertisement[]): Record<AdvertisementSlot, Advertisement | null> {
  const wideAds = ads.filter((ad) => ad.ad_position === 'searcher_app_mobile_list_view_wide_mode')
  const slots = Object.entries(SLOT_PLACEMENTS).map(([slot, placement]) => {
    const adType = `searcher_app_${placement}_listing_search_page`
    // The first match in the reply's order wins; later ones for the same slot are ignored.
    return [slot, wideAds.find((ad) => ad.ad_type === adType) ?? null]
  })
  return Object.fromEntries(slots)
}

function showSessionBannerWhenDue(ads: Advertisement[]): void {
  const banner = ads.find((ad) => ad.ad_type === 'session_banner')
  if (!banner) return
  const now = Date.now()
  // A missing bound leaves that side open, and the exact start and end moments still count as
  // inside.
  if (banner.start_time && now < Date.parse(banner.start_time)) return
  if (banner.end_time && now > Date.parse(banner.end_time)) return

  const { image_url, campaign_id } = banner
  const link_url = banner.link_url ?? ''
  // With nothing stored the last time counts as 0, so the first banner is due at once.
  const pauseIsOver = now - (keyValueStore.getNumber(LAST_SHOWN_AT_KEY) ?? 0) > SAME_BANNER_PAUSE_MS
  // Only the same link has to wait; a different one opens within the twelve hours.
  if (!pauseIsOver && link_url === keyValueStore.getString(LAST_URL_KEY)) return

  NavigationHelpers.navigate('SessionOverlayBanner', { image_url, link_url, campaign_id })
  // Written only once a banner is opened, so one that is held back doesn't prolong the pause.
  keyValueStore.set(LAST_SHOWN_AT_KEY, now)
  keyValueStore.set(LAST_URL_KEY, link_url)
}
