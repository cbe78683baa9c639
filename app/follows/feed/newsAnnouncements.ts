import { createSharedState } from '../../core/stores/createSharedState'

export const useNewsAnnouncements = createSharedState({
  /** Each change makes the feed's news be counted again. */
  announcements: 0,
})

/** For news that the service tells of, which no earlier count knows. */
export const announceNews = (): void => useNewsAnnouncements.getState().setAnnouncements((count) => count + 1)
