/*
 * Draws one short fact as an icon with text beside it, in a normal and a larger size.
 */
import { StyleSheet, Text, View } from 'react-native'

import { Icon, type IconName } from '../common/blocks/pictures/Icon'
import { AppColors } from '../core/style/AppColors'
import { Spacings } from '../core/style/Spacings'
import { TextStyles } from '../core/style/TextStyles'

/**
 * An empty text counts as unknown, just as undefined does, and then the icon is left out too.
 */
type Props = { icon: IconName; text: string | undefined; isLarge?: boolean }

/** A fact behind the icon that tells its kind; nothing where it isn't known. */
export const IconFact = ({ icon, text, isLarge = false }: Props) =>
  text ? (
    <View style={styles.fact}>
      <Icon name={icon} size={isLarge ? 18 : 16} color={AppColors.LABEL_GRAY} />
      <Text numberOfLines={3} style={[styles.text, isLarge && styles.largeText]}>
        {text}
      </Text>
    </View>
  ) : null

/**
 * `flex: 1` keeps a long text within the width left by the icon, so it wraps there. `largeText`
 * follows `text` in the style array and so overrides the caption's font settings.
 */
const styles = StyleSheet.create({
  fact: { flexDirection: 'row', gap: Spacings.S },
  text: { ...TextStyles.caption, flex: 1 },
  largeText: { ...TextStyles.body, lineHeight: 20 },
})
