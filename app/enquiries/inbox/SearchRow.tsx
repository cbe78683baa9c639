/*
 * Draws the inbox's top line: a press area that looks like a search field, and a button that
 * switches edit mode. It holds no state, since both presses go to callbacks from UserInbox.
 * Nothing can be typed here; the real field is in InboxSearchChatsList, under the same hint.
 */
import { StyleSheet, View } from 'react-native'

import { TextButton } from '../../common/blocks/buttons/TextButton'
import { Touchable } from '../../common/blocks/buttons/Touchable'
import { Icon } from '../../common/blocks/pictures/Icon'
import { FittingText } from '../../common/blocks/texts/FittingText'
import { useLocalizationContext } from '../../core/stores/LocalizationContext'
import { AppColors } from '../../core/style/AppColors'
import { Spacings } from '../../core/style/Spacings'
import { TextStyles } from '../../core/style/TextStyles'

/**
 * onEdit serves both directions: isInEditMode only changes the button's label here, and the parent
 * decides whether to start or end.
 */
type Props = { isInEditMode: boolean; onSearch: () => void; onEdit: () => void }

export function SearchRow({ isInEditMode, onSearch, onEdit }: Props) {
  const { t } = useLocalizationContext()
  return (
    <View style={styles.row}>
      <Touchable onPress={onSearch} style={styles.field}>
        <Icon name="search" size={18} color={AppColors.LABEL_GRAY} />
        <FittingText style={styles.hint}>{t('inbox.search_bar_hint')}</FittingText>
      </Touchable>
      <TextButton
        title={isInEditMode ? t('inbox.chat_actions.done') : t('inbox.chat_actions.edit')}
        onPress={onEdit}
        style={styles.edit}
      />
    </View>
  )
}

/**
 * The row is 44 high and the field 38, which leaves 3 points above and below it.
 */
const styles = StyleSheet.create({
  row: { height: 44, flexDirection: 'row', alignItems: 'center', paddingLeft: Spacings.L },
  field: {
    flex: 1,
    height: 38,
    flexDirection: 'row',
    alignItems: 'center',
    gap: Spacings.S,
    paddingHorizontal: Spacings.M,
    borderRadius: Spacings.CORNER,
    backgroundColor: AppColors.GRAY_FOR_BODY_BACKGROUND2,
  },
  hint: { ...TextStyles.secondary, flex: 1 },
  edit: { alignItems: 'center', paddingHorizontal: Spacings.L },
})
