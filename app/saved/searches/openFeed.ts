/*
 * Opens the listings of one saved search, handing its record and city over as route parameters.
 */
import { NavigationHelpers } from '../../core/navigation/NavigationHelpers'
import type { ListingSearchItem } from '../../core/records'

export const openFeed = ({ listing_search, city }: Pick<ListingSearchItem, 'listing_search' | 'city'>) =>
  NavigationHelpers.navigate('SavedSearchListings', { listing_search, city })
