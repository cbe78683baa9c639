import { useRef, useState } from 'react'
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
import { WebView, type WebViewHandle, type WebViewPage } from '../platform/webView'
import { SoundPage } from './SoundPage'

const close = () => NavigationHelpers.pop(1)

export function WebPageViewer({ route }: ScreenProps<'WebPageViewer'>) {
  const { t } = useLocalizationContext()
  const { bottom } = useSafeAreaInsets()
  const webView = useRef<WebViewHandle>(null)
  const [page, setPage] = useState<WebViewPage>({ url: '', title: '', canGoBack: false })
  const [failedAddress, setFailedAddress] = useState<string | null>(null)

  const { external_url, isTopLevel } = route.params ?? {}
  const isSound = isAttachmentUrl(external_url)
  const address = isSound ? null : webAddress(external_url || AppConfig.WEB_SITE_URL)
  // Another page may be opened in the viewer of a failed one.
  const isFailed = !!address && address === failedAddress

  const goBack = () => {
    if (page.canGoBack && !isFailed) webView.current?.goBack()
    else close()
  }
  useBackHandler(goBack)

  const title = page.title || 'Domivera'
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
      {isSound ? (
        <SoundPage url={external_url!} title={title} />
      ) : address && !isFailed ? (
        <WebView
          ref={webView}
          source={{ uri: address }}
          title={title}
          onPageChange={setPage}
          onOtherLink={(url) => void openLink(url)}
          onError={() => setFailedAddress(address)}
          style={styles.page}
        />
      ) : (
        <FailedState onRetry={address ? () => setFailedAddress(null) : undefined} style={styles.page} />
      )}
    </View>
  )
}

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
})
