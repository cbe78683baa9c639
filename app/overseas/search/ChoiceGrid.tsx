/*
 * Lays out places as a grid of checkbox cells, led by a cell that stands for all of them. It keeps
 * no state: the caller owns the choice, gets the key of a pressed cell, and passes the new choice
 * back in.
 */
import { ScrollView, StyleSheet, View } from 'react-native'

import { Touchable } from '../../common/blocks/buttons/Touchable'
import { FittingText } from '../../common/blocks/texts/FittingText'
import { useLocalizationContext } from '../../core/stores/LocalizationContext'
import { AppColors } from '../../core/style/AppColors'
import { Spacings } from '../../core/style/Spacings'
import { TextStyles } from '../../core/style/TextStyles'
import { isAllChosen } from './OverseasChoice'

/**
 * One key type, text or number, ties the items, the choice and the callback together.
 */
type Props<Key> = {
  items: readonly { key: Key; name: string }[]
  chosen: readonly Key[]
  onToggle: (key: Key) => void
  onToggleAll: () => void
}

/** Places to choose from, three to a row, with one cell for all of them. */
export function ChoiceGrid<Key extends string | number>({ items, chosen, onToggle, onToggleAll }: Props<Key>) {
  const { t } = useLocalizationContext()
  // The first cell is checked against the places shown here, not by comparing lengths, since the
  // choice may also hold keys that aren't in the grid.
  const keys = items.map(({ key }) => key)
  return (
    <ScrollView contentContainerStyle={styles.grid}>
      <Cell label={t('commons.all')} isChosen={isAllChosen(chosen, keys)} onPress={onToggleAll} />
      {items.map(({ key, name }) => (
        <Cell key={key} label={name} isChosen={chosen.includes(key)} onPress={() => onToggle(key)} />
      ))}
    </ScrollView>
  )
}

type CellProps = { label: string; isChosen: boolean; onPress: () => void }

/**
 * The label is passed to the touchable as well, so a screen reader announces the name along with
 * the checked state.
 */
const Cell = ({ label, isChosen, onPress }: CellProps) => (
  <Touchable role="checkbox" aria-checked={isChosen} aria-label={label} onPress={onPress} style={styles.cell}>
    <View style={[styles.box, isChosen && styles.chosenBox]}>
      <FittingText style={[styles.label, isChosen && styles.chosenLabel]}>{label}</FittingText>
    </View>
  </Touchable>
)

/**
 * Cells carry half of the gap on either side, and the grid's padding is smaller by that half, so
 * the outer margin comes to exactly Spacings.L.
 */
const GAP = Spacings.S

/**
 * Three cells of 33.33% just fit in a row. A column gap on top of that would push the third onto
 * the next line, which is why the space between columns lies inside the cells.
 */
const styles = StyleSheet.create({
  grid: { flexDirection: 'row', flexWrap: 'wrap', padding: Spacings.L - GAP / 2, rowGap: GAP },
  cell: { width: '33.33%', height: 40, paddingHorizontal: GAP / 2 },
  box: {
    flex: 1,
    alignItems: 'center',
    justifyContent: 'center',
    paddingHorizontal: Spacings.XS,
    borderWidth: 1,
    borderColor: AppColors.GRAY_FOR_BORDER,
    borderRadius: Spacings.CORNER_SMALL,
  },
  chosenBox: { borderColor: AppColors.NAV_BAR_COLOR },
  label: { ...TextStyles.body, color: AppColors.LABEL_GRAY },
  chosenLabel: { fontWeight: '600', color: AppColors.NAV_BAR_COLOR },
})
