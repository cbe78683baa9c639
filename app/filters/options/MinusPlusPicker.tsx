/*
 * Steps through an ordered table of options with a minus and a plus button around the current
 * option's text. The position isn't stored: it is looked up in the record at each render, and a
 * step merges the neighbouring option's members into the previous record, from which the next
 * position follows. A button without a neighbour gets no handler and is disabled.
 */
import { type StyleProp, StyleSheet, View, type ViewStyle } from 'react-native'

import { Pressable } from '../../common/blocks/buttons/Pressable'
import { Icon } from '../../common/blocks/pictures/Icon'
import { FittingText } from '../../common/blocks/texts/FittingText'
import { AppColors } from '../../core/style/AppColors'
import { Spacings } from '../../core/style/Spacings'
import { TextStyles } from '../../core/style/TextStyles'
import { type FilterOption, type FilterSetter, indexOfCurrentOption } from './filterOptions'

type Props<Filter> = {
  options: readonly FilterOption<Filter>[]
  filterObj: Filter
  setFilterObj: FilterSetter<Filter>
  style?: StyleProp<ViewStyle>
}

/** Walks a table of options; from a record that matches none, plus leads to the first. */
export function MinusPlusPicker<Filter extends object>({ options, filterObj, setFilterObj, style }: Props<Filter>) {
  // This is -1 when no option matches: minus then looks at place -2 and finds nothing, while plus
  // looks at place 0.
  const current = indexOfCurrentOption(options, filterObj)
  // Past either end of the table the option is undefined, and the empty object leaves the button
  // without a handler. A table of one option can't be stepped through either, even from a record
  // that doesn't match it.
  const stepTo = (option: FilterOption<Filter> | undefined) =>
    option && options.length > 1
      ? { leadsTo: option.displayText, onPress: () => setFilterObj((previous) => ({ ...previous, ...option.api })) }
      : {}
  return (
    <View style={[styles.row, style]}>
      <StepButton icon="remove" {...stepTo(options[current - 1])} />
      <FittingText aria-live="polite" style={styles.text}>
        {options[current]?.displayText ?? '–'}
      </FittingText>
      <StepButton icon="add" {...stepTo(options[current + 1])} />
    </View>
  )
}

type StepProps = { icon: 'add' | 'remove'; leadsTo?: string; onPress?: () => void }

/**
 * The look and the disabled state both follow from `onPress` alone. The label names the option
 * that a press leads to, such as "+ 2+", and is the bare sign when there is none.
 */
const StepButton = ({ icon, leadsTo, onPress }: StepProps) => (
  <Pressable
    role="button"
    aria-label={`${icon === 'add' ? '+' : '−'} ${leadsTo ?? ''}`.trim()}
    disabled={!onPress}
    onPress={onPress}
    style={styles.touch}
  >
    {({ pressed }) => (
      <View style={[styles.button, onPress && styles.active, pressed && styles.pressed]}>
        <Icon name={icon} size={14} color={onPress ? AppColors.NAV_BAR_COLOR : AppColors.GRAY_FOR_BACKGROUND} />
      </View>
    )}
  </Pressable>
)

const BUTTON = 24
/**
 * Used as padding and, negated, as margin: the touch area grows while the row still lays the
 * button out at its visible size.
 */
const AROUND = (Spacings.TOUCH_TARGET - BUTTON) / 2

const styles = StyleSheet.create({
  row: { width: 122, minHeight: BUTTON, flexDirection: 'row', alignItems: 'center' },
  text: { ...TextStyles.body, flex: 1, textAlign: 'center' },
  // A finger needs more room than the button shows.
  touch: { margin: -AROUND, padding: AROUND, zIndex: 1 },
  button: {
    width: BUTTON,
    height: BUTTON,
    alignItems: 'center',
    justifyContent: 'center',
    borderWidth: 1,
    borderColor: AppColors.LIGHT_GRAY_SEPARATOR,
    borderRadius: 4,
    backgroundColor: AppColors.WHITE,
  },
  active: { borderColor: AppColors.NAV_BAR_COLOR },
  pressed: { backgroundColor: AppColors.LIGHT_GRAY_SEPARATOR },
})
