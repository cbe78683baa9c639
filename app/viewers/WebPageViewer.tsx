/*
 * Shows a web page or a sound attachment under a bar with back and close buttons. An attachment
 * goes to SoundPage, a usable address to the WebView, and anything else to a FailedState without
 * retry. useWebPage keeps the title, address and failure that the web view reports through the
 * props in `view`. Back steps through the web view's history and leaves the screen once that is
 * used up, while the close button leaves at once.
 */
import { StyleSheet, Text, View } from 'react-native'
import { useSafeAreaInsets } from 'react-native-safe-area-context'

import { IconButton } from '../common/blocks/buttons/IconButton'
import { TopBar } from '../common/blocks/screen/TopBar'
import { FailedState } from '../common/blocks/states/FailedState'
import { openLink } from '../common/links/openLink'
import { foreignHost } from '../common/links/productHosts'
import { webAddress } from '../common/links/webAddress'
import { isAttachmentUrl } from '../common/media/attachmentUrl'
import { AppConfig } from '../core/config/AppConfig'
import { useLocalizationContext } from '../core/stores/LocalizationContext'
import { NavigationHelpers } from '../core/navigation/NavigationHelpers'
import type { ScreenProps } from '../core/navigation/RouteParams'
import { useBackHandler } from '../core/navigation/useBackHandler'
import { AppColors } from '../core/style/AppColors'
import { Spacings } from '../core/style/Spacings'
import { TextStyles } from '../core/style/TextStyles'
import { WebView } from '../platform/webView'
import { SoundPage } from './SoundPage'
import { useWebPage } from './useWebPage'

const close = () => NavigationHelpers.pop(1)

export function WebPageViewer({ route }: ScreenProps<'WebPageViewer'>) {
  const { t } = useLocalizationContext()
  const { bottom } = useSafeAreaInsets()

  const { external_url, isTopLevel } = route.params ?? {}
  const isSound = isAttachmentUrl(external_url)
  // A missing or empty address opens the web site instead. For a sound this is null, so no WebView
  // is mounted, canGoBack stays false and going back closes the screen.
  const address = isSound ? null : webAddress(external_url || AppConfig.WEB_SITE_URL)
  const { page, isFailed, goBack, retry, view } = useWebPage(address, close)
  useBackHandler(goBack)

  const title = page.title || 'Domivera'
  // Links may have led away from the opening address, so the reported one comes first; the opening
  // one serves until the first report.
  const host = foreignHost(page.url || address || '')
  return (
    <View style={[styles.screen, isTopLevel && { paddingBottom: bottom }]}>
      <TopBar
        title={title}
        titleLines={page.title ? 2 : 1}
        onBack={goBack}
        right={<IconButton icon="close" label={t('commons.cancel')} onPress={close} />}
      />
      {host ? (
        <Text numberOfLines={1} ellipsizeMode="head" style={styles.host}>
          {host}
        </Text>
      ) : null}
      {isSound ? <SoundPage url={external_url!} title={title} /> : null}
      {!isSound && !address ? <FailedState style={styles.page} /> : null}
      {address ? (
        <View style={styles.page}>
          {/* Also under a failure, as it knows the way back. */}
          <View
            aria-hidden={isFailed}
            importantForAccessibility={isFailed ? 'no-hide-descendants' : 'auto'}
            style={styles.page}
          >
            <WebView
              {...view}
              source={{ uri: address }}
              title={title}
              onOtherLink={(url) => void openLink(url)}
              style={styles.page}
            />
          </View>
          {isFailed ? <FailedState onRetry={retry} style={styles.failure} /> : null}
        </View>
      ) : null}
    </View>
  )
}

/**
 * `failure` lies over the web view instead of replacing it. Unmounting the view would lose its
 * history and its handle, which goBack and retry both need.
 */
const styles = StyleSheet.create({
  screen: { flex: 1, backgroundColor: AppColors.WHITE },
  // Its end tells whose page it is.
  host: {
    ...TextStyles.note,
    paddingHorizontal: Spacings.L,
    paddingVertical: Spacings.XXS,
    textAlign: 'center',
    backgroundColor: AppColors.GRAY_FOR_BACKGROUND_LIGHT,
  },
  page: { flex: 1 },
  failure: { position: 'absolute', inset: 0, backgroundColor: AppColors.WHITE },
})
