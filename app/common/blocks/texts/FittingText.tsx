import { Text, type TextProps } from 'react-native'

/** A label that gets smaller rather than being cut. */
export const FittingText = (props: TextProps) => <Text numberOfLines={1} adjustsFontSizeToFit {...props} />
