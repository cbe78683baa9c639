/*
 * Works out the timeline of a development's sale and where its hotline leads. Each step has a
 * place on the scale of DEVELOPMENT_STATUS_ORDER, and comparing it with the index of the current
 * status gives its progress. Two situations don't follow that scale and are put together
 * separately: a building finished while flats are still on sale, and one that is sold out.
 */
import type { SalesState } from '../../core/records'
import type { TranslationKey } from '../../translations'
import { isPastMaterialSale, MATERIAL_DATE_PRECISIONS, saleStatus } from './saleStatus'

export type StepStatus = 'unstarted' | 'one_before' | 'in_progress' | 'completed'

export type StepType =
  | 'coming_soon'
  | 'first_price_list'
  | 'registration_of_intent'
  | 'first_sale'
  | 'sales_in_progress'
  | 'sales_suspended'
  | 'estimated_material'
  | 'sold_out'

export interface SaleStep {
  type: StepType
  status: StepStatus
  date?: string | null
  /** A full date without it. */
  precision?: 'month' | 'year'
}

/**
 * An unknown status has index -1, so the step at place 0 is then 'one_before' and later ones are
 * 'unstarted'.
 */
function statusAt(step: number, current: number): StepStatus {
  if (step === current + 1) return 'one_before'
  if (step === current) return 'in_progress'
  return step > current ? 'unstarted' : 'completed'
}

/** The course of a sale from its announcement to its end. */
export function saleSteps(state: SalesState, now?: number): SaleStep[] {
  const { code, index } = saleStatus(state)
  const step = (type: StepType, place: number, date?: string | null): SaleStep => ({
    type,
    status: statusAt(place, index),
    date,
  })
  // Without price lists the first sale moves up to place 1, so that it reads 'one_before' during
  // 'coming_soon', at 0.
  const hasPriceLists = state.sale_timeline === 'price_list'
  const beginning = [
    step('coming_soon', 0),
    ...(hasPriceLists
      ? [step('first_price_list', 1, state.first_price_list_date), step('registration_of_intent', 2)]
      : []),
    step('first_sale', hasPriceLists ? 3 : 1, state.first_sales_date),
  ]
  // Suspended and running sales share one slot in the timeline, so only one of them is shown.
  const sale = code === 'sales_suspended' ? step('sales_suspended', 5) : step('sales_in_progress', 4)
  // Place 5 is next after a running sale at 4, and 6 is next after a suspended one at 5; either
  // way completion reads 'one_before'.
  const material = {
    ...step('estimated_material', code === 'sales_in_progress' ? 5 : 6, state.estimated_material_date),
    precision: MATERIAL_DATE_PRECISIONS[state.estimated_material_date_precision ?? ''],
  }
  // Completion moves ahead of the sale here, and both statuses are overwritten because the places
  // would call it still to come.
  if (isPastMaterialSale(state, now))
    return [...beginning, { ...material, status: 'completed' }, { ...sale, status: 'in_progress' }]
  // The index is 7 here, so completion at place 6 is already 'completed' without being
  // overwritten.
  if (code === 'sold_out') return [...beginning, { type: 'sold_out', status: 'completed' }, material]
  return [...beginning, sale, material]
}

/** Where flats can be bought; null until they can be. */
export const saleLocation = (state: SalesState): string | null =>
  (saleStatus(state).code === 'sales_in_progress' && state.sale_location) || null

/** Whom the current step leads to: agents, the place of the sale, or both; null for nobody. */
export function hotlineLabel(state: SalesState, hasAgents: boolean): TranslationKey | null {
  const hasLocation = saleLocation(state) !== null
  if (hasAgents && hasLocation) return 'new_development.sales_state.hotline.sale_title'
  if (hasAgents) return 'new_development.sales_state.hotline.title'
  return hasLocation ? 'new_development.sales_state.hotline.sale_location' : null
}
