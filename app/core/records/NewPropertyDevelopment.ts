import type { Building } from './Building'
import type { Id } from './Id'

/** A first-hand development; its id is a building's. */
export interface NewPropertyDevelopment extends Omit<Building, 'neighbourhood' | 'neighbourhood_id'> {
  neighbourhood: { id: Id; name: string }
  images?: { url?: string | null }[]
  sales_state?: { estimated_material_date?: string | null } | null
}
