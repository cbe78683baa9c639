/** Times of the messaging service: 100-nanosecond units since 1970, as text because a number can't hold them. */
const UNITS_PER_MILLISECOND = 10000n

export const tokenOfTime = (time: string | number, plusUnits = 0): string =>
  String(BigInt(new Date(time).getTime()) * UNITS_PER_MILLISECOND + BigInt(plusUnits))

export const timeOfToken = (token: string): number => Number(BigInt(token) / UNITS_PER_MILLISECOND)

export function compareTokens(a: string, b: string): number {
  const difference = BigInt(a) - BigInt(b)
  return difference < 0n ? -1 : difference > 0n ? 1 : 0
}
