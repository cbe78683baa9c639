import type { InterfaceLocale } from '../../translations'

export type { InterfaceLocale }

/** The languages the web service speaks. */
export type DataLocale = Exclude<InterfaceLocale, 'zh-HK'>
