import { CurrencyConverter } from '../../common/format/CurrencyConverter'
import { NumberFormat } from '../../common/format/NumberFormat'
import { AppConfig } from '../../core/config/AppConfig'

export interface MortgageInputs {
  /** Of all amounts here. */
  currency: string
  price: number
  /** In percent a year. */
  interestRate: number
  loanAmount: number
  loanPercentage: number
  commission: number
  legalFee: number
  years: number
  months: number
}

const LEAST_PRICE = 1_000_000
const COMMISSION_RATE = 0.01

const loanOf = (price: number, percentage: number) => Math.round((price * percentage) / 100)

/** Only a number says what a home costs: a price can also be missing, zero or "negotiable". */
export function openingPrice(given: readonly unknown[]): number | undefined {
  const price = given.find((each): each is number => typeof each === 'number' && Number.isFinite(each) && each >= 1)
  return price === undefined ? undefined : Math.round(price)
}

export function openingInputs(
  currency: string,
  price = 6_000_000 * (AppConfig.currencyConversion[currency]?.ratio_price_array ?? 1),
): MortgageInputs {
  const loanPercentage = 60
  return {
    currency,
    price,
    interestRate: 3.25,
    loanAmount: loanOf(price, loanPercentage),
    loanPercentage,
    commission: price * COMMISSION_RATE,
    legalFee: 10_000,
    years: 30,
    months: 0,
  }
}

/** The same home and loan after the user has chosen another currency; the usual home where there is no rate for it. */
export function inCurrency(inputs: MortgageInputs, currency: string): MortgageInputs {
  const rate = CurrencyConverter.convert(1, currency, inputs.currency)
  if (rate === null) {
    const { interestRate, years, months } = inputs
    return { ...openingInputs(currency), interestRate, years, months }
  }
  const price = Math.max(1, Math.round(inputs.price * rate))
  return {
    ...inputs,
    currency,
    price,
    loanAmount: loanOf(price, inputs.loanPercentage),
    commission: inputs.commission * rate,
    legalFee: Math.round(inputs.legalFee * rate),
  }
}

export const amountText = (amount: number) => NumberFormat.number_to_delimited(Math.round(amount))
export const percentageText = (percentage: number) => String(Number(percentage.toFixed(2)))

/** Typed cents are left out: read as digits like the others they would make a hundred times the amount. */
const readAmount = (text: string) => Number(text.replace(/\.\d{0,2}$/, '').replace(/\D/g, ''))

/** Some keyboards have a comma only. */
const readPercentage = (text: string) => Math.min(100, parseFloat(text.replace(',', '.').replace(/[^\d.]/g, '')) || 0)

/** What the inputs become when the user leaves a field with this text in it. */
export const leaveField = {
  price(inputs: MortgageInputs, text: string): MortgageInputs {
    const typed = readAmount(text)
    if (typed === inputs.price) return inputs
    const price = Math.max(LEAST_PRICE, typed)
    return {
      ...inputs,
      price,
      loanAmount: loanOf(price, inputs.loanPercentage),
      commission: price * COMMISSION_RATE,
    }
  },

  interestRate: (inputs: MortgageInputs, text: string): MortgageInputs => ({
    ...inputs,
    interestRate: readPercentage(text),
  }),

  loanAmount(inputs: MortgageInputs, text: string): MortgageInputs {
    const loanAmount = Math.min(inputs.price, readAmount(text))
    if (loanAmount === inputs.loanAmount) return inputs
    return { ...inputs, loanAmount, loanPercentage: (100 * loanAmount) / inputs.price }
  },

  loanPercentage(inputs: MortgageInputs, text: string): MortgageInputs {
    // The field shows two decimals of a percentage that may have more, which go with the typed loan amount.
    if (text === percentageText(inputs.loanPercentage)) return inputs
    const loanPercentage = readPercentage(text)
    return { ...inputs, loanPercentage, loanAmount: loanOf(inputs.price, loanPercentage) }
  },

  commission: (inputs: MortgageInputs, text: string): MortgageInputs => ({ ...inputs, commission: readAmount(text) }),
  legalFee: (inputs: MortgageInputs, text: string): MortgageInputs => ({ ...inputs, legalFee: readAmount(text) }),
}
