/*
 * Draws a short text in a red badge with round ends.
 */
import { StyleSheet, Text } from 'react-native'

import { AppColors } from '../../../core/style/AppColors'
import { Spacings } from '../../../core/style/Spacings'
import { TextStyles } from '../../../core/style/TextStyles'

export const CountBadge = ({ text }: { text: string }) => <Text style={styles.badge}>{text}</Text>

/**
 * The radius is half the least width, so a single digit sits in a near circle; hidden overflow
 * makes the background follow the corners on iOS.
 */
const styles = StyleSheet.create({
  badge: {
    ...TextStyles.caption,
    overflow: 'hidden',
    flexShrink: 0,
    minWidth: 22,
    paddingHorizontal: 7,
    paddingVertical: Spacings.XXS,
    borderRadius: 11,
    textAlign: 'center',
    fontWeight: '600',
    color: AppColors.WHITE,
    backgroundColor: AppColors.CAUTION_RED,
  },
})
