/*
 * Shows a loan's monthly payment, amount and lifetime costs for one home price. The loan amount
 * and the payment are computed on the spot and appear at once; stamp duty, commission and interest
 * come from a schedule that the service works out in Hong Kong dollars. The price is therefore
 * converted before asking, and the schedule's amounts are converted back for display. Without a
 * rate the rows below the loan amount are left out, while the local figures remain.
 */
import { StyleSheet, Text, View } from 'react-native'

import { useCityContext } from '../../core/stores/CityContext'
import { useLocalizationContext } from '../../core/stores/LocalizationContext'
import type { MortgageSchedule } from '../../core/records'
import { AppColors } from '../../core/style/AppColors'
import { Spacings } from '../../core/style/Spacings'
import { TextStyles } from '../../core/style/TextStyles'
import { FailedRow } from '../blocks/states/FailedRow'
import { FigureRow } from '../blocks/texts/FigureRow'
import { FittingText } from '../blocks/texts/FittingText'
import { RingChart } from '../charts/RingChart'
import { CurrencyConverter } from '../format/CurrencyConverter'
import { NumberFormat } from '../format/NumberFormat'
import { useRates } from '../format/useRates'
import { useLoader } from '../loading/useLoader'
import { fetchMortgageSchedule } from './fetchMortgageSchedule'
import { mortgageEstimate, USUAL_LOAN } from './mortgageEstimate'

/**
 * Shared by the ring's parts and the rows' markers, which is how a reader matches one to the
 * other.
 */
const PRINCIPAL_COLOR = AppColors.NAV_BAR_COLOR
const INTEREST_COLOR = AppColors.SKY_BLUE

/** What the usual loan for a home costs, in the currency of its price. */
export function MortgageResult({ listing_price, currency }: { listing_price: number; currency: string }) {
  const { t } = useLocalizationContext()
  const rates = useRates()
  const { loanAmount, monthlyPayment } = mortgageEstimate(listing_price)
  // `convert` takes the target currency before the source, and gives null where it can't convert.
  const priceInHkd = CurrencyConverter.convert(listing_price, 'HKD', currency, rates)
  const { schedule, isPresent, hasFailed, retry } = useSchedule(priceInHkd, monthlyPayment)

  const money = (amount: number) => NumberFormat.number_to_currency_w_symbol(amount, currency)
  // The schedule's amounts arrive in Hong Kong dollars. A missing or unreadable one counts as 0,
  // and so does one without a rate, so a row shows zero rather than `NaN`.
  const converted = (amount: unknown) =>
    Math.round(CurrencyConverter.convert(Number(amount) || 0, currency, 'HKD', rates) ?? 0)
  // Spread into a `FigureRow`. The value may still belong to the previous terms, and is faint
  // until the current schedule is there.
  const row = (member: keyof MortgageSchedule) => ({
    value: money(converted(schedule?.[member])),
    isFaint: !isPresent,
  })

  // The ring takes the schedule's totals unconverted: both parts are in one currency, so their
  // proportion is right as it is. The principal's row repeats `loanAmount` instead of converting
  // back, which keeps it equal to the loan's row above, without rounding differences.
  return (
    <View>
      <View style={styles.box}>
        <RingChart
          size={72}
          thickness={12}
          parts={[
            { value: schedule?.total_principal ?? 0, color: PRINCIPAL_COLOR },
            { value: schedule?.total_interest ?? 0, color: INTEREST_COLOR },
          ]}
        />
        <View style={styles.payment}>
          <FittingText style={styles.amount}>
            {NumberFormat.number_to_currency_w_symbol(monthlyPayment, currency, {
              precision: 2,
              always_show_decimal: true,
            })}
          </FittingText>
          <Text style={TextStyles.secondary}>{t('singular_detail_pages.mortgage.monthly_payment')}</Text>
        </View>
      </View>
      <FigureRow label={t('mortgage_calculator.inputs.home_price')} value={money(listing_price)} />
      <FigureRow
        label={`${t('mortgage_calculator.inputs.loan_amount')} (${USUAL_LOAN.loan_amount_percentage}%)`}
        value={money(loanAmount)}
      />
      {priceInHkd === null ? null : (
        <>
          <FigureRow label={t('mortgage_calculator.inputs.stamp_duty')} {...row('stamp_duty')} />
          <FigureRow label={t('mortgage_calculator.inputs.brokerage_commission')} {...row('commission')} />
          <FigureRow
            label={t('mortgage_calculator.chart.lifetime_principal')}
            chartColor={PRINCIPAL_COLOR}
            value={money(schedule ? loanAmount : 0)}
            isFaint={!isPresent}
          />
          <FigureRow
            label={t('mortgage_calculator.chart.lifetime_interest')}
            chartColor={INTEREST_COLOR}
            {...row('total_interest')}
          />
        </>
      )}
      {hasFailed ? <FailedRow onRetry={retry} style={styles.failed} /> : null}
    </View>
  )
}

/** The last schedule stays until the next one is there. The service can't be asked about a currency without a rate. */
function useSchedule(listing_price: number | null, monthly_payment: number) {
  const city_id = useCityContext((state) => state.currentCity?.id)
  // Compared with `undefined` and null rather than tested for truth, so a price of 0 still counts
  // as known. If either value is missing, `terms` is `false` and the loader below yields null
  // without a request.
  const terms = city_id !== undefined &&
    listing_price !== null && { city_id, listing_price, monthly_payment, ...USUAL_LOAN }
  const { data, lastData, hasFailed, retry } = useLoader(terms, async () =>
    terms ? fetchMortgageSchedule(terms) : null,
  )
  // `schedule` and `isPresent` can disagree on purpose: while new terms load, the old figures stay
  // in place and `isPresent` is false, which turns them faint.
  return { schedule: lastData, isPresent: Boolean(data), hasFailed, retry }
}

const styles = StyleSheet.create({
  box: {
    flexDirection: 'row',
    flexWrap: 'wrap',
    alignItems: 'center',
    gap: Spacings.L,
    padding: Spacings.L,
    marginBottom: Spacings.S,
    borderWidth: 1,
    borderColor: AppColors.LIGHT_GRAY_SEPARATOR,
    borderRadius: Spacings.CORNER,
  },
  payment: { maxWidth: '100%', flexGrow: 1 },
  amount: { ...TextStyles.heading, color: AppColors.NAV_BAR_COLOR },
  failed: { marginTop: Spacings.M },
})
