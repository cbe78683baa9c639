/*
 * Draws a round portrait in one of three forms: a picture if there is an address, else initials
 * from the name, else a figure on grey. All three take the same measures, so the choice never
 * shifts what stands around it.
 */
import { StyleSheet, Text, View } from 'react-native'

import { AppColors } from '../../../core/style/AppColors'
import { TextHelpers } from '../../format/TextHelpers'
import { Icon } from './Icon'
import { Picture } from './Picture'

type Props = { name: string | null | undefined; uri?: string | null; size: number }

/** A person's picture, else the initials on a colour of their own; a figure where there is no name. */
export function Avatar({ name, uri, size }: Props) {
  const disc = { width: size, height: size, borderRadius: size / 2 }
  // An empty address counts as none. One that fails to load still ends here, with the person icon
  // and not the initials.
  if (uri) return <Picture uri={uri} placeholderIcon="person" style={disc} />
  // Up to two initials divide the size by 3, so 40 gives 13; five divide it by 6, giving 7.
  const initials = TextHelpers.name_to_initials(name)
  if (!initials)
    return (
      <View aria-hidden style={[styles.disc, styles.nameless, disc]}>
        <Icon name="person" size={size / 2} color={AppColors.WHITE} />
      </View>
    )
  // Long names have many.
  const fontSize = Math.round(size / Math.max(3, initials.length + 1))
  return (
    <View
      aria-hidden
      style={[styles.disc, disc, { backgroundColor: TextHelpers.string_to_hsl_color(name ?? '', 30, 80) }]}
    >
      <Text allowFontScaling={false} numberOfLines={1} style={[styles.initials, { fontSize }]}>
        {initials}
      </Text>
    </View>
  )
}

const styles = StyleSheet.create({
  disc: { alignItems: 'center', justifyContent: 'center' },
  nameless: { backgroundColor: AppColors.GRAY_FOR_BORDER },
  initials: { fontWeight: '600', color: AppColors.NAV_BAR_COLOR },
})
