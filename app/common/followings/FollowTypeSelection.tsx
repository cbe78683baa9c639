import { StyleSheet, Text, View } from 'react-native'

import { useLocalizationContext } from '../../core/contexts/LocalizationContext'
import { AppColors } from '../../core/style/AppColors'
import { Spacings } from '../../core/style/Spacings'
import { TextStyles } from '../../core/style/TextStyles'
import { SwitchRow } from '../blocks/fields/SwitchRow'
import { Icon } from '../blocks/pictures/Icon'
import { FOLLOW_CHOICES, type FollowChoices } from './followedPlaces'

type Props = {
  /** Said to be followed now; left out for a place followed before. */
  name?: string
  /** Below that. */
  hint?: string
  choices: FollowChoices
  onChoose: (choices: FollowChoices) => void
  /** In place of a choice of nothing. */
  onLastTurnedOff: () => void
}

export function FollowTypeSelection({ name, hint, choices, onChoose, onLastTurnedOff }: Props) {
  const { t } = useLocalizationContext()
  const turn = (line: keyof FollowChoices, isOn: boolean) => {
    const next = { ...choices, [line]: isOn }
    if (FOLLOW_CHOICES.some((each) => next[each])) onChoose(next)
    else onLastTurnedOff()
  }
  return (
    <View style={styles.content}>
      {name === undefined ? null : (
        <View style={styles.head}>
          <Icon name="checkmark-circle" size={56} color={AppColors.GREEN} />
          <Text role="heading" style={styles.title}>
            {t('follows.success', { area_name: name })}
          </Text>
          {hint ? <Text style={styles.hint}>{hint}</Text> : null}
        </View>
      )}
      {FOLLOW_CHOICES.map((line) => (
        <SwitchRow
          key={line}
          label={t(`filters.following.type_switcher.${line}`)}
          isOn={choices[line]}
          onChange={(isOn) => turn(line, isOn)}
        />
      ))}
    </View>
  )
}

const styles = StyleSheet.create({
  content: { paddingHorizontal: Spacings.L },
  head: { alignItems: 'center', gap: Spacings.M, paddingTop: Spacings.L, paddingBottom: Spacings.XL },
  title: { ...TextStyles.title, textAlign: 'center' },
  hint: { ...TextStyles.secondary, textAlign: 'center' },
})
