import { debounce } from 'es-toolkit'
import { useState } from 'react'

import { t } from '../../core/i18n'
import { showToast } from '../blocks/sheets/toast'
import { type FollowChoices, setFollowChoices } from '../followings/followedPlaces'
import type { FollowingItemSubscriptionSetting } from './FollowingItemSubscriptionSetting'
import { type PlaceSetting, placeOf } from './placeFollowing'

/** What the user hears of a place. A burst of changes is sent as one; what the service refuses is taken back. */
export function usePlaceChoices(setting: FollowingItemSubscriptionSetting) {
  const [choices, setChoices] = useState(setting.following)
  const [save] = useState(() => {
    let saved = setting.following
    return debounce(async (wanted: FollowChoices) => {
      try {
        await setFollowChoices(placeOf(setting as PlaceSetting), wanted)
        saved = wanted
      } catch {
        showToast(t('commons.errors.try_again'), { kind: 'error' })
        setChoices((present) => (present === wanted ? saved : present))
      }
    }, 100)
  })
  const choose = (wanted: FollowChoices) => {
    setChoices(wanted)
    save(wanted)
  }
  return { choices, choose }
}
