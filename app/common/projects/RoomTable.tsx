import { StyleSheet, Text, View } from 'react-native'

import { useLocalizationContext } from '../../core/stores/LocalizationContext'
import type { Id } from '../../core/records'
import { AppColors } from '../../core/style/AppColors'
import { Spacings } from '../../core/style/Spacings'
import { TextStyles } from '../../core/style/TextStyles'

export type Room = { id: Id; type: string; area: string; price: string }

/** The kinds of room or unit that a project offers, a line each. */
export function RoomTable({ priceHeader, rooms }: { priceHeader: string; rooms: readonly Room[] }) {
  const { t } = useLocalizationContext()
  return (
    <View role="table">
      <View role="row" style={[styles.row, styles.header]}>
        <Text style={[TextStyles.caption, styles.type]}>{t('singular_detail_pages.key_details.type_header')}</Text>
        <Text style={[TextStyles.caption, styles.area]}>{t('singular_detail_pages.key_details.area_header')}</Text>
        <Text style={[TextStyles.caption, styles.price]}>{priceHeader}</Text>
      </View>
      {rooms.map(({ id, type, area, price }) => (
        <View key={id} role="row" style={styles.row}>
          <Text style={[TextStyles.body, styles.type]}>{type}</Text>
          <Text style={[TextStyles.body, styles.area]}>{area}</Text>
          <Text style={[TextStyles.strong, styles.price]}>{price}</Text>
        </View>
      ))}
    </View>
  )
}

const styles = StyleSheet.create({
  row: {
    minHeight: 44,
    flexDirection: 'row',
    alignItems: 'center',
    gap: Spacings.S,
    paddingHorizontal: Spacings.M,
    paddingVertical: Spacings.S,
    borderTopWidth: StyleSheet.hairlineWidth,
    borderTopColor: AppColors.LIGHT_GRAY_SEPARATOR,
  },
  header: { minHeight: 36, borderTopWidth: 0, backgroundColor: AppColors.GRAY_FOR_BACKGROUND_LIGHT },
  type: { flex: 5 },
  area: { flex: 4 },
  price: { flex: 8, textAlign: 'right' },
})
