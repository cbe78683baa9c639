/** Grows as the list scrolls down and shrinks as it scrolls up; nothing at the list's top. */
export function nextScrollClamp(clamp: number, fromY: number, toY: number, most: number): number {
  'worklet'
  return toY <= 0 ? 0 : Math.min(most, Math.max(0, clamp + toY - fromY))
}
