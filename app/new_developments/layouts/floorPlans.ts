/*
 * Picks and orders the floor plans for a layout, a flat, the blocks of a development and the
 * gallery. Plans come in two lists, for whole floors and for flats, and flats refer to them by id.
 * Missing lists count as empty, and the lists passed in are copied before sorting, never changed.
 */
import { sortBy } from 'es-toolkit'

import type { PlanEntry } from '../../core/navigation/RouteParams'
import type {
  BuildingFloorPlan,
  DevelopmentUnit,
  Id,
  LayoutPlan,
  NewPropertyDevelopment,
  UnitFloorPlan,
} from '../../core/records'
import type { BuildingImage } from '../rules/buildingImages'

type Plans = Pick<NewPropertyDevelopment, 'building_floor_plans' | 'real_estate_unit_floor_plans'>

const entry = ({ id, name, url }: UnitFloorPlan, identifier: PlanEntry['identifier']): PlanEntry => ({
  id,
  name,
  url,
  identifier,
})

/**
 * Plans without a name sort as an empty text and so come first.
 */
const byName = (plans: readonly UnitFloorPlan[]) =>
  [...plans].sort((a, b) => (a.name ?? '').localeCompare(b.name ?? ''))

/** The layout's own plan, then the others of its flats: those of flats first, then those of whole floors. */
export function plansOfLayout(
  layout: LayoutPlan,
  units: readonly DevelopmentUnit[],
  { building_floor_plans, real_estate_unit_floor_plans }: Plans,
): PlanEntry[] {
  const ids = new Set<Id>(units.flatMap(({ floor_plans }) => floor_plans ?? []))
  // `ids.delete` is true only the first time, so it both tests and uses up an id: a plan found in
  // both lists is taken once, from the list read first. The calls below therefore have to keep
  // their order.
  const take = (plans: readonly UnitFloorPlan[] | null | undefined) =>
    byName((plans ?? []).filter(({ id }) => id !== layout.id && ids.delete(id)))
  return [
    entry(layout, 'unit'),
    ...take(real_estate_unit_floor_plans).map((plan) => entry(plan, 'unit')),
    ...take(building_floor_plans).map((plan) => entry(plan, 'building')),
  ]
}

/** The plans that show a flat, those of whole floors first. */
export function plansOfUnit(
  { floor_plans }: DevelopmentUnit,
  { building_floor_plans, real_estate_unit_floor_plans }: Plans,
): UnitFloorPlan[] {
  const all = [...(building_floor_plans ?? []), ...(real_estate_unit_floor_plans ?? [])]
  // A flat that lists no plans gets none.
  return all.filter(({ id, url }) => url && floor_plans?.includes(id))
}

/** Block by block as the web service lists them, those of the whole development last. */
export function plansOfBlocks(
  { id, building_floor_plans }: Pick<NewPropertyDevelopment, 'id' | 'building_floor_plans'>,
  block: Id | 'all',
): BuildingFloorPlan[] {
  const plans = building_floor_plans ?? []
  // Compared as numbers, so an id given as text still matches.
  const isOfAll = ({ building_id }: BuildingFloorPlan) => Number(building_id) === Number(id)
  // A block's place is where it first appears in the unsorted list; infinity puts the whole
  // development last.
  const placeOfBlock = (plan: BuildingFloorPlan) =>
    isOfAll(plan) ? Infinity : plans.findIndex(({ building_id }) => building_id === plan.building_id)
  // Named plans in order of name, unnamed ones after them.
  const named = [...plans].sort((a, b) =>
    a.name && b.name ? a.name.localeCompare(b.name) : Number(!a.name) - Number(!b.name),
  )
  // The sort is stable, so names stay in order within a block.
  return sortBy(named, [placeOfBlock]).filter(({ building_id }) => block === 'all' || building_id === block)
}

/** For the gallery, which needs each category together. */
export function planImages(plans: readonly PlanEntry[]): BuildingImage[] {
  const images = plans.flatMap(({ url, name, identifier }) =>
    url ? { thumb_image_url: url, image_url: url, category_key: identifier, caption: name } : [],
  )
  // False counts as 0 and true as 1, so plans of whole floors go last.
  return sortBy(images, [({ category_key }) => Number(category_key === 'building')])
}
