import type { TextStyle } from 'react-native'

import { AppColors } from '../../core/style/AppColors'

export interface UnitCell {
  lines: { text: string; style?: TextStyle }[]
  color: string
}

export const CELL_SIZE = 80

const TEXT_WIDTH = CELL_SIZE - 8
const LARGEST = 13

const isIdeograph = (sign: string) => sign > '\u2E7F'

/** A line's style with the size that fits the cell; measuring hundreds of lines would take a slow phone too long. */
export function fitted(text: string, style: TextStyle = {}): TextStyle {
  const letter = style.fontWeight === '700' ? 0.76 : 0.68
  const ems = [...text].reduce((sum, sign) => sum + (isIdeograph(sign) ? 1 : /[.,\s]/.test(sign) ? 0.35 : letter), 0)
  return { ...style, fontSize: Math.min(style.fontSize ?? LARGEST, Math.floor((TEXT_WIDTH / ems) * 2) / 2) }
}

/** What matters most in a cell. */
export const BOLD: TextStyle = { fontWeight: '700', color: AppColors.GRAY_FOR_TEXT_DEFAULT }
