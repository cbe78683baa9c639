import { useLoader } from '../../common/loading/useLoader'
import { useCityContext } from '../../core/stores/CityContext'
import { CityModel } from '../../core/models/CityModel'
import type { Id } from '../../core/records'

/** The city that a search is for, which need not be the one the user is in. */
export function useSearchCity(id: Id) {
  const currentCity = useCityContext((state) => state.currentCity)
  const isCurrent = currentCity?.id === id
  const { data, hasFailed, retry } = useLoader([id, isCurrent], async () => (isCurrent ? null : CityModel.find(id)))
  return { city: isCurrent ? currentCity : data, isCurrent, hasFailed, retry }
}
