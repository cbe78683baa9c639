import Ionicons from '@expo/vector-icons/Ionicons'
import type { ComponentProps } from 'react'

import { AppColors } from '../../../core/style/AppColors'

export type IconName = ComponentProps<typeof Ionicons>['name']

type Props = { name: IconName; size?: number; color?: string; style?: ComponentProps<typeof Ionicons>['style'] }

/** The app's one set of icons. An icon says nothing to a screen reader; its button does. */
export const Icon = ({ name, size = 22, color = AppColors.GRAY_FOR_TEXT_DEFAULT, style }: Props) => (
  <Ionicons name={name} size={size} color={color} style={style} aria-hidden />
)
