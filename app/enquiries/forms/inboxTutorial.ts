/*
 * Points a user to the inbox with a one-step tutorial, drawn over the screen some time after an
 * enquiry. A stored key marks it as shown, and the step is handed over through the city store,
 * whose active index also tells whether another tutorial is running. The geometry is worked out
 * from the frame passed in, so it holds for the screen size at the time of the call.
 */
import { hideToasts } from '../../common/blocks/sheets/toast'
import type { ScreenFrame } from '../../common/tutorial/ScreenFrame'
import { endTutorial } from '../../common/tutorial/tutorialSteps'
import { CityContext } from '../../core/stores/CityContext'
import { UserContext } from '../../core/stores/UserContext'
import { t } from '../../core/i18n'
import { NavigationHelpers } from '../../core/navigation/NavigationHelpers'
import type { Id, TutorialItem } from '../../core/records'
import { keyValueStore } from '../../platform/keyValueStore'
import { INBOX_TUTORIAL } from '../inbox/useInboxTutorial'

const DELAY_MS = 2000

/** After a first enquiry, shows where to find it. */
export function showInboxTutorialOnce(enquiryId: Id, frame: ScreenFrame): void {
  if (keyValueStore.contains(INBOX_TUTORIAL)) return
  setTimeout(() => {
    // Checked after the delay, since a tutorial may have started or the user signed out meanwhile.
    // Leaving here doesn't write the key, so a later enquiry gets another chance.
    const isInTheWay = CityContext.getState().activeTutorialItemIndex !== null
    if (isInTheWay || !UserContext.getState().loggedIn) return
    hideToasts()
    CityContext.setState({ tutorialItems: [inboxTutorialItem(frame)], activeTutorialItemIndex: 0 })
    keyValueStore.set(INBOX_TUTORIAL, enquiryId)
  }, DELAY_MS)
}

/** A line runs from the text in the middle of the screen down to the fourth of the five tabs. */
function inboxTutorialItem({ width, height, top, bottom }: ScreenFrame): TutorialItem {
  // With a width of 400, a tab is 80 wide and the fourth one's centre lies 80 + 40 = 120 from the
  // right edge. With a height of 800, the text ends at 424 and the line turns 228 above the
  // bottom, at 572: halfway between 424 and 720, where the tab's end of the line lies when there
  // are no insets.
  const tab = width / 5
  const middle = width / 2
  const textBottom = height / 2 + 24
  const inbox = tab + tab / 2
  const turnFromBottom = (height / 2 - 24 + 80) / 2
  return {
    key: 'inbox_filter_1',
    text: t('tutorial.inbox_filter.click_here'),
    skip_position: { top, right: 0 },
    overlay_text_width: 200,
    forward_icon_disabled: true,
    click_icon_location: {
      clickable_area_width: tab,
      clickable_area_height: 40 + top + bottom,
      clickable_area_right: tab,
      clickable_area_bottom: 0,
      right: 2 * tab - (tab - 24) / 2,
      bottom: 30 + top + bottom,
    },
    paths: [
      { type: 'point', left: middle - 2, top: textBottom },
      { type: 'path', left: middle - 1, top: textBottom, bottom: turnFromBottom },
      { type: 'path', left: middle - 1, right: inbox, bottom: turnFromBottom },
      { type: 'path', right: inbox, top: (textBottom + height - 80) / 2 - top, bottom: 80 + top + bottom },
      { type: 'point', right: inbox - 1, bottom: 80 + top + bottom },
    ],
    custom_click_action: () => {
      endTutorial()
      NavigationHelpers.navigate('InboxStack', { screen: 'Inbox' })
    },
    // Skipping replaces the stored enquiry id with false, while a click on the tab leaves the id
    // in place.
    custom_skip_action: () => {
      keyValueStore.set(INBOX_TUTORIAL, false)
      endTutorial()
    },
  }
}
