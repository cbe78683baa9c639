/*
 * Draws units as a table of floors by flats that scrolls both ways. layOutUnits gives the names of
 * the flats and the floors, whose units stand in columns with gaps where a flat is missing. The
 * vertical scroll view holds the floors' labels beside a horizontal one with the cells, so the
 * labels move up and down but never sideways. The flats' names lie above both and are shifted by
 * an offset that the horizontal scrolling writes.
 */
import { memo } from 'react'
import { ScrollView, type StyleProp, StyleSheet, Text, useWindowDimensions, View, type ViewStyle } from 'react-native'
import Animated, { useAnimatedScrollHandler, useAnimatedStyle, useSharedValue } from 'react-native-reanimated'

import type { Id, RealEstateUnit } from '../../core/records'
import { Spacings } from '../../core/style/Spacings'
import { TextStyles } from '../../core/style/TextStyles'
import { PressableText } from '../blocks/buttons/PressableText'
import { useBuiltParts } from '../blocks/lists/useBuiltParts'
import { CELL_SIZE, type UnitCell } from './cellText'
import { layOutUnits, placeOf, type UnitFloor, type UnitOrder } from './layOutUnits'

type Props<Unit> = UnitOrder & {
  units: readonly Unit[]
  /** What a unit's cell shows; the same function while nothing that it reads changes. */
  cellOf: (unit: Unit) => UnitCell
  selectedId?: Id | null
  onPress: (unit: Unit) => void
  style?: StyleProp<ViewStyle>
}

/**
 * Used by the styles and by the arithmetic for the selection and the flats' names, which would be
 * out of place if the two differed.
 */
const GAP = 4
/** As many floors as show at first; the others follow in lots of these. */
const LOT = 6

/**
 * A block's floors and flats. It scrolls both ways, and the names of the floors and flats stay in sight.
 * Every cell stays built, so that no scrolling outruns them; hence each is a single native view.
 */
export function FloorGrid<Unit extends Pick<RealEstateUnit, 'id' | 'floor' | 'flat'>>({
  units,
  cellOf,
  selectedId,
  onPress,
  compareFlats,
  numberOf,
  style,
}: Props<Unit>) {
  const { flats, floors } = layOutUnits(units, { compareFlats, numberOf })
  // 14 floors make ceil(14 / 6) = 3 lots. As the hook's count grows from 1 to 3, the slice covers
  // 6, 12 and then all 14 floors; its end may lie past the list.
  const builtFloors = floors.slice(0, LOT * useBuiltParts(1, Math.ceil(floors.length / LOT)))
  // The cells grow with their texts.
  const scale = Math.max(1, useWindowDimensions().fontScale)
  // The scale is at least 1, so a small system font doesn't shrink the cells, while a font scale
  // of 1.5 makes them half as large again.
  const size = CELL_SIZE * scale
  const labelWidth = LABEL_WIDTH * scale
  // A shared value instead of state: scrolling moves the names without rendering the grid again.
  const offset = useSharedValue(0)
  const followScroll = useAnimatedScrollHandler(({ contentOffset }) => offset.set(contentOffset.x))
  // Negative, because cells scrolled by 100 have moved 100 to the left, and the names must go
  // along to stay above their columns.
  const flatsPlace = useAnimatedStyle(() => ({ transform: [{ translateX: -offset.get() }] }))

  // Only floors already built are searched, so the frame can't appear on a row that isn't there
  // yet.
  const selected = placeOf(selectedId, builtFloors)

  // The left margin of the names adds up the content's padding, the label column and one gap, so
  // that the first name starts where the first cell does. The frame is placed by whole steps of a
  // cell and a gap: with a size of 60, row 2 and column 3 give a top of 2 * 64 = 128 and a left of
  // 3 * 64 = 192.
  return (
    <View style={[styles.grid, style]}>
      <View aria-hidden style={[styles.flatsWindow, { height: 28 * scale, marginLeft: Spacings.L + labelWidth + GAP }]}>
        <Animated.View style={[styles.row, flatsPlace]}>
          {flats.map((flat, index) => (
            <Text key={index} numberOfLines={1} style={[styles.flat, { width: size }]}>
              {flat}
            </Text>
          ))}
        </Animated.View>
      </View>
      <ScrollView nestedScrollEnabled style={styles.floors} contentContainerStyle={styles.content}>
        <View style={[styles.labels, { width: labelWidth }]}>
          {builtFloors.map(({ label }, index) => (
            <Text key={index} numberOfLines={1} style={[styles.label, { height: size }]}>
              {label}
            </Text>
          ))}
        </View>
        <Animated.ScrollView
          horizontal
          showsHorizontalScrollIndicator={false}
          scrollEventThrottle={1}
          onScroll={followScroll}
          style={styles.floors}
          contentContainerStyle={styles.cells}
        >
          <View style={styles.rows}>
            {builtFloors.map((floor, index) => (
              <FloorRow key={index} floor={floor} size={size} cellOf={cellOf} onPress={onPress} />
            ))}
            {/* Apart from the cells, which so need not be drawn anew. */}
            {selected ? (
              <View
                style={[
                  styles.selection,
                  { width: size, height: size, top: selected.row * (size + GAP), left: selected.column * (size + GAP) },
                ]}
              />
            ) : null}
          </View>
        </Animated.ScrollView>
      </ScrollView>
    </View>
  )
}

type RowProps<Unit> = Pick<Props<Unit>, 'cellOf' | 'onPress'> & { floor: UnitFloor<Unit>; size: number }

/**
 * memo skips a row while its floor, size, cellOf and onPress are the same values as before. The
 * selected unit isn't among them. memo also loses the type parameter, which the cast at the end
 * restores.
 */
const FloorRow = memo(function FloorRow<Unit extends Pick<RealEstateUnit, 'id'>>({
  floor: { label, units },
  size,
  cellOf,
  onPress,
}: RowProps<Unit>) {
  const square = { width: size, height: size }
  return (
    <View style={styles.row}>
      {units.map((unit, index) => {
        // A missing flat keeps its square; without it the flats to its right would slide under the
        // wrong names.
        if (!unit) return <View key={index} style={square} />
        const { lines, color } = cellOf(unit)
        // The lines are texts nested in one pressable text, so line breaks separate them instead
        // of views. The spoken label puts the floor first and drops empty lines.
        return (
          <PressableText
            key={index}
            role="button"
            aria-label={[label, ...lines.map(({ text }) => text)].filter(Boolean).join(', ')}
            onPress={() => onPress(unit)}
            style={[styles.cell, square, lines.length > 4 && styles.fullCell, { backgroundColor: color }]}
          >
            {lines.map(({ text, style }, line) => (
              <Text key={line} style={style}>
                {line > 0 ? `\n${text}` : text}
              </Text>
            ))}
          </PressableText>
        )
      })}
    </View>
  )
}) as <Unit extends Pick<RealEstateUnit, 'id'>>(props: RowProps<Unit>) => React.ReactNode

/**
 * Stands below FloorGrid but is read only when that renders, after the module has been evaluated.
 */
const LABEL_WIDTH = 46

/**
 * Four lines in a cell take 7 + 4 * 17 = 75. Five would take 92, but fullCell brings them down to
 * 2 + 5 * 15 = 77. The selection is positioned absolutely so that it takes no place among the
 * rows, and it ignores pointers so that presses reach the cell beneath.
 */
const styles = StyleSheet.create({
  grid: { flexShrink: 1 },
  flatsWindow: { overflow: 'hidden' },
  row: { flexDirection: 'row', gap: GAP },
  flat: {
    ...TextStyles.caption,
    flexShrink: 0,
    lineHeight: 28,
    fontWeight: '700',
    textAlign: 'center',
  },
  floors: { flexGrow: 0, flexShrink: 1 },
  content: { flexDirection: 'row', gap: GAP, paddingLeft: Spacings.L },
  labels: { gap: GAP },
  label: { ...TextStyles.caption, lineHeight: CELL_SIZE, fontWeight: '700' },
  cells: { paddingRight: Spacings.L },
  rows: { gap: GAP },
  cell: {
    ...TextStyles.caption,
    paddingTop: 7,
    borderRadius: Spacings.CORNER_SMALL,
    lineHeight: 17,
    textAlign: 'center',
    overflow: 'hidden',
  },
  fullCell: { paddingTop: 2, lineHeight: 15 },
  selection: {
    position: 'absolute',
    borderWidth: 1,
    borderColor: '#3A7DC0',
    borderRadius: Spacings.CORNER_SMALL,
    pointerEvents: 'none',
  },
})
