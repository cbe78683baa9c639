import { orderBy } from 'es-toolkit'

import type { Id } from '../core/records'

/** One that was followed a moment ago has no id yet. */
export const latestFirst = <Following extends { id?: Id }>(followings: Following[] | null) =>
  orderBy(followings ?? [], [({ id }) => Number(id ?? Infinity)], ['desc'])
