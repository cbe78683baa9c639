import { type StyleProp, StyleSheet, Text, View, type ViewStyle } from 'react-native'

import { useLocalizationContext } from '../../../core/stores/LocalizationContext'
import { Spacings } from '../../../core/style/Spacings'
import { TextStyles } from '../../../core/style/TextStyles'
import { Button } from '../buttons/Button'

type Props = {
  onRetry: () => void
  /** Says what failed. */
  text?: string
  style?: StyleProp<ViewStyle>
}

/** For a part of a page or list that could not be loaded, among others that are there. */
export function FailedRow({ onRetry, text, style }: Props) {
  const { t } = useLocalizationContext()
  return (
    <View style={[styles.row, style]}>
      <Text style={styles.text}>{text ?? t('commons.errors.try_again')}</Text>
      <Button kind="outlined" title={t('commons.errors.retry')} onPress={onRetry} />
    </View>
  )
}

const styles = StyleSheet.create({
  row: { flexDirection: 'row', alignItems: 'center', gap: Spacings.M },
  text: { ...TextStyles.secondary, flex: 1 },
})
