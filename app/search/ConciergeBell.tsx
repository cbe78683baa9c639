import Svg, { Circle, Path } from 'react-native-svg'

import { AppColors } from '../core/style/AppColors'

/** The bell on a hotel's reception desk. */
export const ConciergeBell = () => (
  <Svg width={36} height={36} viewBox="0 0 36 36" aria-hidden>
    <Circle cx={18} cy={18} r={18} fill={AppColors.NAV_BAR_COLOR} />
    <Path d="M9 23a9 9 0 0 1 18 0z" fill={AppColors.WHITE} />
    <Path d="M8 26h20M18 13.5V11M15.5 10.5h5" stroke={AppColors.WHITE} strokeWidth={2} strokeLinecap="round" />
  </Svg>
)
