/*
 * Draws an icon button in two looks, filled with a solid icon when active and white with an
 * outlined icon otherwise. It holds no state, so the caller decides through isActive.
 */
import { StyleSheet } from 'react-native'

import { Touchable } from '../../common/blocks/buttons/Touchable'
import { Icon } from '../../common/blocks/pictures/Icon'
import { AppColors } from '../../core/style/AppColors'
import { Spacings } from '../../core/style/Spacings'

/**
 * Each icon name needs an "-outline" twin, such as "layers-outline", for the inactive look. The
 * label is the button's only text.
 */
type Props = { icon: 'layers' | 'locate'; isActive: boolean; label: string; onPress: () => void }

/** A small button over the map; fingertips get more room than it shows. */
export const CornerButton = ({ icon, isActive, label, onPress }: Props) => (
  <Touchable
    aria-label={label}
    aria-pressed={isActive}
    onPress={onPress}
    hitSlop={5}
    style={[styles.button, isActive && styles.active]}
  >
    <Icon
      name={isActive ? icon : `${icon}-outline`}
      size={20}
      color={isActive ? AppColors.WHITE : AppColors.NAV_BAR_COLOR}
    />
  </Touchable>
)

/**
 * With a hitSlop of 5 on each side, the 32 wide button takes touches over 42.
 */
const styles = StyleSheet.create({
  button: {
    width: 32,
    minHeight: 32,
    alignItems: 'center',
    justifyContent: 'center',
    borderRadius: Spacings.CORNER_SMALL,
    backgroundColor: AppColors.WHITE,
    boxShadow: '0 1px 6px #001D4838',
  },
  active: { backgroundColor: AppColors.NAV_BAR_COLOR },
})
