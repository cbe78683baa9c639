export const Spacings = {
  XXS: 2,
  XS: 4,
  S: 8,
  M: 12,
  /** Also the margin between content and the screen's edge. */
  L: 16,
  XL: 24,
  XXL: 32,
  XXXL: 48,

  /** The least height and width of anything to tap. */
  TOUCH_TARGET: 44,
  /** Without the inset below it. The inbox's screens reach beneath the tab bar. */
  TAB_BAR: 56,

  CORNER_SMALL: 6,
  CORNER: 10,
  /** Sheets and large cards. */
  CORNER_LARGE: 16,
} as const
