export type Gaps = 'plain members' | 'inner records'

const isNeeded = (key: string) => /(^|_)(ids?|name|identifier)$/.test(key)

/** Records as the service sends them where it knows little: null for their plain members, or for all that lies in them. */
export function withGaps<Holder>(holder: Holder, gaps: Gaps): Holder {
  const inRecord = (record: object) =>
    Object.fromEntries(
      Object.entries(record).map(([key, member]) => {
        const isPlain = typeof member !== 'object'
        if (isPlain) return [key, gaps === 'plain members' && !isNeeded(key) ? null : member]
        return [key, gaps === 'inner records' ? null : poorer(member)]
      }),
    )
  const poorer = (value: unknown): unknown => {
    if (Array.isArray(value)) return value.map(poorer)
    return typeof value === 'object' && value ? inRecord(value) : value
  }
  return Object.fromEntries(Object.entries(holder as object).map(([key, member]) => [key, poorer(member)])) as Holder
}
