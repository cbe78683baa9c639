/*
 * Joins the listing texts, the tracking and the page openers into one object; where names clash,
 * the later entry wins.
 */
import { open_listing_or_project_page, open_listing_page } from '../opening/openListing'
import * as listingTexts from './listingTexts'
import * as listingTracking from './listingTracking'

export const ListingHelpers = {
  ...listingTexts,
  ...listingTracking,
  open_listing_page,
  open_listing_or_project_page,
}
