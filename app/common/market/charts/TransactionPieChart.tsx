/*
 * Shows a ring of shares with a legend and, above it, pills to choose the characteristic.
 * `fetchCharacteristics` loads the figures for the place, the period and the choice, and
 * `sharesOf` turns them into named shares, which get their colours by position. Before a choice is
 * made the service picks the characteristic, and the highlighted pill follows its answer. The
 * pills are taken from `lastData` and the ring from `data`, so the pills don't depend on the
 * current reply being there.
 */
import { useState } from 'react'
import { ActivityIndicator, ScrollView, StyleSheet, Text, View } from 'react-native'

import { useLocalizationContext } from '../../../core/stores/LocalizationContext'
import type { TransactionCriteria } from '../../../core/records'
import { AppColors } from '../../../core/style/AppColors'
import { Spacings } from '../../../core/style/Spacings'
import { TextStyles } from '../../../core/style/TextStyles'
import { useIsTextStacked } from '../../../core/style/useTextRoom'
import { FailedRow } from '../../blocks/states/FailedRow'
import { FittingText } from '../../blocks/texts/FittingText'
import { SweepingRing } from '../../charts/SweepingRing'
import { NumberFormat } from '../../format/NumberFormat'
import { useReading } from '../../format/useReading'
import { useLoader } from '../../loading/useLoader'
import { type Characteristic, fetchCharacteristics, sharesOf } from '../characteristics'
import { ChoicePill } from '../criteria/ChoicePill'
import type { TransactionPlace } from '../TransactionStatistics'

type Props = { currentValues: TransactionPlace; transactionCriteria: TransactionCriteria }

/**
 * Given out by position; the last colour serves the ninth share and whatever comes after it.
 */
const COLORS = ['#192673', '#2773B8', '#53BACE', '#9ACEC8', '#BAE0C6', '#E7E9B3', '#FFF3C8', '#FFE6AA', '#F5F4F4']

/** How a period's sales divide by one characteristic at a time; nothing where there were none. */
export function TransactionPieChart({ currentValues, transactionCriteria }: Props) {
  const { t } = useLocalizationContext()
  const reading = useReading()
  const isStacked = useIsTextStacked()
  const { building, neighbourhood } = currentValues
  const { start_date, end_date } = transactionCriteria

  // A choice holds for the figures that it was made for.
  const subject = JSON.stringify([building?.id, neighbourhood?.id, start_date, end_date, reading])
  // The subject is stored with the choice, so nothing has to be reset: after a change of place,
  // period or reading the two strings differ and `chosen` is undefined again. Going back to the
  // former subject makes the choice count once more.
  const [choice, setChoice] = useState<{ subject: string; category: Characteristic }>()
  const chosen = choice?.subject === subject ? choice.category : undefined
  // `chosen` is part of the key, so that a press on another pill loads its figures.
  const { data, lastData, isLoading, hasFailed, retry } = useLoader([subject, chosen], () =>
    fetchCharacteristics(currentValues, transactionCriteria, chosen),
  )

  const categories = lastData?.record.category_list ?? []
  // This also leaves the block out during the first load, before the list is known. After a
  // failure it stays, so that `FailedRow` can offer another try.
  if (categories.length === 0 && !hasFailed) return null

  const category = data?.record.actual_category
  const shares = data ? sharesOf(data, reading) : []
  // The ring and the legend both read this list, so a share has the same colour in each.
  const colored = shares.map((share, index) => ({ ...share, color: COLORS[index] ?? COLORS.at(-1)! }))
  // Until a reply tells its category, the pill that was pressed counts as chosen. Pressing it
  // again would leave the loader's key as it is, so that press loads anew through `retry`.
  return (
    <View style={styles.block}>
      <ScrollView
        role="radiogroup"
        horizontal
        showsHorizontalScrollIndicator={false}
        contentContainerStyle={styles.categories}
      >
        {categories.map((each) => (
          <ChoicePill
            key={each}
            label={t(`transactions.pie_chart.${each}`)}
            isChosen={each === (category ?? chosen)}
            onPress={() => (each === chosen ? retry() : setChoice({ subject, category: each }))}
          />
        ))}
      </ScrollView>
      {hasFailed ? <FailedRow onRetry={retry} style={styles.chart} /> : null}
      {isLoading ? <ActivityIndicator size="large" color={AppColors.NAV_BAR_COLOR} style={styles.chart} /> : null}
      {category ? (
        <View style={[styles.chart, isStacked && styles.stacked]}>
          <SweepingRing
            parts={colored.map(({ value, color }) => ({ amount: value, color }))}
            size={106}
            thickness={15}
            duration={600}
          >
            <FittingText style={styles.middle}>{t(`transactions.pie_chart.${category}`)}</FittingText>
          </SweepingRing>
          <View style={isStacked ? styles.legendBelow : styles.legend}>
            {colored.map(({ key, name, value, color }) => (
              <View key={key} style={styles.share}>
                <View style={[styles.dot, { backgroundColor: color }]} />
                <Text style={styles.name}>{name}</Text>
                <Text style={styles.value}>
                  {NumberFormat.number_to_percentage(value, { precision: 1, always_show_decimal: true })}
                </Text>
              </View>
            ))}
          </View>
        </View>
      ) : null}
    </View>
  )
}

/**
 * The failed row, the spinner and the ring all use `chart`, whose least height of 180 keeps the
 * block from collapsing when one takes the place of another.
 */
const styles = StyleSheet.create({
  block: { marginTop: Spacings.S, paddingVertical: Spacings.L, backgroundColor: AppColors.WHITE },
  categories: { gap: Spacings.S, paddingHorizontal: Spacings.L },
  chart: {
    minHeight: 180,
    flexDirection: 'row',
    alignItems: 'center',
    justifyContent: 'center',
    gap: Spacings.M,
    paddingHorizontal: Spacings.L,
    paddingTop: Spacings.L,
  },
  middle: { ...TextStyles.caption, maxWidth: 74, fontSize: 11, lineHeight: 14, textAlign: 'center' },
  stacked: { flexDirection: 'column' },
  legend: { flex: 1, gap: Spacings.XS },
  legendBelow: { alignSelf: 'stretch', gap: Spacings.XS },
  share: { flexDirection: 'row', alignItems: 'center', gap: Spacings.S },
  dot: { width: 10, height: 10, borderRadius: 5, borderWidth: StyleSheet.hairlineWidth, borderColor: '#00000022' },
  name: { ...TextStyles.note, flex: 1 },
  value: { ...TextStyles.caption, fontWeight: '600', fontVariant: ['tabular-nums'] },
})
