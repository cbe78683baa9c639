import type { StyleProp, ViewStyle } from 'react-native'
import Pdf from 'react-native-pdf'

export type PdfViewProps = {
  /** An address on the web. */
  uri: string
  /** What a screen reader says. */
  title: string
  onError: () => void
  /** A link in the document was tapped. */
  onLink: (url: string) => void
  style?: StyleProp<ViewStyle>
}

export const PdfView = ({ uri, onError, onLink, style }: PdfViewProps) => (
  <Pdf
    source={{ uri }}
    // The library takes any certificate unless told otherwise.
    trustAllCerts={false}
    onError={onError}
    onPressLink={onLink}
    style={style}
  />
)
