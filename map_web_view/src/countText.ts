import type { ListingFilter, Locale } from './messages'
import { number } from './numbers'
import { WORDS } from './words'

export function countText(count: number, filter: ListingFilter, texts: Record<string, string>, locale: Locale): string {
  const kind = filter.include_coliving_space_only
    ? 'coliving_spaces_found'
    : filter.is_serviced_apartment
      ? 'serviced_apartments_found'
      : 'found'
  const type = filter.is_rental ? WORDS[locale].rental : WORDS[locale].sale
  const values: Record<string, string> = { count: number(count, locale), type }
  return (texts[kind] ?? '%{count}').replace(/%\{(\w+)\}/g, (_, name: string) => values[name] ?? '')
}
