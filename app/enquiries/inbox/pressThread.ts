/*
 * Decides what a press on a thread does: select it, open its chat, or explain in an alert why
 * there is none. The rows come in through pressThread and pressThreadActions, while the banner
 * calls openChat directly.
 */
import { openListing } from '../../common/opening/openListing'
import type { ListingItem } from '../../common/listings/useFetchListingsData'
import { InboxContext } from '../../core/stores/InboxContext'
import { t } from '../../core/i18n'
import { NavigationHelpers } from '../../core/navigation/NavigationHelpers'
import type { ListingContactRequest } from '../../core/records'
import { showAlert } from '../../platform/alerts'
import { messagesOf } from '../messages/mergeMessages'
import { toggleSelected } from './selection'

type Item = ListingItem | undefined

/**
 * The order of the checks counts. In edit mode a thread without a response is not selected but
 * falls through to the later cases. Only an explicit false turns chat off; a missing flag counts
 * as on.
 */
export function pressThread(thread: ListingContactRequest, item: Item, isInEditMode: boolean): void {
  if (!item) return
  if (isInEditMode && thread.response) toggleSelected(thread)
  else if (thread.domivera_chat_enabled === false) sayChatIsOff()
  else if (thread.response || hasListerWritten(thread)) openChat(thread, item)
  else sayNoResponse(item)
}

export function pressThreadActions(
  thread: ListingContactRequest,
  item: Item,
  isInEditMode: boolean,
  showHideInboxActionSheet: (show: boolean) => void,
): void {
  if (isInEditMode) return toggleSelected(thread)
  if (thread.domivera_chat_enabled === false) return sayChatIsOff()
  const { listing, building, neighbourhood, city } = item ?? {}
  // Stored before the sheet is asked to open, since the sheet draws its title and rows from here.
  // With an unknown listing the fields are undefined and the sheet has no title, but its actions
  // still work on the thread's id.
  InboxContext.getState().setSelectedSingleLCR({ lcr: thread, listing, building, neighbourhood, city })
  showHideInboxActionSheet(true)
}

export function openChat(lcr: ListingContactRequest, { listing, building, neighbourhood, city }: ListingItem): void {
  const params = { lcr, listing, building, neighbourhood, city }
  NavigationHelpers.navigate('InboxStack', { screen: 'Chat', params })
}

/**
 * Undefined when no messages are held for the thread, which pressThread treats as "not written".
 */
const hasListerWritten = ({ id }: ListingContactRequest) =>
  messagesOf(id)?.messages.some(({ sender_type }) => sender_type === 'lister')

const sayChatIsOff = () => showAlert(null, t('inbox.chat_disabled'), [{ text: t('commons.ok') }], { cancelable: true })

/**
 * The word for agent or landlord is put in lower case because it is inserted into a sentence.
 */
function sayNoResponse(item: ListingItem): void {
  const person = t(item.listing.listed_by_agent ? 'my_enquiries.agent' : 'my_enquiries.landlord').toLowerCase()
  const viewListing = () => openListing(item)
  showAlert(
    null,
    t('inbox.not_respond_enquiry_yet', { person }),
    [
      { text: t('inbox.view_listing'), onPress: viewListing },
      { text: t('commons.cancel'), style: 'cancel' },
    ],
    { cancelable: true },
  )
}
