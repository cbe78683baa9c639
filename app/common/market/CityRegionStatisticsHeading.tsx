import { StyleSheet, Text, View } from 'react-native'

import { useCityContext } from '../../core/stores/CityContext'
import { useLocalizationContext } from '../../core/stores/LocalizationContext'
import { AppColors } from '../../core/style/AppColors'
import { Spacings } from '../../core/style/Spacings'
import { TextStyles } from '../../core/style/TextStyles'
import { RankingColumns } from './RankingColumns'

/** Stands over the columns of `CityRegionStatisticsCard`; the prices are averages unless named otherwise. */
export function CityRegionStatisticsHeading({ price }: { price?: string }) {
  const { t } = useLocalizationContext()
  const unit = useCityContext((state) => state.currentAreaSizeUnit)
  const titles = {
    price: price ?? t(`transactions.default_price_per_area.${unit}`),
    count: t('transactions.cases.split'),
    turnover: t('transactions.turnover.split'),
  }
  return (
    <View style={styles.row}>
      <RankingColumns figure={(column, style) => <Text style={[styles.text, style]}>{titles[column]}</Text>} />
    </View>
  )
}

const styles = StyleSheet.create({
  row: {
    minHeight: Spacings.TOUCH_TARGET,
    flexDirection: 'row',
    alignItems: 'center',
    paddingHorizontal: Spacings.L,
    borderBottomWidth: StyleSheet.hairlineWidth,
    borderBottomColor: AppColors.GRAY_FOR_BORDER,
    backgroundColor: AppColors.WHITE,
  },
  text: { ...TextStyles.caption, fontSize: 12, lineHeight: 15 },
})
