export type PluralForms = { readonly zero?: string; readonly one?: string; readonly other?: string }

/** A text, a set of forms chosen by count, or null where the language has no such key. */
export type TextCell = string | PluralForms | null

/** English, Hong Kong, Simplified, and Taiwan where it differs from Hong Kong. */
export type TextRow = readonly [en: TextCell, hk: TextCell, cn: TextCell, tw?: TextCell]

/**
 * The rows of one section by full dotted key. Addresses that are settings stand in a text as
 * [[customer_service_email]], [[site_name]], [[site_name_capitalised]] and [[regulator_host]] (see textSettings.ts).
 */
export type TextRows = Readonly<Record<string, TextRow>>
