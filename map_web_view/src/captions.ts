interface Caption {
  /** Middle of the bubble the name stands under, in pixels. */
  x: number
  y: number
  name: string
}

const BUBBLE = { halfWidth: 24, halfHeight: 24 }
const LINE = { top: 22, bottom: 40 }

/** The names that would touch neither another bubble nor another shown name. */
export function captionsWithRoom<T extends Caption>(captions: T[]): Set<T> {
  const shown = new Set<T>()
  for (const caption of captions) {
    if (!caption.name) continue
    const half = halfWidthOf(caption.name)
    const isFree = captions.every((other) => {
      if (other === caption) return true
      const distance = Math.abs(other.x - caption.x)
      const below = other.y - caption.y
      const hitsBubble =
        distance < half + BUBBLE.halfWidth &&
        below > LINE.top - BUBBLE.halfHeight &&
        below < LINE.bottom + BUBBLE.halfHeight
      const hitsName =
        shown.has(other) && distance < half + halfWidthOf(other.name) && Math.abs(below) < LINE.bottom - LINE.top
      return !hitsBubble && !hitsName
    })
    if (isFree) shown.add(caption)
  }
  return shown
}

/** Chinese characters are about twice as wide as Latin letters. */
const halfWidthOf = (name: string) => [...name].reduce((sum, letter) => sum + (letter > '\u2e80' ? 12 : 6.6), 0) / 2
