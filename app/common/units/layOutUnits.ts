import type { RealEstateUnit } from '../../core/records'
import { StringUtils } from '../format/StringUtils'

type Place = Pick<RealEstateUnit, 'floor' | 'flat'>

export interface UnitFloor<Unit> {
  label: string
  /** One for each of the block's flats; missing where the floor has no such flat. */
  units: (Unit | undefined)[]
}

/** The number that a floor's label begins with, as in 3A; none for G or 0. */
const leadingNumber = (floor: unknown) => parseInt(String(floor), 10) || undefined

export interface UnitOrder {
  compareFlats?: (a: string, b: string) => number
  /** The floors without a number come last. */
  numberOf?: (floor: unknown) => number | undefined
}

/** A block as a table: its floors from the top down, those without a number last, and its flats. */
export function layOutUnits<Unit extends Place>(
  units: readonly Unit[],
  { compareFlats = StringUtils.customAlphanumericSort, numberOf = leadingNumber }: UnitOrder = {},
): { flats: string[]; floors: UnitFloor<Unit>[] } {
  // A unit without a floor or a flat has no place in the table.
  const placed = units.flatMap((unit) =>
    unit.floor == null || !unit.flat ? [] : { unit, floor: unit.floor, flat: unit.flat },
  )
  const flats = [...new Set(placed.map(({ flat }) => flat))].sort(compareFlats)
  const byFloor = new Map<string | number, Map<string, Unit>>()
  for (const { unit, floor, flat } of placed) {
    const onFloor = byFloor.get(floor) ?? new Map<string, Unit>()
    byFloor.set(floor, onFloor)
    if (!onFloor.has(flat)) onFloor.set(flat, unit)
  }
  const floors = [...byFloor]
    .sort(([a], [b]) => (numberOf(b) ?? -Infinity) - (numberOf(a) ?? -Infinity) || 0)
    .map(([floor, onFloor]) => ({ label: `${floor}/F`, units: flats.map((flat) => onFloor.get(flat)) }))
  return { flats, floors }
}
