/**
 * Of several reads of one thing under way at once, the one asked for last knows most. One that it has overtaken resolves
 * with the newer result.
 */
export function latestAsked<Result>(read: () => Promise<Result>): () => Promise<Result> {
  let asked = 0
  let latest: { number: number; result: Result } | undefined

  return async () => {
    asked += 1
    const number = asked
    const result = await read()
    if (!latest || number > latest.number) latest = { number, result }
    return latest.result
  }
}
