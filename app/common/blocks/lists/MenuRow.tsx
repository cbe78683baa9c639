import type { ReactNode } from 'react'
import { StyleSheet, Text, View } from 'react-native'

import { AppColors } from '../../../core/style/AppColors'
import { Spacings } from '../../../core/style/Spacings'
import { TextStyles } from '../../../core/style/TextStyles'
import { Touchable } from '../buttons/Touchable'
import { Icon, type IconName } from '../pictures/Icon'

type Props = {
  label: string
  /** A row without it only tells its value. */
  onPress?: () => void
  icon?: IconName
  /** In place of the icon. */
  picture?: ReactNode
  /** The present choice, beside the arrow. */
  value?: string
  /** In place of the arrow; null for none. */
  right?: ReactNode
}

/** A row that leads on: label at the left, arrow at the right, a thin line below. */
export function MenuRow({ label, onPress, icon, picture, value, right }: Props) {
  const content = (
    <>
      {picture ?? (icon ? <Icon name={icon} color={AppColors.NAV_BAR_COLOR} /> : null)}
      <Text style={styles.label}>{label}</Text>
      {value ? (
        <Text numberOfLines={1} style={styles.value}>
          {value}
        </Text>
      ) : null}
      {right === undefined && onPress ? <Arrow /> : right}
      <View style={styles.line} />
    </>
  )
  if (!onPress) return <View style={styles.row}>{content}</View>
  return (
    <Touchable onPress={onPress} style={styles.row}>
      {content}
    </Touchable>
  )
}

const Arrow = () => <Icon name="chevron-forward" size={16} color={AppColors.GRAY_FOR_INACTIVE_COMPONENT} />

const styles = StyleSheet.create({
  row: {
    minHeight: 60,
    flexDirection: 'row',
    alignItems: 'center',
    gap: Spacings.M,
    paddingHorizontal: Spacings.L,
    paddingVertical: Spacings.S,
  },
  label: { ...TextStyles.body, flex: 1 },
  value: { ...TextStyles.secondary, flexShrink: 1, maxWidth: '50%' },
  line: {
    position: 'absolute',
    left: Spacings.L,
    right: 0,
    bottom: 0,
    height: StyleSheet.hairlineWidth,
    backgroundColor: AppColors.GRAY_FOR_BORDER,
  },
})
