import type { SalesState } from '../../core/records'
import { isPastMaterialSale, isTender, saleStatus } from '../rules/saleStatus'

export interface TrackMark {
  /** From 0 at the left end to 1 at the right. */
  place: number
  isReached: boolean
  /** Stands below its date. */
  isRing: boolean
}

/** A sale in one line: its marks, and how far along the track it has come. */
export function saleTrack(state: SalesState, now?: number): { marks: TrackMark[]; progress: number } {
  const { index } = saleStatus(state)
  const isPast = isPastMaterialSale(state, now)
  const mark = (place: number, from: number, isRing = false) => ({ place, isReached: isPast || index >= from, isRing })

  const marks = isTender(state)
    ? [mark(0, 0), mark(1 / 3, 3, true), mark(2 / 3, 4, isPast), mark(1, 6, !isPast)]
    : [mark(0, 0), mark(1 / 6, 1), mark(1 / 3, 2), mark(1 / 2, 3, true), mark(3 / 4, 4, isPast), mark(1, 6, !isPast)]

  // The line ends halfway to the next mark.
  const next = marks.findIndex(({ isReached }) => !isReached)
  if (next === -1) return { marks, progress: 1 }
  const progress = next === 0 ? 0 : (marks[next - 1]!.place + marks[next]!.place) / 2
  return { marks, progress }
}
