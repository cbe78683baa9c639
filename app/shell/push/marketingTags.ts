/*
 * Turns the current city, the profile and the opt-out setting into tags for the marketing service,
 * five seconds after the last of a burst of calls. The state is read when the timer fires and not
 * when a call is made, so the latest city and token count. Tags with a value are added and the
 * undefined ones removed by name, so that old values don't linger.
 */
import { debounce } from 'es-toolkit'

import { AppConfig } from '../../core/config/AppConfig'
import { CityModel } from '../../core/models/CityModel'
import type { City } from '../../core/records'
import { keyValueStore } from '../../platform/keyValueStore'
import { marketingPush } from '../../platform/marketingPush'

const HOUR_MS = 60 * 60 * 1000
/** Users who signed up later get the present welcome messages. */
const WELCOME_FROM = Date.parse('2018-12-05T00:00:00.000+08:00')

/** What the marketing service knows of the user; an undefined tag is taken away. */
function tagsOf(city: City): Record<string, string | undefined> {
  const hosts: Partial<Record<string, string>> = AppConfig.DOMIVERA_MARKET_HOSTS
  // A missing profile or date becomes an empty string, which parses to NaN and leaves both sign-up
  // tags undefined.
  const signedUpAt = Date.parse(AppConfig.userProfile?.created_at ?? '')
  const isSignedUp = !Number.isNaN(signedUpAt)
  return {
    last_visited_domain_name: hosts[city.country_code ?? 'HK'] ?? hosts.HK,
    last_used_city_name: city.name_en,
    blog_notifications_opt_out: keyValueStore.getBoolean('blog_notifications_opt_out') ? 'true' : undefined,
    user_sign_up_time_diff_from_now_in_hours: isSignedUp
      ? String(Math.round((Date.now() - signedUpAt) / HOUR_MS))
      : undefined,
    welcome_method: isSignedUp ? (signedUpAt > WELCOME_FROM ? 'onesignal_welcome_v1' : 'nothing') : undefined,
  }
}

/** Once for a burst of calls. */
export const registerWithOneSignalAndUpdateTags = debounce(() => {
  const city = CityModel.current
  // Nothing is kept for later: another call has to follow once both are there, as takeToken makes
  // after storing a token.
  if (!AppConfig.vars.fcmToken || !city) return
  const tags = Object.entries(tagsOf(city))
  const set = tags.filter((tag): tag is [string, string] => tag[1] !== undefined)
  const removed = tags.filter(([, value]) => value === undefined).map(([name]) => name)
  marketingPush.addTags(Object.fromEntries(set))
  if (removed.length) marketingPush.removeTags(removed)
}, 5000)
