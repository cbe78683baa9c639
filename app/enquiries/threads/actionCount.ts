let actionCount = 0

/** Changes with every change of a thread: a page of threads asked for before one may show what is no longer so. */
export const getActionCount = (): number => actionCount

export const noteChange = (): void => void (actionCount += 1)

/** Counts a request that changes threads, when it goes out and again when it is through. */
export function countAction<Result>(request: Promise<Result>): Promise<Result> {
  noteChange()
  return request.finally(noteChange)
}
