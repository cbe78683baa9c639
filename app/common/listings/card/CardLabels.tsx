/*
 * Lays coloured labels in a column over a picture, in a larger size for cards and a smaller one
 * for rows. They are placed against the parent view, so that parent's top left corner has to be
 * the picture's. The text of a label is its key, so no two labels of one card may read the same.
 */
import { StyleSheet, Text, View } from 'react-native'

import { AppColors } from '../../../core/style/AppColors'
import { Spacings } from '../../../core/style/Spacings'
import { TextSizes } from '../../../core/style/TextSizes'
import type { Label } from './cardTexts'

/** Stacked over the picture's top left corner. */
export const CardLabels = ({ labels, isSmall = false }: { labels: Label[]; isSmall?: boolean }) => (
  <View style={[styles.labels, isSmall && styles.smallLabels]}>
    {labels.map(({ text, color }) => (
      <Text key={text} style={[styles.label, isSmall && styles.smallLabel, { backgroundColor: color }]}>
        {text}
      </Text>
    ))}
  </View>
)

/**
 * The labels let touches through to what they cover. Hidden overflow makes the background follow
 * the rounded corners.
 */
const styles = StyleSheet.create({
  labels: {
    position: 'absolute',
    top: Spacings.M,
    left: Spacings.M,
    alignItems: 'flex-start',
    gap: Spacings.XS,
    pointerEvents: 'none',
  },
  label: {
    paddingHorizontal: Spacings.S,
    borderRadius: Spacings.CORNER_SMALL,
    overflow: 'hidden',
    fontSize: TextSizes.SMALL,
    lineHeight: 24,
    fontWeight: '600',
    color: AppColors.WHITE,
  },
  smallLabels: { top: Spacings.XS, left: Spacings.XS },
  // No wider than a row's small picture.
  smallLabel: { paddingHorizontal: Spacings.XS, fontSize: 10, lineHeight: 18 },
})
