import { requireList } from '../../core/models/requireMember'
import type { ListingContactRequest, Pagination } from '../../core/records'
import { AuthenticationUtils } from '../../core/session/AuthenticationUtils'
import { AppInitializers } from '../../core/start/AppInitializers'
import type { Reply } from '../../core/web/Reply'
import { serviceAddress } from '../../core/web/serviceAddress'

export type ChatType = 'not_archived' | 'archived' | 'search'

export interface ThreadCriteria {
  chatType: ChatType
  /** What a search looks for. */
  queryString?: string
  includeServicedApartments?: boolean
}

const PAGE_SIZE = 20

/** One page of the user's enquiries. An empty search finds nothing, and asks nobody. */
export async function fetchInboxChatsData(
  { chatType, queryString = '', includeServicedApartments }: ThreadCriteria,
  page: number,
): Promise<{ threads: ListingContactRequest[]; pagination: Partial<Pagination> }> {
  if (chatType === 'search' && !queryString) return { threads: [], pagination: {} }
  await AppInitializers.run_initializers_promise()
  const query = {
    active_only: true,
    ordering: 'latest_chat_channel_updated_first',
    page,
    page_size: PAGE_SIZE,
    ...(chatType === 'search' ? { query: queryString } : { chat_type: chatType }),
    ...(includeServicedApartments && { include_serviced_apartments: true }),
  }
  const reply: Reply<{ listing_contact_requests?: ListingContactRequest[] }> =
    await AuthenticationUtils.ajax_with_auth_promise({
      url: serviceAddress(['my', 'listings', 'contacts', 'requests'], query),
    })
  const threads = requireList(reply?.data?.listing_contact_requests, 'fetchInboxChatsData error', { data: reply })
  return { threads, pagination: reply?.pagination ?? {} }
}
