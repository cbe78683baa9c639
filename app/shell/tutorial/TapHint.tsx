/*
 * Draws a white tapping hand from one path, laid out on a 24-unit grid and scaled to 60 by 60, and
 * hides it from screen readers.
 */
import Svg, { Path } from 'react-native-svg'

import { AppColors } from '../../core/style/AppColors'

const TAPPING_HAND =
  'M9 11.24V7.5a2.5 2.5 0 0 1 5 0v3.74c1.21-.81 2-2.18 2-3.74a4.5 4.5 0 0 0-9 0c0 1.56.79 2.93 2 3.74z' +
  'm9.84 4.63-4.54-2.26a1.2 1.2 0 0 0-.54-.11H13v-6a1.5 1.5 0 0 0-3 0v10.74l-3.43-.72a1.1 1.1 0 0 0-1.03.3' +
  'l-.79.8 4.94 4.94c.27.27.65.44 1.06.44h6.79c.75 0 1.33-.55 1.44-1.28l.75-5.27a1.5 1.5 0 0 0-.89-1.58z'

export const TapHint = () => (
  <Svg width={60} height={60} viewBox="0 0 24 24" aria-hidden>
    <Path d={TAPPING_HAND} fill={AppColors.WHITE} />
  </Svg>
)
