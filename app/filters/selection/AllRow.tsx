import { type StyleProp, StyleSheet, type ViewStyle } from 'react-native'

import { CheckRow } from '../../common/blocks/fields/CheckRow'
import type { Setter } from '../../core/stores/createSharedState'
import type { Id } from '../../core/records'
import { Spacings } from '../../core/style/Spacings'
import { areAllSelected, toggleAll } from './idSelection'

type Props = {
  label: string
  ids: readonly Id[]
  /** Selected and taken out along with the ids. */
  companions?: readonly Id[]
  selectedIds: readonly Id[]
  setSelectedIds: Setter<Id[]>
  style?: StyleProp<ViewStyle>
}

/** Ticked while all of the ids are selected; selects the missing ones, or takes all out. */
export const AllRow = ({ label, ids, companions, selectedIds, setSelectedIds, style }: Props) => (
  <CheckRow
    label={label}
    isChecked={areAllSelected(selectedIds, ids)}
    onPress={() => setSelectedIds((selection) => toggleAll(selection, ids, companions))}
    style={[styles.row, style]}
  />
)

const styles = StyleSheet.create({ row: { paddingHorizontal: Spacings.L } })
