import { TOP_BAR_HEIGHT } from '../../common/blocks/screen/TopBar'
import type { t as translate } from '../../core/i18n'
import type { TutorialItem } from '../../core/records'
import { Spacings } from '../../core/style/Spacings'

export const CONTACT_STEP = 'listing_details_enquiry'
export const FOLLOW_STEP = 'listing_details_follow'

interface Frame {
  width: number
  height: number
  /** The safe area's insets. */
  top: number
  bottom: number
}

/** Above the follow buttons while they are shown, for the text and the line. */
const ROOM_FOR_TEXT = 122
export const followButtonsTop = (safeTop: number) => safeTop + TOP_BAR_HEIGHT + ROOM_FOR_TEXT

/** Half of three lines of text. */
const HALF_TEXT = 36

/** A line runs from the text down to the contact bar, then one from the next text down to the follow buttons. */
export function listingTutorialItems(
  t: typeof translate,
  { width, height, top, bottom }: Frame,
  scrollTo: { top: () => void; followButtons: () => void },
): TutorialItem[] {
  const middle = width / 2
  const textBottom = height / 2 + 41
  const contactBar = bottom + 133
  const followButtons = followButtonsTop(top)
  const followLine = followButtons - 34
  return [
    {
      key: CONTACT_STEP,
      text: t('tutorial.listing_details.enquiry'),
      skip_position: { top, right: 0 },
      overlay_text_width: 280,
      overlay_text_offset_y: 0,
      callback: scrollTo.top,
      paths: [
        { type: 'point', left: middle - 2, top: textBottom },
        { type: 'path', left: middle - 1, top: textBottom, bottom: contactBar },
        { type: 'point', left: middle - 2, bottom: contactBar },
      ],
    },
    {
      key: FOLLOW_STEP,
      text: t('tutorial.listing_details.follow'),
      skip_position: { top, right: 0 },
      overlay_text_width: 300,
      overlay_text_offset_y: followLine - Spacings.S - HALF_TEXT - height / 2,
      callback: scrollTo.followButtons,
      paths: [
        { type: 'point', left: middle - 2, top: followLine },
        { type: 'path', left: middle - 1, top: followLine, bottom: height - followButtons },
        { type: 'point', left: middle - 2, bottom: height - followButtons },
      ],
    },
  ]
}
