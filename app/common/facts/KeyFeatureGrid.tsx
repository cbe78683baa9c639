/*
 * Lays out key features as a wrapping grid of equal cells. The column count follows from the room
 * that useTextRoom reports, and each cell's picture is looked up in key_feature_icons by its flag.
 */
import { StyleSheet, Text, View } from 'react-native'

import { AppColors } from '../../core/style/AppColors'
import { Spacings } from '../../core/style/Spacings'
import { TextStyles } from '../../core/style/TextStyles'
import { useTextRoom } from '../../core/style/useTextRoom'
import { key_feature_icons, type KeyFeatureFlag } from './key_feature_icons'

/**
 * The translation is shown as the name and also serves as the React key, so it must be unique
 * within one grid.
 */
export interface KeyFeature {
  flag: KeyFeatureFlag
  translation: string
}

/** Wide enough for the words of the names. */
const CELL_WIDTH = 80

/** Up to four to a row, each with its picture above its name. */
export function KeyFeatureGrid({ features }: { features: readonly KeyFeature[] }) {
  // A room of 250 gives floor(250 / 80) = 3 columns of 33.3% each; a room of 400 would hold 5, but
  // the minimum keeps it at 4, so 25%.
  const width = `${100 / Math.min(4, Math.floor(useTextRoom() / CELL_WIDTH))}%` as const
  return (
    <View role="list" style={styles.grid}>
      {features.map(({ flag, translation }) => {
        const Picture = key_feature_icons[flag]
        return (
          <View key={translation} role="listitem" style={[styles.cell, { width }]}>
            <View aria-hidden style={styles.frame}>
              <Picture size={24} strokeWidth={1.5} color={AppColors.CALL_TO_ACTION} />
            </View>
            <Text style={styles.name}>{translation}</Text>
          </View>
        )
      })}
    </View>
  )
}

const styles = StyleSheet.create({
  grid: { flexDirection: 'row', flexWrap: 'wrap', rowGap: Spacings.L },
  cell: { alignItems: 'center', gap: Spacings.S },
  frame: {
    width: 44,
    height: 44,
    alignItems: 'center',
    justifyContent: 'center',
    borderWidth: 1,
    borderColor: AppColors.LIGHT_GRAY_SEPARATOR,
    borderRadius: Spacings.CORNER,
  },
  name: { ...TextStyles.caption, paddingHorizontal: Spacings.XXS, textAlign: 'center' },
})
