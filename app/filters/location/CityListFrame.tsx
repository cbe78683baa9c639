import { type ReactNode, useLayoutEffect } from 'react'

import { BusyLayer } from '../../common/blocks/states/BusyLayer'
import { FailedState } from '../../common/blocks/states/FailedState'
import { CityContext, type CityLists, useCityContext } from '../../core/stores/CityContext'
import { loadNow } from '../../core/start/loadAhead'
import { loadCityLists } from '../../core/start/loadCityLists'

/** Shows what is made of a list of the city's; until it is there, that it loads or has failed. */
export function CityListFrame({ list, children }: { list: keyof CityLists; children: ReactNode }) {
  const state = useCityContext((city) => city.currentCityListStates[list])
  // Whoever opens it needs it now, not at the next attempt.
  useLayoutEffect(() => {
    if (CityContext.getState().currentCityListStates[list] === 'failed') loadCityLists()
    void loadNow('cityLists')
  }, [list])
  if (state === 'loaded') return children
  return state === 'failed' ? <FailedState onRetry={loadCityLists} /> : <BusyLayer isBusy />
}
