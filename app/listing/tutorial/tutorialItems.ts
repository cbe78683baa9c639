import type { t as translate } from '../../core/i18n'
import type { TutorialItem } from '../../core/records'

export const CONTACT_STEP = 'listing_details_enquiry'
export const FOLLOW_STEP = 'listing_details_follow'

interface Frame {
  width: number
  height: number
  /** The safe area's insets. */
  top: number
  bottom: number
}

/** A line runs from the text down to the contact bar, then one from the follow buttons' text up to them. */
export function listingTutorialItems(
  t: typeof translate,
  { width, height, top, bottom }: Frame,
  scrollTo: { top: () => void; followButtons: () => void },
): TutorialItem[] {
  const middle = width / 2
  const textBottom = height / 2 + 41
  const contactBar = bottom + 133
  const followButtons = height / 2 - top - 200
  const followText = height - bottom - top - 130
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
      overlay_text_offset_y: -top - 225,
      callback: scrollTo.followButtons,
      paths: [
        { type: 'point', left: middle - 2, top: followButtons },
        { type: 'path', left: middle - 1, top: followButtons, bottom: followText },
        { type: 'point', left: middle - 2, bottom: followText },
      ],
    },
  ]
}
