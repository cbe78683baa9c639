/*
 * Walks through a first start by calling askForLanguageAndCity again after each answer. A call
 * does the one step that is due: it opens the language page, then the city page, and runs the
 * initializers once both are chosen.
 */
import { beforeEach, expect, it, vi } from 'vitest'

import { CityContext } from '../../core/stores/CityContext'
import { setI18nConfig } from '../../core/i18n'
import { NavigationHelpers } from '../../core/navigation/NavigationHelpers'
import { AppInitializers } from '../../core/start/AppInitializers'
import { keyValueStore } from '../../platform/keyValueStore'
import { askForLanguageAndCity } from './askForLanguageAndCity'

/**
 * Neither the pages nor the initializers really run, so the test makes the choices itself between
 * the calls.
 */
const navigate = vi.spyOn(NavigationHelpers, 'navigate').mockReturnValue()
const run = vi.spyOn(AppInitializers, 'run_initializers_promise').mockResolvedValue()

beforeEach(() => {
  vi.clearAllMocks()
  keyValueStore.clearAll()
})

it('asks for the language, then for the city, then loads', () => {
  askForLanguageAndCity()
  expect(navigate.mock.calls).toEqual([['ChangeLanguage', { isInitialLoad: true }]])

  setI18nConfig('en')
  askForLanguageAndCity()
  expect(navigate.mock.lastCall).toEqual(['ChangeCity'])
  expect(run).not.toHaveBeenCalled()

  CityContext.getState().setCurrentCity({ id: 1, name: 'Hong Kong', name_en: 'Hong Kong', latitude: 0, longitude: 0 })
  askForLanguageAndCity()
  // Still two: the third call went on to load and opened no page.
  expect(navigate).toHaveBeenCalledTimes(2)
  expect(run).toHaveBeenCalledOnce()
})
