import { PixelRatio, Text, type TextProps } from 'react-native'

import { leastTextSize } from './leastTextSize'

/** A label that gets smaller rather than being cut. */
export const FittingText = (props: TextProps) => (
  <Text
    numberOfLines={1}
    adjustsFontSizeToFit
    {...props}
    // Android heeds no `minimumFontScale`, only this; it is in the screen's own dots.
    {...{ minimumFontSize: leastTextSize(props) * PixelRatio.get() }}
  />
)
