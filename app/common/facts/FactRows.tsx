import { StyleSheet, Text, View } from 'react-native'

import { Spacings } from '../../core/style/Spacings'
import { TextStyles } from '../../core/style/TextStyles'
import { useIsTextStacked } from '../../core/style/useTextRoom'
import { PressableText } from '../blocks/buttons/PressableText'
import { openLink } from '../links/openLink'

export interface Fact {
  label: string
  value: string
  /** The label stands above a value that needs the whole width. */
  isWide?: boolean
  /** Where a tap on the value leads outside the app. */
  link?: string | null
}

/** Labels in one column, what is known in the other. */
export function FactRows({ facts }: { facts: readonly Fact[] }) {
  const isStacked = useIsTextStacked()
  return (
    <View style={styles.rows}>
      {facts.map(({ label, value, isWide, link }) => {
        const isBelow = isWide || isStacked
        return (
          <View key={label} style={!isBelow && styles.row}>
            <Text style={isBelow ? TextStyles.secondary : styles.label}>{isWide ? label : `${label}:`}</Text>
            {link ? (
              <PressableText
                role="link"
                onPress={() => void openLink(link)}
                style={isBelow ? TextStyles.link : styles.link}
              >
                {value}
              </PressableText>
            ) : (
              <Text selectable style={isBelow ? TextStyles.body : styles.value}>
                {value}
              </Text>
            )}
          </View>
        )
      })}
    </View>
  )
}

const styles = StyleSheet.create({
  rows: { gap: Spacings.M },
  row: { flexDirection: 'row', gap: Spacings.M },
  label: { ...TextStyles.secondary, width: '36%' },
  value: { ...TextStyles.body, flex: 1, minWidth: 0 },
  // A long address breaks rather than leave the screen.
  link: { ...TextStyles.link, flex: 1, minWidth: 0 },
})
