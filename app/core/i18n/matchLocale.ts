import type { InterfaceLocale } from '../records'

const localeOf = (languageTag: string): InterfaceLocale | undefined => {
  const [language, ...subtags] = languageTag.toLowerCase().split(/[-_]/)
  if (language === 'en') return 'en'
  if (language !== 'zh' && language !== 'yue') return undefined
  if (subtags.includes('hans')) return 'zh-CN'
  if (subtags.includes('tw')) return 'zh-TW'
  const isTraditional = language === 'yue' || ['hant', 'hk', 'mo'].some((subtag) => subtags.includes(subtag))
  return isTraditional ? 'zh-HK' : 'zh-CN'
}

/** The interface locale of the dearest language that the app speaks; English when it speaks none. */
export const matchLocale = (languageTags: readonly string[]): InterfaceLocale => {
  for (const tag of languageTags) {
    const locale = localeOf(tag)
    if (locale) return locale
  }
  return 'en'
}
