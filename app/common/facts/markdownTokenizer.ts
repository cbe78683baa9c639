import { MarkedTokenizer } from 'react-native-marked'

class TextTokenizer extends MarkedTokenizer {
  /** A single tilde is no mark: "3~5 rooms, 10~15 minutes" would be struck through. */
  override del(...[source, ...rest]: Parameters<MarkedTokenizer['del']>) {
    return source.startsWith('~~') ? super.del(source, ...rest) : undefined
  }
}

export const markdownTokenizer = new TextTokenizer()
