/*
 * Draws a one-row heading with an icon, a title and, if given, an element at the far end.
 */
import type { ReactNode } from 'react'
import { StyleSheet, Text, View } from 'react-native'

import { AppColors } from '../../core/style/AppColors'
import { Spacings } from '../../core/style/Spacings'
import { TextStyles } from '../../core/style/TextStyles'
import { Icon, type IconName } from '../blocks/pictures/Icon'

type Props = { icon: IconName; title: string; right?: ReactNode }

export const SearchHeading = ({ icon, title, right }: Props) => (
  <View style={styles.heading}>
    <Icon name={icon} size={20} color={AppColors.NAV_BAR_COLOR} />
    <Text role="heading" aria-level={2} style={styles.title}>
      {title}
    </Text>
    {right}
  </View>
)

/**
 * The minimum height holds even when nothing stands on the right. The title takes all the room
 * left over, which pushes a right-hand element to the edge.
 */
const styles = StyleSheet.create({
  heading: {
    minHeight: Spacings.TOUCH_TARGET,
    flexDirection: 'row',
    alignItems: 'center',
    gap: Spacings.S,
    paddingHorizontal: Spacings.L,
  },
  title: { ...TextStyles.strong, flex: 1, color: AppColors.NAV_BAR_COLOR },
})
