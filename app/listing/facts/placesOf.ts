/*
 * Names the places a building belongs to, judging by its parents and its number of children.
 */
import type { TranslationKey } from '../../core/i18n'
import type { Building } from '../../core/records'

interface ListedPlace {
  label: TranslationKey
  building: Building
}

/** The estate, the phase and the building itself, as far as there are such; the largest first. */
export function placesOf(building: Building): ListedPlace[] {
  const { parent_building_with_type_estate: parentEstate, parent_building_with_type_phase: parentPhase } = building
  const hasChildren = (building.housing_estate_children_buildings_count ?? 0) > 0
  // Without a parent estate, a building with children is the estate itself; with one, it is the
  // phase, unless a parent phase is known.
  const estate = parentEstate ?? (hasChildren ? building : undefined)
  const phase = parentPhase ?? (parentEstate && hasChildren ? building : undefined)
  const places: ListedPlace[] = []
  if (estate) places.push({ label: 'commons.estate', building: estate })
  if (phase) places.push({ label: 'commons.phase', building: phase })
  // Only a childless building gets its own entry: 'commons.block' under an estate or phase,
  // otherwise 'commons.building'.
  if (!hasChildren) places.push({ label: estate || phase ? 'commons.block' : 'commons.building', building })
  return places
}
