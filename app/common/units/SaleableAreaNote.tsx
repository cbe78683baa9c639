import { StyleSheet, Text } from 'react-native'

import { useLocalizationContext } from '../../core/stores/LocalizationContext'
import { Spacings } from '../../core/style/Spacings'
import { TextStyles } from '../../core/style/TextStyles'

/** Says above a `FloorGrid` which kind of area its cells tell. */
export function SaleableAreaNote() {
  const { t, locale } = useLocalizationContext()
  // The longer text is English in every language.
  const key = locale.startsWith('zh') ? 'new_development.layout.sfa' : 'new_development.layout.in_sfa'
  return <Text style={styles.note}>{t(key)}</Text>
}

const styles = StyleSheet.create({
  note: { ...TextStyles.caption, paddingHorizontal: Spacings.L, textAlign: 'right' },
})
