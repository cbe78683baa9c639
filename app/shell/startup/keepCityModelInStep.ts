import { CityContext } from '../../core/stores/CityContext'
import { CityModel } from '../../core/models/CityModel'

/** At once, not after the next drawing: loads under way compare with it whether they are still wanted. */
export function keepCityModelInStep(): void {
  CityModel.current = CityContext.getState().currentCity
  CityContext.subscribe(({ currentCity }) => {
    CityModel.current = currentCity
  })
}
