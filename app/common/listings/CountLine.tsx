import { StyleSheet, Text } from 'react-native'

import { Spacings } from '../../core/style/Spacings'
import { TextStyles } from '../../core/style/TextStyles'

/** How many results there are, above the first of them. */
export const CountLine = ({ text }: { text: string }) => <Text style={styles.line}>{text}</Text>

const styles = StyleSheet.create({
  line: { ...TextStyles.strong, paddingHorizontal: Spacings.L, paddingVertical: 9 },
})
