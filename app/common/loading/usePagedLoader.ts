import { useEffect, useEffectEvent, useState, useSyncExternalStore } from 'react'

import { useLocalizationContext } from '../../core/stores/LocalizationContext'
import type { Id } from '../../core/records'
import { createPagedLoader, type LoadPage, type Page, type ReportAdded } from './createPagedLoader'

export type { LoadPage, Page }

type Options<Item> = {
  /** While true nothing is loaded and changes wait: the screen is not in front. */
  isPaused?: boolean
  /** Hears of the items each page has brought, without those already held. */
  onAdded?: ReportAdded<Item>
}

/**
 * A list that grows page by page, and starts over when the criteria (compared by content) or the
 * language change. Whatever `loadPage` depends on belongs into the criteria.
 */
export function usePagedLoader<Item extends { id: Id | string }>(
  criteria: unknown,
  loadPage: LoadPage<Item>,
  { isPaused = false, onAdded }: Options<Item> = {},
) {
  const { locale } = useLocalizationContext()
  const wanted = JSON.stringify([locale, criteria])
  const [loader] = useState(() => createPagedLoader<Item>())
  const list = useSyncExternalStore(loader.subscribe, loader.getList, loader.getList)

  const start = useEffectEvent(() => loader.start(wanted, loadPage, onAdded))
  useEffect(() => {
    if (!isPaused) start()
  }, [wanted, isPaused])
  useEffect(() => loader.stop, [loader])

  // The old items would otherwise flash up once more under the new criteria.
  const isOutdated = !isPaused && list.criteria !== wanted
  return {
    items: isOutdated ? [] : list.items,
    pagination: isOutdated ? null : list.pagination,
    isLoading: isOutdated || list.isLoading,
    hasFailed: !isOutdated && list.hasFailed,
    fetchMore: loader.fetchMore,
    retry: loader.retry,
    refresh: loader.refresh,
  }
}
