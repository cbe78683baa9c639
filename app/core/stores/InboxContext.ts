import type {
  Building,
  City,
  Id,
  Listing,
  ListingContactRequest,
  Neighbourhood,
  ThreadMessages,
  ThreadReading,
} from '../records'
import { createSharedState } from './createSharedState'

interface SelectedEnquiry {
  lcr: ListingContactRequest
  listing: Listing
  building: Building
  neighbourhood: Neighbourhood
  city: City
}

const emptyFields = {
  listingContactRequests: [] as ListingContactRequest[],
  listingContactRequestsForSearching: [] as ListingContactRequest[],
  archivedListingContactRequests: [] as ListingContactRequest[],
  /** Picked in the inbox's edit mode. */
  selectedListingContactRequests: [] as ListingContactRequest[],
  /** The enquiry whose action sheet is open. */
  selectedSingleLCR: {} as Partial<SelectedEnquiry>,
  /** Chat messages by enquiry id; only `mergeMessages` writes here. */
  lcrMessages: {} as Record<Id, ThreadMessages>,
  /** By enquiry id; only `noteReading` writes here. */
  lcrReadings: {} as Record<Id, ThreadReading>,
  showArchivedChatsList: false,
  /** The enquiry whose chat is open. */
  activeChatLcrId: false as Id | false | null,
}

export const useInboxContext = createSharedState({
  ...emptyFields,
  /** Each change makes the inbox reload. */
  inboxRefreshedCount: 0,
  refreshInbox: (): void => InboxContext.getState().setInboxRefreshedCount((count) => count + 1),
})

export const InboxContext = useInboxContext

export const emptyInbox = () => InboxContext.setState(emptyFields)
