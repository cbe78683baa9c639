/*
 * Registers the list of real estate developers for loading at start-up. The setter runs only after
 * a reply that holds an array under the member's key.
 */
import type { RealEstateDeveloperEntity } from '../records'
import { loadReferenceListAtStart } from './loadReferenceListAtStart'

export const RealEstateDeveloperEntityModel = {
  add_initializer(setDeveloperEntities: (developers: RealEstateDeveloperEntity[]) => void): void {
    const errorName = 'RealEstateDeveloperEntityModel.fetch_all_from_server error'
    const member = 'real_estate_developer_entities'
    loadReferenceListAtStart({ path: ['real_estate', 'developer_entities'], member, errorName }, setDeveloperEntities)
  },
}
