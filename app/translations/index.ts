/*
 * Turns rows that hold all languages side by side into texts for one locale. findText looks up a
 * single key directly, while dictionaryFor builds a whole nested dictionary and keeps it; both
 * pick the cell through cellOf and fill in settings on the way out. Rows are keyed by the full
 * dotted key, whose first part must be the name of its section, or findText misses the row.
 */
import { sections } from './sections'
import type { PluralForms, TextCell, TextRow, TextRows } from './TextRows'
import { fillSettings } from './textSettings'

export { CalendarLocaleEn, CalendarLocaleZh, type CalendarLocale } from './calendarLocales'
export type { PluralForms } from './TextRows'

export const interfaceLocales = ['en', 'zh-HK', 'zh-TW', 'zh-CN'] as const
export type InterfaceLocale = (typeof interfaceLocales)[number]

type Sections = typeof sections
export type SectionName = keyof Sections

/**
 * Form names come from the English cell alone; a row whose English is plain text adds none.
 */
type FormsIn<Rows> = {
  [Key in keyof Rows & string]: Rows[Key] extends readonly [infer En extends PluralForms, ...unknown[]]
    ? `${Key}.${keyof En & string}`
    : never
}[keyof Rows & string]

/** Every dotted key, and keys that name one form of a set ('commons.beds_count.zero'). */
export type TranslationKey = {
  [Name in SectionName]: (keyof Sections[Name] & string) | FormsIn<Sections[Name]>
}[SectionName]

export type DictionaryNode = { [name: string]: string | DictionaryNode }
export type Dictionary = Record<SectionName, DictionaryNode>

const cellOf = ([en, hk, cn, tw]: TextRow, locale: InterfaceLocale): TextCell => {
  if (locale === 'en') return en
  if (locale === 'zh-CN') return cn
  // Only an absent Taiwan cell falls back to Hong Kong; null there means Taiwan has no such text.
  return locale === 'zh-TW' && tw !== undefined ? tw : hk
}

const filled = (cell: string | PluralForms): string | PluralForms =>
  typeof cell === 'string'
    ? fillSettings(cell)
    : Object.fromEntries(Object.entries(cell).map(([form, text]) => [form, fillSettings(text)]))

const rowsOf = (key: string): TextRows | undefined =>
  (sections as Record<string, TextRows>)[key.slice(0, key.indexOf('.'))]

/** The text or set of forms of a key, read straight from its row so that no dictionary has to be built first. */
export const findText = (locale: InterfaceLocale, key: string): string | PluralForms | undefined => {
  const rows = rowsOf(key)
  const row = rows?.[key]
  if (row) {
    const cell = cellOf(row, locale)
    return cell === null ? undefined : filled(cell)
  }
  // The last part may name a form: 'commons.beds_count.zero' is read as form 'zero' of the row
  // 'commons.beds_count'.
  const lastDot = key.lastIndexOf('.')
  const set = rows?.[key.slice(0, lastDot)]
  const forms = set && cellOf(set, locale)
  if (!forms || typeof forms === 'string') return undefined
  const text = forms[key.slice(lastDot + 1) as keyof PluralForms]
  return text === undefined ? undefined : fillSettings(text)
}

const buildDictionary = (locale: InterfaceLocale): Dictionary => {
  const dictionary: DictionaryNode = {}
  for (const rows of Object.values<TextRows>(sections)) {
    for (const [key, row] of Object.entries(rows)) {
      const cell = cellOf(row, locale)
      if (cell === null) continue
      const path = key.split('.')
      const leaf = path.pop()!
      let node = dictionary
      // Makes missing levels as it goes, so 'a.b.c' lands in dictionary.a.b.c. No key may continue
      // one that holds a plain text, as a string cannot take children.
      for (const name of path) node = (node[name] ??= {}) as DictionaryNode
      node[leaf] = filled(cell) as string | DictionaryNode
    }
  }
  return dictionary as Dictionary
}

/**
 * Later calls return the same object, so a change to it would show everywhere.
 */
const built: Partial<Record<InterfaceLocale, Dictionary>> = {}

/** The nested dictionary of one locale, built when first asked for. */
export const dictionaryFor = (locale: InterfaceLocale): Dictionary => (built[locale] ??= buildDictionary(locale))

/**
 * Getters put off the building until a locale is read.
 */
export const translations: Readonly<Record<InterfaceLocale, Dictionary>> = {
  get en() {
    return dictionaryFor('en')
  },
  get 'zh-HK'() {
    return dictionaryFor('zh-HK')
  },
  get 'zh-TW'() {
    return dictionaryFor('zh-TW')
  },
  get 'zh-CN'() {
    return dictionaryFor('zh-CN')
  },
}
