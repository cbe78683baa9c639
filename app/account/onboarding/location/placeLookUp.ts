/*
 * Asks the Google Places web service for suggestions that continue a typed text, and for the
 * coordinates of a chosen one. The place_id of a suggestion from findPlaces is what locatePlace
 * needs. Both go through ask, which adds the key to each query. A search that can't be made gives
 * an empty list, whereas a place without coordinates is an error.
 */
import { AppConfig } from '../../../core/config/AppConfig'
import { CityContext } from '../../../core/stores/CityContext'
import { getDataLocale } from '../../../core/i18n'
import { ajax_with_promise } from '../../../core/web/ajax_with_promise'
import { CustomError } from '../../../core/web/CustomError'
import { ErrorCodes } from '../../../core/web/ErrorCodes'
import { toQueryString } from '../../../core/web/queryString'

export interface Place {
  place_id: string
  description: string
}

interface PlaceDetails {
  result?: { geometry?: { location?: { lat: number; lng: number } } }
}

/** Around the city's middle, in metres. */
const CITY_RADIUS = 40_000

const { PLACES_URL, GOOGLE_CLOUD_API_KEY_ONBOARDING_PLACE_DETAILS: key } = AppConfig

const ask = <Answer>(path: string, query: object) =>
  ajax_with_promise<Answer>({ url: `${PLACES_URL}/maps/api/place/${path}/json?${toQueryString({ key, ...query })}` })

/** Places in the present city whose names go on like this text. */
export async function findPlaces(input: string): Promise<Place[]> {
  const city = CityContext.getState().currentCity
  if (!PLACES_URL || !city || !input.trim()) return []
  const location = `${city.latitude},${city.longitude}`
  // With strictbounds the circle is a limit; without it, places beyond the 40 km would merely rank
  // lower.
  const area = { location, radius: CITY_RADIUS, strictbounds: true }
  const answer = await ask<{ predictions?: Place[] }>('autocomplete', { input, ...area, language: getDataLocale() })
  return answer?.predictions ?? []
}

export async function locatePlace(placeid: string): Promise<{ lat: number; lng: number }> {
  const answer = await ask<PlaceDetails>('details', { fields: 'geometry', placeid })
  const location = answer?.result?.geometry?.location
  // A gap at any level of the answer ends here, so callers get both coordinates or a rejection.
  if (!location) {
    throw new CustomError('OnboardingScreen.AddSelectedPlace.ajax_with_promise error', ErrorCodes.UNKNOWN_SERVER_ERROR)
  }
  return location
}
