/**
 * Called when a load starts, with what its result will belong to: `loadGuard(getDataLocale)`.
 * The answer tells, when the result arrives, whether all of that still holds; if not, the result must not be written.
 */
export function loadGuard(...belongsTo: (() => unknown)[]): () => boolean {
  const atStart = belongsTo.map((read) => read())
  return () => belongsTo.every((read, index) => Object.is(read(), atStart[index]))
}
