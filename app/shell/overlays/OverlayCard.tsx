/*
 * Lays out a title, a text and the caller's controls in a DialogCard, which the overlays here
 * share. Closing is left to the caller.
 */
import type { ReactNode } from 'react'
import { StyleSheet, Text } from 'react-native'

import { DialogCard } from '../../common/blocks/sheets/DialogCard'
import { AppColors } from '../../core/style/AppColors'
import { Spacings } from '../../core/style/Spacings'
import { TextSizes } from '../../core/style/TextSizes'
import { TextStyles } from '../../core/style/TextStyles'

interface Props {
  /**
   * Shown as the heading and also passed on as the label of the dialog.
   */
  title: string
  text: string
  children: ReactNode
  /** Below the card. */
  footer?: ReactNode
  /**
   * Without it the dialog gets no onDismiss; MandatoryUpgrade leaves it out for that reason.
   */
  onPressBackdrop?: () => void
}

/** A card over the dimmed app. */
export const OverlayCard = ({ title, text, children, footer, onPressBackdrop }: Props) => (
  <DialogCard label={title} footer={footer} onDismiss={onPressBackdrop} contentStyle={styles.content}>
    <Text style={styles.title}>{title}</Text>
    <Text style={styles.text}>{text}</Text>
    {children}
  </DialogCard>
)

/**
 * The margin under the text adds to the gap, which sets the controls further apart.
 */
const styles = StyleSheet.create({
  content: { gap: Spacings.S, padding: Spacings.XL },
  title: { fontSize: TextSizes.TITLE, fontWeight: '600', textAlign: 'center', color: AppColors.GRAY_FOR_TEXT_DEFAULT },
  text: { ...TextStyles.secondary, marginBottom: Spacings.M, textAlign: 'center' },
})
