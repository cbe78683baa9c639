import { create } from 'zustand'

import { AppConfig } from '../../core/config/AppConfig'
import type { CurrencyRecord } from '../../core/config/currencyConversion'

export type Rates = Readonly<Record<string, Pick<CurrencyRecord, 'ratio_from_hkd'>>>

/**
 * The rates in force; other ones are another object. Whoever converts while drawing hands them on, for what is worked
 * out without them is kept when they change.
 */
export const useRates = create<Rates>()(() => ({ ...AppConfig.currencyConversion }))
