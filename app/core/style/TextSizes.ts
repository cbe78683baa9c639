export const TextSizes = {
  /** Badges and map labels. */
  TINY: 11,
  /** Secondary facts, timestamps. */
  SMALL: 13,
  /** Running text, rows, fields. */
  BODY: 15,
  /** Buttons and bar titles. */
  LARGE: 17,
  /** Card and section titles. */
  TITLE: 20,
  /** A screen's own heading, a listing's price. */
  HEADING: 24,
} as const
