import type { Id } from '../records'

/** The value of an `ids` query key: all ids in one, comma-joined. */
export const joinIds = (ids: Id[]) => ids.map((id) => encodeURIComponent(id)).join(',')
