/*
 * Draws one discount as a row that can be pressed, with an icon for its state, its title and its
 * rate. It keeps no state: the parent says whether it is chosen and decides what a press does.
 */
import { StyleSheet, Text } from 'react-native'

import { Touchable } from '../../common/blocks/buttons/Touchable'
import { Icon } from '../../common/blocks/pictures/Icon'
import { AppColors } from '../../core/style/AppColors'
import { Spacings } from '../../core/style/Spacings'
import { TextStyles } from '../../core/style/TextStyles'
import type { Discount } from '../rules/discounts'
import { RateTag } from './RateTag'
import { rateText } from './rateText'

/**
 * The keys double as the accessibility roles of the row, so a new kind must be a valid role too.
 */
const MARKS = {
  radio: { on: 'radio-button-on', off: 'radio-button-off' },
  checkbox: { on: 'checkbox', off: 'square-outline' },
} as const

/**
 * Derived from the marks above, so a kind without icons does not compile.
 */
type Props = { kind: keyof typeof MARKS; discount: Discount; isChosen: boolean; onPress: () => void }

/** A discount to tick, with what it takes off. */
export const DiscountRow = ({ kind, discount: { title, discount_rate }, isChosen, onPress }: Props) => (
  <Touchable
    role={kind}
    aria-checked={isChosen}
    aria-label={`${title ?? ''} ${rateText(discount_rate)}`}
    onPress={onPress}
    style={styles.row}
  >
    <Icon
      name={MARKS[kind][isChosen ? 'on' : 'off']}
      color={isChosen ? AppColors.NAV_BAR_COLOR : AppColors.GRAY_FOR_INACTIVE_COMPONENT}
    />
    <Text style={styles.title}>{title}</Text>
    <RateTag rate={discount_rate} />
  </Touchable>
)

const styles = StyleSheet.create({
  row: {
    minHeight: Spacings.TOUCH_TARGET,
    flexDirection: 'row',
    alignItems: 'center',
    gap: Spacings.S,
    paddingVertical: Spacings.S,
  },
  title: { ...TextStyles.strong, flex: 1 },
})
