const MOST = 99

/** What a tab shows of its unread count. */
export const tabBadge = (count: number): string | number | undefined => {
  if (count <= 0) return undefined
  return count > MOST ? `${MOST}+` : count
}

export const appIconBadge = (...counts: number[]): number =>
  Math.min(
    MOST,
    counts.reduce((sum, count) => sum + count, 0),
  )
