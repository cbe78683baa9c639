/*
 * Sets a section title that screen readers announce as a heading of level 2, below the title of a
 * page.
 */
import { StyleSheet, Text } from 'react-native'

import { AppColors } from '../core/style/AppColors'

export const HomeHeading = ({ children }: { children: string }) => (
  <Text role="heading" aria-level={2} style={styles.heading}>
    {children}
  </Text>
)

const styles = StyleSheet.create({
  heading: { fontSize: 18, lineHeight: 24, fontWeight: '700', color: AppColors.NAV_BAR_COLOR },
})
