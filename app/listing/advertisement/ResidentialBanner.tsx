/*
 * Takes one banner from AdsStore when the page mounts, draws it across the window's width and logs
 * its impression and clicks. The picture's height follows from a proportion that is corrected on
 * load and remembered in the module for the next page.
 */
import { useEffect, useState } from 'react'
import { useWindowDimensions } from 'react-native'

import { Touchable } from '../../common/blocks/buttons/Touchable'
import { Picture } from '../../common/blocks/pictures/Picture'
import { useLocalizationContext } from '../../core/stores/LocalizationContext'
import { NavigationHelpers } from '../../core/navigation/NavigationHelpers'
import { AdsStore } from '../../core/loaders/AdsStore'
import { AnalyticsInstance } from '../../platform/analytics'

const log = (event: 'impression' | 'click', name: string) =>
  AnalyticsInstance.logEvent(`full_listing_page_top_banner_${event}`, { screen_view_locale_and_image_file_name: name })

/** Until a picture tells its own, it keeps the room of the last one, so that the price doesn't move when it comes. */
let usualProportion = 1 / 4

/** The service's banner, in its own proportions; drawn and counted once for each page. */
export function ResidentialBanner() {
  const { t, locale } = useLocalizationContext()
  const { width } = useWindowDimensions()
  const [banner] = useState(() => AdsStore.get_full_screen_listing_ad())
  const [proportion, setProportion] = useState(() => usualProportion)
  // The language is kept from the first render: a later change would alter the name, run the
  // effect again and count a second impression.
  const [shownIn] = useState(locale)
  const isShown = banner?.ad_position === 'full_listing_screen'
  const name = `${shownIn}_${banner?.image_file_name ?? ''}`.slice(0, 100)
  useEffect(() => {
    if (isShown) log('impression', name)
  }, [isShown, name])
  if (!isShown) return null

  const link = banner.link_url
  const open = () => {
    NavigationHelpers.navigate('WebPageViewer', { external_url: link! })
    log('click', name)
  }
  return (
    <Touchable role={link ? 'link' : undefined} disabled={!link} onPress={open}>
      <Picture
        uri={banner.image_url}
        label={banner.title || t('commons.sponsored')}
        onLoad={(picture) => {
          // A picture of 800 by 200 gives 0.25, so a window 400 wide gets a banner 100 high. Both
          // the module's value and the state are set: one for later pages, one for this.
          usualProportion = picture.height / picture.width
          setProportion(usualProportion)
        }}
        style={{ width, height: Math.round(width * proportion) }}
      />
    </Touchable>
  )
}
