/*
 * Shows the choices of what to follow about a place, under a bar with a back button unless a name
 * is given.
 */
import { View } from 'react-native'

import { useLocalizationContext } from '../../core/contexts/LocalizationContext'
import { SheetBar } from '../blocks/sheets/SheetBar'
import type { FollowChoices } from '../followings/followedPlaces'
import { FollowTypeSelection } from '../followings/FollowTypeSelection'

/**
 * onBack is reached through the bar alone, so with a name this component never calls it.
 */
type Props = {
  /** Of a place that has just been followed, which is then said. */
  name?: string
  choices: FollowChoices
  onChoose: (choices: FollowChoices) => void
  onLastTurnedOff: () => void
  onBack: () => void
}

/**
 * The rest, choices, onChoose and onLastTurnedOff, goes on to FollowTypeSelection as it is.
 */
export function FollowSelectionScreen({ name, onBack, ...selection }: Props) {
  const { t } = useLocalizationContext()
  return (
    <View>
      {name === undefined ? (
        <SheetBar title={t('more.following_setting')} left={{ title: t('commons.back'), onPress: onBack }} />
      ) : null}
      <FollowTypeSelection name={name} hint={t('follows.instructions')} {...selection} />
    </View>
  )
}
