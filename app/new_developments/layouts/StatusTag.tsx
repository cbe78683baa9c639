import { type StyleProp, StyleSheet, type TextStyle } from 'react-native'

import { FittingText } from '../../common/blocks/texts/FittingText'
import { useLocalizationContext } from '../../core/stores/LocalizationContext'
import type { UnitSaleStatus } from '../../core/records'
import { AppColors } from '../../core/style/AppColors'
import { Spacings } from '../../core/style/Spacings'
import { TextStyles } from '../../core/style/TextStyles'
import { unitStatus } from '../rules/unitStatus'

type Props = {
  status: UnitSaleStatus | null | undefined
  /** The flat's own when not given. */
  text?: string
  style?: StyleProp<TextStyle>
}

/** Whether a flat or a layout is on sale, on the colour of its status. */
export function StatusTag({ status, text, style }: Props) {
  const { t } = useLocalizationContext()
  const { color, nameKey } = unitStatus(status)
  return <FittingText style={[styles.tag, { backgroundColor: color }, style]}>{text ?? t(nameKey)}</FittingText>
}

const styles = StyleSheet.create({
  tag: {
    ...TextStyles.caption,
    paddingHorizontal: Spacings.S,
    paddingVertical: Spacings.XXS,
    overflow: 'hidden',
    borderWidth: 1,
    borderColor: '#0000000F',
    borderRadius: Spacings.CORNER_SMALL,
    textAlign: 'center',
    color: AppColors.GRAY_FOR_TEXT_DEFAULT,
  },
})
