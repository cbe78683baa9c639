/*
 * Shows a small web page with the network's script in a WebView, its ad unit chosen by rent or
 * sale and by language. Links that the WebView reports are handed to openLink.
 */
import { StyleSheet, View } from 'react-native'

import { openLink } from '../../common/links/openLink'
import { AppConfig } from '../../core/config/AppConfig'
import { useLocalizationContext } from '../../core/stores/LocalizationContext'
import { AppColors } from '../../core/style/AppColors'
import { Spacings } from '../../core/style/Spacings'
import { WebView } from '../../platform/webView'
import { adUnitPath, advertisementPage } from './advertisementPage'

/** The advertising network's banner; none without the publisher's account. */
export function CommercialAdvertisement({ isRental }: { isRental: boolean }) {
  const { locale } = useLocalizationContext()
  // Stands after the hook, since hooks must run in the same order on each render.
  if (!AppConfig.AD_NETWORK_CODE) return null
  return (
    <View style={styles.slot}>
      <WebView
        source={{ html: advertisementPage(adUnitPath(isRental, locale)), baseUrl: `${AppConfig.WEB_SITE_URL}/` }}
        onOtherLink={(url) => void openLink(url)}
        style={styles.banner}
      />
    </View>
  )
}

/**
 * The banner's 320 by 100 matches the slot size in advertisementPage; change both together.
 */
const styles = StyleSheet.create({
  slot: { alignItems: 'center', paddingTop: Spacings.L, backgroundColor: AppColors.WHITE },
  banner: { width: 320, height: 100, flex: 0 },
})
