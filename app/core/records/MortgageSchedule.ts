interface Repayment {
  /** Outstanding afterwards. */
  loan_balance: number
}

export interface MortgageMonth extends Repayment {
  month: number
  pmt_value: number
  principle: number
  interest: number
}

export interface MortgageYear extends Repayment {
  year: number
  monthly_schedule?: MortgageMonth[] | null
  ytd_pmt_value: number
  ytd_principle: number
  ytd_interest: number
}

/** What a home and its loan cost, in Hong Kong dollars wherever the home is. */
export interface MortgageSchedule {
  stamp_duty: number
  /** A part of `stamp_duty`. */
  ad_valorem_stamp_duty: number
  commission: number
  legal_fee: number
  /** The commission and the legal fee. */
  other_fees: number
  down_payment: number
  /** Over the whole term, like `total_interest`. */
  total_principal: number
  total_interest: number
  schedule_data?: MortgageYear[] | null
}
