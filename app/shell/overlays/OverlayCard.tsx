import type { ReactNode } from 'react'
import { StyleSheet, Text, View } from 'react-native'

import { Pressable } from '../../common/blocks/buttons/Pressable'
import { AppColors } from '../../core/style/AppColors'
import { Spacings } from '../../core/style/Spacings'
import { TextSizes } from '../../core/style/TextSizes'
import { TextStyles } from '../../core/style/TextStyles'

interface Props {
  title: string
  text: string
  children: ReactNode
  /** Below the card. */
  footer?: ReactNode
  onPressBackdrop?: () => void
}

/** A card over the dimmed app. */
export const OverlayCard = ({ title, text, children, footer, onPressBackdrop }: Props) => (
  <View style={styles.screen}>
    <Pressable style={StyleSheet.absoluteFill} aria-hidden tabIndex={-1} onPress={onPressBackdrop} />
    <View style={styles.card} role="dialog" aria-label={title}>
      <Text style={styles.title}>{title}</Text>
      <Text style={styles.text}>{text}</Text>
      {children}
    </View>
    {footer}
  </View>
)

const styles = StyleSheet.create({
  screen: {
    flex: 1,
    justifyContent: 'center',
    padding: Spacings.XXL,
    gap: Spacings.M,
    backgroundColor: AppColors.BLACK_OPACITY_60,
  },
  card: {
    padding: Spacings.XL,
    gap: Spacings.S,
    borderRadius: Spacings.CORNER_LARGE,
    backgroundColor: AppColors.WHITE,
  },
  title: { fontSize: TextSizes.TITLE, fontWeight: '600', textAlign: 'center', color: AppColors.GRAY_FOR_TEXT_DEFAULT },
  text: { ...TextStyles.secondary, marginBottom: Spacings.M, textAlign: 'center' },
})
