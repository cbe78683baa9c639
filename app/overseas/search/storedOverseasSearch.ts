/*
 * Checks a stored search field by field, since its shape can't be taken for granted. Known fields
 * with a fitting value are kept and the others dropped, so one bad field doesn't spoil the rest.
 */
import { isPlainObject, pickBy } from 'es-toolkit'

import type { OverseasFilter } from '../../core/records'

/**
 * Null means no bound and is accepted; NaN and infinite numbers are not.
 */
const isBound = (value: unknown) => value === null || (typeof value === 'number' && Number.isFinite(value))
const isListOf = (type: 'string' | 'number') => (value: unknown) =>
  Array.isArray(value) && value.every((entry) => typeof entry === type)

/**
 * Typed by the keys of OverseasFilter, so a new criterion won't compile until it has a check here.
 */
const checks: Record<keyof OverseasFilter, (value: unknown) => boolean> = {
  country_names_en: isListOf('string'),
  city_ids: isListOf('number'),
  price_min: isBound,
  price_max: isBound,
  area_min: isBound,
  area_max: isBound,
}

/** What of a stored search can be used again; nothing when no criterion is left. */
export function storedOverseasSearch(stored: unknown): Partial<OverseasFilter> | null {
  if (!isPlainObject(stored)) return null
  const usable = pickBy(
    stored as Record<string, unknown>,
    (value, key) => Object.hasOwn(checks, key) && checks[key as keyof OverseasFilter](value),
  )
  // Empty lists and null bounds pass the checks but don't count as criteria: { city_ids: [],
  // price_min: null } gives null, while a price_min of 0 is enough to keep the search.
  const isOfUse = Object.values(usable).some((value) => (Array.isArray(value) ? value.length > 0 : value !== null))
  return isOfUse ? (usable as Partial<OverseasFilter>) : null
}
