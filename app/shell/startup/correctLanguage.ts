import { CityContext } from '../../core/stores/CityContext'
import { LocalizationContext } from '../../core/stores/LocalizationContext'
import { isLanguageSelected, setI18nConfig } from '../../core/i18n'
import { localeForCity } from './localeForCity'

export function correctLanguage(): void {
  const { locale, setLocale } = LocalizationContext.getState()
  const corrected = localeForCity(locale, CityContext.getState().currentCity)
  // A language that nobody has chosen yet stays unchosen, so that the question is still asked.
  if (corrected !== locale) setLocale(setI18nConfig(corrected, !isLanguageSelected()))
}
