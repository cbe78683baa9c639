import { startTransition, useOptimistic } from 'react'
import { StyleSheet, Text, View } from 'react-native'

import { Touchable } from '../../common/blocks/buttons/Touchable'
import { FollowToggle } from '../../common/followings/FollowToggle'
import type { FollowingItemSubscriptionSetting } from '../../common/notifications/FollowingItemSubscriptionSetting'
import { AppColors } from '../../core/style/AppColors'
import { Spacings } from '../../core/style/Spacings'
import { TextStyles } from '../../core/style/TextStyles'
import type { FollowedItem } from './followedGroups'
import { NotificationLines } from './NotificationLines'

type Props = {
  item: FollowedItem
  onFollow: (setting: FollowingItemSubscriptionSetting, isFollowed: boolean) => Promise<void>
  onChange: (setting: FollowingItemSubscriptionSetting) => void
}

export function FollowItem({ item: { name, setting, open }, onFollow, onChange }: Props) {
  const [isFollowed, setIsFollowed] = useOptimistic(!setting.unfollow_status)
  const toggle = () =>
    startTransition(async () => {
      setIsFollowed(!isFollowed)
      await onFollow(setting, !isFollowed)
    })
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
        <FollowToggle name={name} isFollowed={isFollowed} onPress={toggle} />
      </View>
      {isFollowed ? <NotificationLines name={name} setting={setting} onChange={onChange} /> : null}
    </View>
  )
}

const styles = StyleSheet.create({
  item: {
    paddingHorizontal: Spacings.L,
    borderBottomWidth: StyleSheet.hairlineWidth,
    borderBottomColor: AppColors.GRAY_FOR_BORDER,
    backgroundColor: AppColors.WHITE,
  },
  head: { minHeight: 56, flexDirection: 'row', alignItems: 'center', gap: Spacings.M },
  link: { flex: 1, minHeight: Spacings.TOUCH_TARGET, justifyContent: 'center' },
  name: { ...TextStyles.strong, flex: 1 },
})
