import { FlashList } from '@shopify/flash-list'
import { StyleSheet, Text, useWindowDimensions, View } from 'react-native'
import { useSafeAreaInsets } from 'react-native-safe-area-context'

import { TopBar } from '../../common/blocks/screen/TopBar'
import { useCityContext } from '../../core/stores/CityContext'
import { useLocalizationContext } from '../../core/stores/LocalizationContext'
import type { ScreenProps } from '../../core/navigation/RouteParams'
import { useBackHandler } from '../../core/navigation/useBackHandler'
import { AppColors } from '../../core/style/AppColors'
import { Spacings } from '../../core/style/Spacings'
import { TextSizes } from '../../core/style/TextSizes'
import { type InstallmentRow, installmentRows } from './mortgageFigures'
import { tableLayout } from './tableLayout'

const COLUMNS = ['month', 'installment', 'principal', 'interest', 'outstanding'] as const

export function MortgageCalculatorInstallment({
  route: {
    params: { mortgageData },
  },
}: ScreenProps<'MortgageCalculatorInstallment'>) {
  const { t } = useLocalizationContext()
  const currency = useCityContext((state) => state.currentCurrencyCode)
  const { left, right, bottom } = useSafeAreaInsets()
  const { width, fontScale } = useWindowDimensions()
  useBackHandler()

  const titles = COLUMNS.map((column) => t(`mortgage_calculator.installment_summary.${column}`))
  const rows = installmentRows(mortgageData, currency, (n) =>
    t('mortgage_calculator.installment_summary.year_n_total', { n }),
  )
  const texts = [titles, ...rows.map(({ cells }) => cells)]
  const layout = tableLayout(texts, width - left - right - 2 * Spacings.M, fontScale)

  return (
    <View style={[styles.screen, { paddingLeft: left, paddingRight: right }]}>
      <TopBar title={t('mortgage_calculator.installment_summary.installment_summary')} />
      <Row cells={titles} isTotal layout={layout} />
      <FlashList
        data={rows}
        getItemType={({ isTotal }) => (isTotal ? 'total' : 'month')}
        renderItem={({ item }) => <Row {...item} layout={layout} />}
        contentContainerStyle={{ paddingBottom: bottom }}
      />
    </View>
  )
}

const Row = ({ cells, isTotal, layout }: InstallmentRow & { layout: ReturnType<typeof tableLayout> }) => (
  <View style={[styles.row, isTotal && styles.total]}>
    {cells.map((cell, column) => (
      <Text
        key={column}
        style={[
          isTotal ? styles.strong : styles.cell,
          { width: layout.widths[column], fontSize: layout.fontSize },
          column === 0 && styles.first,
        ]}
      >
        {cell}
      </Text>
    ))}
  </View>
)

const styles = StyleSheet.create({
  screen: { flex: 1, backgroundColor: AppColors.WHITE },
  row: {
    minHeight: 40,
    flexDirection: 'row',
    alignItems: 'center',
    paddingHorizontal: Spacings.M,
    borderBottomWidth: StyleSheet.hairlineWidth,
    borderBottomColor: AppColors.GRAY_FOR_BORDER,
  },
  total: { minHeight: 48, backgroundColor: AppColors.GRAY_FOR_BACKGROUND_LIGHT },
  cell: {
    fontSize: TextSizes.SMALL,
    lineHeight: 18,
    textAlign: 'right',
    fontVariant: ['tabular-nums'],
    color: AppColors.GRAY_FOR_TEXT_DEFAULT,
  },
  strong: {
    fontSize: TextSizes.SMALL,
    lineHeight: 18,
    fontWeight: '700',
    textAlign: 'right',
    fontVariant: ['tabular-nums'],
    color: AppColors.GRAY_FOR_TEXT_DEFAULT,
  },
  first: { textAlign: 'left' },
})
