/*
 * Renders Markdown from outside as native text. The source is first freed of HTML remains, then
 * isFormattable judges the result: what it accepts goes through the parser with a restricted
 * renderer and the shared tokenizer, what it refuses appears as plain text. Links pass
 * markdownLink before they can be pressed.
 */
import { type ReactNode, useState } from 'react'
import { type ImageStyle, Text, type TextStyle } from 'react-native'
import { type MarkedStyles, Renderer, useMarkdown } from 'react-native-marked'

import { AppColors } from '../../core/style/AppColors'
import { Spacings } from '../../core/style/Spacings'
import { TextStyles } from '../../core/style/TextStyles'
import { PressableText } from '../blocks/buttons/PressableText'
import { TextHelpers } from '../format/TextHelpers'
import { openLink } from '../links/openLink'
import { isFormattable } from './isFormattable'
import { markdownLink } from './markdownLink'
import { markdownTokenizer } from './markdownTokenizer'

/** The texts come from outside: what leads anywhere but to a page, a mail or a call is only text. */
class TextRenderer extends Renderer {
  /**
   * A refused address leaves its words in place as body text, without a press handler.
   */
  override link(children: string | ReactNode[], href: string, style?: TextStyle): ReactNode {
    const address = markdownLink(href)
    if (!address) return this.text(children, TextStyles.body)
    return (
      <PressableText key={this.getKey()} role="link" onPress={() => void openLink(address)} style={style}>
        {children}
      </PressableText>
    )
  }

  /** The library would open whatever lies behind it. */
  override linkImage(_href: string, imageUrl: string, alt?: string, style?: ImageStyle): ReactNode {
    // The link's address is dropped and only the picture is drawn.
    return this.image(imageUrl, alt, style)
  }
}

/**
 * The check runs on the converted text, since that is what the parser will get.
 */
export function MarkdownText({ text }: { text: string }) {
  // Some are written for a web page, with its character references.
  const markdown = TextHelpers.convert_char_code_to_char(TextHelpers.convert_unsupported_html_tags_for_markdown(text))
  return isFormattable(markdown) ? <FormattedText text={markdown} /> : <Text style={TextStyles.body}>{markdown}</Text>
}

/**
 * A component of its own because useMarkdown is a hook and can't be called conditionally; a
 * refused text thus never reaches it.
 */
function FormattedText({ text }: { text: string }) {
  // The initializer runs once, so one renderer serves all renders of this text.
  const [renderer] = useState(() => new TextRenderer())
  return useMarkdown(text, { renderer, styles, tokenizer: markdownTokenizer })
}

/**
 * All six heading levels share this one look.
 */
const heading: TextStyle = { ...TextStyles.title, marginVertical: Spacings.XS, paddingBottom: 0, borderBottomWidth: 0 }

const styles: MarkedStyles = {
  text: TextStyles.body,
  strong: TextStyles.strong,
  em: TextStyles.body,
  strikethrough: TextStyles.body,
  li: TextStyles.body,
  link: { ...TextStyles.link, fontStyle: 'normal' },
  codespan: { ...TextStyles.body, fontStyle: 'normal', backgroundColor: AppColors.GRAY_FOR_BACKGROUND_LIGHT },
  paragraph: { paddingVertical: Spacings.XS },
  h1: heading,
  h2: heading,
  h3: heading,
  h4: heading,
  h5: heading,
  h6: heading,
}
