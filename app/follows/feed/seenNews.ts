import { keyValueStore, useStored } from '../../platform/keyValueStore'

/** Each of the feed's lists is seen by itself: one that is slow or fails holds up no other. */
export const newsLists = ['transaction', 'rental', 'sale'] as const
export type NewsList = (typeof newsLists)[number]

/** Up to it all lists were seen; the only one that earlier versions wrote. */
const KEY = 'MY_NEWS_FEED_PAGE_LAST_VIEWED_AT'
const keyOf = (list: NewsList) => `${KEY}_${list}`

const useStoredTime = (key: string): number => useStored<number>(key, 'number') ?? 0
const getStoredTime = (key: string): number => keyValueStore.getNumber(key) ?? 0

/** The end of each list as the user saw it last; 0 before. */
export function useSeenUntil(): Record<NewsList, number> {
  const all = useStoredTime(KEY)
  return {
    transaction: Math.max(all, useStoredTime(keyOf('transaction'))),
    rental: Math.max(all, useStoredTime(keyOf('rental'))),
    sale: Math.max(all, useStoredTime(keyOf('sale'))),
  }
}

export const getSeenUntil = (list: NewsList): number => Math.max(getStoredTime(KEY), getStoredTime(keyOf(list)))

export function setSeenUntil(list: NewsList, time: number): void {
  keyValueStore.set(keyOf(list), time)
  keyValueStore.set(KEY, Math.min(...newsLists.map(getSeenUntil)))
}
