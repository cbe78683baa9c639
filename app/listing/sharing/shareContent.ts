/*
 * Builds the texts and addresses that the ways of sharing draw on. The building's name, the room
 * counts and the price are joined into one line, which then stands between a greeting and the link
 * in the full message. The language decides how the parts are separated.
 */
import { pictureAddress } from '../../common/format/pictureAddress'
import { sharedPage } from '../../common/links/sharedPage'
import { AppConfig } from '../../core/config/AppConfig'
import { isLocaleChinese, t } from '../../core/i18n'
import type { Building, Listing } from '../../core/records'

export interface ShareContent {
  /** What the listing is, in one line. */
  detailsText: string
  url: string
  /**
   * The first picture, or the site's icon when there is no address for one.
   */
  image: string
  /** The whole message, link included. */
  message: string
}

/**
 * Testing for a number keeps a count of 0, which a test for truthiness would drop. With neither
 * count the result is an empty string.
 */
const roomsText = ({ bedrooms_count, bathrooms_count }: Listing, isChinese: boolean) =>
  [
    typeof bedrooms_count === 'number' && t('filters.bedrooms.bedroom_w_count', { count: bedrooms_count }),
    typeof bathrooms_count === 'number' && t('filters.bathrooms.bathroom_w_count', { count: bathrooms_count }),
  ]
    .filter((text) => text !== false)
    .join(isChinese ? '' : ', ')
    .toLowerCase()

export function shareContent(listing: Listing, building: Building, priceText: string): ShareContent {
  const isChinese = isLocaleChinese()
  // Empty parts are dropped before joining, so no separator is left over: a name "Court", no room
  // counts and "$5M" give "Court, $5M".
  const detailsText = [building.name, roomsText(listing, isChinese), priceText]
    .filter(Boolean)
    .join(isChinese ? '｜' : ', ')
  const url = sharedPage(`/listings/${listing.id}`)
  return {
    detailsText,
    url,
    image: pictureAddress(listing.property_images?.[0]?.url) || `https://${AppConfig.DOMIVERA_HOST}/favicon.ico`,
    message: `${t('functional_popups.shares.check_this_out')}\n${detailsText}\n${url}`,
  }
}
