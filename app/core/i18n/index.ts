/*
 * Keeps the current interface language and hands out texts in it. Setting a language also switches
 * the dates and the calendar, and normally stores the choice. Loading the module already picks
 * one: the stored language if it is supported, else the best match for the phone.
 */
import dayjs from 'dayjs'
import 'dayjs/locale/zh-cn'
import 'dayjs/locale/zh-tw'

import { deviceLanguages } from '../../platform/deviceLanguages'
import { keyValueStore } from '../../platform/keyValueStore'
import { findText, interfaceLocales, type TranslationKey } from '../../translations'
import type { DataLocale, InterfaceLocale } from '../records'
import { CustomError } from '../web/CustomError'
import { setCalendarLocale } from './calendarLocales'
import { matchLocale } from './matchLocale'
import { type TextOptions, translate } from './translate'

export { translations, type TranslationKey } from '../../translations'
export type { TextOptions } from './translate'

const storedLocaleKey = 'I18n.locale'

let currentLocale: InterfaceLocale = 'en'

const isSupported = (locale: string | undefined): locale is InterfaceLocale =>
  interfaceLocales.includes(locale as InterfaceLocale)

export const getLocale = (): InterfaceLocale => currentLocale

/** The service knows one Traditional Chinese. */
export const dataLocaleOf = (locale: InterfaceLocale): DataLocale => (locale === 'zh-HK' ? 'zh-TW' : locale)

export const getDataLocale = (): DataLocale => dataLocaleOf(currentLocale)

export const isLocaleChinese = (): boolean => currentLocale !== 'en'

export const isLanguageSelected = (): boolean => Boolean(keyValueStore.getString(storedLocaleKey))

/** The language code the phone itself is set to: "zh". */
export const getSystemLocale = (): string | undefined => deviceLanguages()[0]?.split('-')[0]

/**
 * A locale in the options applies to this one text and leaves the current language as it is.
 */
export const t = (key: TranslationKey, options?: TextOptions): string =>
  translate(key, options?.locale ?? currentLocale, options)

/** For keys put together from a value that the dictionaries may not know. */
export const hasText = (key: string): key is TranslationKey => findText('en', key) !== undefined

/** Makes a locale the interface language and, unless told otherwise, the user's stored choice. */
export function setI18nConfig(locale: string = 'en', doNotPersist = false): InterfaceLocale {
  // Checked before any change, so a refused locale leaves texts, dates and store in agreement.
  if (!isSupported(locale)) throw new CustomError('i18n.setI18nConfig error', `Locale: ${locale}not supported`)
  currentLocale = locale
  // The data locale is used because only two Chinese date locales are loaded: zh-HK becomes zh-TW
  // and then "zh-tw".
  dayjs.locale(getDataLocale().toLowerCase())
  setCalendarLocale(locale)
  if (!doNotPersist) keyValueStore.set(storedLocaleKey, locale)
  return locale
}

const storedLocale = keyValueStore.getString(storedLocaleKey)
// A language taken from the phone is not stored, so it does not count as selected and is matched
// afresh at the next start.
if (isSupported(storedLocale)) setI18nConfig(storedLocale)
else setI18nConfig(matchLocale(deviceLanguages()), true)
