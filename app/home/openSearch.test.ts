import { beforeEach, expect, it, vi } from 'vitest'

import { CityContext } from '../core/contexts/CityContext'
import { UserContext } from '../core/contexts/UserContext'
import { NavigationHelpers } from '../core/navigation/NavigationHelpers'
import { keyValueStore } from '../platform/keyValueStore'
import { additions } from './additions'
import { openSearch } from './openSearch'

const navigate = vi.spyOn(NavigationHelpers, 'navigate').mockImplementation(() => {})
const opened = () => navigate.mock.calls.map(([route]) => route)

beforeEach(() => {
  navigate.mockClear()
  keyValueStore.clearAll()
  CityContext.getState().setCurrentCity({
    id: 1,
    name: 'Hong Kong',
    name_en: 'Hong Kong',
    latitude: 22,
    longitude: 114,
  })
  UserContext.setState({ loggedIn: false })
  additions.hasOnboarding = true
})

it('asks a newcomer once, and not before a search of serviced places', () => {
  openSearch('sa')
  openSearch('so')
  openSearch('rs')
  openSearch('rr')
  expect(opened()).toEqual(['Search', 'Search', 'Onboarding', 'Search'])
})

it('asks no signed-in user, and nobody without the questions', () => {
  UserContext.setState({ loggedIn: true })
  openSearch('rr')
  UserContext.setState({ loggedIn: false })
  additions.hasOnboarding = false
  openSearch('cr')
  expect(opened()).toEqual(['Search', 'Search'])
})

it('asks for the city first while there is none', () => {
  CityContext.getState().setCurrentCity(null)
  openSearch('rr')
  expect(opened()).toEqual(['ChangeCity'])
})
