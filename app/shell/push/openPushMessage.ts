/*
 * Decides where a tap on a notification leads. Ordinary messages choose among fixed pages by
 * category, and all but the upgrade pass through withSession, which opens at once or hands the
 * opening to the sign-in page. Marketing messages take a separate way, on which an address goes to
 * the app's link handler, the web viewer or the phone. An unknown category does nothing.
 */
import { renewSavedSearches } from '../../common/criteria/renewSavedSearches'
import { UpgradeAndRating } from '../../common/upgrade/UpgradeAndRating'
import { t } from '../../core/i18n'
import { NavigationHelpers } from '../../core/navigation/NavigationHelpers'
import { UserSessionAuthenticationData } from '../../core/session/UserSessionAuthenticationData'
import { announceNews } from '../../follows/feed/newsAnnouncements'
import { showAlert } from '../../platform/alerts'
import { openURL } from '../../platform/links'
import type { MarketingPayload } from '../../platform/marketingPush'
import type { PushData } from '../../platform/pushMessages'
import type { TranslationKey } from '../../translations'
import { openEnquiryChat } from './openEnquiryChat'
import { openNewsFeed } from './openNewsFeed'

export interface PushHandlers {
  refreshInbox: () => void
  handleLinks: (url: string) => void
}

/** Opens what a tapped notification is about: one of a few pages, never an address that it names. */
export function openPushMessage(data: PushData, handlers: PushHandlers): void {
  switch (data.category) {
    case 'listing_search.new_listings':
      return withSession('my_saved_search.title', () => {
        void renewSavedSearches()
        NavigationHelpers.navigate('SavedSearch')
      })
    case 'news_feed_updates':
      return withSession('my_news_feeds.title', () => {
        announceNews()
        openNewsFeed()
      })
    case 'listing_contact_request.lister_response':
    case 'lcr_chat':
      return withSession('inbox.inbox', () => {
        // Digits alone count: '5' gives 5, while 'x5' gives false and opens nothing. So does a
        // missing id, which String turns into the word undefined.
        const id = /^\d+$/.test(String(data.lcr_id)) && Number(data.lcr_id)
        if (id) openEnquiryChat(id, handlers.refreshInbox)
      })
    case 'update_app':
      return UpgradeAndRating.onUpgradeClick()
  }
}

/** A tapped message of the marketing service opens the address that it carries. */
export function openMarketingPush({ a, u: address }: MarketingPayload, { handleLinks }: PushHandlers): void {
  const { mobile_launch_url, notification_type } = a ?? {}
  // An empty launch link counts as none, and the address gets its turn.
  if (typeof mobile_launch_url === 'string' && mobile_launch_url) return handleLinks(mobile_launch_url)
  if (typeof address !== 'string') return
  // A blog post whose address has another scheme falls through to the branches below.
  if (notification_type === 'auto_blog_post' && /^https?:/i.test(address)) {
    NavigationHelpers.navigate('WebPageViewer', { external_url: address })
  } else if (/^domivera/i.test(address)) {
    // Given to the phone, it would only come back.
    handleLinks(address)
  } else {
    openURL(address).catch(() => {})
  }
}

/** A signed-out user is told why he has to sign in first. */
function withSession(section: TranslationKey, open: () => void): void {
  if (UserSessionAuthenticationData.has_auth_info()) return open()
  // The opening travels along as the callback, so what was tapped isn't lost on the way through
  // the sign-in page.
  showAlert(null, t('functional_popups.need_logged_in_to_access', { section: t(section) }), [
    { text: t('commons.ok'), onPress: () => NavigationHelpers.navigate('SignIn', { callback: open }) },
  ])
}
