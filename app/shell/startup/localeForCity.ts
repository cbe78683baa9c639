import type { City, InterfaceLocale } from '../../core/records'

/** Traditional Chinese is written as in Taiwan when the city is Taipei, and as in Hong Kong everywhere else. */
export function localeForCity(
  locale: InterfaceLocale,
  city: Pick<City, 'name_en'> | null | undefined,
): InterfaceLocale {
  const isTaipei = city?.name_en === 'Taipei'
  if (isTaipei && locale === 'zh-HK') return 'zh-TW'
  if (!isTaipei && locale === 'zh-TW') return 'zh-HK'
  return locale
}
