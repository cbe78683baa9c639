import { useWindowDimensions } from 'react-native'

/** How far a text may shrink, of its size on a phone with the usual text: what is enlarged can give that up first. */
export function useLeastScale(ofUsualSize = 0.6): number {
  return ofUsualSize / Math.max(1, useWindowDimensions().fontScale)
}
