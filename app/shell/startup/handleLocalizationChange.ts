import { CityContext } from '../../core/stores/CityContext'
import { LocalizationContext } from '../../core/stores/LocalizationContext'
import { setI18nConfig } from '../../core/i18n'
import { CityModel } from '../../core/models/CityModel'
import type { InterfaceLocale } from '../../core/records'
import { keyValueStore } from '../../platform/keyValueStore'
import { localeForCity } from './localeForCity'

/** Stores the language that the user, or a link, has chosen and shows the app in it. */
export function handleLocalizationChange(chosen: InterfaceLocale): void {
  const locale = setI18nConfig(localeForCity(chosen, CityModel.current))
  // Chinese readers start on the list, until they have shown what they prefer.
  if (locale.startsWith('zh') && !keyValueStore.contains('is_map_view_preferred')) {
    CityContext.getState().setShowMapView(false)
  }
  LocalizationContext.getState().setLocale(locale)
}
