/*
 * Lays out one block of a page: an optional header, an optional note and then the children. The
 * header holds the title, the link to more and the caller's button in a row, which wraps when text
 * is stacked. Header and note bring their own side margins, so switching the margins off affects
 * the children alone.
 */
import type { ReactNode } from 'react'
import { StyleSheet, Text, View } from 'react-native'

import { useLocalizationContext } from '../../core/stores/LocalizationContext'
import { AppColors } from '../../core/style/AppColors'
import { Spacings } from '../../core/style/Spacings'
import { TextSizes } from '../../core/style/TextSizes'
import { TextStyles } from '../../core/style/TextStyles'
import { useIsTextStacked } from '../../core/style/useTextRoom'
import { Touchable } from '../blocks/buttons/Touchable'

type Props = {
  /**
   * The header depends on it: without a title, or with an empty one, neither the link nor the
   * action is drawn.
   */
  title?: string
  /** What to know about all that stands here. */
  note?: string
  /**
   * The link is drawn only when this is given. Its spoken label includes the title, as the same
   * words may stand in several sections of a page.
   */
  onSeeMore?: () => void
  /** A button beside the title. */
  action?: ReactNode
  /** Off for what reaches from edge to edge. */
  hasMargins?: boolean
  children: ReactNode
}

/** One section of the listing page, with the line that parts it from the one above. */
export function Section({ title, note, onSeeMore, action, hasMargins = true, children }: Props) {
  const { t } = useLocalizationContext()
  const isStacked = useIsTextStacked()
  return (
    <View style={styles.section}>
      {title ? (
        <View style={[styles.header, isStacked && styles.stacked]}>
          <Text role="heading" aria-level={2} style={[styles.title, isStacked && styles.whole]}>
            {title}
          </Text>
          {onSeeMore ? (
            <Touchable
              aria-label={`${t('commons.see_more')}: ${title}`}
              hitSlop={Spacings.M}
              onPress={onSeeMore}
              style={styles.more}
            >
              <Text style={TextStyles.link}>{t('commons.see_more')}</Text>
            </Touchable>
          ) : null}
          {action}
        </View>
      ) : null}
      {note ? <Text style={styles.note}>{note}</Text> : null}
      <View style={hasMargins && styles.margins}>{children}</View>
    </View>
  )
}

/**
 * When stacked, the title's basis of 100% fills the first line, and wrapping sends the link and
 * the action to the next. Under a header, the note's negative top margin eats into the L left
 * below it, so that L - M remains between the two.
 */
const styles = StyleSheet.create({
  section: {
    paddingVertical: Spacings.XL,
    borderTopWidth: Spacings.S,
    borderTopColor: AppColors.GRAY_FOR_BODY_BACKGROUND2,
    backgroundColor: AppColors.WHITE,
  },
  header: {
    flexDirection: 'row',
    alignItems: 'flex-start',
    gap: Spacings.M,
    paddingHorizontal: Spacings.L,
    marginBottom: Spacings.L,
  },
  title: {
    ...TextStyles.title,
    flex: 1,
    fontSize: TextSizes.TITLE,
    lineHeight: 26,
    fontWeight: '700',
  },
  stacked: { flexWrap: 'wrap' },
  whole: { flexBasis: '100%' },
  note: { ...TextStyles.caption, marginTop: -Spacings.M, marginBottom: Spacings.L, paddingHorizontal: Spacings.L },
  more: { paddingVertical: 2 },
  margins: { paddingHorizontal: Spacings.L },
})
