/*
 * Shows the mortgage's costs in a sheet with two positions. Collapsed, it shows a ring with the
 * monthly payment and a short legend; pulled up, the ring moves to the middle, the short legend
 * slides away and the detailed figures fade in. One shared value, the sheet's position, drives all
 * three movements. The amounts come from the costs worked out on each render, and they are dimmed
 * while the inputs have moved on.
 */
import { type BottomSheetBackdropProps, useBottomSheet } from '@gorhom/bottom-sheet'
import { useRef } from 'react'
import { Keyboard, StyleSheet, useWindowDimensions, View } from 'react-native'
import Animated, { useAnimatedStyle, useSharedValue } from 'react-native-reanimated'
import { useSafeAreaInsets } from 'react-native-safe-area-context'

import { Button } from '../../common/blocks/buttons/Button'
import { Touchable } from '../../common/blocks/buttons/Touchable'
import { SheetScrollView } from '../../common/blocks/sheets/BottomSheet'
import { SheetBackdrop, SheetFrame, type SheetFrameHandle } from '../../common/blocks/sheets/SheetFrame'
import { FigureRow } from '../../common/blocks/texts/FigureRow'
import { FittingText } from '../../common/blocks/texts/FittingText'
import { SweepingRing } from '../../common/charts/SweepingRing'
import { NumberFormat } from '../../common/format/NumberFormat'
import { useCityContext } from '../../core/stores/CityContext'
import { useLocalizationContext } from '../../core/stores/LocalizationContext'
import { NavigationHelpers } from '../../core/navigation/NavigationHelpers'
import type { MortgageSchedule } from '../../core/records'
import { AppColors } from '../../core/style/AppColors'
import { Spacings } from '../../core/style/Spacings'
import { TextStyles } from '../../core/style/TextStyles'
import { LegendRow, NARROW } from './LegendRow'
import { costsIn, installmentCount, mortgageSeries, totalPayment } from './mortgageFigures'
import type { MortgageInputs } from './mortgageInputs'

const CHART_HEIGHT = 160
/** The chart below the grip. */
export const COLLAPSED_HEIGHT = CHART_HEIGHT + 24

type Props = {
  mortgageData: MortgageSchedule
  /** What it was worked out from. */
  inputs: MortgageInputs
  /** In the user's currency. */
  monthlyPayment: number
  /**
   * Finished texts, which the loan term row joins with a space; missing or empty months are left
   * out.
   */
  settings: { loan_term_years: string; loan_term_months?: string }
  /** Off while the figures are still those of other inputs. */
  isCurrent: boolean
}

/** The sheet over the calculator's lower edge: where the money goes, and, pulled up, every figure. */
export function MortgageCalculatorChart({ mortgageData, inputs, monthlyPayment, settings, isCurrent }: Props) {
  const { t } = useLocalizationContext()
  const currency = useCityContext((state) => state.currentCurrencyCode)
  const { width } = useWindowDimensions()
  const ringWidth = width < NARROW ? 140 : 160
  const { bottom } = useSafeAreaInsets()
  const sheet = useRef<SheetFrameHandle>(null)
  // The sheet writes its position here: 0 when collapsed, 1 at full height, fractions on the way.
  // Styles that read it move without a render.
  const expansion = useSharedValue(0)

  // Takes the ring from the left edge to the middle. With a width of 400 and a ring of 160 the way
  // is 120, so a half-open sheet moves it by 60. Positions below 0 count as 0.
  const toMiddle = useAnimatedStyle(() => ({
    transform: [{ translateX: ((width - ringWidth) / 2) * Math.max(0, expansion.get()) }],
  }))
  // Moves the legend by the full width left beside the ring, 240 in the same example, so that it
  // ends up outside the row, which hides what overflows.
  const outOfRow = useAnimatedStyle(() => ({
    transform: [{ translateX: (width - ringWidth) * Math.max(0, expansion.get()) }],
  }))
  // Held between 0 and 1, as the position can pass either end for a moment.
  const fadingIn = useAnimatedStyle(() => ({ opacity: Math.min(1, Math.max(0, expansion.get())) }))

  const money = (amount: number) => NumberFormat.number_to_currency_w_symbol(amount, currency, { precision: 0 })
  // The ring, both legends and the total all draw on this one set of costs, so they agree with
  // each other.
  const costs = costsIn(currency, mortgageData, inputs)
  const series = mortgageSeries(costs)
  // Outdated figures are dimmed rather than removed, so the layout does not jump while new ones
  // are awaited.
  const currentness = isCurrent ? FIGURES : OUTDATED
  // Reads the position at the time of the press: beyond halfway the sheet collapses, otherwise it
  // opens.
  const toggle = () => {
    Keyboard.dismiss()
    sheet.current?.snapToIndex(expansion.get() > 0.5 ? 0 : 1)
  }

  // Dynamic sizing is off because it could add a snap point of its own, and the code here counts
  // on 0 being collapsed and 1 being open. With a monthly payment of 0, the number of installments
  // and the total stay blank. The button to the installments is disabled while the figures are
  // outdated, so the other screen is not handed a schedule that no longer matches the inputs.
  return (
    <SheetFrame
      ref={sheet}
      index={0}
      snapPoints={SNAP_POINTS}
      enableDynamicSizing={false}
      animatedIndex={expansion}
      backdropComponent={Backdrop}
      style={styles.sheet}
    >
      <SheetScrollView contentContainerStyle={{ paddingBottom: Spacings.L + bottom }}>
        <Touchable aria-label={t('mortgage_calculator.chart.title')} onPress={toggle} style={styles.chart}>
          <Animated.View style={[styles.ring, { width: ringWidth }, toMiddle]}>
            <Animated.View style={[StyleSheet.absoluteFill, styles.center, currentness]}>
              <SweepingRing parts={series} size={126} thickness={13} />
            </Animated.View>
            <View style={styles.payment}>
              {/* The ring has no room for larger ones. */}
              <FittingText maxFontSizeMultiplier={1} style={styles.amount}>
                {money(monthlyPayment)}
              </FittingText>
              <FittingText maxFontSizeMultiplier={1} style={TextStyles.caption}>
                {t('mortgage_calculator.chart.per_month')}
              </FittingText>
            </View>
          </Animated.View>
          <Animated.View style={[styles.shortLegend, outOfRow]}>
            <Animated.View style={currentness}>
              {series.map(({ label, amount, color }) => (
                <LegendRow key={label} label={t(label)} value={money(amount)} color={color} />
              ))}
            </Animated.View>
          </Animated.View>
        </Touchable>
        <Animated.View style={[styles.details, fadingIn]}>
          <Animated.View style={currentness}>
            {series.map(({ label, amount, color, parts }) => (
              <View key={label} style={styles.series}>
                <LegendRow kind="series" label={t(label)} value={money(amount)} color={color} />
                {parts.map((part) => (
                  <LegendRow key={part.label} kind="part" label={t(part.label)} value={money(part.amount)} />
                ))}
              </View>
            ))}
            <View style={styles.divider} />
            <FigureRow
              label={t('mortgage_calculator.inputs.loan_term')}
              value={[settings.loan_term_years, settings.loan_term_months].filter(Boolean).join(' ')}
            />
            <FigureRow
              label={t('mortgage_calculator.chart.installments_qty')}
              value={monthlyPayment ? String(installmentCount(mortgageData)) : ''}
            />
            <FigureRow
              label={t('mortgage_calculator.chart.total_payment')}
              value={monthlyPayment ? money(totalPayment(costs)) : ''}
            />
          </Animated.View>
          <Button
            kind="outlined"
            title={t('mortgage_calculator.chart.show_installment_summary')}
            disabled={!isCurrent}
            onPress={() => NavigationHelpers.navigate('MortgageCalculatorInstallment', { mortgageData })}
            style={styles.button}
          />
        </Animated.View>
      </SheetScrollView>
    </SheetFrame>
  )
}

// Most answers are there before the figures would fade.
const FIGURES = { transitionProperty: 'opacity', transitionDuration: 200, transitionDelay: 0 } as const
/**
 * The delay applies only on the way to dim. An answer that arrives within 150 ms cancels the fade
 * before it shows, and a later one brings the figures back at once, over 200 ms.
 */
const OUTDATED = { ...FIGURES, opacity: 0.35, transitionDelay: 150 } as const

/**
 * The first entry is 160 + 24 = 184 high, the second fills the space available. Being defined
 * outside the component, the array stays the same between renders.
 */
const SNAP_POINTS = [COLLAPSED_HEIGHT, '100%']

/**
 * A component of its own, because useBottomSheet needs the context that the sheet gives its
 * children. The backdrop belongs to the open position, and a press on it collapses the sheet
 * rather than closing it.
 */
function Backdrop(props: BottomSheetBackdropProps) {
  const { snapToIndex } = useBottomSheet()
  return <SheetBackdrop {...props} appearsOnIndex={1} onPress={() => snapToIndex(0)} />
}

/**
 * The hidden overflow of the chart row is what makes the short legend disappear as it slides to
 * the right. The row's fixed height matches the collapsed sheet, so the details start below its
 * visible part.
 */
const styles = StyleSheet.create({
  sheet: { borderRadius: Spacings.CORNER_LARGE, boxShadow: '0 -2px 12px #001D4829' },
  chart: { height: CHART_HEIGHT, flexDirection: 'row', overflow: 'hidden' },
  ring: { alignItems: 'center', justifyContent: 'center' },
  center: { alignItems: 'center', justifyContent: 'center' },
  payment: { width: 88, alignItems: 'center' },
  amount: { ...TextStyles.title, fontWeight: '700', color: AppColors.NAV_BAR_COLOR },
  shortLegend: { flex: 1, justifyContent: 'center', paddingRight: 17 },
  details: { paddingHorizontal: Spacings.L },
  series: { paddingVertical: Spacings.XS },
  divider: { height: 1, marginTop: Spacings.S, backgroundColor: AppColors.LIGHT_GRAY_SEPARATOR },
  button: { marginTop: Spacings.XL },
})
