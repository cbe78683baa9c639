import { View } from 'react-native'

import type { PdfViewProps } from './pdfView'

export type { PdfViewProps }

/** The browser's own viewer, which doesn't run in a sandboxed frame. It tells neither failures nor links. */
export const PdfView = ({ uri, title, style }: PdfViewProps) => (
  <View style={style}>
    <iframe src={uri} title={title} referrerPolicy="no-referrer" style={{ border: 0, width: '100%', height: '100%' }} />
  </View>
)
