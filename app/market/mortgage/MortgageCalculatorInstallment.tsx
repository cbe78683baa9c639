import { FlashList } from '@shopify/flash-list'
import { StyleSheet, Text, useWindowDimensions, View } from 'react-native'
import { useSafeAreaInsets } from 'react-native-safe-area-context'

import { TopBar } from '../../common/blocks/screen/TopBar'
import { figureColumns } from '../../common/blocks/texts/figureColumns'
import { LabelledValue } from '../../common/blocks/texts/LabelledValue'
import { useCityContext } from '../../core/stores/CityContext'
import { useLocalizationContext } from '../../core/stores/LocalizationContext'
import type { ScreenProps } from '../../core/navigation/RouteParams'
import { useBackHandler } from '../../core/navigation/useBackHandler'
import { AppColors } from '../../core/style/AppColors'
import { Spacings } from '../../core/style/Spacings'
import { TextSizes } from '../../core/style/TextSizes'
import { TextStyles } from '../../core/style/TextStyles'
import { type InstallmentRow, installmentRows } from './mortgageFigures'

const COLUMNS = ['month', 'installment', 'principal', 'interest', 'outstanding'] as const

/** Where a title may break that is longer than its figures. */
const breakable = (title: string) => title.replace(/^(Install|Princi|Inter|Out)/, '$1\u00AD')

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
  const columns = figureColumns(
    rows.map(({ cells }) => cells),
    width - left - right - 2 * Spacings.S,
    fontScale,
  )

  return (
    <View style={[styles.screen, { paddingLeft: left, paddingRight: right }]}>
      <TopBar title={t('mortgage_calculator.installment_summary.installment_summary')} />
      {columns ? (
        <View style={[styles.row, styles.total]}>
          {titles.map((title, column) => (
            <Text
              key={title}
              aria-label={title}
              android_hyphenationFrequency="full"
              style={[styles.title, { width: columns.widths[column] }, column === 0 && styles.first]}
            >
              {breakable(title)}
            </Text>
          ))}
        </View>
      ) : null}
      <FlashList
        data={rows}
        getItemType={({ isTotal }) => (isTotal ? 'total' : 'month')}
        renderItem={({ item }) =>
          columns ? <Row {...item} columns={columns} /> : <RowOfLines {...item} titles={titles} />
        }
        contentContainerStyle={{ paddingBottom: bottom }}
      />
    </View>
  )
}

const Row = ({
  cells,
  isTotal,
  columns,
}: InstallmentRow & { columns: NonNullable<ReturnType<typeof figureColumns>> }) => (
  <View style={[styles.row, isTotal && styles.total]}>
    {cells.map((cell, column) => (
      <Text
        key={column}
        style={[
          isTotal ? styles.strong : styles.cell,
          { width: columns.widths[column], fontSize: columns.fontSize },
          column === 0 && styles.first,
        ]}
      >
        {cell}
      </Text>
    ))}
  </View>
)

/** For large letters: every figure beside its title. */
const RowOfLines = ({ cells: [name, ...figures], isTotal, titles }: InstallmentRow & { titles: string[] }) => (
  <View style={[styles.lines, isTotal && styles.total]}>
    <Text style={TextStyles.strong}>{isTotal ? name!.replace('\n', ' ') : `${titles[0]} ${name}`}</Text>
    {figures.map((figure, index) => (
      <LabelledValue key={index} label={titles[index + 1]!} value={figure} valueStyle={isTotal && TextStyles.strong} />
    ))}
  </View>
)

const styles = StyleSheet.create({
  screen: { flex: 1, backgroundColor: AppColors.WHITE },
  row: {
    minHeight: 40,
    flexDirection: 'row',
    alignItems: 'center',
    paddingHorizontal: Spacings.S,
    borderBottomWidth: StyleSheet.hairlineWidth,
    borderBottomColor: AppColors.GRAY_FOR_BORDER,
  },
  total: { minHeight: 48, backgroundColor: AppColors.GRAY_FOR_BACKGROUND_LIGHT },
  lines: {
    gap: Spacings.XS,
    paddingHorizontal: Spacings.L,
    paddingVertical: Spacings.M,
    borderBottomWidth: StyleSheet.hairlineWidth,
    borderBottomColor: AppColors.GRAY_FOR_BORDER,
  },
  title: {
    paddingLeft: Spacings.XS,
    fontSize: TextSizes.TINY,
    lineHeight: 15,
    fontWeight: '700',
    textAlign: 'right',
    color: AppColors.GRAY_FOR_TEXT_DEFAULT,
  },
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
  first: { paddingLeft: 0, textAlign: 'left' },
})
