import { MarkedTokenizer } from 'react-native-marked'

class TextTokenizer extends MarkedTokenizer {
  /** A single tilde is no mark: "3~5 rooms, 10~15 minutes" would be struck through. */
  override del(...[source, ...rest]: Parameters<MarkedTokenizer['del']>) {
    return source.startsWith('~~') ? super.del(source, ...rest) : undefined
  }

  /** Between two figures a star multiplies: "3*4*2.5 m" would read 342.5 m. */
  override emStrong(...[source, masked, before = '']: Parameters<MarkedTokenizer['emStrong']>) {
    return /\d/.test(before) && /^\*\d/.test(source) ? undefined : super.emStrong(source, masked, before)
  }
}

export const markdownTokenizer = new TextTokenizer()
