/** An even share of the row; the map has no sort button. */
export const filterButtonMinWidth = (width: number, isMapShown: boolean): number =>
  (width - 34) / (isMapShown ? 4 : 5) - 8
