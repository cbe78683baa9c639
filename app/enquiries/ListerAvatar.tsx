import { StyleSheet, Text, View } from 'react-native'

import { TextHelpers } from '../common/format/TextHelpers'
import { AppColors } from '../core/style/AppColors'

type Props = { contactName: string | null | undefined; size: number }

/** Listers have no picture: their initials stand on a colour of their own. */
export const ListerAvatar = ({ contactName, size }: Props) => (
  <View
    aria-hidden
    style={[
      styles.disc,
      {
        width: size,
        height: size,
        borderRadius: size / 2,
        backgroundColor: TextHelpers.string_to_hsl_color(contactName ?? '', 30, 80),
      },
    ]}
  >
    <Text numberOfLines={1} style={[styles.initials, { fontSize: Math.round(size / 3) }]}>
      {TextHelpers.name_to_initials(contactName)}
    </Text>
  </View>
)

const styles = StyleSheet.create({
  disc: { alignItems: 'center', justifyContent: 'center' },
  initials: { fontWeight: 'bold', color: AppColors.WHITE },
})
