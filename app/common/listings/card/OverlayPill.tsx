/*
 * Draws a short text, with an icon before it if one is given, on a half-transparent dark ground
 * that keeps white legible over a picture. Its place is up to the parent.
 */
import { StyleSheet, Text, View } from 'react-native'

import { AppColors } from '../../../core/style/AppColors'
import { Spacings } from '../../../core/style/Spacings'
import { Icon, type IconName } from '../../blocks/pictures/Icon'

/** A small fact over a picture. */
export const OverlayPill = ({ icon, text }: { icon?: IconName; text: string }) => (
  <View style={styles.pill}>
    {icon ? <Icon name={icon} size={13} color={AppColors.WHITE} /> : null}
    <Text style={styles.text}>{text}</Text>
  </View>
)

/**
 * A radius of 12 is half the least height of 24, which makes the ends round; larger text can still
 * stretch the pill.
 */
const styles = StyleSheet.create({
  pill: {
    minHeight: 24,
    flexDirection: 'row',
    alignItems: 'center',
    gap: Spacings.XS,
    paddingHorizontal: Spacings.S,
    borderRadius: 12,
    backgroundColor: AppColors.BLACK_OPACITY_50,
  },
  text: { fontSize: 12, lineHeight: 18, fontWeight: '500', color: AppColors.WHITE },
})
