/*
 * Shows one switch for each kind of news about a place, or, while `isAsking`, the question whether
 * to stop following it. The choices come from `useFollowChoices` and each change goes out through
 * `setFollowChoices`. Whether it asks is held by the surrounding sheet, which sets its height by
 * it.
 */
import type { ReactNode } from 'react'
import { StyleSheet, View } from 'react-native'

import { useLocalizationContext } from '../../core/stores/LocalizationContext'
import { Spacings } from '../../core/style/Spacings'
import { SwitchRow } from '../blocks/fields/SwitchRow'
import { SheetScrollView } from '../blocks/sheets/BottomSheet'
import { SheetConfirmation } from '../blocks/sheets/SheetConfirmation'
import type { Followable } from './Followable'
import { FOLLOW_CHOICES, type FollowChoices } from './FollowChoices'
import type { Asking } from './FollowSheet'
import { setFollowChoices, useFollowChoices } from './setFollowChoices'
import { unfollow } from './useFollowing'

type Props = Asking & {
  place: Followable
  head: ReactNode
  close: () => void
}

/** What the user hears of a place. In place of turning the last of it off, he is asked whether to stop following. */
export function FollowTypeSelection({ place, head, isAsking, setIsAsking, close }: Props) {
  const { t } = useLocalizationContext()
  const choices = useFollowChoices(place)
  // With only `sale` on, turning it off would leave nothing, so nothing is sent and the question
  // appears; `choices` stays as it was if the user goes back. With `rental` on as well, the new
  // set is sent at once.
  const turn = (line: keyof FollowChoices, isOn: boolean) => {
    const next = { ...choices, [line]: isOn }
    if (FOLLOW_CHOICES.some((each) => next[each])) void setFollowChoices(place, next)
    else setIsAsking(true)
  }
  // The sheet is closed first and doesn't wait for the sending.
  const stop = () => {
    close()
    void unfollow(place)
  }

  if (isAsking)
    return (
      <SheetConfirmation
        title={t('follows.unfollow')}
        question={t('follows.confirmation', { area_name: place.name ?? '' })}
        onBack={() => setIsAsking(false)}
        onConfirm={stop}
      />
    )
  return (
    <SheetScrollView>
      {head}
      <View style={styles.lines}>
        {FOLLOW_CHOICES.map((line) => (
          <SwitchRow
            key={line}
            label={t(`filters.following.type_switcher.${line}`)}
            isOn={choices[line]}
            onChange={(isOn) => turn(line, isOn)}
          />
        ))}
      </View>
    </SheetScrollView>
  )
}

const styles = StyleSheet.create({ lines: { paddingHorizontal: Spacings.L } })
