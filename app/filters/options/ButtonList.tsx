import { chunk } from 'es-toolkit'
import { type StyleProp, StyleSheet, View, type ViewStyle } from 'react-native'

import { RadioButtonItem } from '../../common/blocks/fields/RadioButtonItem'
import { Spacings } from '../../core/style/Spacings'
import { type FilterOption, type FilterSetter, indexOfCurrentOption } from './filterOptions'

type Props<Filter> = {
  options: readonly FilterOption<Filter>[]
  filterObj: Filter
  setFilterObj: FilterSetter<Filter>
  style?: StyleProp<ViewStyle>
}

/** The options of a table, two to a row; at most one is chosen. */
export function ButtonList<Filter extends object>({ options, filterObj, setFilterObj, style }: Props<Filter>) {
  const current = options[indexOfCurrentOption(options, filterObj)]
  return (
    <View role="radiogroup" style={style}>
      {chunk([...options], 2).map((pair) => (
        <View key={pair[0]?.displayText} style={styles.row}>
          {pair.map((option) => (
            <View key={option.displayText} style={styles.item}>
              <RadioButtonItem
                displayText={option.displayText}
                isSelected={option === current}
                onPress={() => setFilterObj((previous) => ({ ...previous, ...option.api }))}
                left_offset={0}
                customTextStyle={styles.text}
              />
            </View>
          ))}
          {pair.length === 1 ? <View style={styles.item} /> : null}
        </View>
      ))}
    </View>
  )
}

const styles = StyleSheet.create({
  row: { flexDirection: 'row', gap: Spacings.L },
  item: { flex: 1 },
  text: { paddingHorizontal: Spacings.L, lineHeight: 20 },
})
