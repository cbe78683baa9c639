/*
 * Maps each way of sharing to the function that carries it out. All of them take the same content
 * and pick what they need: some the whole message, others the link, picture or line of details on
 * their own.
 */
import { FeedbackEmail } from '../../common/feedback/FeedbackEmail'
import { openLink } from '../../common/links/openLink'
import { tellCopied } from '../../common/links/openShareSheet'
import { t } from '../../core/i18n'
import { copyText } from '../../platform/clipboard'
import { facebook } from '../../platform/facebook'
import { vibrate } from '../../platform/vibration'
import type { ShareContent } from './shareContent'

/**
 * Keeps line breaks, & and # in a text from being read as parts of the link.
 */
const encode = encodeURIComponent

/** Where a listing can be sent to, each with what sends it there. */
export const shareTargets = {
  // Nobody waits for this promise, so a rejection is dropped here instead of surfacing as
  // unhandled.
  facebook: ({ url }: ShareContent) => void facebook.shareLink(url).catch(() => undefined),
  whatsapp: ({ message }: ShareContent) => void openLink(`https://wa.me/?text=${encode(message)}`),
  twitter: ({ message }: ShareContent) => void openLink(`https://twitter.com/intent/tweet?text=${encode(message)}`),
  // The link and the picture have parameters of their own, so the description is built without the
  // link.
  pinterest({ url, image, detailsText }: ShareContent) {
    const description = `${t('functional_popups.shares.check_this_out')}\n${detailsText}`
    void openLink(
      `https://www.pinterest.com/pin/create/button/?url=${encode(url)}&media=${encode(image)}&description=${encode(description)}`,
    )
  },
  email: ({ message }: ShareContent) =>
    FeedbackEmail.sendEmail({ subject: t('functional_popups.shares.check_this_out'), messageBody: message }),
  // The vibration and the notice follow only after copyText has reported success.
  async copy({ message }: ShareContent) {
    if (!(await copyText(message))) return
    vibrate()
    tellCopied()
  },
}

export type ShareTarget = keyof typeof shareTargets
