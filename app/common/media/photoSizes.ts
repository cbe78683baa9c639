export interface Size {
  width: number
  height: number
}

/** Kept free above and below a picture, half of it for the header. */
const FREE_HEIGHT = 160

/** Between two pictures, seen only while they move. */
export const PAGE_GAP = 16

/** A picture is shown whole and no higher than it is. */
export function shownSize(own: Size | undefined, window: Size): Size {
  const height = Math.max(Math.min(window.height - FREE_HEIGHT, own?.height ?? Infinity), 0)
  if (!own) return { width: window.width, height }
  const scale = Math.min(window.width / own.width, height / own.height)
  return { width: own.width * scale, height: own.height * scale }
}

export function clamp(value: number, low: number, high: number): number {
  'worklet'
  return Math.min(Math.max(value, low), high)
}

/** How far an enlarged picture can be moved before its edge comes into view. */
export function roomToMove(shown: number, scale: number, window: number): number {
  'worklet'
  return Math.max((shown * scale - window) / 2, 0)
}
