import { useEffect, useEffectEvent, useState } from 'react'

import { useLocalizationContext } from '../../core/stores/LocalizationContext'

type Outcome<Data> = { request: string; data?: Data; hasFailed: boolean }

/**
 * Loads one record, and starts over when the criteria (compared by content) or the language change.
 * Whatever `load` depends on belongs into the criteria.
 */
export function useLoader<Data>(criteria: unknown, load: () => Promise<Data>) {
  const { locale } = useLocalizationContext()
  const [attempt, setAttempt] = useState(1)
  const [outcome, setOutcome] = useState<Outcome<Data>>()
  const request = JSON.stringify([locale, criteria, attempt])

  // Async, so that what `load` throws before its request is a failure, too.
  const start = useEffectEvent(async () => load())
  useEffect(() => {
    let isWanted = true
    start().then(
      (data) => isWanted && setOutcome({ request, data, hasFailed: false }),
      () => isWanted && setOutcome((last) => ({ request, data: last?.data, hasFailed: true })),
    )
    return () => {
      isWanted = false
    }
  }, [request])

  const present = outcome?.request === request ? outcome : undefined
  return {
    data: present?.hasFailed ? undefined : present?.data,
    /** Also while another record is on its way or has failed to come: then the one before it. */
    lastData: outcome?.data,
    isLoading: !present,
    hasFailed: present?.hasFailed ?? false,
    retry: () => setAttempt((last) => last + 1),
  }
}
