/*
 * Tells analytics, the marketing push and, once there is a push token, the account service which
 * language the app is in.
 */
import { AppConfig } from '../../core/config/AppConfig'
import type { InterfaceLocale } from '../../core/records'
import { AuthenticationUtils } from '../../core/session/AuthenticationUtils'
import { AnalyticsInstance } from '../../platform/analytics'
import { marketingPush } from '../../platform/marketingPush'

/**
 * Both forms of traditional Chinese share one code, so messages don't tell them apart.
 */
const PUSH_LANGUAGES: Record<InterfaceLocale, string> = { en: 'en', 'zh-HK': 'tw', 'zh-TW': 'tw', 'zh-CN': 'cn' }

/** So that messages reach the user in the language of the app. */
export function reportLanguage(locale: InterfaceLocale): void {
  AnalyticsInstance.setUserProperty('last_used_locale', locale)
  // The tag merges them as well, with zh-HK sent as zh-TW, while analytics gets the exact locale.
  marketingPush.addTags({ last_used_locale: locale === 'zh-HK' ? 'zh-TW' : locale })
  if (AppConfig.vars.fcmToken) AuthenticationUtils.register_device()
  marketingPush.setLanguage(PUSH_LANGUAGES[locale])
}
