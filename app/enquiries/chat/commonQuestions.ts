import type { Listing } from '../../core/records'

type Kind = Pick<Listing, 'is_commercial_listing' | 'is_rental'>

const RENT = ['still_available_rent', 'price_negotiable', 'move_in_date_rent', 'minimum_lease_term'] as const
const SALE = ['still_available_sale', 'price_negotiable', 'move_in_date_sale', 'rates', 'landlord_selling'] as const

/** What searchers ask most about such a listing, as keys under "chat.common_questions". */
export function commonQuestions(listing: Kind | null | undefined) {
  if (!listing?.is_rental) return SALE
  return [...RENT, listing.is_commercial_listing ? 'office_appliances' : 'electric_appliances'] as const
}
