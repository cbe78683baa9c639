/*
 * Ties the shared stores to the work that follows their changes, as a row of effects in one
 * component. User and city state are read field by field through selectors, so a change to another
 * field doesn't draw it again. React runs the effects after the first drawing, and later those
 * whose dependencies have changed. A function returned by an effect is its cleanup, which is why
 * promises are discarded with void.
 */
import { useEffect } from 'react'

import { storeListingSearch, storeOverseasSearch, storeServicedSearch } from '../../common/criteria/lastSearches'
import { AdsStore } from '../../core/loaders/AdsStore'
import { loadCityLists } from '../../core/start/loadCityLists'
import { useCityContext } from '../../core/stores/CityContext'
import { useLocalizationContext } from '../../core/stores/LocalizationContext'
import { useUserContext } from '../../core/stores/UserContext'
import { askOnceHomeShows } from './askOnceHomeShows'
import { bringBackPhoto } from './bringBackPhoto'
import { checkNotificationPermission } from './checkNotificationPermission'
import { clearForgottenPhotos } from './clearForgottenPhotos'
import { correctLanguage } from './correctLanguage'
import { fetchProfile } from './fetchProfile'
import { followAppState } from './followAppState'
import { followLinksAndPush } from './followLinksAndPush'
import { followNetwork } from './followNetwork'
import { followSession } from './followSession'
import { keepUpgradeInFront } from './keepUpgradeInFront'
import { registerStores } from './registerStores'
import { reportLanguage } from './reportLanguage'

/**
 * What the app does when its shared state changes. Draws nothing. Several reactions to one change run in the order
 * written here, and some rely on it.
 */
export function SharedStateReactions() {
  const { locale, dataLocale } = useLocalizationContext()

  const loggedIn = useUserContext((state) => state.loggedIn)
  const profile = useUserContext((state) => state.userProfile)
  const isUpgradeRequired = useUserContext((state) => state.showMandatoryUpdateDialog)
  const isLoadingRedirect = useUserContext((state) => state.isLoadingRedirect)

  const city = useCityContext((state) => state.currentCity)
  const section = useCityContext((state) => state.currentSearchSection)
  const listingFilter = useCityContext((state) => state.globalFilter)
  const overseasFilter = useCityContext((state) => state.overseasFilter)
  const servicedFilter = useCityContext((state) => state.servicedApartmentFilter)

  // A load that the change of language overtook has written nothing, so it starts again.
  useEffect(() => {
    // The dependency is the id and not the city, so a new object for the same city loads nothing
    // again. Without a city there is nothing to load.
    if (city?.id) loadCityLists()
  }, [city?.id, dataLocale])

  // The start of a session drops what was on its way.
  useEffect(() => {
    if (city?.id) void AdsStore.fetch_and_invoke_ads()
  }, [city?.id, dataLocale, loggedIn])

  useEffect(() => {
    if (loggedIn) void fetchProfile()
  }, [loggedIn])

  useEffect(() => void checkNotificationPermission(), [])

  // If keepUpgradeInFront returns a function, React calls it when the flag changes; with the flag
  // down there is nothing to clean up.
  useEffect(() => (isUpgradeRequired ? keepUpgradeInFront() : undefined), [isUpgradeRequired])

  // A link goes first.
  useEffect(() => (isLoadingRedirect ? undefined : askOnceHomeShows()), [city, isLoadingRedirect])

  useEffect(followLinksAndPush, [])
  useEffect(registerStores, [])
  useEffect(bringBackPhoto, [])
  useEffect(() => void clearForgottenPhotos(), [])

  useEffect(() => {
    // The report takes the locale of this drawing. Should the correction change it, the effect
    // runs again and reports the new one.
    correctLanguage()
    reportLanguage(locale)
  }, [city?.name, locale])

  useEffect(followAppState, [])
  useEffect(followNetwork, [])

  useEffect(() => followSession(loggedIn, profile), [loggedIn, profile])

  // Also runs at the start, with the values that the store holds then, and afterwards when
  // section, city id or filter changes.
  useEffect(() => storeListingSearch(section, city?.id, listingFilter), [section, city?.id, listingFilter])
  useEffect(() => storeOverseasSearch(section, overseasFilter), [section, overseasFilter])
  useEffect(() => storeServicedSearch(section, city?.id, servicedFilter), [section, city?.id, servicedFilter])

  useEffect(() => {
    // Depends on the whole city and not on its name, so a new object for the same city has the
    // language corrected again.
    if (city?.id) correctLanguage()
  }, [city])

  return null
}
