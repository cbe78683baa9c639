/*
 * Draws a development's price lists as a table with a serial, a date and a link in each row. The
 * records come with the route and are put in order by newestPriceLists before they are numbered,
 * so a number made up here follows the sorted order. Pressing a link turns the file's URL into a
 * web address and passes it to openLink.
 */
import { ScrollView, StyleSheet, Text, View } from 'react-native'
import { useSafeAreaInsets } from 'react-native-safe-area-context'

import { Touchable } from '../../common/blocks/buttons/Touchable'
import { Icon } from '../../common/blocks/pictures/Icon'
import { TopBar } from '../../common/blocks/screen/TopBar'
import { TextHelpers } from '../../common/format/TextHelpers'
import { openLink } from '../../common/links/openLink'
import { webAddress } from '../../common/links/webAddress'
import { useLocalizationContext } from '../../core/stores/LocalizationContext'
import type { ScreenProps } from '../../core/navigation/RouteParams'
import { useBackHandler } from '../../core/navigation/useBackHandler'
import { AppColors } from '../../core/style/AppColors'
import { Spacings } from '../../core/style/Spacings'
import { TextStyles } from '../../core/style/TextStyles'
import { newestPriceLists, priceListDate } from './newestPriceLists'

const TEXTS = 'singular_detail_pages.price_list'

/** All price lists of a development as a table; each opens outside the app. */
export function PriceList({ route }: ScreenProps<'PriceList'>) {
  const { t, locale } = useLocalizationContext()
  const { building, isTopLevel } = route.params
  // The inset goes below the last row only where the route says the screen is top level; otherwise
  // no padding is added.
  const { bottom } = useSafeAreaInsets()
  useBackHandler()
  // Trimmed once because it serves both as the screen's title and as the heading of the link
  // column.
  const title = t(`${TEXTS}.title`).trim()
  return (
    <View style={styles.screen}>
      <TopBar title={title} />
      <ScrollView contentContainerStyle={isTopLevel && { paddingBottom: bottom }}>
        <View style={[styles.row, styles.headings]}>
          <Text style={styles.heading}>{t(`${TEXTS}.serial`)}</Text>
          <Text style={[styles.heading, styles.wide]}>{t(`${TEXTS}.date`)}</Text>
          <Text style={styles.heading}>{title}</Text>
        </View>
        {newestPriceLists(building.price_lists).map((priceList, index) => {
          // An empty label falls back as well as a missing one. The third row without a label gets
          // the serial 3 and a link that reads 3.pdf.
          const serial = priceList.custom_sequence_label || String(index + 1)
          // The printing date, or else the date of creation; with neither it is null and the cell
          // shows a dash.
          const date = priceListDate(priceList)
          return (
            <View key={index} style={styles.row}>
              <Text style={styles.cell}>{serial}</Text>
              <Text style={[styles.cell, styles.wide]}>
                {(date && TextHelpers.standard_date_format(date, locale)) || '-'}
              </Text>
              <Touchable role="link" onPress={() => void openLink(webAddress(priceList.file_url))} style={styles.link}>
                <Icon name="document-text-outline" size={20} color={AppColors.CAUTION_RED} />
                <Text style={TextStyles.link}>{serial}.pdf</Text>
              </Touchable>
            </View>
          )
        })}
      </ScrollView>
    </View>
  )
}

/**
 * Spread into headings and cells alike so that the columns line up. It must stand before the
 * styles, which read it as soon as the module loads; the const assertion keeps the alignment a
 * literal that the style types accept.
 */
const cell = { flex: 1, textAlign: 'center' } as const

/**
 * The wide style comes last in its arrays, so its flex of 2 overrides the 1 from the shared cell.
 * The date column thus gets half of the width left after padding and gaps, and the other two a
 * quarter each.
 */
const styles = StyleSheet.create({
  screen: { flex: 1, backgroundColor: AppColors.WHITE },
  row: {
    minHeight: 50,
    flexDirection: 'row',
    alignItems: 'center',
    gap: Spacings.S,
    paddingHorizontal: Spacings.L,
    borderBottomWidth: StyleSheet.hairlineWidth,
    borderBottomColor: AppColors.GRAY_FOR_BORDER,
  },
  headings: { backgroundColor: AppColors.GRAY_FOR_BACKGROUND_LIGHT },
  heading: { ...TextStyles.caption, ...cell, fontWeight: '600' },
  cell: { ...TextStyles.body, ...cell },
  wide: { flex: 2 },
  link: {
    flex: 1,
    height: '100%',
    flexDirection: 'row',
    alignItems: 'center',
    justifyContent: 'center',
    gap: Spacings.XS,
  },
})
