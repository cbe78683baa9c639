import { StyleSheet, Text, View } from 'react-native'

import { AnimatedCollapsibleContent } from '../../common/blocks/lists/AnimatedCollapsibleContent'
import { Icon } from '../../common/blocks/pictures/Icon'
import { FollowButton } from '../../common/followings/FollowButton'
import type { Place } from '../../common/followings/Followable'
import { useIsFollowed } from '../../common/followings/setFollowed'
import { useLocalizationContext } from '../../core/stores/LocalizationContext'
import { AppColors } from '../../core/style/AppColors'
import { Spacings } from '../../core/style/Spacings'
import { TextStyles } from '../../core/style/TextStyles'

type Props = {
  place: Place
  /** Tells, once the place is followed, how to see its news. */
  isExplained: boolean
  onAsk: (place: Place, isFollowing: boolean) => void
}

export function SuggestedPlace({ place, isExplained, onAsk }: Props) {
  const { t } = useLocalizationContext()
  const isFollowed = useIsFollowed(place)
  return (
    <View style={styles.entry}>
      <View style={styles.line}>
        <Text numberOfLines={1} style={styles.name}>
          {place.name}
        </Text>
        <FollowButton place={place} show_sign_in onAsk={(isFollowing) => onAsk(place, isFollowing)} />
      </View>
      <AnimatedCollapsibleContent isExpanded={isExplained && isFollowed} containerStyle={styles.explanation}>
        <Icon name="checkmark-circle" size={20} color={AppColors.GREEN} />
        <Text style={styles.text}>{t('follows.you_have_followed', { area_name: place.name })}</Text>
      </AnimatedCollapsibleContent>
    </View>
  )
}

const styles = StyleSheet.create({
  entry: { borderBottomWidth: StyleSheet.hairlineWidth, borderBottomColor: AppColors.GRAY_FOR_BORDER },
  line: { minHeight: 56, flexDirection: 'row', alignItems: 'center', gap: Spacings.M },
  name: { ...TextStyles.body, flex: 1 },
  explanation: { flexDirection: 'row', gap: Spacings.S, paddingBottom: Spacings.M },
  text: { ...TextStyles.caption, flex: 1 },
})
