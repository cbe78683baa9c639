/** The number that a floor's whole label is; none for 3A. */
export const wholeFloor = (floor: unknown): number | undefined =>
  /^\s*-?\d+\s*$/.test(String(floor)) ? Number(floor) : undefined
