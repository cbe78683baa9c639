import { type ReactNode, useLayoutEffect } from 'react'

import { BusyLayer } from '../../common/blocks/states/BusyLayer'
import { FailedState } from '../../common/blocks/states/FailedState'
import { CityContext, type CityLists, useCityContext } from '../../core/stores/CityContext'
import { loadCityLists } from '../../core/start/loadCityLists'

const loadAgain = () => {
  const { currentCity } = CityContext.getState()
  if (currentCity) loadCityLists(currentCity)
}

/** Shows what is made of a list of the city's; until it is there, that it loads or has failed. */
export function CityListFrame({ list, children }: { list: keyof CityLists; children: ReactNode }) {
  const state = useCityContext((city) => city.currentCityListStates[list])
  // Whoever opens it needs it now, not at the next attempt.
  useLayoutEffect(() => {
    if (CityContext.getState().currentCityListStates[list] === 'failed') loadAgain()
  }, [list])
  if (state === 'loaded') return children
  return state === 'failed' ? <FailedState onRetry={loadAgain} /> : <BusyLayer isBusy />
}
