/*
 * Shows the PDF named by the route's `file` under a bar with its title and a share button. The
 * address goes through webAddress first; where that gives nothing, or once the view reports an
 * error, FailedState takes the document's place. A retry clears the flag, which mounts a new
 * PdfView and so starts the load over.
 */
import { useState } from 'react'
import { StyleSheet, View } from 'react-native'

import { IconButton } from '../common/blocks/buttons/IconButton'
import { TopBar } from '../common/blocks/screen/TopBar'
import { FailedState } from '../common/blocks/states/FailedState'
import { openLink } from '../common/links/openLink'
import { webAddress } from '../common/links/webAddress'
import { shareOnce } from '../common/links/openShareSheet'
import { useLocalizationContext } from '../core/stores/LocalizationContext'
import type { ScreenProps } from '../core/navigation/RouteParams'
import { useBackHandler } from '../core/navigation/useBackHandler'
import { AppColors } from '../core/style/AppColors'
import { PdfView } from '../platform/pdfView'
import { shareText } from '../platform/share'

export function PDFViewer({ route }: ScreenProps<'PDFViewer'>) {
  const { t } = useLocalizationContext()
  const [isFailed, setIsFailed] = useState(false)
  useBackHandler()

  const { file, label } = route.params
  // Sharing takes the raw `file` whatever comes out here. With no address FailedState gets no
  // retry, as another attempt would meet the same lack.
  const address = webAddress(file)
  // An empty label counts as none: the general title then takes one line, while a given label may
  // run to two.
  const title = label || t('commons.pdf_title')
  return (
    <View style={styles.screen}>
      <TopBar
        title={title}
        titleLines={label ? 2 : 1}
        right={
          <IconButton
            icon="share-outline"
            label={t('commons.share')}
            onPress={() => void shareOnce(() => shareText(file))}
          />
        }
      />
      {address && !isFailed ? (
        <PdfView
          uri={address}
          title={title}
          onError={() => setIsFailed(true)}
          onLink={(link) => void openLink(link)}
          style={styles.document}
        />
      ) : (
        <FailedState onRetry={address ? () => setIsFailed(false) : undefined} style={styles.document} />
      )}
    </View>
  )
}

const styles = StyleSheet.create({
  screen: { flex: 1, backgroundColor: AppColors.WHITE },
  document: { flex: 1, backgroundColor: AppColors.BACKGROUND_COLOR_LIGHT },
})
