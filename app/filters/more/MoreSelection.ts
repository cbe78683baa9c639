import { omit } from 'es-toolkit'

import type { ListingSearchFilter } from '../../core/records'
import type { BooleanFilter, FilterOption } from '../options/filterOptions'
import { INAPPLICABLE_FILTER_KEYS_FOR_MORE_SECTION } from './moreFilterKeys'

/** The members of a filter record that the menu edits, but for the building ages. */
export type MoreSelection = Omit<ListingSearchFilter, (typeof INAPPLICABLE_FILTER_KEYS_FOR_MORE_SECTION)[number]>

export type MoreOption = FilterOption<MoreSelection>
export type MoreItem = BooleanFilter<MoreSelection>

export const moreSelectionOf = (filter: ListingSearchFilter): MoreSelection =>
  omit(filter, [...INAPPLICABLE_FILTER_KEYS_FOR_MORE_SECTION])

/** Furniture and appliances can only be asked for by name where some are to be included. */
export const withoutUnaskedItems = <Selection extends MoreSelection>(selection: Selection): Selection => {
  const { furnished_state, furniture_list, electrical_appliance_state, electrical_appliances } = selection
  const dropsFurniture = furnished_state !== 'included' && furniture_list?.length > 0
  const dropsAppliances = electrical_appliance_state !== 'included' && electrical_appliances?.length > 0
  if (!dropsFurniture && !dropsAppliances) return selection
  return {
    ...selection,
    ...(dropsFurniture && { furniture_list: [] }),
    ...(dropsAppliances && { electrical_appliances: [] }),
  }
}
