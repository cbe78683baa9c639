export const interfaceLocales = ['en', 'zh-HK', 'zh-TW', 'zh-CN'] as const

export type InterfaceLocale = (typeof interfaceLocales)[number]

/** The languages the web service speaks. */
export type DataLocale = Exclude<InterfaceLocale, 'zh-HK'>
