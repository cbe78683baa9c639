/*
 * Words the date, area and size of a development for its summary. Each function takes the bare
 * record and copes with missing fields itself, so callers can print the result directly.
 */
import { uniq } from 'es-toolkit'

import { AreaUnits } from '../../common/format/AreaUnits'
import { NumberFormat } from '../../common/format/NumberFormat'
import type { Reading } from '../../common/format/Reading'
import { TextHelpers } from '../../common/format/TextHelpers'
import { t } from '../../core/i18n'
import type { NewPropertyDevelopment } from '../../core/records'
import { lastPrinted } from '../documents/documentOrder'

/** When the developer last published something about it, or else when the page was made. */
export function lastUpdatedText(development: NewPropertyDevelopment, locale: string): string {
  const { price_lists, sales_arrangements, sales_brochure, register_of_transactions, created_at } = development
  const documents = [price_lists, sales_arrangements, sales_brochure, register_of_transactions].flatMap(
    (list) => list ?? [],
  )
  // The creation date counts only when no document yields a date, even if it is the later of the
  // two.
  const date = lastPrinted(documents) ?? created_at
  return t('commons.last_updated', { updated_date: TextHelpers.standard_date_format(date, locale) || '-' })
}

/** Empty where no area is known. */
export function areaRangeText(development: NewPropertyDevelopment, { unit }: Reading): string {
  const { minimum_property_area_size, maximum_property_area_size } = development
  // Removes missing and zero areas before converting. The second uniq below works on the finished
  // texts, so two areas that read alike after conversion appear once.
  const areas = uniq([minimum_property_area_size, maximum_property_area_size])
    .filter(Boolean)
    .map((area) => NumberFormat.number_to_delimited(AreaUnits.changeUnitAccordingToPreference(area, unit)))
  return areas.length ? `${uniq(areas).join(' - ')} ${t(`commons.${unit}`)}` : ''
}

/** A number of units, or the developer's own words. */
export function unitCountText({ details }: NewPropertyDevelopment): string {
  // "1,200" is put into the units phrase with its comma kept; "About 1,200 flats" passes
  // unchanged.
  const text = details?.unit_description?.trim() ?? ''
  return /^\d[\d,]*$/.test(text) ? t('singular_detail_pages.commons.n_units', { n: text }) : text
}
