import type { ListingFilter, Locale } from './messages'
import { number } from './numbers'
import { WORDS } from './words'

/** The map counts listings, also those of serviced projects, each of which has several. */
export function countText(count: number, filter: ListingFilter, texts: Record<string, string>, locale: Locale): string {
  const type = filter.is_rental ? WORDS[locale].rental : WORDS[locale].sale
  const values: Record<string, string> = { count: number(count, locale), type }
  return (texts.found ?? '%{count}').replace(/%\{(\w+)\}/g, (_, name: string) => values[name] ?? '')
}
