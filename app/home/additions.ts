import type { ComponentType } from 'react'

interface Additions {
  /** The user's saved searches as cards. */
  SavedSearchWidget?: ComponentType
  /** Figures of the latest transactions. */
  TransactionsSummary?: ComponentType
  BlogSection?: ComponentType
  /** Whether a newcomer's first search of homes or offices starts with questions, on the route "Onboarding". */
  hasOnboarding?: boolean
}

/** What further features show on the home screen. A place without its feature takes no room. */
export const additions: Additions = {}
