/*
 * Draws two labelled dates and, under them, a track of marks with a line showing progress.
 * saleTrack turns the state into places and a progress value on one scale from 0 to 1, and both
 * are written as percentages of the same box, which keeps the line's end and the marks in step.
 * The vertical sizes all derive from the constants below the component.
 */
import { StyleSheet, Text, View } from 'react-native'

import { TextHelpers } from '../../common/format/TextHelpers'
import { useLocalizationContext } from '../../core/stores/LocalizationContext'
import type { SalesState } from '../../core/records'
import { AppColors } from '../../core/style/AppColors'
import { Spacings } from '../../core/style/Spacings'
import { TextSizes } from '../../core/style/TextSizes'
import { MATERIAL_DATE_PRECISIONS } from '../rules/saleStatus'
import { saleTrack } from './saleTrack'

/** A card's line of how far the sale has come, with the two dates that matter. */
export function SalesStatus({ state }: { state: SalesState }) {
  const { t, locale } = useLocalizationContext()
  // The places double as React keys, so they must differ within one track. For a tender whose
  // first two marks are reached, progress is (1/3 + 2/3) / 2 = 0.5, and the line is drawn 50%
  // wide.
  const { marks, progress } = saleTrack(state)
  // Applies to the estimated date only; the first sale's date is formatted without a precision.
  const precision = MATERIAL_DATE_PRECISIONS[state.estimated_material_date_precision ?? '']
  // Pairs of label and date in the order they are shown. The label is also the React key, so the
  // two must differ; an empty date is shown as "-".
  const dates = [
    [t('new_development.sales_state.first_sale'), TextHelpers.standard_date_format(state.first_sales_date, locale)],
    [
      t('new_development.sales_state.estimated_material_card'),
      TextHelpers.standard_date_format(state.estimated_material_date, locale, precision),
    ],
  ]
  // Order matters in the track: later siblings are painted over earlier ones, so the progress line
  // covers the dashed ground and the marks cover both. A ring is filled white, which hides the
  // line running behind it.
  return (
    <View>
      <View style={styles.dates}>
        {dates.map(([label, date]) => (
          <Text key={label} style={styles.date}>
            {`${label}: ${date || '-'}`}
          </Text>
        ))}
      </View>
      <View style={styles.track}>
        <View style={styles.ground} />
        <View style={[styles.progress, { width: `${progress * 100}%` }]} />
        {marks.map(({ place, isReached, isRing }) => (
          <View key={place} style={[styles.place, { left: `${place * 100}%` }]}>
            {isRing ? <View style={styles.tick} /> : null}
            <View
              style={[
                isRing ? styles.ring : isReached ? styles.dot : styles.smallDot,
                isReached && (isRing ? styles.reachedRing : styles.reachedDot),
              ]}
            />
          </View>
        ))}
      </View>
    </View>
  )
}

const REACHED = '#3A7DC0'
const HEIGHT = 24
const RING = 12
/**
 * The height at which lines and marks are centred: 24 - 6 = 18. A ring of 12 then spans 12 to 24
 * and ends flush with the track's bottom, while the tick of 8 above it spans 4 to 12.
 */
const MIDDLE = HEIGHT - RING / 2

/**
 * The track's side margin of half a ring leaves room for marks at 0 and 1, which stick out by that
 * much. The dates have a minimum width of 48%, so two share a row and grow to fill it.
 */
const styles = StyleSheet.create({
  dates: { flexDirection: 'row', flexWrap: 'wrap', columnGap: Spacings.S },
  date: {
    minWidth: '48%',
    flexGrow: 1,
    fontSize: TextSizes.TINY,
    lineHeight: 15,
    textAlign: 'right',
    color: AppColors.LABEL_GRAY,
  },
  track: { height: HEIGHT, marginHorizontal: RING / 2 },
  ground: {
    position: 'absolute',
    top: MIDDLE - 1,
    left: 0,
    right: 0,
    borderTopWidth: 1,
    borderStyle: 'dashed',
    borderColor: '#CCCCCC',
  },
  progress: { position: 'absolute', top: MIDDLE - 1, height: 2, backgroundColor: REACHED },
  // Of no width, so that what stands in it is centred on its place.
  place: { position: 'absolute', top: MIDDLE, width: 0, height: 0, alignItems: 'center', justifyContent: 'center' },
  tick: { position: 'absolute', bottom: RING / 2, width: 1, height: 8, backgroundColor: '#CCCCCC' },
  ring: {
    width: RING,
    height: RING,
    borderRadius: RING / 2,
    borderWidth: 2,
    borderColor: AppColors.GRAY_FOR_TEXT2,
    backgroundColor: AppColors.WHITE,
  },
  reachedRing: { borderColor: REACHED },
  dot: { width: 8, height: 8, borderRadius: 4 },
  smallDot: { width: 6, height: 6, borderRadius: 3, backgroundColor: AppColors.GRAY_FOR_TEXT2 },
  reachedDot: { backgroundColor: REACHED },
})
