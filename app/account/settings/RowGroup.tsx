import type { ReactNode } from 'react'
import { StyleSheet, View } from 'react-native'

import { AppColors } from '../../core/style/AppColors'
import { Spacings } from '../../core/style/Spacings'

/** Menu rows that belong together, on a white card. */
export const RowGroup = ({ children }: { children: ReactNode }) => (
  <View style={styles.card}>
    <View style={styles.rows}>{children}</View>
  </View>
)

const styles = StyleSheet.create({
  card: { overflow: 'hidden', borderRadius: Spacings.CORNER, backgroundColor: AppColors.WHITE },
  // The last row's line divides it from nothing. Scrolled by half pixels, a margin of its own height would show it.
  rows: { marginBottom: -2 },
})
