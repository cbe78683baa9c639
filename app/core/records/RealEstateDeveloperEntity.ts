/*
 * Pairs a property developer's id with its name, for saved searches.
 */
import type { Id } from './Id'

export interface RealEstateDeveloperEntity {
  id: Id
  name: string
}
