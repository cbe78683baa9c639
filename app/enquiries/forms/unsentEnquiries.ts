import type { Id } from '../../core/records'

/** What was written to a lister and hasn't reached him, by listing: the form may be gone when its sending fails. */
export const unsentEnquiries = new Map<Id, string>()
