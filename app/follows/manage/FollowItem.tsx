/*
 * Draws one row of followed things: the name, a follow button and, while it is followed, its
 * notification settings. The item brings the setting and perhaps an action that opens its page;
 * without one the name is plain text instead of a link. Changes to the notifications go up through
 * onChange, while following is left to the button.
 */
import { StyleSheet, Text, View } from 'react-native'

import { Touchable } from '../../common/blocks/buttons/Touchable'
import { isPlace } from '../../common/followings/Followable'
import { FollowButton } from '../../common/followings/FollowButton'
import { useIsFollowed } from '../../common/followings/setFollowed'
import type { FollowingItemSubscriptionSetting } from '../../common/notifications/FollowingItemSubscriptionSetting'
import { AppColors } from '../../core/style/AppColors'
import { Spacings } from '../../core/style/Spacings'
import { TextStyles } from '../../core/style/TextStyles'
import { ChoicesLine } from './ChoicesLine'
import type { FollowedItem } from './followedGroups'
import { NotificationLines } from './NotificationLines'

type Props = {
  item: FollowedItem
  onChange: (setting: FollowingItemSubscriptionSetting) => void
}

export function FollowItem({ item: { setting, open }, onChange }: Props) {
  // Asked for by itself and not taken from the item being in the list: after an unfollow the row
  // stays with its button, and only the notification part goes. Only what isPlace accepts has
  // choices to show there.
  const isFollowed = useIsFollowed(setting)
  const { name } = setting
  return (
    <View style={styles.item}>
      <View style={styles.head}>
        {open ? (
          <Touchable role="link" onPress={open} style={styles.link}>
            <Text style={TextStyles.link}>{name}</Text>
          </Touchable>
        ) : (
          <Text style={styles.name}>{name}</Text>
        )}
        <FollowButton place={setting} />
      </View>
      {isFollowed ? (
        <NotificationLines name={name} setting={setting} onChange={onChange}>
          {isPlace(setting) ? <ChoicesLine place={setting} /> : null}
        </NotificationLines>
      ) : null}
    </View>
  )
}

/**
 * Link and plain name both take the free width, which keeps the button at the right edge in either
 * case.
 */
const styles = StyleSheet.create({
  item: {
    paddingHorizontal: Spacings.L,
    borderBottomWidth: StyleSheet.hairlineWidth,
    borderBottomColor: AppColors.GRAY_FOR_BORDER,
    backgroundColor: AppColors.WHITE,
  },
  head: {
    minHeight: 56,
    flexDirection: 'row',
    alignItems: 'center',
    gap: Spacings.M,
    paddingVertical: Spacings.XS,
  },
  link: { flex: 1, minHeight: Spacings.TOUCH_TARGET, justifyContent: 'center' },
  name: { ...TextStyles.strong, flex: 1 },
})
