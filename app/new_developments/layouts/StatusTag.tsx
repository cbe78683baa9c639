import { type StyleProp, StyleSheet, type TextStyle } from 'react-native'

import { FittingText } from '../../common/blocks/texts/FittingText'
import type { UnitSaleStatus } from '../../core/records'
import { AppColors } from '../../core/style/AppColors'
import { Spacings } from '../../core/style/Spacings'
import { TextStyles } from '../../core/style/TextStyles'
import { SALE_STATUS_COLORS } from '../rules/unitStatus'

type Props = { status: UnitSaleStatus | null | undefined; text: string; style?: StyleProp<TextStyle> }

/** Whether a flat or a layout is on sale, on the colour of its status. */
export const StatusTag = ({ status, text, style }: Props) => (
  <FittingText
    style={[styles.tag, { backgroundColor: SALE_STATUS_COLORS[status ?? 'not_for_sale_yet'] }, style]}
  >
    {text}
  </FittingText>
)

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
