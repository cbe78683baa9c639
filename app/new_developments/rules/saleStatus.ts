import type { SalesState } from '../../core/records'

/** A sale goes through these in turn, though not through all. */
export const DEVELOPMENT_STATUS_ORDER = [
  'coming_soon',
  'first_price_list',
  'registration_of_intent',
  'first_sales',
  'sales_in_progress',
  'sales_suspended',
  'estimated_material',
  'sold_out',
] as const

export type SaleStatusCode = (typeof DEVELOPMENT_STATUS_ORDER)[number]

/** How exactly a date of completion is known; a full date where nothing is said. */
export const MATERIAL_DATE_PRECISIONS: Partial<Record<string, 'month' | 'year'>> = {
  display_date_precision_month: 'month',
  display_date_precision_year: 'year',
}

type State = SalesState | null | undefined

/** Where the sale stands. A status that is missing or unknown comes before the first: -1, without a code. */
export function saleStatus(state: State) {
  const raw = state?.current_development_status ?? ''
  const index = (DEVELOPMENT_STATUS_ORDER as readonly string[]).indexOf(raw.replace('_off_plan', ''))
  return { code: DEVELOPMENT_STATUS_ORDER[index], index, isOffPlan: raw.includes('off_plan') }
}

export const isTender = (state: State): boolean => state?.sale_timeline === 'tender'

const materialTime = (state: State) => Date.parse(state?.estimated_material_date ?? '')

/** Still being built; false where no date is known. */
export const isNotYetMaterial = (state: State, now = Date.now()): boolean => materialTime(state) > now

/** Built, while flats are still being sold. */
export function isPastMaterialSale(state: State, now = Date.now()): boolean {
  const { code } = saleStatus(state)
  return materialTime(state) < now && (code === 'sales_in_progress' || code === 'sales_suspended')
}
