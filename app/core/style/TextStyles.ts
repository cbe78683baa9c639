import { StyleSheet } from 'react-native'

import { AppColors } from './AppColors'
import { TextSizes } from './TextSizes'

/**
 * The app's kinds of text: `<Text style={TextStyles.body}>`. Where one needs more (a margin, another colour),
 * spread it into the file's own style: a single style costs a list's rows less than two.
 */
export const TextStyles = StyleSheet.create({
  /** A screen's own heading. */
  heading: { fontSize: TextSizes.HEADING, lineHeight: 32, fontWeight: '700', color: AppColors.GRAY_FOR_TEXT_DEFAULT },
  /** Of a bar, a sheet, a card or a section. */
  title: { fontSize: TextSizes.LARGE, lineHeight: 24, fontWeight: '600', color: AppColors.GRAY_FOR_TEXT_DEFAULT },
  body: { fontSize: TextSizes.BODY, lineHeight: 22, color: AppColors.GRAY_FOR_TEXT_DEFAULT },
  /** Running text that stands out: a button's label, the name of a row's thing. */
  strong: { fontSize: TextSizes.BODY, lineHeight: 22, fontWeight: '600', color: AppColors.GRAY_FOR_TEXT_DEFAULT },
  /** Beside or below the body: explanations, present values. */
  secondary: { fontSize: TextSizes.BODY, lineHeight: 22, color: AppColors.LABEL_GRAY },
  /** Small facts, timestamps, notes. */
  caption: { fontSize: TextSizes.SMALL, lineHeight: 18, color: AppColors.LABEL_GRAY },
  /** Where there is little room: names of a card's figures, footnotes. */
  note: { fontSize: 12, lineHeight: 16, color: AppColors.LABEL_GRAY },
  /** A text to tap, alone or within another. */
  link: { fontSize: TextSizes.BODY, lineHeight: 22, fontWeight: '600', color: AppColors.HYPERLINK_BLUE },
})
