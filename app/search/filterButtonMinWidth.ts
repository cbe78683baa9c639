/** An even share of the row. */
export const filterButtonMinWidth = (width: number, buttonCount: number): number => (width - 34) / buttonCount - 8
