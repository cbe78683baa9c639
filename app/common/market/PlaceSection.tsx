import type { ReactNode } from 'react'
import { StyleSheet, Text, View } from 'react-native'

import { AppColors } from '../../core/style/AppColors'
import { Spacings } from '../../core/style/Spacings'
import { TextStyles } from '../../core/style/TextStyles'

type Props = { title: string; note?: string; children: ReactNode }

/** A part of a place's transactions, set off from the one above. What it holds reaches from edge to edge. */
export const PlaceSection = ({ title, note, children }: Props) => (
  <View style={styles.section}>
    <View style={styles.head}>
      <Text role="heading" aria-level={2} style={TextStyles.title}>
        {title}
      </Text>
      {note ? <Text style={TextStyles.caption}>{note}</Text> : null}
    </View>
    {children}
  </View>
)

const styles = StyleSheet.create({
  section: {
    gap: Spacings.M,
    paddingVertical: Spacings.L,
    borderTopWidth: Spacings.S,
    borderTopColor: AppColors.GRAY_FOR_BODY_BACKGROUND2,
  },
  head: { paddingHorizontal: Spacings.L },
})
