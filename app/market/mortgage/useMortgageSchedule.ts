/*
 * Works out the request for the mortgage service from the user's inputs and hands back its reply
 * for display. Prices and fees go through the rates into Hong Kong dollars first; while a piece is
 * missing the terms are null, and the loader's function yields null instead of asking the service.
 */
import { useEffect } from 'react'

import { tellFailure } from '../../common/feedback/tellFailure'
import { CurrencyConverter } from '../../common/format/CurrencyConverter'
import { type Rates, useRates } from '../../common/format/useRates'
import { useLoader } from '../../common/loading/useLoader'
import { fetchMortgageSchedule, type MortgageTerms } from '../../common/mortgage/fetchMortgageSchedule'
import { useCityContext } from '../../core/stores/CityContext'
import type { Id } from '../../core/records'
import type { MortgageInputs } from './mortgageInputs'

/** Null while the service can't be asked: no city, or a currency without a rate. */
function termsOf(
  inputs: MortgageInputs,
  monthly_payment: number,
  city_id: Id | undefined,
  rates: Rates,
): MortgageTerms | null {
  const listing_price = CurrencyConverter.convert(inputs.price, 'HKD', inputs.currency, rates)
  const legal_fee = CurrencyConverter.convert(inputs.legalFee, 'HKD', inputs.currency, rates)
  // Compared with null and not tested for truth, as a legal fee of 0 is a proper amount.
  if (city_id === undefined || listing_price === null || legal_fee === null) return null
  // The commission goes out as a share of the price, a ratio that needs no rate: 50,000 on
  // 5,000,000 gives 100 * 50,000 / 5,000,000 = 1 percent.
  return {
    city_id,
    listing_price,
    monthly_payment,
    loan_term_years: inputs.years,
    loan_term_months: inputs.months,
    loan_amount_percentage: inputs.loanPercentage,
    legal_fee,
    commission_rate_percentage: (100 * inputs.commission) / inputs.price,
    annual_interest_rate_percentage: inputs.interestRate,
  }
}

/** What the loan costs. The last answer stays until the next one is there, and says by `isCurrent` whose it is. */
export function useMortgageSchedule(inputs: MortgageInputs, monthlyPayment: number) {
  const city_id = useCityContext((state) => state.currentCity?.id)
  const terms = termsOf(inputs, monthlyPayment, city_id, useRates())
  // The inputs travel with the schedule, so that a kept answer can still be shown beside the
  // figures it was worked out from.
  const { data, lastData, isLoading, hasFailed, retry } = useLoader(
    terms,
    async () => terms && { schedule: await fetchMortgageSchedule(terms), inputs },
  )

  // Tied to the change of the flag, so that one failure is told once and not again on each render.
  useEffect(() => {
    if (hasFailed) tellFailure()
  }, [hasFailed])

  return { answer: lastData, isCurrent: Boolean(data), isLoading, hasFailed, retry }
}
