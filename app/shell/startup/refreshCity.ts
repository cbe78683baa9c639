import { CityContext } from '../../core/stores/CityContext'
import { getDataLocale } from '../../core/i18n'
import { CityModel } from '../../core/models/CityModel'
import type { City } from '../../core/records'
import { loadGuard } from '../../core/start/loadGuard'

/** The service names a city in the language of the request, so its record changes with the language. */
export async function refreshCity({ id, name }: City): Promise<void> {
  const stillWanted = loadGuard(getDataLocale, () => CityModel.current?.id)
  const city = await CityModel.fetch_one_from_server(id).catch(() => undefined)
  if (city && city.name !== name && stillWanted()) CityContext.getState().setCurrentCity(city)
}
