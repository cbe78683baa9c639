import type { Building } from '../../core/records'

/** Whether the sales listed for a building may be those of other buildings of its estate. */
export const hasOtherBuildings = (building: Building): boolean =>
  Boolean(
    building.housing_estate_children_buildings_count ||
    building.parent_building_with_type_phase ||
    building.parent_building_with_type_estate,
  )
