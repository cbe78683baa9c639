/*
 * Shows an advertisement picture over the app and logs what becomes of it. Showing, dismissing and
 * following each log one event with the same fields, built from the route params. The backdrop and
 * the cross share one way out, while the picture leads to the web page viewer.
 */
import { useEffect } from 'react'
import { StyleSheet, useWindowDimensions, View } from 'react-native'

import { IconButton } from '../../common/blocks/buttons/IconButton'
import { Pressable } from '../../common/blocks/buttons/Pressable'
import { Picture } from '../../common/blocks/pictures/Picture'
import { useLocalizationContext } from '../../core/stores/LocalizationContext'
import { NavigationHelpers } from '../../core/navigation/NavigationHelpers'
import type { RouteParams, ScreenProps } from '../../core/navigation/RouteParams'
import { useBackHandler } from '../../core/navigation/useBackHandler'
import type { DataLocale } from '../../core/records'
import { AppColors } from '../../core/style/AppColors'
import { Spacings } from '../../core/style/Spacings'
import { AnalyticsInstance } from '../../platform/analytics'
import { bannerSize } from './bannerSize'

type Params = RouteParams['SessionOverlayBanner']

/**
 * Longer addresses are cut to this many characters before they are logged.
 */
const LONGEST_VALUE = 100

/**
 * A missing address is logged as an empty text, so the fields stay the same for each event. The
 * campaign falls back with ||, so an id of 0 or an empty one is logged as 'splash_ad' too.
 */
const report = (event: string, { link_url, image_url, campaign_id }: Params, locale: DataLocale) =>
  AnalyticsInstance.logEvent(event, {
    url: link_url?.slice(0, LONGEST_VALUE) ?? '',
    image: image_url?.slice(0, LONGEST_VALUE) ?? '',
    name: String(campaign_id || 'splash_ad'),
    locale,
  })

/** The advertisement over the whole app. */
export function SessionOverlayBanner({ route: { params } }: ScreenProps<'SessionOverlayBanner'>) {
  const { t, dataLocale } = useLocalizationContext()
  // Given to both the card and the picture, so that the two cover each other exactly.
  const size = bannerSize(useWindowDimensions())

  useBackHandler()
  // Runs once the banner is on screen, and again if the params or the data language change while
  // it is open.
  useEffect(() => report('splash_ad_shown', params, dataLocale), [params, dataLocale])

  const dismiss = () => {
    NavigationHelpers.pop()
    report('splash_ad_dismissed', params, dataLocale)
  }

  const follow = () => {
    // The banner must go before the viewer opens. In the reverse order pop would take away the
    // viewer and leave the banner.
    NavigationHelpers.pop()
    NavigationHelpers.navigate('WebPageViewer', { external_url: params.link_url })
    report('splash_ad_clicked', params, dataLocale)
  }

  // The backdrop comes first, so the card lies above it and takes its own touches. It is hidden
  // from screen readers and the tab order because the cross offers the same.
  return (
    <View style={styles.screen}>
      <Pressable style={StyleSheet.absoluteFill} aria-hidden tabIndex={-1} onPress={dismiss} />
      <View style={[styles.card, size]}>
        <Pressable role="link" aria-label={t('commons.see_more')} style={styles.picture} onPress={follow}>
          <Picture uri={params.image_url} style={size} placeholderIcon="image-outline" />
        </Pressable>
        <IconButton
          icon="close"
          size={25}
          color={AppColors.WHITE}
          label={t('functional_popups.search_saved.dismiss_popup')}
          onPress={dismiss}
          style={styles.close}
        />
      </View>
    </View>
  )
}

/**
 * The card's hidden overflow cuts the picture to the rounded corners.
 */
const styles = StyleSheet.create({
  screen: { flex: 1, alignItems: 'center', justifyContent: 'center', backgroundColor: AppColors.BLACK_OPACITY_60 },
  card: {
    borderRadius: Spacings.CORNER_LARGE,
    overflow: 'hidden',
    backgroundColor: AppColors.GRAY_FOR_BODY_BACKGROUND,
  },
  picture: { flex: 1 },
  // The disc keeps the white cross visible on a light picture.
  close: {
    position: 'absolute',
    top: Spacings.S,
    right: Spacings.S,
    borderRadius: Spacings.TOUCH_TARGET / 2,
    backgroundColor: AppColors.BLACK_OPACITY_35,
  },
})
