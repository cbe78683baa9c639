/*
 * Shows a title with a small price curve beside it, and below them three lines of figures with
 * their trends. All of it is read from one statistics object; while that is missing, the box keeps
 * its lines and fills them with placeholders. Old statistics keep their figures, dimmed, but lose
 * the curve.
 */
import { StyleSheet, Text, View } from 'react-native'

import { useLocalizationContext } from '../../core/stores/LocalizationContext'
import { AppColors } from '../../core/style/AppColors'
import { Spacings } from '../../core/style/Spacings'
import { TextStyles } from '../../core/style/TextStyles'
import { FigureText } from '../blocks/texts/FigureText'
import { chartColors } from './charts/chartColors'
import { PriceSketch } from './charts/PriceSketch'
import type { MarketStatistics } from './readStatistics'
import type { Trend } from './trendOf'
import { TrendText } from './TrendText'

type Props = { title: string; heading: string; statistics?: MarketStatistics; isOld: boolean }

/** Price, number and value of a period's sales. */
export function SummaryBox({ title, heading, statistics, isOld }: Props) {
  const { t } = useLocalizationContext()
  // Undefined without statistics; price and turnover then show a dash, and the number of sales an
  // empty text.
  const figures = statistics?.chartStatistics
  // Points without a price keep their place in the list. The curve needs at least one price that
  // is neither missing nor 0: [null, 0] draws none, [null, 9000] does.
  const prices = statistics?.transactionPriceData.map(({ y }) => y) ?? []
  // The top of the curve is the axis price unless that is 0 or missing; then it is the greatest
  // price, 12000 for [null, 9000, 12000], with null counted as 0. The main price uses || so that
  // an empty text becomes a dash too, where ?? would let it through.
  return (
    <View style={styles.box}>
      <View style={styles.head}>
        <Text role="heading" style={styles.title}>
          {title}
        </Text>
        <View style={styles.sketch}>
          {statistics && !isOld && prices.some(Boolean) ? (
            <PriceSketch
              prices={prices}
              top={statistics.yAxis.price || Math.max(...prices.map((price) => price ?? 0))}
            />
          ) : null}
        </View>
      </View>
      <View style={isOld && styles.old}>
        <Figure name={heading} value={figures?.marketPrice || '-'} trend={figures?.priceTrend} isMain />
        <Figure name={t('transactions.cases.one_line')} value={figures?.caseCount ?? ''} trend={figures?.volumeTrend} />
        <Figure
          name={t('transactions.turnover.one_line')}
          value={figures?.turnover ?? '-'}
          trend={figures?.turnoverTrend}
        />
      </View>
    </View>
  )
}

/**
 * value comes as finished text. trend is spread into TrendText, so its members have to fit that
 * component's props.
 */
type FigureProps = { name: string; value: string; trend?: Trend; isMain?: boolean }
const Figure = ({ name, value, trend, isMain }: FigureProps) => (
  <View style={styles.row}>
    <Text style={styles.name}>{name}</Text>
    <View style={styles.figures}>
      <FigureText style={[styles.value, isMain && styles.price]}>{value}</FigureText>
      {trend ? <TrendText {...trend} /> : null}
    </View>
  </View>
)

/**
 * sketch holds its width of 100 even without a curve, so the title doesn't wrap differently when
 * one appears.
 */
const styles = StyleSheet.create({
  box: { padding: Spacings.L, backgroundColor: AppColors.WHITE },
  head: { minHeight: 60, flexDirection: 'row', gap: Spacings.M },
  title: { ...TextStyles.title, flex: 1 },
  sketch: { width: 100 },
  old: { opacity: 0.35 },
  row: {
    minHeight: 32,
    paddingVertical: Spacings.XXS,
    flexDirection: 'row',
    flexWrap: 'wrap',
    alignItems: 'center',
    columnGap: Spacings.M,
  },
  name: { ...TextStyles.caption, minWidth: '36%' },
  figures: { maxWidth: '100%', flexDirection: 'row', flexWrap: 'wrap', alignItems: 'center', columnGap: Spacings.M },
  value: { ...TextStyles.strong, fontWeight: '700', fontVariant: ['tabular-nums'] },
  price: { color: chartColors.sketch },
})
