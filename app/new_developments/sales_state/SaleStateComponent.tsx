/*
 * Draws one step of a sale's timeline as a row: a rail on the left with a mark and the lines to
 * its neighbours, and the step's name on the right. The status decides nearly everything, from the
 * mark and the line style to whether the name stands in a coloured box or above its date. The
 * current step may also carry a button, placed beside the box or in a row of its own, depending on
 * the room for text. Steps are stacked without a gap, so the half lines of two neighbours meet and
 * read as one.
 */
import type { ReactNode } from 'react'
import { StyleSheet, Text, View } from 'react-native'

import { Touchable } from '../../common/blocks/buttons/Touchable'
import { Icon } from '../../common/blocks/pictures/Icon'
import { FittingText } from '../../common/blocks/texts/FittingText'
import { TextHelpers } from '../../common/format/TextHelpers'
import { useLocalizationContext } from '../../core/stores/LocalizationContext'
import { AppColors } from '../../core/style/AppColors'
import { Spacings } from '../../core/style/Spacings'
import { TextStyles } from '../../core/style/TextStyles'
import { useTextRoom } from '../../core/style/useTextRoom'
import type { SaleStep, StepType } from '../rules/saleSteps'

type Props = {
  step: SaleStep
  /** Has nothing above it to be joined to. */
  first?: boolean
  /** The one below it, to which it is joined. */
  next?: SaleStep
  /** Of the button beside the current step. */
  popUpLabel?: string
  onPressPopUp: () => void
}

/**
 * Used for the box and pointer of the current step; types not listed here take the navigation
 * bar's colour.
 */
const STEP_COLORS: Partial<Record<StepType, string>> = {
  sales_in_progress: '#ff8700',
  sales_suspended: AppColors.GRAY_FOR_TEXT2,
}
/**
 * Shared by lines and marks, so that the reached part of the rail reads as one stroke.
 */
const REACHED = '#3a7dc0'

/** For the current step with its button beside it. */
const ROOM_FOR_BUTTON = 340

/** One step of a sale, joined to its neighbours as far as the sale has come. */
export function SaleStateComponent({ step, first = false, next, popUpLabel, onPressPopUp }: Props) {
  const { t, locale } = useLocalizationContext()
  // At 340 the button still fits beside the box; at 339 it moves below.
  const hasRoom = useTextRoom() >= ROOM_FOR_BUTTON
  const { type, status, date, precision } = step
  const label = t(`new_development.sales_state.${type}`)
  const color = STEP_COLORS[type] ?? AppColors.NAV_BAR_COLOR
  const isReached = status === 'completed' || status === 'in_progress'
  // This is the lower half of a joint whose upper half the previous step draws as its own line
  // below. Both tests must agree about a step, or the line would change its style midway.
  const above = first ? null : <Line isReached={isReached} />
  // The sale is on its way to the step after the current one.
  const below = next ? <Line isReached={next.status !== 'unstarted'} /> : null
  // Built once and placed in one of two spots further down, never in both. Without a label, or on
  // a step that isn't current, there is no button at all.
  const hotline =
    status === 'in_progress' && popUpLabel ? (
      <Touchable hitSlop={Spacings.XS} onPress={onPressPopUp} style={[styles.hotline, hasRoom && styles.beside]}>
        <Text style={styles.hotlineText}>{popUpLabel}</Text>
      </Touchable>
    ) : null

  // The button's own row gets the same line below as the step, so the rail runs on past the button
  // instead of breaking off there.
  return (
    <>
      <Row above={above} below={below} mark={<Mark status={status} />}>
        {status === 'in_progress' ? (
          <>
            <View style={[styles.pointer, { borderRightColor: color }]} />
            <FittingText style={[styles.box, { backgroundColor: color }]}>{label}</FittingText>
            {hasRoom ? hotline : null}
          </>
        ) : (
          <View style={styles.texts}>
            <Text style={styles.label}>{label}</Text>
            {date ? <Text style={styles.date}>{TextHelpers.standard_date_format(date, locale, precision)}</Text> : null}
          </View>
        )}
      </Row>
      {hotline && !hasRoom ? <Row below={below}>{hotline}</Row> : null}
    </>
  )
}

/**
 * A row without a mark is the continuation of the step above it: it has no upper half and no
 * minimum height.
 */
type RowProps = { above?: ReactNode; mark?: ReactNode; below: ReactNode; children: ReactNode }

/**
 * Both halves grow equally and are kept even when empty, which holds the mark at mid-height, level
 * with the centred content. Without a mark the single remaining half fills the whole height.
 */
const Row = ({ above, mark, below, children }: RowProps) => (
  <View style={[styles.row, mark ? styles.step : null]}>
    <View style={styles.rail}>
      {mark ? <View style={styles.half}>{above}</View> : null}
      {mark}
      <View style={styles.half}>{below}</View>
    </View>
    <View style={styles.content}>{children}</View>
  </View>
)

/**
 * The solid line is a filled view 2 wide. A background can't be dashed, so the other one is drawn
 * with its left border.
 */
const Line = ({ isReached }: { isReached: boolean }) => (
  <View style={[styles.line, isReached ? styles.reachedLine : styles.dashed]} />
)

/**
 * A completed step is a filled disc with a tick, the current one a coloured ring with a coloured
 * core, and the others are grey. The completed style sets just a background, which is why it can
 * fill the disc as well as the core.
 */
const Mark = ({ status }: Pick<SaleStep, 'status'>) =>
  status === 'completed' ? (
    <View style={[styles.mark, styles.reached, styles.completed]}>
      <Icon name="checkmark" size={14} color={AppColors.WHITE} />
    </View>
  ) : (
    <View style={[styles.mark, status === 'in_progress' && styles.reached]}>
      <View style={[styles.core, status === 'in_progress' && styles.completed]} />
    </View>
  )

/**
 * Width of the rail as well as of the mark, so the centred lines meet the middle of the circle.
 */
const MARK = 24

/**
 * The pointer has no size of its own: transparent borders of 6 above and below and a coloured
 * right border of 7 form a triangle 12 high that points left at the mark. In the list of styles,
 * beside must follow hotline, whose flexShrink it overrides.
 */
const styles = StyleSheet.create({
  row: { flexDirection: 'row', gap: Spacings.M },
  step: { minHeight: 56 },
  rail: { width: MARK, alignItems: 'center' },
  half: { flex: 1 },
  line: { flex: 1, width: 2 },
  reachedLine: { backgroundColor: REACHED },
  dashed: { borderLeftWidth: 2, borderStyle: 'dashed', borderColor: '#CCCCCC' },
  mark: {
    width: MARK,
    height: MARK,
    alignItems: 'center',
    justifyContent: 'center',
    borderWidth: 2,
    borderRadius: MARK / 2,
    borderColor: '#CCCCCC',
    backgroundColor: AppColors.WHITE,
  },
  reached: { borderColor: REACHED },
  completed: { backgroundColor: REACHED },
  core: { width: 8, height: 8, borderRadius: 4, backgroundColor: '#CCCCCC' },
  content: { flex: 1, flexDirection: 'row', alignItems: 'center', paddingVertical: Spacings.XS },
  texts: { flex: 1 },
  label: { ...TextStyles.body, color: AppColors.LABEL_GRAY },
  date: TextStyles.caption,
  pointer: {
    borderTopWidth: 6,
    borderBottomWidth: 6,
    borderRightWidth: 7,
    borderTopColor: 'transparent',
    borderBottomColor: 'transparent',
  },
  box: {
    ...TextStyles.strong,
    flexShrink: 1,
    paddingHorizontal: Spacings.M,
    paddingVertical: 7,
    borderRadius: Spacings.CORNER_SMALL,
    overflow: 'hidden',
    color: AppColors.WHITE,
  },
  hotline: {
    minHeight: 36,
    flexShrink: 1,
    paddingHorizontal: 6,
    justifyContent: 'center',
    borderWidth: 1,
    borderRadius: Spacings.CORNER_SMALL,
    borderColor: AppColors.NAV_BAR_COLOR,
  },
  beside: { flexShrink: 0, maxWidth: '42%', marginLeft: Spacings.S },
  hotlineText: { fontSize: 12, lineHeight: 15, fontWeight: '600', textAlign: 'center', color: AppColors.NAV_BAR_COLOR },
})
