/*
 * Draws the chosen places as chips that wrap onto further lines, each with a button to remove it,
 * and after them a button to add more. It holds no state: presses go to the caller, who changes
 * the list and passes it in again.
 */
import { StyleSheet, Text, View } from 'react-native'

import { IconButton } from '../../common/blocks/buttons/IconButton'
import { useLocalizationContext } from '../../core/stores/LocalizationContext'
import { AppColors } from '../../core/style/AppColors'
import { Spacings } from '../../core/style/Spacings'
import { TextStyles } from '../../core/style/TextStyles'
import type { LocationChip } from './searchLocation'

type Props = { chips: LocationChip[]; onRemove: (chip: LocationChip) => void; onAdd: () => void }

/**
 * The React key joins `chip.key` and `chip.id`, so two chips with the same id under different keys
 * stay apart.
 */
export function LocationChips({ chips, onRemove, onAdd }: Props) {
  const { t } = useLocalizationContext()
  return (
    <View style={styles.chips}>
      {chips.map((chip) => (
        <View key={`${chip.key} ${chip.id}`} style={styles.chip}>
          <Text style={styles.name}>{chip.name}</Text>
          <IconButton
            icon="close"
            size={16}
            color={AppColors.LABEL_GRAY}
            label={`${t('inbox.chat_actions.delete')}: ${chip.name}`}
            onPress={() => onRemove(chip)}
            style={styles.remove}
          />
        </View>
      ))}
      <IconButton
        icon="add-circle-outline"
        size={32}
        color={AppColors.NAV_BAR_COLOR}
        label={t('commons.location')}
        onPress={onAdd}
      />
    </View>
  )
}

/**
 * `maxWidth` on the chip and `flexShrink` on the name work together: a long name gives way, and
 * the remove button stays inside the row.
 */
const styles = StyleSheet.create({
  chips: {
    flexDirection: 'row',
    flexWrap: 'wrap',
    alignItems: 'center',
    gap: Spacings.S,
    paddingHorizontal: Spacings.L,
  },
  chip: {
    flexDirection: 'row',
    alignItems: 'center',
    maxWidth: '100%',
    paddingLeft: Spacings.M,
    borderRadius: Spacings.TOUCH_TARGET / 2,
    backgroundColor: '#EEF2F7',
  },
  name: { ...TextStyles.body, flexShrink: 1 },
  remove: { width: 40 },
})
