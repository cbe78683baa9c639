import { StyleSheet, Text, View } from 'react-native'

import { AppColors } from '../../core/style/AppColors'
import { Spacings } from '../../core/style/Spacings'
import { TextStyles } from '../../core/style/TextStyles'
import { key_feature_icons, type KeyFeatureFlag } from './key_feature_icons'

export interface KeyFeature {
  flag: KeyFeatureFlag
  translation: string
}

/** Four to a row, each with its picture above its name. */
export const KeyFeatureGrid = ({ features }: { features: readonly KeyFeature[] }) => (
  <View role="list" style={styles.grid}>
    {features.map(({ flag, translation }) => {
      const Picture = key_feature_icons[flag]
      return (
        <View key={translation} role="listitem" style={styles.cell}>
          <View aria-hidden style={styles.frame}>
            <Picture size={24} strokeWidth={1.5} color={AppColors.CALL_TO_ACTION} />
          </View>
          <Text style={styles.name}>{translation}</Text>
        </View>
      )
    })}
  </View>
)

const styles = StyleSheet.create({
  grid: { flexDirection: 'row', flexWrap: 'wrap', rowGap: Spacings.L },
  cell: { width: '25%', alignItems: 'center', gap: Spacings.S },
  frame: {
    width: 44,
    height: 44,
    alignItems: 'center',
    justifyContent: 'center',
    borderWidth: 1,
    borderColor: AppColors.LIGHT_GRAY_SEPARATOR,
    borderRadius: Spacings.CORNER,
  },
  name: { ...TextStyles.caption, maxWidth: 80, textAlign: 'center' },
})
