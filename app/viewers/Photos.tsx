/*
 * Shows a gallery over the full screen, one picture at a time, with a header for its title or
 * counter. galleryPictures filters the route's images and startOfGallery picks the first page;
 * from then on `page` is the state that the pager changes and the header reads. Pager, header and
 * back handler share one `close`, so the screen is popped once at most.
 */
import { useFocusEffect } from '@react-navigation/core'
import { useRef, useState } from 'react'
import { StyleSheet, View } from 'react-native'

import { LightStatusBar } from '../common/blocks/screen/LightStatusBar'
import { useLocalizationContext } from '../core/stores/LocalizationContext'
import { hasText } from '../core/i18n'
import { NavigationHelpers } from '../core/navigation/NavigationHelpers'
import type { ScreenProps } from '../core/navigation/RouteParams'
import { useBackHandler } from '../core/navigation/useBackHandler'
import { AppColors } from '../core/style/AppColors'
import { lockPortrait, unlockOrientation } from '../platform/orientation'
import { galleryPictures, startOfGallery } from './photos/gallery'
import { PhotoHeader } from './photos/PhotoHeader'
import { PhotoPager } from './photos/PhotoPager'

/** The one screen that turns with the phone. */
function turnWithPhone() {
  unlockOrientation()
  // The focus effect keeps this as its cleanup, so leaving the screen locks it upright again.
  return lockPortrait
}

export function Photos({ route }: ScreenProps<'Photos'>) {
  const { t } = useLocalizationContext()
  const { images, captions, selected_category_key, custom_margin, hide_indicator } = route.params
  const pictures = galleryPictures(images)
  const [page, setPage] = useState(() => startOfGallery(pictures, route.params))
  // The function lives outside the component to stay the same between renders; a new one each time
  // would run the effect again.
  useFocusEffect(turnWithPhone)

  // A second tap while the screen fades out would close the one below.
  const isClosed = useRef(false)
  const close = () => {
    if (isClosed.current) return
    isClosed.current = true
    NavigationHelpers.pop(1)
  }
  useBackHandler(close)

  // The key only switches category titles on; the title itself follows the picture in view.
  const category = selected_category_key && pictures[page]?.category
  const categoryText = `photos.categories.${category}`
  const titleOfCategory = hasText(categoryText) ? t(categoryText) : undefined
  // Captions win over categories. A page beyond their end gets an empty title, not undefined,
  // which keeps the header in its titled layout.
  const title = captions ? (captions[page] ?? '') : titleOfCategory
  // hide_indicator counts only without a title: the second of five titled pictures still shows
  // "2/5".
  const hasCounter = pictures.length > 0 && (title !== undefined || !hide_indicator)
  return (
    <View style={styles.screen}>
      <LightStatusBar />
      <PhotoPager
        addresses={pictures.map(({ address }) => address)}
        page={page}
        onPageChange={setPage}
        onClose={close}
        shift={custom_margin}
      />
      <PhotoHeader counter={hasCounter ? `${page + 1}/${pictures.length}` : ''} title={title} onClose={close} />
    </View>
  )
}

const styles = StyleSheet.create({ screen: { flex: 1, backgroundColor: AppColors.BLACK } })
