/*
 * Checks which screen a search opens, depending on the city, the sign-in and whether the questions
 * were shown before. Navigation is replaced by a spy, and the contexts are set directly before
 * each step.
 */
import { expect, it, vi } from 'vitest'

import { CityContext } from '../core/stores/CityContext'
import { UserContext } from '../core/stores/UserContext'
import { NavigationHelpers } from '../core/navigation/NavigationHelpers'
import { openSearch, openUniversalSearch } from './openSearch'

it('asks for the city first while there is none', () => {
  const navigate = vi.spyOn(NavigationHelpers, 'navigate').mockImplementation(() => {})
  const opened = () => navigate.mock.lastCall?.[0]
  CityContext.getState().setCurrentCity(null)
  openSearch('rr')
  expect(opened()).toBe('ChangeCity')
  // Forgets the first call, so that the next expectation can't pass on its record.
  navigate.mockClear()
  openUniversalSearch()
  expect(opened()).toBe('ChangeCity')
  CityContext.getState().setCurrentCity({ id: 1, name: '', name_en: '', latitude: 22, longitude: 114 })
  openSearch('sa')
  expect(opened()).toBe('Search')
  openUniversalSearch()
  expect(opened()).toBe('SearchView')
})

it('leads a newcomer’s first search for rent or sale through the questions, once', () => {
  const navigate = vi.spyOn(NavigationHelpers, 'navigate').mockImplementation(() => {})
  const opened = () => navigate.mock.lastCall?.[0]
  CityContext.getState().setCurrentCity({ id: 1, name: '', name_en: '', latitude: 22, longitude: 114 })
  UserContext.setState({ loggedIn: true })
  openSearch('cs')
  expect(opened()).toBe('Search')
  UserContext.setState({ loggedIn: false })
  // The order of these steps matters. A section outside rent and sale goes straight to Search and
  // must not use up the one showing; 'cs' then gets the questions, and 'rr' after it no longer
  // does.
  openSearch('so')
  expect(opened()).toBe('Search')
  openSearch('cs')
  expect(opened()).toBe('Onboarding')
  openSearch('rr')
  expect(opened()).toBe('Search')
})
