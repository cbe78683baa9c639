import { StyleSheet, Text, View } from 'react-native'

import { Spacings } from '../../core/style/Spacings'
import { TextStyles } from '../../core/style/TextStyles'

export interface Fact {
  label: string
  value: string
  /** The label stands above a value that needs the whole width. */
  isWide?: boolean
}

/** Labels in one column, what is known in the other. */
export const FactRows = ({ facts }: { facts: readonly Fact[] }) => (
  <View style={styles.rows}>
    {facts.map(({ label, value, isWide }) => (
      <View key={label} style={!isWide && styles.row}>
        <Text style={isWide ? TextStyles.secondary : styles.label}>{isWide ? label : `${label}:`}</Text>
        <Text selectable style={isWide ? TextStyles.body : styles.value}>
          {value}
        </Text>
      </View>
    ))}
  </View>
)

const styles = StyleSheet.create({
  rows: { gap: Spacings.M },
  row: { flexDirection: 'row', gap: Spacings.M },
  label: { ...TextStyles.secondary, width: '36%' },
  value: { ...TextStyles.body, flex: 1 },
})
