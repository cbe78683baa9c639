import { CurrencyConverter } from '../../common/format/CurrencyConverter'
import { NumberFormat } from '../../common/format/NumberFormat'
import type { MortgageSchedule } from '../../core/records'
import type { MortgageInputs } from './mortgageInputs'

type Costs = Omit<MortgageSchedule, 'schedule_data'>

/** In whole units of the currency; an amount that is missing counts as 0. */
const convertedAmount = (amount: number | undefined, currency: string) =>
  Math.round(CurrencyConverter.convert(amount, currency) ?? 0)

/**
 * What the home and its loan cost, in whole units of the user's currency. What he typed stays as it is: it went to the
 * service in Hong Kong dollars, and would come back from there a little different.
 */
export function costsIn(currency: string, schedule: MortgageSchedule, inputs: MortgageInputs): Costs {
  const answered = (member: keyof Costs) => convertedAmount(schedule[member], currency)
  const typed = (amount: number) =>
    Math.round(CurrencyConverter.convert(Math.round(amount), currency, inputs.currency) ?? amount)
  const [commission, legal_fee] = [typed(inputs.commission), typed(inputs.legalFee)]
  return {
    stamp_duty: answered('stamp_duty'),
    ad_valorem_stamp_duty: answered('ad_valorem_stamp_duty'),
    commission,
    legal_fee,
    other_fees: commission + legal_fee,
    down_payment: typed(inputs.price - inputs.loanAmount),
    total_principal: typed(inputs.loanAmount),
    total_interest: answered('total_interest'),
  }
}

type Label =
  | `chart.${'total_loan' | 'total_interest'}`
  | `inputs.${'down_payment' | 'stamp_duty' | 'ad_valorem_stamp_duty' | 'other_fees' | 'brokerage_commission' | 'legal_fee'}`

interface Part {
  /** The key of its name. */
  label: `mortgage_calculator.${Label}`
  amount: number
}

export interface Series extends Part {
  color: string
  parts: Part[]
}

/** Where the buyer's money goes. */
export function mortgageSeries(costs: Costs): Series[] {
  const part = (label: Label, member: keyof Costs): Part => ({
    label: `mortgage_calculator.${label}`,
    amount: costs[member],
  })
  return [
    { ...part('chart.total_loan', 'total_principal'), color: '#BAE0C6', parts: [] },
    { ...part('inputs.down_payment', 'down_payment'), color: '#2773B8', parts: [] },
    { ...part('chart.total_interest', 'total_interest'), color: '#53BACE', parts: [] },
    {
      ...part('inputs.stamp_duty', 'stamp_duty'),
      color: '#E7E9B3',
      parts: [part('inputs.ad_valorem_stamp_duty', 'ad_valorem_stamp_duty')],
    },
    {
      ...part('inputs.other_fees', 'other_fees'),
      color: '#DBDBDB',
      parts: [part('inputs.brokerage_commission', 'commission'), part('inputs.legal_fee', 'legal_fee')],
    },
  ]
}

const PAID = ['down_payment', 'stamp_duty', 'commission', 'total_principal', 'total_interest'] as const

/** The legal fee is no part of it. */
export const totalPayment = (costs: Costs): number => PAID.reduce((total, member) => total + costs[member], 0)

export const installmentCount = ({ schedule_data }: MortgageSchedule): number =>
  (schedule_data ?? []).reduce((count, { monthly_schedule }) => count + (monthly_schedule?.length ?? 0), 0)

export interface InstallmentRow {
  isTotal: boolean
  /** The month or the year, then the four amounts. */
  cells: string[]
}

/** Every month, and after each year its total. */
export function installmentRows(
  { schedule_data }: MortgageSchedule,
  currency: string,
  yearLabel: (year: number) => string,
): InstallmentRow[] {
  const amounts = (...row: number[]) =>
    row.map((amount) => NumberFormat.number_to_delimited(convertedAmount(amount, currency)))
  return (schedule_data ?? []).flatMap((year) => [
    ...(year.monthly_schedule ?? []).map((month) => ({
      isTotal: false,
      cells: [String(month.month), ...amounts(month.pmt_value, month.principle, month.interest, month.loan_balance)],
    })),
    {
      isTotal: true,
      cells: [
        yearLabel(year.year),
        ...amounts(year.ytd_pmt_value, year.ytd_principle, year.ytd_interest, year.loan_balance),
      ],
    },
  ])
}
