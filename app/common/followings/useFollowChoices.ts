/*
 * Keeps the choices for one place on screen and sends them after a pause of 100 ms. `start` and
 * `choose` both set the state first and then call the debounced save, so the last setting of a
 * burst is the one sent.
 */
import { debounce } from 'es-toolkit'
import { useState } from 'react'

import { t } from '../../core/i18n'
import { showToast } from '../blocks/sheets/toast'
import { type FollowChoices, type Place, setFollowChoices } from './followedPlaces'

const ALL: FollowChoices = { rental: true, sale: true, transactions: true }

/**
 * `saved` holds what to return to when sending `choices` fails.
 */
type Setting = { place: Place; choices: FollowChoices; saved: FollowChoices }

/** What the user wants to hear of the place he has just followed: everything at first. Each change is sent. */
export function useFollowChoices() {
  const [setting, setSetting] = useState<Setting>()
  // Held in state so that all renders share one timer.
  const [save] = useState(() =>
    debounce(async ({ place, choices }: Setting) => {
      // A late reply is dropped once another place is set.
      const settle = (change: (present: Setting) => Setting) =>
        setSetting((present) => (present?.place === place ? change(present) : present))
      try {
        await setFollowChoices(place, choices)
        settle((present) => ({ ...present, saved: choices }))
      } catch {
        showToast(t('commons.errors.try_again'))
        // Goes back only if the failed choices are still shown; a newer change stays.
        settle((present) => (present.choices === choices ? { ...present, choices: present.saved } : present))
      }
    }, 100),
  )

  const change = (next: Setting) => {
    setSetting(next)
    save(next)
  }
  return {
    place: setting?.place,
    choices: setting?.choices,
    start: (place: Place) => change({ place, choices: ALL, saved: ALL }),
    choose: (choices: FollowChoices) => {
      if (setting) change({ ...setting, choices })
    },
  }
}
