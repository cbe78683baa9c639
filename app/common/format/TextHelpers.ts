/*
 * Builds the texts for dates, ranges, project descriptions and the labels of a listing's page.
 * Dates go through one reader that turns missing or unreadable input into undefined, and the
 * formatters then give an empty text. The page builders collect one candidate text per topic and
 * drop the empty ones, so a caller gets only what can be shown. Labels come from the app's current
 * language, whereas date patterns follow the locale passed in, so the two should agree.
 */
import dayjs from 'dayjs'

import { getDataLocale, t } from '../../core/i18n'
import type { AreaSizeUnit, Building, City, Listing, Neighbourhood } from '../../core/records'
import { AreaUnits } from './AreaUnits'
import { commercialTypesText } from './commercialTypesText'
import { NumberFormat } from './NumberFormat'

type DateInput = string | number | Date | null | undefined
export type DateKind = 'standard' | 'day_of_week' | 'month' | 'year'

const DEFAULT_RANGE_SEPARATOR = ' - '
/**
 * Ninety days in milliseconds, to be set against Date.now().
 */
const LAST_UPDATE_SHOWN_FOR = 90 * 24 * 60 * 60 * 1000

const DATE_PATTERNS: Readonly<Record<DateKind, string>> = {
  standard: 'YYYY-MM-DD',
  day_of_week: 'ddd YYYY-MM-DD',
  month: 'YYYY-MM',
  year: 'YYYY',
}
const CHINESE_DATE_PATTERNS: Readonly<Record<DateKind, string>> = {
  standard: 'YYYY年M月D日',
  day_of_week: 'ddd YYYY年M月D日',
  month: 'YYYY年M月',
  year: 'YYYY年',
}

/** A date without a time is the device's own day, not midnight in Greenwich. */
const readDate = (date: DateInput) => {
  // dayjs reads undefined as the present moment, so without this line a missing date would show as
  // today.
  if (date == null || date === '') return undefined
  const read = dayjs(date)
  return read.isValid() ? read : undefined
}

function standard_date_format(date: DateInput, locale: string, kind: DateKind = 'standard') {
  const patterns = locale.startsWith('zh') ? CHINESE_DATE_PATTERNS : DATE_PATTERNS
  // A kind that is not in the table at run time falls back to the standard pattern.
  return readDate(date)?.format(patterns[kind] ?? patterns.standard) ?? ''
}

function chat_friendly_formatted_time(date: DateInput, locale: string) {
  // Compares calendar days, so any time of yesterday counts. A missing date gives undefined here
  // and ends as an empty text below.
  const isYesterday = readDate(date)?.isSame(dayjs().subtract(1, 'day'), 'day')
  return isYesterday ? t('commons.yesterday') : standard_date_format(date, locale)
}

const year_month_format = (date: DateInput) => readDate(date)?.format('MM/YYYY') ?? ''

/**
 * With the usual offset of 1 and the beginning of the month, n months back makes a period of
 * n whole months that ends with the current one.
 */
function subtract_months_from_date(
  date: DateInput,
  months: number | null | undefined,
  { offset, return_beginning_of_month }: { offset?: number; return_beginning_of_month?: boolean } = {},
): Date | undefined {
  const start = readDate(date)
  // 0 months counts as not given, just like null.
  if (!start || !months) return undefined
  // Going to the first of the month comes before the subtraction: from the 31st, a shorter month
  // would spill into the next one. toDate makes a new Date, so the caller's own is not changed by
  // setMonth.
  const result = (return_beginning_of_month ? start.startOf('month') : start).toDate()
  // Three months back from March is 2 - 3 + 1 = 0, January, so the period covers January to March.
  // A negative month runs back into earlier years.
  result.setMonth(result.getMonth() - months + (offset ?? 1))
  return result
}

function subtract_years_from_date(date: DateInput, years: number | null | undefined): Date | undefined {
  const result = readDate(date)?.toDate()
  if (!result || !years) return undefined
  // 29 February less one year moves on to 1 March. The Date changed here is a copy, not the
  // caller's.
  result.setFullYear(result.getFullYear() - years)
  return result
}

type Side = string | number | null | undefined

/**
 * Only null, undefined and the empty text drop out, so 0 stays as a side. With one side left there
 * is no separator, and with none the fallback is used.
 */
const range_text_with_separator = (a: Side, b: Side, { fallback = '' }: { fallback?: string } = {}) =>
  [a, b].filter((side) => side != null && side !== '').join(DEFAULT_RANGE_SEPARATOR) || fallback

const ENTITIES: Readonly<Record<string, string>> = { amp: '&', lt: '<', gt: '>', quot: '"' }

function characterOf(reference: string, name: string) {
  if (!name.startsWith('#')) return ENTITIES[name] ?? reference
  // "#x2019" becomes "0x2019", which Number reads as hexadecimal; "#8217" is read as decimal.
  const code = Number(name.startsWith('#x') ? `0${name.slice(1)}` : name.slice(1))
  // String.fromCodePoint throws above 0x10ffff, so such a reference stays as it was written.
  return code <= 0x10ffff ? String.fromCodePoint(code) : reference
}

/** In one pass, so that an escaped "&amp;lt;" stays the text "&lt;". */
const convert_char_code_to_char = <Value>(text: Value): Value =>
  typeof text === 'string' ? (text.replace(/&(amp|lt|gt|quot|#\d+|#x[\da-fA-F]+);/g, characterOf) as Value) : text

const convert_unsupported_html_tags_for_markdown = <Value>(text: Value): Value =>
  typeof text === 'string' ? (text.replace(/<br\/?>/g, '\n') as Value) : text

export interface DescribedProject {
  general_description?: string | null
  feature_description?: string | null
  service_description?: string | null
  unit_description?: string | null
  project_completion_description?: string | null
  area_size_range?: { min_net_area_size?: number | string | null; max_net_area_size?: number | string | null } | null
}

export interface DescriptionBlock {
  title: string
  content: string
}

function projectSizeText({ area_size_range }: DescribedProject, unit: AreaSizeUnit) {
  // Sizes may come as texts: "500.00" becomes 500. A missing one becomes 0 and is caught by the
  // test below.
  const [min, max] = [area_size_range?.min_net_area_size, area_size_range?.max_net_area_size].map((size) =>
    AreaUnits.changeUnitAccordingToPreference(Math.trunc(Number(size ?? 0)), unit),
  )
  if (!min || !max) return undefined
  // Compared after the conversion, so two sizes that come out alike in the chosen unit are shown
  // as one figure.
  return `${min === max ? min : min + DEFAULT_RANGE_SEPARATOR + max} ${t(`commons.${unit}`)}`
}

/**
 * The order of this list is the order on the page. Topics without content are dropped, title and
 * all.
 */
const text_components_for_project_desc = (project: DescribedProject, unit: AreaSizeUnit): DescriptionBlock[] =>
  [
    { title: t('singular_detail_pages.commons.description'), content: project.general_description },
    { title: t('singular_detail_pages.features.feature'), content: project.feature_description },
    { title: t('singular_detail_pages.commons.services'), content: project.service_description },
    { title: t('singular_detail_pages.commons.units'), content: project.unit_description },
    { title: t('singular_detail_pages.commons.completion'), content: project.project_completion_description },
    { title: t('singular_detail_pages.commons.size'), content: projectSizeText(project, unit) },
  ].flatMap(({ title, content }) =>
    content ? [{ title, content: convert_unsupported_html_tags_for_markdown(content) }] : [],
  )

/**
 * The disclaimer comes last and does not depend on the project having any text of its own.
 */
const text_components_for_overseas_properties_desc = (
  project: DescribedProject,
  unit: AreaSizeUnit,
): DescriptionBlock[] => [
  ...text_components_for_project_desc(project, unit),
  {
    title: t('singular_detail_pages.disclaimer.heading'),
    content: t('singular_detail_pages.disclaimer.disclaimer_text.overseas_properties'),
  },
]

export interface ListingLabelTexts {
  label_text_commercial_listing_type?: string
  label_text_bedrooms_count?: string
  label_text_bathrooms_count?: string
  label_text_efficiency_ratio?: string
  label_text_last_update?: string
  label_text_fees?: string
  label_text_property_summary?: string
}

function efficiencyRatioText({ net_area, gross_area }: Listing, unit: AreaSizeUnit) {
  // Equal areas would only say 100%, so they give no ratio, and neither does a missing or zero
  // area.
  if (!net_area || !gross_area || net_area === gross_area) return undefined
  const [net, gross] = [net_area, gross_area].map((area) => AreaUnits.changeUnitAccordingToPreference(area, unit))
  // In whole units a tiny area is nothing.
  return net && gross ? NumberFormat.number_to_percentage((net / gross) * 100, { precision: 0 }) : undefined
}

function lastUpdateText({ posted_at }: Listing, locale: string) {
  const posted = readDate(posted_at)
  // An update exactly ninety days old is still shown, and so is one dated in the future.
  if (!posted || posted.valueOf() < Date.now() - LAST_UPDATE_SHOWN_FOR) return undefined
  return t('singular_detail_pages.commons.duration', { duration: standard_date_format(posted_at, locale) })
}

/**
 * One line per fee, in the order of this list and not that of the record. Without a city the
 * amount takes the default currency of NumberFormat.
 */
const feesText = (listing: Listing, city: City | null | undefined) =>
  (['annual_government_rent', 'quarterly_rates', 'monthly_management_fee'] as const)
    .flatMap((fee) => {
      const value = listing[fee]
      // Leaves out missing, NaN, zero and negative amounts, so that no empty or senseless line
      // appears.
      if (typeof value !== 'number' || !Number.isFinite(value) || value <= 0) return []
      const amount = NumberFormat.number_to_currency_w_symbol(value, city?.currency_code)
      return [t(`singular_detail_pages.fees.${fee}`, { amount })]
    })
    .join('\n')

/** A reader of Traditional Chinese gets the other Traditional text before any further language. */
function propertySummaryText({ property_summary_translations }: Listing, locale: string) {
  const texts = property_summary_translations ?? {}
  const traditional = locale === 'zh-HK' || locale === 'zh-TW' ? [texts['zh-TW'], texts['zh-HK']] : []
  // The first text that is not empty wins: the data language, then the Traditional ones where they
  // apply, then whatever else the listing has.
  return [texts[getDataLocale()], ...traditional, ...Object.values(texts)].find(Boolean) ?? undefined
}

/** Each text is there only when it has something to say. */
function text_components_for_listing_details_screen(
  listing: Listing,
  _building: Building | null | undefined,
  _neighbourhood: Neighbourhood | null | undefined,
  city: City | null | undefined,
  unit: AreaSizeUnit,
  locale = 'en',
): ListingLabelTexts {
  // A count of 0 gives no label, and commercial listings show no rooms whatever the record holds.
  const rooms = (count: number | null | undefined) =>
    !listing.is_commercial_listing && count ? String(count) : undefined
  const texts: ListingLabelTexts = {
    label_text_commercial_listing_type: listing.is_commercial_listing
      ? commercialTypesText(listing.commercial_listing)
      : undefined,
    label_text_bedrooms_count: rooms(listing.bedrooms_count),
    label_text_bathrooms_count: rooms(listing.bathrooms_count),
    label_text_efficiency_ratio: efficiencyRatioText(listing, unit),
    label_text_last_update: lastUpdateText(listing, locale),
    label_text_fees: feesText(listing, city),
    label_text_property_summary: propertySummaryText(listing, locale),
  }
  // Takes the keys out altogether instead of leaving them undefined, so a listing with nothing to
  // say gives an empty object.
  return Object.fromEntries(Object.entries(texts).filter(([, text]) => text))
}

function string_to_hsl_color(text: string, saturation: number, lightness: number) {
  let hash = 0
  // The sum is not kept within 32 bits, so a very long text can reach Infinity. The same text
  // still gives the same colour each time.
  for (let index = 0; index < text.length; index += 1) hash = text.charCodeAt(index) + 31 * hash
  // Infinity % 360 is NaN, which || turns into hue 0.
  return `hsl(${hash % 360 || 0}, ${saturation}%, ${lightness}%)`
}

/**
 * Array.from splits by code point, so a first character outside the basic range is not cut in
 * half. A double space makes an empty part that adds nothing, and a missing name gives undefined.
 */
const name_to_initials = (name: string | null | undefined) =>
  name
    ?.split(' ')
    .map((part) => Array.from(part)[0] ?? '')
    .join('')
    .toUpperCase()

export const TextHelpers = {
  DEFAULT_RANGE_SEPARATOR,
  standard_date_format,
  chat_friendly_formatted_time,
  year_month_format,
  subtract_months_from_date,
  subtract_years_from_date,
  range_text_with_separator,
  convert_char_code_to_char,
  convert_unsupported_html_tags_for_markdown,
  text_components_for_project_desc,
  text_components_for_overseas_properties_desc,
  text_components_for_listing_details_screen,
  string_to_hsl_color,
  name_to_initials,
}
