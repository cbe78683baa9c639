/*
 * Splits packed "English|Chinese" strings into name pairs, reads them out for a requested locale
 * and derives slugs from the English half.
 */
import { SIMPLIFIED } from './simplified'

/** English and Traditional Chinese; Simplified Chinese follows from the latter. */
export interface Name {
  en: string
  zh: string
}

export type Locale = 'en' | 'zh-TW' | 'zh-CN'

export function toLocale(value: unknown): Locale {
  const text = String(value ?? '').toLowerCase()
  if (text === 'zh-cn') return 'zh-CN'
  return text.startsWith('zh') ? 'zh-TW' : 'en'
}

/**
 * Indexing takes single UTF-16 units while inLocale walks whole code points, so a character stored
 * as a surrogate pair would never be matched.
 */
const simplified = new Map(SIMPLIFIED.split(/\s+/).map((pair) => [pair[0]!, pair[1]!]))

export function inLocale(name: Name, locale: Locale): string {
  if (locale === 'en') return name.en
  return locale === 'zh-TW'
    ? name.zh
    : Array.from(name.zh, (character) => simplified.get(character) ?? character).join('')
}

export function nameOf(source: string): Name {
  const [en = '', zh = ''] = source.split('|')
  return { en, zh }
}

export const slugOf = (name: Name): string =>
  name.en
    .toLowerCase()
    .replace(/[^a-z0-9]+/g, '-')
    .replace(/^-|-$/g, '')
