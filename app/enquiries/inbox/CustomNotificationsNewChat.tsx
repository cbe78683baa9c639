/*
 * Draws the card that announces a new chat message: the sender's avatar, a title, the message cut
 * to a few lines and its date. It takes plain texts and has no press handling or timing of its
 * own, so whoever shows it must supply both.
 */
import { StyleSheet, Text, View } from 'react-native'
import { useSafeAreaInsets } from 'react-native-safe-area-context'

import { TextHelpers } from '../../common/format/TextHelpers'
import { useLocalizationContext } from '../../core/stores/LocalizationContext'
import { AppColors } from '../../core/style/AppColors'
import { Spacings } from '../../core/style/Spacings'
import { TextStyles } from '../../core/style/TextStyles'
import { ListerAvatar } from '../ListerAvatar'

/** The longest message would cover the whole app. */
const MOST_LINES = 8

/**
 * Everything but the title may be missing; an empty description is left out rather than drawn as a
 * blank line.
 */
type Props = {
  title: string
  description?: string
  contact_name?: string | null
  last_message_created_at?: string | null
}

export function CustomNotificationsNewChat({ title, description, contact_name, last_message_created_at }: Props) {
  const { locale } = useLocalizationContext()
  // The insets pad the outer view, which keeps the card clear of a notch on each side it may
  // touch, in landscape too.
  const { top, left, right } = useSafeAreaInsets()
  return (
    <View style={{ paddingTop: top + Spacings.S, paddingLeft: left, paddingRight: right }}>
      <View style={styles.card}>
        <ListerAvatar contactName={contact_name} size={40} />
        <View style={styles.texts}>
          <Text style={styles.title}>{title}</Text>
          {description ? (
            <Text numberOfLines={MOST_LINES} style={styles.description}>
              {description}
            </Text>
          ) : null}
        </View>
        <Text style={styles.date}>{TextHelpers.standard_date_format(last_message_created_at, locale)}</Text>
      </View>
    </View>
  )
}

/**
 * The date is positioned absolutely and takes no room in the row, so the title's right padding of
 * 55 keeps long titles from running beneath it.
 */
const styles = StyleSheet.create({
  card: {
    flexDirection: 'row',
    gap: Spacings.M,
    marginHorizontal: Spacings.L,
    padding: Spacings.L,
    borderRadius: Spacings.CORNER_LARGE,
    backgroundColor: AppColors.GRAY_CIRCLE,
    boxShadow: '0 3px 12px #00000033',
  },
  texts: { flex: 1 },
  title: { ...TextStyles.title, fontSize: 16, fontWeight: 'bold', paddingRight: 55 },
  description: { ...TextStyles.caption, color: AppColors.NAV_BAR_COLOR },
  date: { position: 'absolute', top: Spacings.M, right: Spacings.L, fontSize: 10, color: AppColors.LABEL_GRAY },
})
