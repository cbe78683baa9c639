import { type StyleProp, Text, type TextStyle } from 'react-native'

import { AppColors } from '../../core/style/AppColors'
import { TextStyles } from '../../core/style/TextStyles'

export const trendColor = (value: number | undefined) =>
  value !== undefined && value >= 0 ? AppColors.RISING_GREEN : AppColors.FALLING_RED

/** By how much a figure rose or fell; nothing where that isn't known. */
export const TrendText = ({ value, text, style }: { value?: number; text: string; style?: StyleProp<TextStyle> }) =>
  text ? <Text style={[TextStyles.caption, { color: trendColor(value) }, style]}>{text}</Text> : null
