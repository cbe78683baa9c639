/*
 * Shows a banner whose whole surface is one touch target: a press opens the business page and logs
 * the click. What looks like a button inside it is a plain view without a handler.
 */
import { Image } from 'expo-image'
import { StyleSheet, Text, View } from 'react-native'

import { Touchable } from '../common/blocks/buttons/Touchable'
import { useLocalizationContext } from '../core/stores/LocalizationContext'
import { NavigationHelpers } from '../core/navigation/NavigationHelpers'
import { AppColors } from '../core/style/AppColors'
import { Spacings } from '../core/style/Spacings'
import { AnalyticsInstance } from '../platform/analytics'

/**
 * Needs nothing from the component and so stands outside it, which gives the banner the same
 * handler at each render.
 */
function openBusinessPage() {
  NavigationHelpers.navigate('BuildYourBusiness')
  AnalyticsInstance.logEvent('launchpad_byb_clicked')
}

/**
 * The title is 13 high in English and 16 in other languages, with the same line height of 20 for
 * both.
 */
export function BusinessBanner() {
  const { t, locale } = useLocalizationContext()
  return (
    <Touchable onPress={openBusinessPage} style={styles.banner}>
      <View style={styles.words}>
        <Text style={[styles.title, { fontSize: locale === 'en' ? 13 : 16 }]}>
          {t('launchpad.build_business_with_domivera')}
        </Text>
        <View style={styles.button}>
          <Text style={styles.start}>{t('launchpad.start_now')}</Text>
        </View>
      </View>
      <Image
        source={require('../assets/images/build_your_business.svg')}
        contentFit="contain"
        style={styles.picture}
        aria-hidden
      />
    </Touchable>
  )
}

/**
 * The words take what the 143 wide picture leaves. Padding is on the left only, so the picture
 * reaches the right edge, where the hidden overflow cuts it to the rounded corners.
 */
const styles = StyleSheet.create({
  banner: {
    flexDirection: 'row',
    alignItems: 'center',
    overflow: 'hidden',
    paddingLeft: Spacings.L,
    borderRadius: Spacings.CORNER_LARGE,
    backgroundColor: '#EAF2FB',
  },
  words: { flex: 1, alignItems: 'flex-start', gap: Spacings.S },
  title: { lineHeight: 20, fontWeight: '700', color: AppColors.NAV_BAR_COLOR },
  button: {
    paddingVertical: 6,
    paddingHorizontal: Spacings.L,
    borderRadius: Spacings.CORNER,
    backgroundColor: AppColors.NAV_BAR_COLOR,
  },
  start: { fontSize: 13, lineHeight: 18, fontWeight: '600', color: AppColors.WHITE },
  picture: { width: 143, height: 110 },
})
