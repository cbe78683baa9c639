import { webAddress } from '../../common/links/webAddress'
import { NavigationHelpers } from '../../core/navigation/NavigationHelpers'

/** Shows a developer's PDF in the app; nothing happens without an address on the web. */
export function openDocument(address: string | null | undefined, label: string): void {
  const file = webAddress(address)
  if (file) NavigationHelpers.navigate('PDFViewer', { file, label })
}
