import { getLocale, t } from '../../core/i18n'
import { allCountryCodes } from '../phone/CountryCallingCodes'

/** The figures of no place in particular are all of Hong Kong's, whichever city the user is in. */
export function wholeMarketName(): string {
  const hongKong = allCountryCodes.find(({ iso2 }) => iso2 === 'hk')!
  return t('transactions.all_place', { place: hongKong.localNames[getLocale()] })
}
