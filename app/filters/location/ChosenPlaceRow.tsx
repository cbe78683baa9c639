/*
 * Shows the chosen place in a single row with a button that removes it. The row keeps no state;
 * removal is left to the caller through onRemove.
 */
import { StyleSheet, Text, View } from 'react-native'

import { IconButton } from '../../common/blocks/buttons/IconButton'
import { Icon } from '../../common/blocks/pictures/Icon'
import { placeRangeText } from '../../common/criteria/placeRangeText'
import { useLocalizationContext } from '../../core/stores/LocalizationContext'
import type { LocationRange } from '../../core/records'
import { AppColors } from '../../core/style/AppColors'
import { Spacings } from '../../core/style/Spacings'
import { TextStyles } from '../../core/style/TextStyles'
import { useLocationKindRowHeight } from './LocationKindRow'

/** The place searched around, over the kinds of location that could replace it. */
export function ChosenPlaceRow({ place, onRemove }: { place: LocationRange; onRemove: () => void }) {
  // The height comes from the same hook that the rows for kinds of location provide, so this row
  // follows their measure. Since it is a hook, its call in the style must stay unconditional.
  const { t } = useLocalizationContext()
  return (
    <View style={[styles.row, { height: useLocationKindRowHeight() }]}>
      <Icon name="location" size={18} color={AppColors.NAV_BAR_COLOR} />
      <Text numberOfLines={2} style={styles.name}>
        {placeRangeText(place, t)}
      </Text>
      <IconButton
        icon="close"
        size={18}
        color={AppColors.LABEL_GRAY}
        label={`${t('inbox.chat_actions.delete')}: ${place.location_name ?? ''}`}
        onPress={onRemove}
      />
    </View>
  )
}

/**
 * The name takes the width that the icon and button leave, which keeps the button at the far edge.
 * Long names wrap to two lines and are then cut off. A place without a name leaves the part after
 * the colon in the button's label empty.
 */
const styles = StyleSheet.create({
  row: {
    flexDirection: 'row',
    alignItems: 'center',
    gap: Spacings.S,
    paddingLeft: Spacings.L,
  },
  name: { ...TextStyles.strong, flex: 1, color: AppColors.NAV_BAR_COLOR },
})
