import { StyleSheet, View, type ViewStyle } from 'react-native'

import { CheckRow } from '../../common/blocks/fields/CheckRow'
import type { Setter } from '../../core/stores/createSharedState'
import type { Id } from '../../core/records'
import { Spacings } from '../../core/style/Spacings'
import { AllRow } from './AllRow'
import { toggleId } from './idSelection'

type Props = {
  items: readonly { id: Id; name: string }[]
  selectedIds: readonly Id[]
  setSelectedIds: Setter<Id[]>
  /** The text of the row that selects all; there is no such row without it. */
  allLabel?: string
  /** What that row selects besides the items. */
  companions?: readonly Id[]
  /** Indented, as the second level under a group's header. */
  isSecondary?: boolean
}

export function CheckList({ items, selectedIds, setSelectedIds, allLabel, companions, isSecondary = false }: Props) {
  const ids = items.map(({ id }) => id)
  const rowStyle = isSecondary ? styles.secondaryRow : styles.row
  return (
    <View style={isSecondary && styles.secondaryList}>
      {allLabel === undefined ? null : (
        <AllRow
          label={allLabel}
          ids={ids}
          companions={companions}
          selectedIds={selectedIds}
          setSelectedIds={setSelectedIds}
          style={rowStyle}
        />
      )}
      {items.map(({ id, name }) => (
        <IdRow
          key={id}
          id={id}
          name={name}
          isSelected={selectedIds.includes(id)}
          setSelectedIds={setSelectedIds}
          style={rowStyle}
        />
      ))}
    </View>
  )
}

type IdRowProps = Pick<Props, 'setSelectedIds'> & { id: Id; name: string; isSelected: boolean; style: ViewStyle }

/** Apart from the list, so that a tick redraws no other row. */
const IdRow = ({ id, name, isSelected, setSelectedIds, style }: IdRowProps) => (
  <CheckRow
    label={name}
    isChecked={isSelected}
    onPress={() => setSelectedIds((selection) => toggleId(selection, id))}
    style={style}
  />
)

const styles = StyleSheet.create({
  secondaryList: { backgroundColor: '#F8F9FB' },
  row: { paddingHorizontal: Spacings.L },
  secondaryRow: { paddingLeft: 36, paddingRight: Spacings.L },
})
