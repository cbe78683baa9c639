import { create } from 'zustand'

import { dataLocaleOf, getLocale, t as translate } from '../i18n'
import type { DataLocale, InterfaceLocale } from '../records'
import type { Setter } from './createSharedState'

interface Localization {
  t: typeof translate
  locale: InterfaceLocale
  /** Changes the texts on the screens alone; the language itself is changed with `setI18nConfig`. */
  setLocale: Setter<InterfaceLocale>
  /** The language asked of the web service, which knows no "zh-HK". */
  dataLocale: DataLocale
}

const localizationIn = (locale: InterfaceLocale): Omit<Localization, 'setLocale'> => ({
  t: (key, options) => translate(key, { ...options, locale: options?.locale ?? locale }),
  locale,
  dataLocale: dataLocaleOf(locale),
})

/** Read whole: it only changes with the locale. */
export const useLocalizationContext = create<Localization>()((set, get) => ({
  ...localizationIn(getLocale()),
  setLocale: (value) => {
    const { locale } = get()
    const next = typeof value === 'function' ? value(locale) : value
    if (next !== locale) set(localizationIn(next))
  },
}))

export const LocalizationContext = useLocalizationContext
