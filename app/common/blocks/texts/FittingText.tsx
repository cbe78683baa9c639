import { Text, type TextProps } from 'react-native'

import { useLeastScale } from './useLeastScale'

/** A label that gets smaller rather than being cut. */
export const FittingText = ({ minimumFontScale, ...props }: TextProps) => (
  <Text numberOfLines={1} adjustsFontSizeToFit minimumFontScale={useLeastScale(minimumFontScale)} {...props} />
)
