/** Compares major, minor and patch in turn; a part that is missing or no number decides nothing. */
export function isOlderVersion(running: string, other: string | null | undefined): boolean {
  if (!other || running === other) return false
  const runningParts = running.split('.')
  const otherParts = other.split('.')
  for (let index = 0; index < 3; index += 1) {
    const difference = parseInt(runningParts[index] ?? '', 10) - parseInt(otherParts[index] ?? '', 10)
    if (difference !== 0) return difference < 0
  }
  return false
}
