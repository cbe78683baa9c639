/*
 * Draws a found place as a row that can be tapped, its name above its address, each cut to one
 * line.
 */
import { StyleSheet, Text } from 'react-native'

import { AppColors } from '../../../core/style/AppColors'
import { Spacings } from '../../../core/style/Spacings'
import { TextStyles } from '../../../core/style/TextStyles'
import { Touchable } from '../buttons/Touchable'

/**
 * Without an address, be it null, undefined or empty, the second line is left out and the name
 * stands centred in the row.
 */
type Props = { name: string; address?: string | null; onPress: () => void }

/** A place that a search has found. */
export const SearchViewSearchItem = ({ name, address, onPress }: Props) => (
  <Touchable onPress={onPress} style={styles.row}>
    <Text numberOfLines={1} style={styles.name}>
      {name}
    </Text>
    {address ? (
      <Text numberOfLines={1} style={styles.address}>
        {address}
      </Text>
    ) : null}
  </Touchable>
)

/**
 * The side distance is a margin, not padding, so the line below is indented together with the
 * text. The two line heights, 20 and 16, make 36, which fits into the minimum of 46 at normal text
 * size.
 */
const styles = StyleSheet.create({
  row: {
    minHeight: 46,
    justifyContent: 'center',
    paddingVertical: Spacings.XS,
    borderBottomWidth: StyleSheet.hairlineWidth,
    borderBottomColor: AppColors.GRAY_FOR_BORDER,
    marginHorizontal: Spacings.L,
  },
  name: { ...TextStyles.body, lineHeight: 20 },
  address: { ...TextStyles.caption, lineHeight: 16 },
})
