/*
 * Checks that the language shown, the one i18n uses and the stored one stay in step when the user
 * chooses a language or the city changes. The tests share the stores, so each starts from English
 * with the map shown; the city is not reset, and a test that depends on it sets its own.
 */
import { beforeEach, expect, it } from 'vitest'

import { CityContext } from '../../core/stores/CityContext'
import { LocalizationContext } from '../../core/stores/LocalizationContext'
import { getLocale } from '../../core/i18n'
import type { City, InterfaceLocale } from '../../core/records'
import { keyValueStore } from '../../platform/keyValueStore'
import { correctLanguage } from './correctLanguage'
import { handleLocalizationChange } from './handleLocalizationChange'
import { keepCityModelInStep } from './keepCityModelInStep'

/**
 * The id is the length of the name, 6 for Taipei and 9 for Hong Kong, so the two cities differ in
 * it.
 */
const city = (name_en: string): City => ({ id: name_en.length, name: name_en, name_en, latitude: 0, longitude: 0 })

// handleLocalizationChange reads the city from CityModel, not from the store. Without this link it
// would miss the cities that the tests set.
keepCityModelInStep()

const languages = () => ({
  shown: LocalizationContext.getState().locale,
  spoken: getLocale(),
  stored: keyValueStore.getString('I18n.locale'),
})
const all = (locale: InterfaceLocale) => ({ shown: locale, spoken: locale, stored: locale })

beforeEach(() => {
  // Comes before the choice of English, which is then stored anew. It also removes the map
  // preference that the last test sets.
  keyValueStore.clearAll()
  handleLocalizationChange('en')
  CityContext.getState().setShowMapView(true)
})

it.each([
  ['zh-HK', 'Taipei', 'zh-TW'],
  ['zh-TW', 'Hong Kong', 'zh-HK'],
  ['zh-TW', null, 'zh-HK'],
  ['zh-TW', 'Taipei', 'zh-TW'],
  ['zh-CN', 'Taipei', 'zh-CN'],
] as const)('choosing %s in %s gives %s', (chosen, name, expected) => {
  // A null name is passed on as no city, which counts as anywhere but Taipei: zh-TW then becomes
  // zh-HK.
  CityContext.getState().setCurrentCity(name && city(name))
  handleLocalizationChange(chosen)
  expect(languages()).toEqual(all(expected))
})

it('follows the city there and back', () => {
  handleLocalizationChange('zh-HK')
  CityContext.getState().setCurrentCity(city('Taipei'))
  correctLanguage()
  expect(languages()).toEqual(all('zh-TW'))
  CityContext.getState().setCurrentCity(city('Hong Kong'))
  correctLanguage()
  expect(languages()).toEqual(all('zh-HK'))
})

it('leaves a language that nobody chose unchosen', () => {
  handleLocalizationChange('zh-HK')
  // Without the stored key the language counts as unchosen. The correction then changes what is
  // shown and spoken, but stores nothing.
  keyValueStore.remove('I18n.locale')
  CityContext.getState().setCurrentCity(city('Taipei'))
  correctLanguage()
  expect(languages()).toEqual({ shown: 'zh-TW', spoken: 'zh-TW', stored: undefined })
})

it('starts Chinese readers on the list, unless they chose the map', () => {
  const { showMapView } = CityContext.getState()
  expect(showMapView).toBe(true)
  handleLocalizationChange('zh-CN')
  // Going back to English doesn't bring the map back, as only a change to Chinese touches it.
  handleLocalizationChange('en')
  expect(CityContext.getState().showMapView).toBe(false)

  // The presence of the key is what counts; its value isn't looked at when the language changes.
  keyValueStore.set('is_map_view_preferred', true)
  CityContext.getState().setShowMapView(true)
  handleLocalizationChange('zh-CN')
  expect(CityContext.getState().showMapView).toBe(true)
})
