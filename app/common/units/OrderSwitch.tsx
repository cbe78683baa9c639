/*
 * Shows the two orders side by side and reports the other one when tapped. The order itself is
 * owned by the caller; the only state here is the measured width, from which the thumb's size and
 * travel follow.
 */
import { useState } from 'react'
import { StyleSheet, View } from 'react-native'
import Animated, { useAnimatedStyle, withTiming } from 'react-native-reanimated'

import { useLocalizationContext } from '../../core/stores/LocalizationContext'
import { AppColors } from '../../core/style/AppColors'
import { Spacings } from '../../core/style/Spacings'
import { TextStyles } from '../../core/style/TextStyles'
import { Touchable } from '../blocks/buttons/Touchable'
import { FittingText } from '../blocks/texts/FittingText'
import type { TransactionFilterType } from './unitCell'

/**
 * Drawn from left to right, and the thumb moves right for `earliest_first`, so that one has to
 * stay second.
 */
const ORDERS = ['latest_first', 'earliest_first'] as const
const INSET = 3

type Props = { order: TransactionFilterType; setOrder: (order: TransactionFilterType) => void }

/** Two halves under a thumb; a tap anywhere turns to the other one. */
export function OrderSwitch({ order, setOrder }: Props) {
  const { t } = useLocalizationContext()
  // Zero until the first layout reports the real width.
  const [width, setWidth] = useState(0)
  const isSecond = order === 'earliest_first'
  // The same length as the thumb's own width: a track 206 wide has a thumb of 100 that covers 3 to
  // 103, and moves by 100 to cover 103 to 203, which leaves the inset of 3 at either end.
  const travel = isSecond ? width / 2 - INSET : 0
  const thumbPlace = useAnimatedStyle(() => ({
    transform: [{ translateX: withTiming(travel, { duration: 300 }) }],
  }))
  return (
    <Touchable
      role="switch"
      aria-checked={isSecond}
      aria-label={t('transactions.historical_transactions.type.earliest_first')}
      onPress={() => setOrder(isSecond ? 'latest_first' : 'earliest_first')}
      onLayout={({ nativeEvent }) => setWidth(nativeEvent.layout.width)}
      style={styles.track}
    >
      <Animated.View style={[styles.thumb, { width: width / 2 - INSET }, thumbPlace]} />
      {ORDERS.map((each) => (
        <View key={each} style={styles.half}>
          <FittingText style={[styles.label, each === order && styles.chosen]}>
            {t(`transactions.historical_transactions.type.${each}`)}
          </FittingText>
        </View>
      ))}
    </Touchable>
  )
}

/**
 * The thumb is placed absolutely so that it takes no room in the row, which the two halves share
 * equally. It comes before them in the track, so the labels are painted over it.
 */
const styles = StyleSheet.create({
  track: {
    minHeight: Spacings.TOUCH_TARGET,
    flexDirection: 'row',
    borderRadius: Spacings.CORNER,
    backgroundColor: AppColors.GRAY_FOR_BODY_BACKGROUND2,
  },
  thumb: {
    position: 'absolute',
    left: INSET,
    top: INSET,
    bottom: INSET,
    borderRadius: Spacings.CORNER - INSET,
    backgroundColor: AppColors.WHITE,
    boxShadow: '0 1px 3px #00000033',
  },
  half: { flex: 1, alignItems: 'center', justifyContent: 'center', paddingHorizontal: Spacings.S },
  label: { ...TextStyles.caption, fontWeight: '600' },
  chosen: { color: AppColors.NAV_BAR_COLOR },
})
