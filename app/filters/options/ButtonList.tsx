/*
 * Shows a table of options as a radio group, in which the option that the record currently matches
 * is selected and a press merges that option's members into the previous record.
 */
import { type StyleProp, StyleSheet, View, type ViewStyle } from 'react-native'

import { RadioButtonItem } from '../../common/blocks/fields/RadioButtonItem'
import { Spacings } from '../../core/style/Spacings'
import { type FilterOption, type FilterSetter, indexOfCurrentOption } from './filterOptions'
import { OptionGrid } from './OptionGrid'

type Props<Filter> = {
  options: readonly FilterOption<Filter>[]
  filterObj: Filter
  setFilterObj: FilterSetter<Filter>
  style?: StyleProp<ViewStyle>
}

/** The options of a table; at most one is chosen. */
export function ButtonList<Filter extends object>({ options, filterObj, setFilterObj, style }: Props<Filter>) {
  // Without a match the index is -1, so this is undefined and no button is selected. When several
  // options match, the first of them counts.
  const current = options[indexOfCurrentOption(options, filterObj)]
  return (
    <View role="radiogroup" style={style}>
      <OptionGrid
        options={options}
        renderOption={(option) => (
          <RadioButtonItem
            displayText={option.displayText}
            isSelected={option === current}
            onPress={() => setFilterObj((previous) => ({ ...previous, ...option.api }))}
            left_offset={0}
            customTextStyle={styles.text}
          />
        )}
      />
    </View>
  )
}

const styles = StyleSheet.create({ text: { paddingHorizontal: Spacings.L, lineHeight: 20 } })
