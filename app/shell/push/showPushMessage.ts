/*
 * Chooses by category and session how to tell of a message. With a session, saved searches and
 * news start their update and offer a button to their page, while a reply to an enquiry goes on to
 * its chat. Whatever doesn't return from that switch reaches the last branch: the upgrade prompt
 * for update_app, plain text for the rest. A signed-out user therefore still reads of new
 * listings, but without the button.
 */
import { tellInAlert } from '../../common/blocks/sheets/tellInAlert'
import { renewSavedSearches } from '../../common/criteria/renewSavedSearches'
import { UpgradeAndRating } from '../../common/upgrade/UpgradeAndRating'
import { t } from '../../core/i18n'
import { NavigationHelpers } from '../../core/navigation/NavigationHelpers'
import { UserSessionAuthenticationData } from '../../core/session/UserSessionAuthenticationData'
import { announceNews } from '../../follows/feed/newsAnnouncements'
import { showAlert } from '../../platform/alerts'
import type { PushData } from '../../platform/pushMessages'
import { vibrate } from '../../platform/vibration'
import { openEnquiryChat } from './openEnquiryChat'
import { openNewsFeed } from './openNewsFeed'
import type { PushHandlers } from './openPushMessage'

/**
 * Title and message may hold a value of another type or be missing; both cases become empty text.
 */
const textOf = (value: unknown) => (typeof value === 'string' ? value : '')

/** Tells of a message that arrives while the app is open. */
export function showPushMessage(data: PushData, { refreshInbox }: PushHandlers): void {
  const { category, lcr_id } = data
  // The chat itself shows what is written in it.
  if (Object.keys(data).length === 0 || category === 'lcr_chat') return

  const title = textOf(data.title)
  const message = textOf(data.message)
  const offerUpdates = (open: () => void) => {
    vibrate()
    const buttons = [
      { text: t('commons.see_updates'), onPress: open },
      { text: t('commons.cancel'), style: 'cancel' as const },
    ]
    showAlert(title, message, buttons, { cancelable: true })
  }

  if (UserSessionAuthenticationData.has_auth_info()) {
    switch (category) {
      case 'listing_search.new_listings':
        // Not awaited, so the alert doesn't wait for the renewal.
        void renewSavedSearches()
        return offerUpdates(() => NavigationHelpers.navigate('SavedSearch'))
      case 'news_feed_updates':
        announceNews()
        return offerUpdates(openNewsFeed)
      case 'listing_contact_request.lister_response':
        vibrate()
        tellInAlert(t('my_enquiries.youve_received_response'))
        // Goes on to the chat without waiting for a tap; with no id the notice stands alone.
        if (lcr_id) openEnquiryChat(String(lcr_id), refreshInbox)
        return
    }
  }
  if (category === 'update_app') {
    vibrate()
    UpgradeAndRating.invoke_upgrade()
  } else {
    tellInAlert(message, title)
  }
}
