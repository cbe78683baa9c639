import { isEqual } from 'es-toolkit'
import { useEffect, useEffectEvent, useState } from 'react'

const DEBOUNCE = 200

type Outcome = { request: object; scope: string; count?: number }

/**
 * How many results the criteria under edit have, asked once they have rested for a moment. The count is left out
 * while it is unknown, also after a failure, until another menu opens.
 * @param scope what besides the filter decides the count; a change asks again at once
 */
export function useLiveCount<Filter extends object>(
  filter: Filter,
  scope: string,
  fetchCount: (filter: Filter) => Promise<number>,
  openMenu: string | null,
) {
  const [edited, setEdited] = useState({ filter })
  if (!isEqual(edited.filter, filter)) setEdited({ filter })

  const [settled, setSettled] = useState(edited)
  useEffect(() => {
    if (edited === settled) return
    const timer = setTimeout(() => setSettled(edited), DEBOUNCE)
    return () => clearTimeout(timer)
  }, [edited, settled])

  const [outcome, setOutcome] = useState<Outcome>()
  const [knownMenu, setKnownMenu] = useState(openMenu)
  if (openMenu !== knownMenu) {
    setKnownMenu(openMenu)
    const hasFailed = outcome?.request === settled && outcome.count === undefined
    if (openMenu && hasFailed) setEdited({ filter })
  }
  const startFetching = useEffectEvent(() => fetchCount(settled.filter))
  useEffect(() => {
    let isLatest = true
    const report = (count?: number) => {
      if (isLatest) setOutcome({ request: settled, scope, count })
    }
    startFetching().then(report, () => report())
    return () => {
      isLatest = false
    }
  }, [settled, scope])

  const isWaiting = !isEqual(edited.filter, settled.filter)
  return {
    resultCount: outcome?.count,
    resultCountLoading: isWaiting || outcome?.request !== settled || outcome.scope !== scope,
  }
}
