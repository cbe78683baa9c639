import type { View } from 'react-native'

export interface HighlightShape {
  /** Room around the element, on every side. */
  padding: number
  cornerRadius: number
}

export interface Hole {
  x: number
  y: number
  width: number
  height: number
  cornerRadius: number
}

type Target = HighlightShape & { id: string; view: Pick<View, 'getBoundingClientRect'> }

const targets = new Set<Target>()

export function registerTarget(target: Target): () => void {
  targets.add(target)
  return () => void targets.delete(target)
}

/** Where the element stands inside the overlay; the newest one that is drawn, as a screen may be open twice. */
export function findHole(id: string, overlay: Target['view']): Hole | null {
  const origin = overlay.getBoundingClientRect()
  for (const { view, padding, cornerRadius, id: own } of [...targets].reverse()) {
    if (own !== id) continue
    const { x, y, width, height } = view.getBoundingClientRect()
    if (width === 0 || height === 0) continue
    return {
      x: x - origin.x - padding,
      y: y - origin.y - padding,
      width: width + 2 * padding,
      height: height + 2 * padding,
      cornerRadius,
    }
  }
  return null
}
