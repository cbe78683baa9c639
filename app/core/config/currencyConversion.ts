/**
 * Holds what is needed to show Hong Kong dollar amounts in other currencies, keyed by currency
 * code. An amount is multiplied by the exact ratio: HKD 5,000,000 is about USD 636,996. Lists of
 * selectable amounts use the coarse ratio instead, so that 5,000,000 becomes an even 500,000; it
 * only lies near the real rate and must not convert an actual price. HKD has 1 for both, as the
 * base of the table. The table is one shared, changeable object, so a ratio copied early goes
 * stale once the feed has written. A code outside the table yields undefined, although the type
 * does not say so.
 */
export interface CurrencyRecord {
  /** Units of the currency for one Hong Kong dollar. */
  ratio_from_hkd: number
  /** Scales lists of round Hong Kong dollar amounts to round amounts in this currency. */
  ratio_price_array?: number
  /** Offered by the currency choice. */
  app_native_support?: boolean
}

/** Starting values: the daily rate feed overwrites the ratios. */
export const currencyConversion: Record<string, CurrencyRecord> = {
  HKD: { ratio_from_hkd: 1, ratio_price_array: 1, app_native_support: true },
  CNY: { ratio_from_hkd: 0.91670926883597, ratio_price_array: 1, app_native_support: true },
  USD: { ratio_from_hkd: 0.12739929762362, ratio_price_array: 0.1, app_native_support: true },
  AED: { ratio_from_hkd: 0.46788229778634, ratio_price_array: 0.5, app_native_support: true },
  AUD: { ratio_from_hkd: 0.19756317290438, ratio_price_array: 0.1, app_native_support: true },
  CAD: { ratio_from_hkd: 0.17624636602936, ratio_price_array: 0.1, app_native_support: true },
  CHF: { ratio_from_hkd: 0.10352435629315, ratio_price_array: 0.1, app_native_support: true },
  EUR: { ratio_from_hkd: 0.11136499308931, ratio_price_array: 0.1, app_native_support: true },
  GBP: { ratio_from_hkd: 0.096216169384435, ratio_price_array: 0.1, app_native_support: true },
  IDR: { ratio_from_hkd: 2099.7525226631, ratio_price_array: 1000, app_native_support: true },
  JPY: { ratio_from_hkd: 19.072136824482, ratio_price_array: 10, app_native_support: true },
  KHR: { ratio_from_hkd: 510.48428852179, ratio_price_array: 500, app_native_support: true },
  MAD: { ratio_from_hkd: 1.1617978932337, ratio_price_array: 1, app_native_support: true },
  MMK: { ratio_from_hkd: 267.54297719543, ratio_price_array: 100, app_native_support: true },
  MUR: { ratio_from_hkd: 5.9102989548084, ratio_price_array: 5, app_native_support: true },
  MYR: { ratio_from_hkd: 0.54267349390274, ratio_price_array: 0.5, app_native_support: true },
  PHP: { ratio_from_hkd: 7.4354238471085, ratio_price_array: 5, app_native_support: true },
  SGD: { ratio_from_hkd: 0.16518256077422, ratio_price_array: 0.1, app_native_support: true },
  THB: { ratio_from_hkd: 4.1654952080022, ratio_price_array: 5, app_native_support: true },
  TWD: { ratio_from_hkd: 3.8106829134059, ratio_price_array: 5, app_native_support: true },
  VND: { ratio_from_hkd: 3338.8915796579, ratio_price_array: 5000, app_native_support: true },
  VUV: { ratio_from_hkd: 15.247623433042, ratio_price_array: 10, app_native_support: true },
  ZAR: { ratio_from_hkd: 2.3102784825056, ratio_price_array: 1, app_native_support: true },
}
