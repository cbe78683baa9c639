import { partition, sortBy } from 'es-toolkit'

import type { DevelopmentUnit } from '../../core/records'
import { wholeFloor } from '../prices/wholeFloor'

export const UNIT_TABS = ['all', 'for_sale', 'not_for_sale_yet', 'sold'] as const

export const unitsOfTab = (units: readonly DevelopmentUnit[], tab: (typeof UNIT_TABS)[number]) =>
  units.filter(({ sale_status }) => tab === 'all' || sale_status === tab)

/** The highest floor first; "3A" and "G" are no numbers and stay as they come, after all others. */
export function byWholeFloor(units: readonly DevelopmentUnit[]): DevelopmentUnit[] {
  const [numbered, named] = partition(units, ({ floor }) => wholeFloor(floor) !== undefined)
  return [...sortBy(numbered, [({ floor }) => -Number(floor)]), ...named]
}
