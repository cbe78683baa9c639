/*
 * Draws a sale status as a coloured label, as a component for screens and as a plain cell for
 * tables. Both forms take colour and text key from `unitStatus` and share `LOOK`, so a status
 * looks alike in either place.
 */
import { type StyleProp, StyleSheet, type TextStyle } from 'react-native'

import type { Figure } from '../../common/blocks/columns/figureColumns'
import { FittingText } from '../../common/blocks/texts/FittingText'
import { t as translate } from '../../core/i18n'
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
  // The caller's style comes last and so wins over the status colour. Only a null or undefined
  // `text` falls back to the status name.
  return <FittingText style={[styles.tag, { backgroundColor: color }, style]}>{text ?? t(nameKey)}</FittingText>
}

/** The same in a table. */
export function statusTag(status: UnitSaleStatus | null | undefined): Figure {
  // Uses the plain `translate` and no hook, so it can be called inside a loop over table rows.
  const { color, nameKey } = unitStatus(status)
  return { text: translate(nameKey), style: { ...LOOK, backgroundColor: color } }
}

/**
 * Has to stay above `styles`, which spreads it as soon as the module loads; the functions read it
 * only when called.
 */
const LOOK = {
  paddingHorizontal: Spacings.S,
  paddingVertical: Spacings.XXS,
  overflow: 'hidden',
  borderWidth: 1,
  borderColor: '#0000000F',
  borderRadius: Spacings.CORNER_SMALL,
  textAlign: 'center',
  color: AppColors.GRAY_FOR_TEXT_DEFAULT,
} as const

const styles = StyleSheet.create({ tag: { ...TextStyles.caption, ...LOOK } })
