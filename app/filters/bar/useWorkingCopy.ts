import { isEqual } from 'es-toolkit'
import { useState } from 'react'

/** A copy of the record for an open menu to edit; it returns to the record when that changes, and with every menu. */
export function useWorkingCopy<Filter>(record: Filter, currentFilter: string | null) {
  const [workingCopy, setTempFilter] = useState(record)
  const [madeFor, setMadeFor] = useState({ record, currentFilter })
  if (!isEqual(madeFor.record, record) || madeFor.currentFilter !== currentFilter) {
    setMadeFor({ record, currentFilter })
    setTempFilter(record)
  }
  return [workingCopy, setTempFilter] as const
}
