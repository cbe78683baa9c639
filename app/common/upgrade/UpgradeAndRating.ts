/*
 * Looks up the newest version in the store and offers it, and asks the user for a rating some
 * minutes after the start. The stored rating record decides which question comes, if any: the
 * rating screen for a version without good stars, a short reminder for one that has them. The
 * answers to the reminder are written back to that record, where the next run finds them.
 */
import { once } from 'es-toolkit'

import { AppConfig } from '../../core/config/AppConfig'
import { t } from '../../core/i18n'
import { NavigationHelpers } from '../../core/navigation/NavigationHelpers'
import { isOlderVersion } from '../../core/start/isOlderVersion'
import { ajax_with_promise } from '../../core/web/ajax_with_promise'
import { toQueryString } from '../../core/web/queryString'
import { showAlert } from '../../platform/alerts'
import { getAppState } from '../../platform/appState'
import { device } from '../../platform/device'
import { openStorePage } from './openStorePage'
import { readRatingRecord, updateRatingRecord } from './ratingRecord'

const DAY_MS = 24 * 60 * 60 * 1000
const RATING_DELAY_MS = 6 * 60 * 1000
const BACKGROUND_RETRY_MS = 90 * 1000

const store = 'Play'

/** The checks act once in each run of the app. */
export const UpgradeAndRating = {
  onUpgradeClick: openStorePage,

  invoke_upgrade: once((): void => {
    // A failed lookup is dropped, so the user sees no offer and the rating question goes on
    // regardless.
    offerLatestVersion().catch(() => {})
  }),

  invoke_upgrade_and_rating: once((): void => {
    const record = readRatingRecord()
    UpgradeAndRating.invoke_upgrade()

    const isRated = record.rated_app_version === device.version
    // A missing time counts as 0, which is long past, so a user who never put the question off is
    // not held back.
    const isPutOff = (record.rating_remind_me_later_timestamp ?? 0) >= Date.now() - DAY_MS
    if (isRated || isPutOff) return
    // With version 2.0.0 running, a stored rating of 2.0.0 leads to the reminder, while 1.0.0 or
    // none leads to the rating screen.
    setTimeout(record.rating === device.version ? askForGoodRatingAgain : openRatingScreen, RATING_DELAY_MS)
  }),
}

async function offerLatestVersion(): Promise<void> {
  const url = `${AppConfig.STORE_LOOKUP_URL}/lookup?${toQueryString({ id: AppConfig.iOS_ApplicationId })}`
  const reply = (await ajax_with_promise({ url })) as { results?: { version?: string }[] } | null
  const latest_version = reply?.results?.[0]?.version
  if (!latest_version || !isOlderVersion(device.version, latest_version)) return

  showAlert(
    t('functional_popups.upgrades.title'),
    t('functional_popups.upgrades.message', { store, latest_version }),
    [
      { text: t('functional_popups.upgrades.later'), style: 'cancel' },
      { text: t('functional_popups.upgrades.now'), onPress: openStorePage },
    ],
    { cancelable: true },
  )
}

function askForGoodRatingAgain(): void {
  showAlert(
    t('functional_popups.rates.title'),
    t('functional_popups.rates.ask_good_rating_again', { store }),
    [
      {
        text: t('functional_popups.rates.not_now'),
        style: 'cancel',
        onPress: () => updateRatingRecord({ rating_remind_me_later_timestamp: Date.now() }),
      },
      {
        text: t('functional_popups.rates.yes'),
        // Noting the running version ends the questions until the app has another version.
        onPress: () => {
          openStorePage()
          updateRatingRecord({ rated_app_version: device.version })
        },
      },
    ],
    { cancelable: true },
  )
}

/**
 * Tries again every 90 seconds until the app is in front: in the background at 6 minutes, it next
 * looks at 7.5.
 */
function openRatingScreen(): void {
  if (getAppState() === 'active') NavigationHelpers.navigate('Rate')
  else setTimeout(openRatingScreen, BACKGROUND_RETRY_MS)
}
