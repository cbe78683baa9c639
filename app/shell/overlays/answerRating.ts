/*
 * Follows up a rating with an alert that suits it, and records the answer. Both alerts have a
 * refusing and an agreeing button, and each of them writes the rating record and then closes the
 * rating screen.
 */
import { FeedbackEmail } from '../../common/feedback/FeedbackEmail'
import { openStorePage } from '../../common/upgrade/openStorePage'
import { updateRatingRecord } from '../../common/upgrade/ratingRecord'
import { t } from '../../core/i18n'
import { showAlert } from '../../platform/alerts'
import { device } from '../../platform/device'

/**
 * The lowest number of stars that leads to the store question: 4 and 5 do, 1 to 3 ask for
 * feedback.
 */
const GOOD = 4

/** Sends a happy user to the store, and asks the others what to improve. Left without an answer, it asks again later. */
export function answerRating(stars: number, close: () => void): void {
  const { version } = device
  // Builds a button handler that closes after its act, so no button can forget to.
  const then = (act: () => void) => () => {
    act()
    close()
  }
  // Dismissing the alert closes without touching the record.
  const options = { cancelable: true, onDismiss: close }

  if (stars >= GOOD) {
    const buttons = [
      {
        text: t('functional_popups.rates.not_now'),
        style: 'cancel' as const,
        onPress: then(() => updateRatingRecord({ rating_remind_me_later_timestamp: Date.now(), rating: version })),
      },
      {
        text: t('functional_popups.rates.yes'),
        onPress: then(() => {
          openStorePage()
          updateRatingRecord({ rated_app_version: version, rating: version })
        }),
      },
    ]
    const question = t('functional_popups.rates.ask_good_rating', { store: 'Play' })
    showAlert(t('functional_popups.rates.title'), question, buttons, options)
    return
  }

  const buttons = [
    {
      text: t('functional_popups.rates.no'),
      style: 'cancel' as const,
      onPress: then(() => updateRatingRecord({ rated_app_version: version })),
    },
    {
      text: t('functional_popups.rates.yes'),
      onPress: then(() => {
        // The stars go along with the mail.
        FeedbackEmail.sendFeedbackEmail({ rating: stars })
        updateRatingRecord({ rated_app_version: version })
      }),
    },
  ]
  showAlert(t('functional_popups.rates.feedback'), t('functional_popups.rates.ask_for_feedback'), buttons, options)
}
