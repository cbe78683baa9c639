import { StyleSheet, Text, useWindowDimensions, View } from 'react-native'

import { Touchable } from '../../common/blocks/buttons/Touchable'
import { Icon } from '../../common/blocks/pictures/Icon'
import { FittingText } from '../../common/blocks/texts/FittingText'
import { TextHelpers } from '../../common/format/TextHelpers'
import { useLocalizationContext } from '../../core/stores/LocalizationContext'
import { AppColors } from '../../core/style/AppColors'
import { Spacings } from '../../core/style/Spacings'
import { TextStyles } from '../../core/style/TextStyles'
import type { SaleStep, StepType } from '../rules/saleSteps'

type Props = {
  step: SaleStep
  /** Has nothing above it to be joined to. */
  first?: boolean
  /** Of the button beside the current step. */
  popUpLabel?: string
  onPressPopUp: () => void
}

const STEP_COLORS: Partial<Record<StepType, string>> = {
  sales_in_progress: '#ff8700',
  sales_suspended: AppColors.GRAY_FOR_TEXT2,
}
const REACHED = '#3a7dc0'

/** One step of a sale, joined to the one above it as far as the sale has come. */
export function SaleStateComponent({ step, first = false, popUpLabel, onPressPopUp }: Props) {
  const { t, locale } = useLocalizationContext()
  const { type, status, date, precision } = step
  const height = ROW * Math.max(1, useWindowDimensions().fontScale)
  const label = t(`new_development.sales_state.${type}`)
  const color = STEP_COLORS[type] ?? AppColors.NAV_BAR_COLOR
  const isReached = status === 'completed' || status === 'in_progress'

  return (
    <View style={[styles.row, { height }]}>
      {first ? null : (
        <View style={[styles.connector, { top: (MARK - height) / 2, height: height - MARK }]}>
          <View style={styles.track} />
          <View style={[styles.line, isReached ? styles.whole : status === 'one_before' && styles.half]} />
        </View>
      )}
      <View style={[styles.mark, isReached && styles.reached, status === 'completed' && styles.completed]}>
        {status === 'completed' ? (
          <Icon name="checkmark" size={14} color={AppColors.WHITE} />
        ) : (
          <View style={[styles.core, status === 'in_progress' && styles.reachedCore]} />
        )}
      </View>
      {status === 'in_progress' ? (
        <View style={styles.current}>
          <View style={[styles.pointer, { borderRightColor: color }]} />
          <FittingText style={[styles.box, { backgroundColor: color }]}>{label}</FittingText>
          {popUpLabel ? (
            <Touchable hitSlop={Spacings.XS} onPress={onPressPopUp} style={styles.hotline}>
              <Text style={styles.hotlineText}>{popUpLabel}</Text>
            </Touchable>
          ) : null}
        </View>
      ) : (
        <View style={styles.texts}>
          <Text style={styles.label}>{label}</Text>
          {date ? <Text style={styles.date}>{TextHelpers.standard_date_format(date, locale, precision)}</Text> : null}
        </View>
      )}
    </View>
  )
}

const MARK = 24
const ROW = 56

const styles = StyleSheet.create({
  row: { flexDirection: 'row', alignItems: 'center', gap: Spacings.M },
  connector: { position: 'absolute', left: MARK / 2 - 1, width: 2 },
  track: { position: 'absolute', inset: 0, borderLeftWidth: 2, borderStyle: 'dashed', borderColor: '#CCCCCC' },
  line: { width: 2, backgroundColor: REACHED },
  whole: { height: '100%' },
  half: { height: '50%' },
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
  reachedCore: { backgroundColor: REACHED },
  texts: { flex: 1 },
  label: { ...TextStyles.body, color: AppColors.LABEL_GRAY },
  date: TextStyles.caption,
  current: { flex: 1, flexDirection: 'row', alignItems: 'center' },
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
    maxWidth: '42%',
    marginLeft: Spacings.S,
    paddingHorizontal: 6,
    justifyContent: 'center',
    borderWidth: 1,
    borderRadius: Spacings.CORNER_SMALL,
    borderColor: AppColors.NAV_BAR_COLOR,
  },
  hotlineText: { fontSize: 12, lineHeight: 15, fontWeight: '600', textAlign: 'center', color: AppColors.NAV_BAR_COLOR },
})
