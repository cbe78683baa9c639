export const ROW_HEIGHT = 103
const HEADER_HEIGHT = 80
/** A single row would else stand too close to the screen's edge. */
const ROOM_BELOW_ONE = 40

/** The window less the safe area, the bars at its top and bottom, and a strip of the map. */
export const mostSliderHeight = (windowHeight: number, insets: { top: number; bottom: number }): number =>
  windowHeight - (insets.top + insets.bottom + 44 + 40 + 44) - 10

/** Enlarged text makes the rows higher. */
export const sliderHeight = (count: number, most: number, fontScale = 1): number =>
  Math.min(count * ROW_HEIGHT * Math.max(1, fontScale) + HEADER_HEIGHT, most) + (count === 1 ? ROOM_BELOW_ONE : 0)
