import { keyValueStore, useStored } from '../../platform/keyValueStore'

const KEY = 'MY_NEWS_FEED_PAGE_LAST_VIEWED_AT'

/** The end of the feed that the user saw last; 0 before. */
export const useSeenUntil = (): number => useStored<number>(KEY, 'number') ?? 0

export const getSeenUntil = (): number => keyValueStore.getNumber(KEY) ?? 0

export const setSeenUntil = (time: number): void => keyValueStore.set(KEY, time)
