/*
 * Draws one document as a row with its name and printing date, and opens it on a tap. Whether it
 * has a usable web address decides both whether the row reacts and whether it carries the download
 * icon.
 */
import { StyleSheet, Text, View } from 'react-native'

import { Touchable } from '../../common/blocks/buttons/Touchable'
import { Icon } from '../../common/blocks/pictures/Icon'
import { TextHelpers } from '../../common/format/TextHelpers'
import { webAddress } from '../../common/links/webAddress'
import { useLocalizationContext } from '../../core/stores/LocalizationContext'
import type { DeveloperDocument } from '../../core/records'
import { AppColors } from '../../core/style/AppColors'
import { Spacings } from '../../core/style/Spacings'
import { TextStyles } from '../../core/style/TextStyles'
import { openDocument } from './openDocument'

/**
 * These values are also the last part of a translation key, so a new type needs its text under
 * `other_files`.
 */
export type DocumentType = 'sales_arrangements' | 'sales_brochure' | 'register_of_transactions'

/** A developer's document with the day it was printed; a tap opens it, if it is on the web. */
export function DownloadableItem({ item, type }: { item: DeveloperDocument; type: DocumentType }) {
  const { t, locale } = useLocalizationContext()
  const { file_name, file_url, printed_at } = item
  // The kind of document, in the user's language, stands in for a missing file name and goes into
  // the title given to `openDocument`.
  const kind = t(`singular_detail_pages.other_files.${type}`)
  // `webAddress` gives null for an address it can't use. Such a document stays listed, but can't
  // be pressed.
  const isOnWeb = webAddress(file_url) !== null
  // A file called 'a.pdf' is opened under the kind followed by '(a.pdf)', and one without a name
  // under the kind alone. A date that formats to nothing shows as '-', so the column is not left
  // blank.
  return (
    <Touchable
      disabled={!isOnWeb}
      onPress={() => openDocument(file_url, file_name ? `${kind}(${file_name})` : kind)}
      style={styles.row}
    >
      <View style={styles.document}>
        <Text style={styles.name}>{file_name || kind.trim()}</Text>
        {isOnWeb ? <Icon name="download-outline" size={18} color={AppColors.HYPERLINK_BLUE} /> : null}
      </View>
      <Text style={TextStyles.caption}>{TextHelpers.standard_date_format(printed_at, locale) || '-'}</Text>
    </Touchable>
  )
}

/**
 * `flexShrink` lets a long name wrap instead of pushing the icon and the date out of the row.
 */
const styles = StyleSheet.create({
  row: {
    minHeight: Spacings.TOUCH_TARGET,
    flexDirection: 'row',
    alignItems: 'flex-end',
    gap: Spacings.M,
    paddingVertical: Spacings.M,
    borderBottomWidth: StyleSheet.hairlineWidth,
    borderBottomColor: AppColors.GRAY_FOR_BORDER,
  },
  document: { flex: 1, flexDirection: 'row', alignItems: 'center', gap: Spacings.S },
  name: { ...TextStyles.strong, flexShrink: 1 },
})
