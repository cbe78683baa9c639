import { StyleSheet, Text, type TextStyle, View } from 'react-native'

import { AppColors } from '../../core/style/AppColors'
import { Spacings } from '../../core/style/Spacings'
import { TextStyles } from '../../core/style/TextStyles'
import { Touchable } from '../blocks/buttons/Touchable'
import { Icon } from '../blocks/pictures/Icon'
import { FittingText } from '../blocks/texts/FittingText'
import { RankingColumns } from './RankingColumns'
import type { RankingRow } from './rankingRow'
import type { Trend } from './trendOf'
import { TrendText } from './TrendText'

type Props = {
  city_region: Omit<RankingRow, 'id'>
  /** Heads the rows that follow. */
  shouldHighlight?: boolean
  onPress?: () => void
}

/** What was paid, how often and in all, in one region or estate. */
export function CityRegionStatisticsCard({ city_region, shouldHighlight = false, onPress }: Props) {
  const row = [styles.row, shouldHighlight && styles.highlighted]
  const figures = {
    price: { text: city_region.current_transaction_price, trend: city_region.transaction_price_trend, isPrice: true },
    count: { text: city_region.current_total_count, trend: city_region.count_trend },
    turnover: { text: city_region.current_turnover, trend: city_region.turnover_trend },
  }
  const content = (
    <RankingColumns
      name={
        <View style={styles.name}>
          <Text numberOfLines={3} style={styles.nameText}>
            {city_region.name}
          </Text>
          {onPress ? <Icon name="chevron-forward" size={14} color={AppColors.GRAY_FOR_INACTIVE_COMPONENT} /> : null}
        </View>
      }
      figure={(column, style) => <Figure {...figures[column]} column={style} />}
    />
  )
  if (!onPress) return <View style={row}>{content}</View>
  return (
    <Touchable onPress={onPress} style={row}>
      {content}
    </Touchable>
  )
}

type FigureProps = { text: string; trend: Trend; column: TextStyle; isPrice?: boolean }

const Figure = ({ text, trend, column, isPrice }: FigureProps) => (
  <View style={column}>
    <FittingText style={[styles.figure, isPrice && styles.price]}>{text}</FittingText>
    <TrendText {...trend} style={styles.trend} />
  </View>
)

const right: TextStyle = { textAlign: 'right', fontVariant: ['tabular-nums'] }

const styles = StyleSheet.create({
  row: {
    minHeight: 66,
    flexDirection: 'row',
    alignItems: 'center',
    paddingHorizontal: Spacings.L,
    borderBottomWidth: StyleSheet.hairlineWidth,
    borderBottomColor: AppColors.GRAY_FOR_BORDER,
    backgroundColor: AppColors.WHITE,
  },
  highlighted: { backgroundColor: AppColors.GRAY_CIRCLE },
  name: { flexDirection: 'row', alignItems: 'center', gap: Spacings.XS },
  nameText: { ...TextStyles.strong, flexShrink: 1, fontSize: 14, lineHeight: 18 },
  figure: { ...TextStyles.body, ...right, fontSize: 14, lineHeight: 20 },
  price: { fontWeight: '700', color: AppColors.HYPERLINK_BLUE },
  trend: { ...right, fontSize: 12, lineHeight: 16 },
})
