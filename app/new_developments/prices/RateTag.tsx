/*
 * Renders the text that rateText makes of a rate as a small white label on green.
 */
import { StyleSheet, Text } from 'react-native'

import { AppColors } from '../../core/style/AppColors'
import { Spacings } from '../../core/style/Spacings'
import { TextStyles } from '../../core/style/TextStyles'
import { rateText } from './rateText'

/** What a discount takes off. */
export const RateTag = ({ rate }: { rate: number }) => <Text style={styles.tag}>{rateText(rate)}</Text>

/**
 * On iOS a Text paints its background beyond its rounded corners unless the overflow is hidden.
 */
const styles = StyleSheet.create({
  tag: {
    ...TextStyles.caption,
    paddingHorizontal: 6,
    paddingVertical: 1,
    borderRadius: Spacings.CORNER_SMALL,
    overflow: 'hidden',
    fontWeight: '700',
    color: AppColors.WHITE,
    backgroundColor: AppColors.GREEN,
  },
})
