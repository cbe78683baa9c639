import { useState } from 'react'

import type { Id, ListingContactRequest } from '../../core/records'
import { useFetchInboxChatData } from '../threads/useFetchInboxChatData'

/** The listings that the user's latest enquiries are about; none for a guest. */
export function useEnquiredListings(): Id[] {
  const [listingContactRequests, setListingContactRequests] = useState<ListingContactRequest[]>([])
  useFetchInboxChatData({
    chatType: 'not_archived',
    includeServicedApartments: true,
    listingContactRequests,
    setListingContactRequests,
  })
  return listingContactRequests.map(({ listing }) => listing.id)
}
