/*
 * Paints one huge rectangle with an optional rounded rectangle inside it as a single path. Under
 * the even-odd rule the inner area counts as outside, so it stays clear; without a hole everything
 * is dark.
 */
import { StyleSheet } from 'react-native'
import Svg, { Path } from 'react-native-svg'

import { AppColors } from '../../core/style/AppColors'
import type { Hole } from '../../common/tutorial/highlightTargets'

/** Beyond every screen's edges; some phones leave their bars out of the window's height. */
const FAR = 9999

/** Darkens everything but the hole. */
export const Shade = ({ hole }: { hole: Hole | null }) => (
  <Svg width="100%" height="100%" style={styles.shade} aria-hidden>
    <Path
      d={`M0 0H${FAR}V${FAR}H0Z${hole ? outline(hole) : ''}`}
      fill={AppColors.BLACK_OPACITY_70}
      fillRule="evenodd"
    />
  </Svg>
)

function outline({ x, y, width, height, cornerRadius }: Hole): string {
  // Capped at half of each side, so that no straight edge turns negative: 100 by 40 with radius 30
  // gives 20, leaving edges of 60 and 0.
  const r = Math.min(cornerRadius, width / 2, height / 2)
  const corner = (dx: number, dy: number) => `a${r} ${r} 0 0 1 ${dx} ${dy}`
  return [
    `M${x + r} ${y}h${width - 2 * r}${corner(r, r)}`,
    `v${height - 2 * r}${corner(-r, r)}`,
    `h${2 * r - width}${corner(-r, -r)}`,
    `v${2 * r - height}${corner(r, -r)}Z`,
  ].join('')
}

const styles = StyleSheet.create({ shade: { position: 'absolute', top: 0, left: 0, pointerEvents: 'none' } })
