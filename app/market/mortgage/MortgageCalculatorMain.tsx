/*
 * Lets the user enter a home price, loan, interest rate, term and fees, and shows the resulting
 * mortgage in a chart sheet below the form. One inputs object holds all entries; text left in a
 * field passes through leaveField, which also adjusts the amounts that depend on it. Each render
 * works out the monthly payment from these inputs and hands both to useMortgageSchedule, whose
 * answer feeds the chart. The answer carries the inputs it belongs to, so the chart can keep
 * showing a consistent earlier result while the form has moved on.
 */
import { useState } from 'react'
import { ActivityIndicator, ScrollView, StyleSheet, Text, View } from 'react-native'
import { useSafeAreaInsets } from 'react-native-safe-area-context'

import { TopBar } from '../../common/blocks/screen/TopBar'
import { FailedRow } from '../../common/blocks/states/FailedRow'
import { calculate_monthly_payment } from '../../common/mortgage/calculate_monthly_payment'
import { useCityContext } from '../../core/stores/CityContext'
import { useLocalizationContext } from '../../core/stores/LocalizationContext'
import type { ScreenProps } from '../../core/navigation/RouteParams'
import { useBackHandler } from '../../core/navigation/useBackHandler'
import { AppColors } from '../../core/style/AppColors'
import { Spacings } from '../../core/style/Spacings'
import { TextStyles } from '../../core/style/TextStyles'
import { useIsTextStacked, useTextRoom } from '../../core/style/useTextRoom'
import { BudgetNotice } from './BudgetNotice'
import { Counter } from './Counter'
import { COLLAPSED_HEIGHT, MortgageCalculatorChart } from './MortgageCalculatorChart'
import { amountText, inCurrency, leaveField, openingInputs, openingPrice, percentageText } from './mortgageInputs'
import { AmountField, PercentageField } from './NumberField'
import { useMortgageSchedule } from './useMortgageSchedule'

/** Side by side with "11 Months" in them. */
const ROOM_FOR_COUNTERS = 340

/**
 * Only the route is asked for, so the screen can also be rendered without a navigation prop.
 * Params may be missing altogether, hence the optional chaining.
 */
export function MortgageCalculatorMain({ route: { params } }: Pick<ScreenProps<'MortgageCalculatorMain'>, 'route'>) {
  const { t } = useLocalizationContext()
  const insets = useSafeAreaInsets()
  // The custom price comes first because the first usable number wins: a custom price of 0 or a
  // text falls through to the listing price. With neither, price stays undefined and openingInputs
  // supplies its default.
  const price = openingPrice([params?.custom_listing_price, params?.listing_price])
  useBackHandler()
  // The bottom inset is added only for isTopLevel; otherwise the padding is 0.
  return (
    <View
      style={[
        styles.screen,
        { paddingLeft: insets.left, paddingRight: insets.right, paddingBottom: params?.isTopLevel ? insets.bottom : 0 },
      ]}
    >
      <TopBar title={t('mortgage_calculator.mortgage_calculator')} />
      {/* Opened again for another home, the screen starts over. */}
      <Calculator key={price} price={price} />
    </View>
  )
}

/**
 * Takes price as a starting value only. A later change of the prop does not touch the state by
 * itself; it works through the key set by the parent, which remounts this component and drops
 * everything typed.
 */
function Calculator({ price }: { price?: number }) {
  const { t } = useLocalizationContext()
  // Either false, which React Native ignores in a style array, or a basis of 100%, which makes the
  // field fill a line of its own in the wrapping row. It must stand last in the array to override
  // the basis that flex sets.
  const stacked = useIsTextStacked() && styles.whole
  const counterStyle = useTextRoom() < ROOM_FOR_COUNTERS && styles.whole
  const currency = useCityContext((state) => state.currentCurrencyCode)
  // The initializer function runs on mount only, so later renders do not rebuild the opening
  // values over the user's entries.
  const [inputs, setInputs] = useState(() => openingInputs(currency, price))
  // Setting state during render makes React repeat the render at once, before the children see
  // amounts in the old currency. It cannot loop: inCurrency puts the new currency into its result
  // whether or not there is a rate, so the condition is false on the next pass.
  if (inputs.currency !== currency) setInputs(inCurrency(inputs, currency))

  // The term is passed in years with the months as a fraction: 30 years and 6 months become 30.5.
  const monthlyPayment = calculate_monthly_payment(
    inputs.loanAmount,
    inputs.interestRate,
    inputs.years + inputs.months / 12,
  )
  // The answer can lag behind the inputs on screen, which is why the chart takes answer.inputs
  // along with answer.schedule, and isCurrent as a separate flag.
  const { answer, isCurrent, isLoading, hasFailed, retry } = useMortgageSchedule(inputs, monthlyPayment)

  // Works on the latest state rather than on the inputs of this render, so two updates in a row
  // build on each other. For an unchanged price or loan, leaveField returns the same object, and
  // React then has no new state to apply.
  const leave = (field: keyof typeof leaveField) => (text: string) => setInputs((last) => leaveField[field](last, text))
  // Counter hands over a function of the previous value, so quick taps add up. No limits are
  // applied here; 1 to 30 years and 0 to 11 months are only passed to the Counter as props.
  const setterOf = (part: 'years' | 'months') => (change: (previous: number) => number) =>
    setInputs((last) => ({ ...last, [part]: change(last[part]) }))

  // The spinner appears only before the first answer, as later loading leaves the chart in place.
  // The maxLength values count separators too: 14 has room for 99,999,999,999 and 10 for
  // 99,999,999. Zero months are passed to the chart as undefined instead of a text.
  return (
    <View style={styles.body}>
      <ScrollView
        style={answer && styles.overSheet}
        contentContainerStyle={styles.content}
        keyboardShouldPersistTaps="handled"
      >
        <BudgetNotice />
        <View style={styles.row}>
          <AmountField
            label={t('mortgage_calculator.inputs.home_price')}
            value={amountText(inputs.price)}
            onLeave={leave('price')}
            currency={currency}
            maxLength={14}
            style={[styles.wide, stacked]}
          />
          <PercentageField
            label={t('mortgage_calculator.inputs.interest_rate')}
            value={String(inputs.interestRate)}
            onLeave={leave('interestRate')}
            style={[styles.narrow, stacked]}
          />
        </View>
        <View style={styles.row}>
          <AmountField
            label={t('mortgage_calculator.inputs.loan_amount')}
            value={amountText(inputs.loanAmount)}
            onLeave={leave('loanAmount')}
            currency={currency}
            maxLength={14}
            style={[styles.wide, stacked]}
          />
          <View style={[styles.narrow, styles.alternative, stacked]}>
            <Text style={styles.or}>{t('commons.or')}</Text>
            <PercentageField
              aria-label={`${t('mortgage_calculator.inputs.loan_amount')} (%)`}
              value={percentageText(inputs.loanPercentage)}
              onLeave={leave('loanPercentage')}
              style={styles.wide}
            />
          </View>
        </View>
        <View style={styles.term}>
          <Text style={styles.label}>{t('mortgage_calculator.inputs.loan_term')}</Text>
          <View style={styles.row}>
            <Counter
              value={inputs.years}
              setValue={setterOf('years')}
              minValue={1}
              maxValue={30}
              counterTranslationKey="mortgage_calculator.inputs.years"
              style={counterStyle}
            />
            <Counter
              value={inputs.months}
              setValue={setterOf('months')}
              minValue={0}
              maxValue={11}
              counterTranslationKey="mortgage_calculator.inputs.months"
              style={counterStyle}
            />
          </View>
        </View>
        <View style={styles.row}>
          <AmountField
            label={t('mortgage_calculator.inputs.brokerage_commission')}
            value={amountText(inputs.commission)}
            onLeave={leave('commission')}
            currency={currency}
            maxLength={10}
            style={[styles.half, stacked]}
          />
          <AmountField
            label={t('mortgage_calculator.inputs.legal_fee')}
            value={amountText(inputs.legalFee)}
            onLeave={leave('legalFee')}
            currency={currency}
            maxLength={10}
            style={[styles.half, stacked]}
          />
        </View>
        {hasFailed ? <FailedRow onRetry={retry} /> : null}
        {isLoading && !answer ? (
          <ActivityIndicator
            aria-label={t('commons.loading')}
            size="large"
            color={AppColors.NAV_BAR_COLOR}
            style={styles.spinner}
          />
        ) : null}
      </ScrollView>
      {answer ? (
        <MortgageCalculatorChart
          mortgageData={answer.schedule}
          inputs={answer.inputs}
          monthlyPayment={monthlyPayment}
          settings={{
            loan_term_years: t('mortgage_calculator.inputs.years', { count: answer.inputs.years }),
            loan_term_months: answer.inputs.months
              ? t('mortgage_calculator.inputs.months', { count: answer.inputs.months })
              : undefined,
          }}
          isCurrent={isCurrent}
        />
      ) : null}
    </View>
  )
}

/**
 * In a row, wide and narrow share the width 3 to 2, and two halves share it equally, until whole
 * is added and each takes a full line.
 */
const styles = StyleSheet.create({
  screen: { flex: 1, backgroundColor: AppColors.WHITE },
  body: { flex: 1 },
  // Ending at the sheet, the form keeps the field that has the keyboard above it.
  overSheet: { marginBottom: COLLAPSED_HEIGHT - Spacings.CORNER_LARGE },
  content: { gap: Spacings.L, padding: Spacings.L, paddingBottom: Spacings.XXL },
  row: { flexDirection: 'row', flexWrap: 'wrap', gap: Spacings.M },
  whole: { flexBasis: '100%' },
  wide: { flex: 3 },
  narrow: { flex: 2 },
  half: { flex: 1 },
  alternative: { flexDirection: 'row', alignItems: 'flex-end', gap: Spacings.S },
  or: { ...TextStyles.secondary, lineHeight: 48 },
  term: { gap: 6 },
  label: { ...TextStyles.caption, fontWeight: '500', color: AppColors.ENQUIRIES_GRAY },
  spinner: { marginTop: Spacings.XL },
})
