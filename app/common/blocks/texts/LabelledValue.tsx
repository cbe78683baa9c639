import type { ReactNode } from 'react'
import { type StyleProp, StyleSheet, Text, type TextStyle, View } from 'react-native'

import { Spacings } from '../../../core/style/Spacings'
import { TextStyles } from '../../../core/style/TextStyles'
import { FigureText } from './FigureText'

type Props = {
  label: string
  value: string
  labelStyle?: StyleProp<TextStyle>
  valueStyle?: StyleProp<TextStyle>
  /** Right behind the label. */
  icon?: ReactNode
  selectable?: boolean
}

/**
 * What something is, and at the other end how much. Where the two have no room side by side, the value goes onto a
 * line of its own: it never loses a digit or breaks inside a number.
 */
export const LabelledValue = ({ label, value, labelStyle, valueStyle, icon, selectable }: Props) => (
  <View style={styles.line}>
    <View style={styles.label}>
      <Text style={[styles.labelText, labelStyle]}>{label}</Text>
      {icon}
    </View>
    <FigureText selectable={selectable} style={[styles.value, valueStyle]}>
      {value}
    </FigureText>
  </View>
)

const styles = StyleSheet.create({
  line: {
    flexGrow: 1,
    flexShrink: 1,
    flexDirection: 'row',
    flexWrap: 'wrap',
    alignItems: 'center',
    columnGap: Spacings.M,
  },
  label: { maxWidth: '100%', flexDirection: 'row', alignItems: 'center' },
  labelText: { ...TextStyles.secondary, flexShrink: 1 },
  value: { ...TextStyles.body, maxWidth: '100%', flexGrow: 1, textAlign: 'right', fontVariant: ['tabular-nums'] },
})
