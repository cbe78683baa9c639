import type { Bounds } from './rangeRules'

/** Some records hold a range of net areas, the others one of gross areas; all in square feet. */
export interface AreaRange {
  area_min?: number | null
  area_max?: number | null
  gross_min?: number | null
  gross_max?: number | null
}

export const areaBounds = ({ area_min, area_max, gross_min, gross_max }: AreaRange): Bounds => [
  gross_min ?? area_min ?? null,
  gross_max ?? area_max ?? null,
]

export const withAreaBounds = <Filter extends AreaRange>(filter: Filter, [minimum, maximum]: Bounds): Filter =>
  'area_min' in filter
    ? { ...filter, area_min: minimum, area_max: maximum }
    : { ...filter, gross_min: minimum, gross_max: maximum }
