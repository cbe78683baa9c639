/** How far the sale of a new development has come. */
export interface DevelopmentSale {
  status: string
  timeline: 'price_list' | 'tender' | null
  /** Flats have been sold. */
  hasBegun: boolean
  hasPrices: boolean
  /** The share of floors that may be bought, from the lowest up. */
  released: number
  isBuilt?: boolean
  isSoldOut?: boolean
}

const before = { hasBegun: false, hasPrices: true, released: 0.4 }
const during = { hasBegun: true, hasPrices: true, released: 0.7 }

/** Every state in which the app may find a development. */
export const DEVELOPMENT_SALES: DevelopmentSale[] = [
  { ...during, status: 'sales_in_progress_off_plan', timeline: 'price_list' },
  { ...before, status: 'coming_soon_off_plan', timeline: 'price_list', hasPrices: false, released: 0 },
  { ...during, status: 'sales_in_progress_off_plan', timeline: 'tender' },
  { ...during, status: 'sales_in_progress', timeline: 'price_list', isBuilt: true },
  { ...before, status: 'first_price_list_off_plan', timeline: 'price_list' },
  { ...during, status: 'sales_suspended_off_plan', timeline: 'price_list' },
  { ...before, status: 'registration_of_intent_off_plan', timeline: 'price_list' },
  { ...during, status: 'first_sales_off_plan', timeline: 'price_list', released: 0.5 },
  { ...during, status: 'sold_out', timeline: 'price_list', released: 1, isBuilt: true, isSoldOut: true },
  { ...during, status: 'sales_suspended', timeline: 'tender', isBuilt: true },
  { ...during, status: 'estimated_material', timeline: 'price_list', isBuilt: true },
  { ...during, status: 'sales_in_progress', timeline: null, isBuilt: true },
]
