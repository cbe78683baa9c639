import { range, uniq } from 'es-toolkit'

import type { Id, RealEstateUnit } from '../../core/records'
import { StringUtils } from '../format/StringUtils'

type Place = Pick<RealEstateUnit, 'floor' | 'flat'>

export interface UnitFloor<Unit> {
  /** Empty for homes without a floor, as houses are. */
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

/**
 * A block as a table: its floors from the top down, those without a number last, and its flats.
 * Homes without a flat's name, as one that fills its floor, stand in the first columns, where they are seen at once.
 */
export function layOutUnits<Unit extends Place>(
  units: readonly Unit[],
  { compareFlats = StringUtils.customAlphanumericSort, numberOf = leadingNumber }: UnitOrder = {},
): { flats: string[]; floors: UnitFloor<Unit>[] } {
  const byFloor = new Map<string | number, { nameless: Unit[]; named: Map<string, Unit> }>()
  for (const unit of units) {
    const floor = unit.floor ?? ''
    const onFloor = byFloor.get(floor) ?? { nameless: [], named: new Map<string, Unit>() }
    byFloor.set(floor, onFloor)
    if (!unit.flat) onFloor.nameless.push(unit)
    else if (!onFloor.named.has(unit.flat)) onFloor.named.set(unit.flat, unit)
  }
  const names = uniq(units.flatMap(({ flat }) => flat || [])).sort(compareFlats)
  const nameless = range(Math.max(0, ...[...byFloor.values()].map((onFloor) => onFloor.nameless.length)))
  const floors = [...byFloor]
    .sort(([a], [b]) => (numberOf(b) ?? -Infinity) - (numberOf(a) ?? -Infinity) || 0)
    .map(([floor, onFloor]) => ({
      label: floor === '' ? '' : `${floor}/F`,
      units: [...nameless.map((index) => onFloor.nameless[index]), ...names.map((flat) => onFloor.named.get(flat))],
    }))
  return { flats: [...nameless.map(() => ''), ...names], floors }
}

/** Where a unit stands in the table. */
export function placeOf<Unit extends Pick<RealEstateUnit, 'id'>>(
  id: Id | null | undefined,
  floors: readonly UnitFloor<Unit>[],
): { row: number; column: number } | undefined {
  // An empty place has no id either.
  if (id == null) return undefined
  const columns = floors.map(({ units }) => units.findIndex((unit) => unit?.id === id))
  const row = columns.findIndex((column) => column >= 0)
  return row < 0 ? undefined : { row, column: columns[row]! }
}
