import type { Bound } from './rangeRules'

/** Whole years; null is no bound. */
export interface BuildingAges {
  building_age_min: number | null
  building_age_max: number | null
}

/** Up to here each stop is a year; the last one stands for this age and more. */
export const OLDEST_STOP = 50
export const LAST_STOP = OLDEST_STOP + 1

const years = (value: unknown) => (typeof value === 'number' ? value : null)

export const agesOf = (record: Partial<BuildingAges>): BuildingAges => ({
  building_age_min: years(record.building_age_min),
  building_age_max: years(record.building_age_max),
})

/** Where the minimum is above the maximum, the bound typed last takes the value of the other. */
export function agesInOrder(ages: BuildingAges, typed: Bound): BuildingAges {
  const { building_age_min: minimum, building_age_max: maximum } = ages
  if (minimum === null || maximum === null || minimum <= maximum) return ages
  return typed === 'minimum' ? { ...ages, building_age_min: maximum } : { ...ages, building_age_max: minimum }
}

export const stopsOf = ({ building_age_min, building_age_max }: BuildingAges) => ({
  low: Math.min(building_age_min ?? 0, LAST_STOP),
  high: Math.min(building_age_max ?? LAST_STOP, LAST_STOP),
})

/** The ages once a thumb stands on a stop. An age beyond the slider stays while its thumb rests on the last stop. */
export function dragAge(ages: BuildingAges, thumb: 'low' | 'high', stop: number): BuildingAges {
  const { building_age_min, building_age_max } = agesInOrder(ages, thumb === 'low' ? 'maximum' : 'minimum')
  if (thumb === 'low') return { building_age_min: stop === 0 ? null : stop, building_age_max }
  if (stop < LAST_STOP) return { building_age_min, building_age_max: stop }
  return { building_age_min, building_age_max: (building_age_max ?? 0) > OLDEST_STOP ? building_age_max : null }
}
