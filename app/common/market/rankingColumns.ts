import { StyleSheet } from 'react-native'

/** The heading and the rows of a ranking line up. */
export const rankingColumns = StyleSheet.create({
  name: { flex: 1 },
  price: { width: 86, textAlign: 'right' },
  count: { width: 52, textAlign: 'right' },
  turnover: { width: 80, textAlign: 'right' },
})
