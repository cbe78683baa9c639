// The phone's engine has these beyond ES2022. The library of ES2023 would bring along what it lacks, as `toSorted`.

interface Array<T> {
  findLast<Found extends T>(matches: (value: T, index: number, array: T[]) => value is Found): Found | undefined
  findLast(matches: (value: T, index: number, array: T[]) => unknown): T | undefined
}

interface ReadonlyArray<T> {
  findLast<Found extends T>(
    matches: (value: T, index: number, array: readonly T[]) => value is Found,
  ): Found | undefined
  findLast(matches: (value: T, index: number, array: readonly T[]) => unknown): T | undefined
}
