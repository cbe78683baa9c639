/*
 * Draws a block of questions with an optional heading and a thin line beneath. `onLayout` sits on
 * the outermost view, so the caller learns the position and size of the whole block, heading and
 * padding included.
 */
import type { ReactNode } from 'react'
import { type LayoutChangeEvent, StyleSheet, Text, View } from 'react-native'

import { AppColors } from '../../core/style/AppColors'
import { Spacings } from '../../core/style/Spacings'
import { TextStyles } from '../../core/style/TextStyles'

/**
 * An empty title counts as none and leaves no heading behind.
 */
type Props = { title?: string; onLayout?: (event: LayoutChangeEvent) => void; children: ReactNode }

/** Questions that belong together, under their heading. */
export const CategoryFrame = ({ title, onLayout, children }: Props) => (
  <View onLayout={onLayout} style={styles.category}>
    {title ? (
      <Text role="heading" aria-level={2} style={styles.heading}>
        {title}
      </Text>
    ) : null}
    {children}
  </View>
)

/**
 * Only the heading is padded at the sides; the children reach the full width and have to set their
 * own margins.
 */
const styles = StyleSheet.create({
  category: {
    paddingVertical: Spacings.L,
    borderBottomWidth: StyleSheet.hairlineWidth,
    borderBottomColor: AppColors.GRAY_FOR_BORDER,
  },
  heading: {
    ...TextStyles.title,
    paddingHorizontal: Spacings.L,
    paddingBottom: Spacings.S,
    color: AppColors.NAV_BAR_COLOR,
  },
})
