/*
 * Fills an otherwise empty place with a picture or icon, a title and, where given, a text and a
 * button. It grows to the free height of its parent and centres its content there; `style` comes
 * last and can change that.
 */
import type { ReactNode } from 'react'
import { type StyleProp, StyleSheet, Text, View, type ViewStyle } from 'react-native'

import { AppColors } from '../../../core/style/AppColors'
import { Spacings } from '../../../core/style/Spacings'
import { TextStyles } from '../../../core/style/TextStyles'
import { Button, type ButtonKind } from '../buttons/Button'
import { Icon, type IconName } from '../pictures/Icon'

type Props = {
  title: string
  text?: string
  icon?: IconName
  /** In place of the icon. */
  picture?: ReactNode
  action?: { title: string; onPress: () => void; kind?: ButtonKind }
  style?: StyleProp<ViewStyle>
}

/**
 * Only a null or undefined `picture` falls back to the icon in its disc, while an empty `text` is
 * left out like a missing one.
 */
export const EmptyState = ({ title, text, icon = 'search', picture, action, style }: Props) => (
  <View style={[styles.state, style]}>
    {picture ?? (
      <View style={styles.disc}>
        <Icon name={icon} size={34} color={AppColors.NAV_BAR_COLOR} />
      </View>
    )}
    <Text style={styles.title}>{title}</Text>
    {text ? <Text style={styles.text}>{text}</Text> : null}
    {action ? <Button {...action} style={styles.action} /> : null}
  </View>
)

/**
 * `disc` is a circle because its radius of 40 is half its side of 80.
 */
const styles = StyleSheet.create({
  state: { flexGrow: 1, alignItems: 'center', justifyContent: 'center', padding: Spacings.XXL, gap: Spacings.S },
  disc: {
    width: 80,
    height: 80,
    marginBottom: Spacings.S,
    alignItems: 'center',
    justifyContent: 'center',
    borderRadius: 40,
    backgroundColor: '#EEF2F7',
  },
  title: { ...TextStyles.title, textAlign: 'center' },
  text: { ...TextStyles.secondary, maxWidth: 300, textAlign: 'center' },
  action: { minWidth: 180, marginTop: Spacings.M },
})
