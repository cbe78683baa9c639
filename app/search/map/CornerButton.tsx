import { Pressable, StyleSheet } from 'react-native'

import { Icon } from '../../common/blocks/pictures/Icon'
import { AppColors } from '../../core/style/AppColors'
import { Spacings } from '../../core/style/Spacings'

type Props = { icon: 'layers' | 'locate'; isActive: boolean; label: string; onPress: () => void }

/** A small button over the map; fingertips get more room than it shows. */
export const CornerButton = ({ icon, isActive, label, onPress }: Props) => (
  <Pressable
    role="button"
    aria-label={label}
    aria-pressed={isActive}
    onPress={onPress}
    hitSlop={5}
    style={({ pressed }) => [styles.button, isActive && styles.active, pressed && styles.pressed]}
  >
    <Icon
      name={isActive ? icon : `${icon}-outline`}
      size={20}
      color={isActive ? AppColors.WHITE : AppColors.NAV_BAR_COLOR}
    />
  </Pressable>
)

const styles = StyleSheet.create({
  button: {
    width: 32,
    height: 32,
    alignItems: 'center',
    justifyContent: 'center',
    borderRadius: Spacings.CORNER_SMALL,
    backgroundColor: AppColors.WHITE,
    boxShadow: '0 1px 6px #001D4838',
  },
  active: { backgroundColor: AppColors.NAV_BAR_COLOR },
  pressed: { opacity: 0.7 },
})
