/*
 * Draws the icon of a section or tool from a table of paths, in two layers: a tinted shape and the
 * lines above it. The caller picks the drawing by its key and chooses between the colours for a
 * light and for a dark ground.
 */
import Svg, { Path } from 'react-native-svg'

import { AppColors } from '../core/style/AppColors'

/** Each a filled shape with a line drawing over it, 24 by 24. */
const DRAWINGS = {
  rr: {
    fill: 'M5.5 10v10h13V10L12 4.6z',
    lines:
      'M3 11.2 12 3.8l9 7.4M5.5 9.6V20h13V9.6M10.4 15.6a2 2 0 1 1 0-4 2 2 0 0 1 0 4M12.4 13.6h3.8v1.9M14.4 13.6v1.4',
  },
  rs: {
    fill: 'M5.5 10v10h13V10L12 4.6z',
    lines: 'M3 11.2 12 3.8l9 7.4M5.5 9.6V20h13V9.6M9.8 20v-5.6h4.4V20',
  },
  nd: {
    fill: 'M4 11h8v9H4z',
    lines: 'M2.5 20h19M4 20v-9h8v9M7 14h2M7 17h2M17 20V3.5M9 6.5h12M17 3.5l-5 3M17 3.5l3 3M10.5 6.5v2',
  },
  sa: {
    fill: 'M4 17a8 8 0 0 1 16 0z',
    lines: 'M4 17a8 8 0 0 1 16 0zM2.8 19.8h18.4M12 9V6.6M10.2 6.4h3.6M7.4 15a4.8 4.8 0 0 1 2.8-3.2',
  },
  op: {
    fill: 'M12 3.5a8.5 8.5 0 1 0 0 17 8.5 8.5 0 0 0 0-17z',
    lines:
      'M12 3.5a8.5 8.5 0 1 0 0 17 8.5 8.5 0 0 0 0-17zM3.8 9.5h16.4M3.8 14.5h16.4M12 3.5c-4.6 4.6-4.6 12.4 0 17M12 3.5c4.6 4.6 4.6 12.4 0 17',
  },
  commercial: {
    fill: 'M4.5 5.5 12 3.4V20H4.5z',
    lines: 'M2.5 20h19M4.5 20V5.5L12 3.4V20M12 9.4l7.5 2V20M7.3 9h1.9M7.3 12.5h1.9M7.3 16h1.9M15 14h1.6M15 17h1.6',
  },
  cr: {
    fill: 'M5 4h9v16H5z',
    lines:
      'M5 20V4h9v6M2.8 20h9M8 8h3M8 11.5h3M8 15h2M15.2 17.6a2.2 2.2 0 1 1 0-4.4 2.2 2.2 0 0 1 0 4.4M17.4 15.4h4.1v2M19.4 15.4V17',
  },
  cs: {
    fill: 'M5.5 11v9h13v-9z',
    lines:
      'M4 8.6 5.6 4h12.8L20 8.6a2.7 2.7 0 0 1-5.3 0 2.7 2.7 0 0 1-5.4 0A2.7 2.7 0 0 1 4 8.6zM5.5 11.4V20h13v-8.6M10 20v-5h4v5',
  },
  so: {
    fill: 'M3.5 8h17v5h-17z',
    lines: 'M3.5 8h17v11.5h-17zM8.8 8V4.8h6.4V8M3.5 13h17M12 11.8v2.6',
  },
  cws: {
    fill: 'M2.8 14h18.4v2.4H2.8z',
    lines:
      'M2.8 14h18.4M5 14v6M19 14v6M7.5 9.2a2.2 2.2 0 1 1 0-4.4 2.2 2.2 0 0 1 0 4.4M16.5 9.2a2.2 2.2 0 1 1 0-4.4 2.2 2.2 0 0 1 0 4.4M4 14a3.5 3.5 0 0 1 7 0M13 14a3.5 3.5 0 0 1 7 0',
  },
  mortgage: {
    fill: 'M5 3.5h14v6H5z',
    lines: 'M5 3.5h14v17H5zM8 7h8M8.5 12.2h.1M12 12.2h.1M15.5 12.2h.1M8.5 16.4h.1M12 16.4h.1M15.5 16.4h.1',
  },
  transactions: {
    fill: 'M4 14h3.4v6H4zM10.3 10h3.4v10h-3.4zM16.6 6H20v14h-3.4z',
    lines: 'M2.8 20h18.4M4 20v-6h3.4v6M10.3 20V10h3.4v10M16.6 20V6H20v14M4 9.4l5.4-4 3 2L18 3',
  },
} as const

/**
 * Derived from the table, so a key added there is accepted at once and a misspelt one fails the
 * type check. SectionButton passes its section on as the drawing, so each key of sectionTexts
 * needs a drawing of the same name.
 */
export type SectionDrawing = keyof typeof DRAWINGS

type Props = { drawing: SectionDrawing; size?: number; isOnDark?: boolean }

/**
 * The order of the paths matters, as SVG paints later ones over earlier ones. The lines need fill
 * "none", because SVG fills a path black by default and closed outlines would hide the tint. The
 * view box scales everything, the stroke included: at size 48 the line of 1.5 becomes 3 wide.
 * Screen readers skip the icon, so a caller has to put the meaning in a text beside it.
 */
export const SectionIcon = ({ drawing, size = 24, isOnDark = false }: Props) => (
  <Svg width={size} height={size} viewBox="0 0 24 24" aria-hidden>
    <Path d={DRAWINGS[drawing].fill} fill={isOnDark ? '#5C83B5' : '#CFE1F5'} />
    <Path
      d={DRAWINGS[drawing].lines}
      fill="none"
      stroke={isOnDark ? AppColors.WHITE : AppColors.NAV_BAR_COLOR}
      strokeWidth={1.5}
      strokeLinecap="round"
      strokeLinejoin="round"
    />
  </Svg>
)
