/*
 * Draws one saved search as a card: its place and count of new listings at the top, its criteria
 * as chips, and its notification settings below. The home screen's carousel and the list of saved
 * searches share it, and widgetGenerated chooses between them. The carousel needs cards of like
 * height, so there the texts are cut to a fixed number of lines and the settings are left out.
 * Opening goes through openFeed with the whole item.
 */
import { StyleSheet, Text, View } from 'react-native'

import { Touchable } from '../../../common/blocks/buttons/Touchable'
import { Icon } from '../../../common/blocks/pictures/Icon'
import { SearchCriteriaHelpers } from '../../../common/criteria/SearchCriteriaHelpers'
import { NumberFormat } from '../../../common/format/NumberFormat'
import { useLocalizationContext } from '../../../core/stores/LocalizationContext'
import type { ListingSearchItem } from '../../../core/records'
import { AppColors } from '../../../core/style/AppColors'
import { Spacings } from '../../../core/style/Spacings'
import { TextStyles } from '../../../core/style/TextStyles'
import { openFeed } from '../openFeed'
import { CountBadge } from './CountBadge'
import { CriteriaChips } from './CriteriaChips'
import { useLocationTitle } from './useLocationTitle'

type Props = {
  item: ListingSearchItem
  /** On the home screen: two lines of title, nothing about notifications. */
  widgetGenerated?: boolean
  /**
   * Turns off the tap on the head, so that editing the list does not open a search by accident.
   */
  isInEditMode?: boolean
  /**
   * Reaches only the notification lines, so it has no effect on a card made for the widget.
   */
  onPressNotifications?: () => void
}

/** Where a saved search looks, for what, and how many listings are new. A tap opens them. */
export function SavedSearchCard({ item, widgetGenerated = false, isInEditMode = false, onPressNotifications }: Props) {
  const { t } = useLocalizationContext()
  // The city may be missing; the title and the chips both have to cope with that.
  const { listing_search: search, city } = item
  // Its places may not be known yet.
  const title = useLocationTitle(item, widgetGenerated) || t('my_saved_search.saved_search_title_empty')
  // Zero and a missing count both become null, and then there is no badge.
  const newCount = search.new_listing_count ? NumberFormat.number_to_delimited(search.new_listing_count) : null
  // Shared by the head and the chips, because the chips have a scroller of their own outside the
  // head's touchable.
  const open = () => openFeed(item)

  return (
    <View style={styles.card}>
      <View style={styles.stripe} />
      <Touchable disabled={isInEditMode} onPress={open} style={[styles.head, widgetGenerated && styles.fixedHead]}>
        <View style={styles.titleRow}>
          <Text numberOfLines={widgetGenerated ? 2 : undefined} style={styles.title}>
            {title}
          </Text>
          {newCount ? <CountBadge text={newCount} /> : null}
          <Icon name="chevron-forward" size={18} color={AppColors.GRAY_FOR_INACTIVE_COMPONENT} />
        </View>
        <Text numberOfLines={widgetGenerated ? 1 : undefined} style={TextStyles.caption}>
          {SearchCriteriaHelpers.criteria_to_string(search, t)}
        </Text>
      </Touchable>
      <View style={styles.line} />
      <View style={styles.chips}>
        <CriteriaChips search={search} city={city} onPress={open} />
      </View>
      {widgetGenerated ? null : <NotificationLines item={item} onPress={onPressNotifications} />}
    </View>
  )
}

/**
 * The two lines that tell how often the user hears of new listings. They form one touch area, as
 * both settings are changed in the same sheet.
 */
function NotificationLines({ item, onPress }: { item: ListingSearchItem; onPress?: () => void }) {
  const { t } = useLocalizationContext()
  const { mobile_notification_frequency_identifier: mobile, email_notification_frequency_identifier: email } =
    item.listing_search
  // Here anything but daily reads as off, also a missing value.
  const mobileText = t(mobile === 'daily' ? 'commons.daily' : 'commons.off')
  // Email knows one more frequency: weekly gives the key commons.weekly, while null or an unknown
  // value reads as off. The check also keeps unknown values out of the translation key.
  const emailText = t(email === 'daily' || email === 'weekly' ? `commons.${email}` : 'commons.off')
  return (
    <Touchable onPress={onPress} style={styles.notifications}>
      <View style={styles.notificationTexts}>
        <Text style={TextStyles.caption}>{t('follows.mobile_with_frequency', { frequency: mobileText })}</Text>
        <Text style={TextStyles.caption}>{t('follows.email_with_frequency', { frequency: emailText })}</Text>
      </View>
      <Icon name="ellipsis-horizontal" size={20} color={AppColors.NAV_BAR_COLOR} />
    </Touchable>
  )
}

/**
 * Both the width of the coloured stripe and the card's left padding, so the content begins where
 * the stripe ends. Change it here, not in one of the two styles.
 */
const STRIPE = 4

/**
 * The card does not clip what it holds, so the stripe has to round its own left corners with the
 * card's radius.
 */
const styles = StyleSheet.create({
  card: {
    paddingLeft: STRIPE,
    borderRadius: Spacings.CORNER,
    backgroundColor: AppColors.WHITE,
    boxShadow: '0 1px 6px #0D1F3826',
  },
  stripe: {
    position: 'absolute',
    left: 0,
    top: 0,
    bottom: 0,
    width: STRIPE,
    borderTopLeftRadius: Spacings.CORNER,
    borderBottomLeftRadius: Spacings.CORNER,
    backgroundColor: AppColors.DOMIVERA_BLUE,
  },
  head: { gap: Spacings.XS, paddingHorizontal: Spacings.L, paddingVertical: Spacings.M },
  // The carousel's cards are all as high as one with two lines.
  fixedHead: { minHeight: 94, justifyContent: 'center' },
  titleRow: { flexDirection: 'row', alignItems: 'center', gap: Spacings.S },
  title: { ...TextStyles.title, flex: 1 },
  line: { height: StyleSheet.hairlineWidth, marginHorizontal: Spacings.L, backgroundColor: AppColors.GRAY_FOR_BORDER },
  chips: { paddingVertical: Spacings.M },
  notifications: {
    minHeight: Spacings.TOUCH_TARGET,
    flexDirection: 'row',
    alignItems: 'center',
    gap: Spacings.M,
    paddingHorizontal: Spacings.L,
    paddingBottom: Spacings.M,
  },
  notificationTexts: { flex: 1 },
})
