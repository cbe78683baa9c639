/*
 * Draws a small outlined button with the phase's name and a caret; what a tap opens is up to the
 * caller.
 */
import { StyleSheet, Text } from 'react-native'

import { AppColors } from '../../core/style/AppColors'
import { Spacings } from '../../core/style/Spacings'
import { TextStyles } from '../../core/style/TextStyles'
import { Touchable } from '../blocks/buttons/Touchable'
import { Icon } from '../blocks/pictures/Icon'

/** Names the chosen phase of an estate, and opens the choice of another. */
export const PhaseButton = ({ name, onPress }: { name: string; onPress: () => void }) => (
  <Touchable hitSlop={{ top: 6, bottom: 6 }} onPress={onPress} style={styles.button}>
    <Text numberOfLines={1} style={styles.name}>
      {name}
    </Text>
    <Icon name="caret-down" size={10} color={AppColors.NAV_BAR_COLOR} />
  </Touchable>
)

/**
 * At its least height of 32, the 6 added above and below make 44 to tap. A long name shrinks and
 * is cut to one line, so the caret stays within the button, which is never wider than its parent.
 */
const styles = StyleSheet.create({
  button: {
    alignSelf: 'flex-start',
    maxWidth: '100%',
    minHeight: 32,
    flexDirection: 'row',
    alignItems: 'center',
    gap: Spacings.S,
    paddingHorizontal: Spacings.M,
    borderWidth: 1,
    borderColor: AppColors.NAV_BAR_COLOR,
    borderRadius: Spacings.CORNER_SMALL,
  },
  name: { ...TextStyles.caption, flexShrink: 1, fontWeight: '600', color: AppColors.NAV_BAR_COLOR },
})
