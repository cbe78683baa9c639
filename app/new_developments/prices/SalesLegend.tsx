import { StyleSheet, Text, useWindowDimensions, View } from 'react-native'

import { FilterButton } from '../../common/blocks/buttons/FilterButton'
import { textWidth } from '../../common/blocks/texts/textWidth'
import { useLocalizationContext } from '../../core/stores/LocalizationContext'
import { Spacings } from '../../core/style/Spacings'
import { TextStyles } from '../../core/style/TextStyles'
import { SALE_STATUS_COLORS, unitStatus } from '../rules/unitStatus'

type Props = {
  /** Of the block whose flats show; missing where there is only one. */
  blockName?: string
  isChoosing: boolean
  onChooseBlock: () => void
}

/** What the colours of the flats mean, beside the button for another block. */
export function SalesLegend({ blockName, isChoosing, onChooseBlock }: Props) {
  const { t } = useLocalizationContext()
  const nameWidth = textWidth(blockName ?? '', 12) * useWindowDimensions().fontScale
  return (
    <View style={styles.bar}>
      {blockName === undefined ? null : (
        <View
          style={[
            styles.block,
            { flexBasis: nameWidth + AROUND_NAME, maxWidth: Math.max(150, nameWidth + AROUND_NAME) },
          ]}
        >
          <FilterButton label={blockName} isOpen={isChoosing} onPress={onChooseBlock} />
        </View>
      )}
      <View style={styles.legend}>
        {Object.keys(SALE_STATUS_COLORS).map((status) => {
          const { color, nameKey } = unitStatus(status)
          return (
            <View key={status} style={styles.entry}>
              <View style={[styles.dot, { backgroundColor: color }]} />
              <Text style={TextStyles.caption}>{t(nameKey)}</Text>
            </View>
          )
        })}
      </View>
    </View>
  )
}

/** The button's caret and edges. */
const AROUND_NAME = 22

const styles = StyleSheet.create({
  bar: {
    minHeight: Spacings.TOUCH_TARGET,
    flexDirection: 'row',
    flexWrap: 'wrap',
    alignItems: 'center',
    columnGap: Spacings.S,
  },
  block: { flexGrow: 1, flexDirection: 'row' },
  // Below the button where the two have no room side by side.
  legend: { flexGrow: 1, flexDirection: 'row', flexWrap: 'wrap', justifyContent: 'flex-end', columnGap: Spacings.M },
  entry: { flexDirection: 'row', alignItems: 'center', gap: Spacings.XS },
  // The palest colour would be lost on white.
  dot: { width: 12, height: 12, borderRadius: 6, borderWidth: 1, borderColor: '#0000001F' },
})
