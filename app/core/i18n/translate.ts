import { findText, type PluralForms, type TranslationKey } from '../../translations'
import type { InterfaceLocale } from '../records'

export interface TextOptions {
  locale?: InterfaceLocale
  /** Chooses among plural forms; may already be formatted ("1,234"). */
  count?: number | string
  [placeholder: string]: unknown
}

const placeholder = /%\{(\w+)\}/g

const formFor = (forms: PluralForms, count: unknown) => {
  const chosen = String(count) === '0' ? forms.zero : String(count) === '1' ? forms.one : undefined
  return chosen ?? forms.other ?? forms.one ?? forms.zero
}

/** The text of a key with its placeholders filled; English where the language lacks the key, else the key itself. */
export function translate(key: TranslationKey, locale: InterfaceLocale, options?: TextOptions): string {
  const found = findText(locale, key) ?? findText('en', key) ?? key
  const text = typeof found === 'string' ? found : (formFor(found, options?.count) ?? key)
  return text.includes('%{') ? text.replace(placeholder, (_, name: string) => String(options?.[name] ?? '')) : text
}
