/*
 * Shows in one line, cut off when too long, for which kinds of content a place is followed.
 */
import { Text } from 'react-native'

import type { Followable } from '../../common/followings/Followable'
import { useFollowChoices } from '../../common/followings/setFollowChoices'
import { choicesText } from '../../common/notifications/choicesText'
import { useLocalizationContext } from '../../core/stores/LocalizationContext'
import { TextStyles } from '../../core/style/TextStyles'

export function ChoicesLine({ place }: { place: Followable }) {
  const { t } = useLocalizationContext()
  // Read through a hook by place and not passed in by the parent, so FollowItem needs to know only
  // the place.
  const choices = useFollowChoices(place)
  return (
    <Text numberOfLines={1} style={TextStyles.caption}>
      {t('follows.following_with_type', { type: choicesText(choices, t) })}
    </Text>
  )
}
