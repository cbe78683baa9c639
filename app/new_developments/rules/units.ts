import type { DevelopmentUnit, UnitSummary } from '../../core/records'

/** Null unless all three numbers are known and there is a unit. */
export function unitTotal(summary: UnitSummary | null | undefined): number | null {
  const { for_sale, sold, not_for_sale_yet } = summary ?? {}
  if (for_sale == null || sold == null || not_for_sale_yet == null) return null
  return for_sale + sold + not_for_sale_yet || null
}

/** The highest floor first ("3A" counts as 3), by flat on a floor; floors that aren't numbers, such as "G", come last. */
export function byFloorAndFlat(units: readonly DevelopmentUnit[]): DevelopmentUnit[] {
  const level = ({ floor }: DevelopmentUnit) => {
    const number = Number.parseInt(floor ?? '', 10)
    return Number.isNaN(number) ? -Infinity : number
  }
  return [...units].sort((a, b) => {
    const [levelOfA, levelOfB] = [level(a), level(b)]
    return levelOfA === levelOfB ? (a.flat ?? '').localeCompare(b.flat ?? '') : levelOfB > levelOfA ? 1 : -1
  })
}
