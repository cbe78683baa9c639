/*
 * Lays the dots, and on request a counter, over the pages of the view that holds it, and draws
 * nothing for fewer than two pages. Touches pass through to the pages below.
 */
import { StyleSheet, Text, View } from 'react-native'

import { AppColors } from '../../../core/style/AppColors'
import { Spacings } from '../../../core/style/Spacings'
import { TextStyles } from '../../../core/style/TextStyles'
import { PageDots } from './PageDots'

type Props = {
  count: number
  /**
   * Counted from 0; the counter adds one, so 2 of 12 reads "3/12".
   */
  current: number
  color?: string
  /** How far above the lower edge of the pages. */
  inset: number
  /** "3/12" at the right. */
  hasCounter?: boolean
}

/** Dots that stand over the pages. */
export const PageDotsOver = ({ count, current, color, inset, hasCounter = false }: Props) =>
  count > 1 ? (
    <View style={[styles.dots, { bottom: inset }]}>
      <PageDots count={count} current={current} color={color} fullDots={1} />
      {hasCounter ? <Text style={styles.counter}>{`${current + 1}/${count}`}</Text> : null}
    </View>
  ) : null

/**
 * The counter is placed absolutely so that its width can't push the dots off the middle.
 */
const styles = StyleSheet.create({
  dots: { position: 'absolute', left: 0, right: 0, justifyContent: 'center', pointerEvents: 'none' },
  counter: {
    ...TextStyles.caption,
    position: 'absolute',
    right: Spacings.L,
    fontWeight: 'bold',
    color: AppColors.WHITE,
  },
})
