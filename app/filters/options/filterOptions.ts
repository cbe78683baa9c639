/** Takes a function from the previous record to the next. */
export type FilterSetter<Filter> = (change: (previous: Filter) => Filter) => void

/** A choice, and the members that a record holds while it is chosen. */
export type FilterOption<Filter> = { displayText: string; api: Partial<Filter> }

/** The place of the first option that the record matches in full, or -1. */
export const indexOfCurrentOption = <Filter extends object>(options: readonly FilterOption<Filter>[], record: Filter) =>
  options.findIndex(({ api }) =>
    (Object.keys(api) as (keyof Filter)[]).every((member) => record[member] === api[member]),
  )

/** A flag of the record or, with an `id`, that id's presence in one of its lists. */
export type BooleanFilter<Filter> = { displayText: string; apiKey: keyof Filter & string; id?: string | number }

const listOf = (value: unknown): unknown[] => (Array.isArray(value) ? value : [])

export const isFilterOn = <Filter extends object>({ apiKey, id }: BooleanFilter<Filter>, record: Filter): boolean =>
  id ? listOf(record[apiKey]).includes(id) : Boolean(record[apiKey])

export function toggleFilter<Filter extends object>(filter: BooleanFilter<Filter>, record: Filter): Filter {
  const { apiKey, id } = filter
  const isOn = isFilterOn(filter, record)
  if (!id) return { ...record, [apiKey]: !isOn }
  const list = listOf(record[apiKey])
  return { ...record, [apiKey]: isOn ? list.filter((entry) => entry !== id) : [...list, id] }
}
