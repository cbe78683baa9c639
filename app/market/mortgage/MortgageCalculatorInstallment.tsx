/*
 * Shows a loan's repayment schedule as a list with one line per month and a total after each year.
 * The schedule arrives in the route params; installmentRows turns it into converted, formatted
 * text cells, and useFigureColumns then measures those same cells together with the titles. Its
 * result decides the layout: a fixed title row above aligned columns, or a block of labelled
 * values per row where the columns do not fit on one row.
 */
import { FlashList } from '@shopify/flash-list'
import { StyleSheet, Text, View } from 'react-native'
import { useSafeAreaInsets } from 'react-native-safe-area-context'

import { ColumnFigures } from '../../common/blocks/columns/ColumnFigures'
import { ColumnTitles } from '../../common/blocks/columns/ColumnTitles'
import { useFigureColumns } from '../../common/blocks/columns/useFigureColumns'
import { TopBar } from '../../common/blocks/screen/TopBar'
import { LabelledValue } from '../../common/blocks/texts/LabelledValue'
import { useCityContext } from '../../core/stores/CityContext'
import { useLocalizationContext } from '../../core/stores/LocalizationContext'
import type { ScreenProps } from '../../core/navigation/RouteParams'
import { useBackHandler } from '../../core/navigation/useBackHandler'
import { AppColors } from '../../core/style/AppColors'
import { Spacings } from '../../core/style/Spacings'
import { TextStyles } from '../../core/style/TextStyles'
import { type InstallmentRow, installmentRows } from './mortgageFigures'

/**
 * The order is that of the cells from installmentRows: the name of the month or year, then
 * payment, principal, interest and balance. Titles and figures are matched by position alone, so a
 * column moved here must move there too.
 */
const COLUMNS = ['month', 'installment', 'principal', 'interest', 'outstanding'] as const

const STRONG = { fontWeight: '700' } as const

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
  useBackHandler()

  // Kept without soft hyphens, because RowOfLines uses them as plain labels; only the copy given
  // to useFigureColumns is breakable.
  const titles = COLUMNS.map((column) => t(`mortgage_calculator.installment_summary.${column}`))
  // The translated year label may hold a line break for the narrow first column; RowOfLines
  // replaces it with a space.
  const rows = installmentRows(mortgageData, currency, (n) =>
    t('mortgage_calculator.installment_summary.year_n_total', { n }),
  )
  // The last argument is the width lost on both sides: the screen's insets plus the horizontal
  // padding of styles.row. Change it together with that padding, or the columns are fitted to a
  // wrong width.
  const { columns, rows: lines } = useFigureColumns(
    {
      titles: titles.map((title, column) => ({ text: breakable(title), isRight: column > 0 })),
      rows: rows.map(({ cells, isTotal }) => cells.map((text) => ({ text, style: isTotal ? STRONG : undefined }))),
    },
    left + right + 2 * Spacings.S,
  )

  // The list iterates over rows but draws lines[index], so both must keep the same length and
  // order. Months and totals have separate item types because recycled views then keep their own
  // height and background.
  return (
    <View style={[styles.screen, { paddingLeft: left, paddingRight: right }]}>
      <TopBar title={t('mortgage_calculator.installment_summary.installment_summary')} />
      {columns.isOneRow ? (
        <View style={[styles.row, styles.total]}>
          <ColumnTitles columns={columns} />
        </View>
      ) : null}
      <FlashList
        data={rows}
        getItemType={({ isTotal }) => (isTotal ? 'total' : 'month')}
        renderItem={({ item, index }) =>
          columns.isOneRow ? (
            <View style={[styles.row, item.isTotal && styles.total]}>
              <ColumnFigures row={lines[index]!} />
            </View>
          ) : (
            <RowOfLines {...item} titles={titles} />
          )
        }
        contentContainerStyle={{ paddingBottom: bottom }}
      />
    </View>
  )
}

/** For large letters: every figure beside its title. */
const RowOfLines = ({ cells: [name, ...figures], isTotal, titles }: InstallmentRow & { titles: string[] }) => (
  <View style={[styles.lines, isTotal && styles.total]}>
    <Text style={TextStyles.strong}>{isTotal ? name!.replace('\n', ' ') : `${titles[0]} ${name}`}</Text>
    {figures.map((figure, index) => (
      <LabelledValue key={index} label={titles[index + 1]!} value={figure} valueStyle={isTotal && TextStyles.strong} />
    ))}
  </View>
)

/**
 * In the style arrays total comes after row, so its minHeight of 48 wins over 40.
 */
const styles = StyleSheet.create({
  screen: { flex: 1, backgroundColor: AppColors.WHITE },
  row: {
    minHeight: 40,
    justifyContent: 'center',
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
})
