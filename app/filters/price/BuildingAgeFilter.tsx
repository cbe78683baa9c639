/*
 * Edits a range of building ages through two fields and a slider that share local ages. A typed
 * age stays local until the typing pauses or the field is left, and a dragged one until the thumb
 * is released; then both bounds are merged into the host's record. In the other direction, a
 * changed record or a menu that opens is noticed during render, and replaces the local ages where
 * they differ.
 */
import { isEqual } from 'es-toolkit'
import { type Ref, useEffect, useEffectEvent, useImperativeHandle, useRef, useState } from 'react'
import { Keyboard, StyleSheet, Text, type TextInput, View } from 'react-native'

import { Pressable } from '../../common/blocks/buttons/Pressable'
import { useLocalizationContext } from '../../core/stores/LocalizationContext'
import { useSwipeBackOff } from '../../core/navigation/useSwipeBackOff'
import { AppColors } from '../../core/style/AppColors'
import { Spacings } from '../../core/style/Spacings'
import { TextStyles } from '../../core/style/TextStyles'
import type { FilterSetter } from '../options/filterOptions'
import { BoundField } from './BoundField'
import { agesInOrder, agesOf, type BuildingAges, dragAge, LAST_STOP, OLDEST_STOP, stopsOf } from './buildingAgeRules'
import type { Bound } from './rangeRules'
import { RangeSlider } from './RangeSlider'

/** A typed age reaches the record so long after the last keystroke. */
const TYPING_PAUSE = 1000

const CAPTIONS = [0, 10, 20, 30, 40]

export type BuildingAgeHandle = {
  /** The ages as they stand, also one that is still being typed: for a host that confirms at that moment. */
  currentAges: () => BuildingAges
}

type Props<Filter> = {
  ref?: Ref<BuildingAgeHandle>
  filterObj: Filter
  setFilterObj: FilterSetter<Filter>
  /** A closed menu writes nothing, and reads the record when it opens. */
  opened?: boolean
  /** Whether the host scrolls; it must not while a thumb is dragged. */
  scrollEnabled?: boolean
  setScrollEnabled: (isEnabled: boolean) => void
  scrollToBuildingAge?: () => void
  marginHorizontal?: number
}

export function BuildingAgeFilter<Filter extends Partial<BuildingAges>>({
  ref,
  filterObj,
  setFilterObj,
  opened = true,
  scrollEnabled = true,
  setScrollEnabled,
  scrollToBuildingAge,
  marginHorizontal = Spacings.L,
}: Props<Filter>) {
  const { t } = useLocalizationContext()
  const minimumField = useRef<TextInput>(null)
  const maximumField = useRef<TextInput>(null)
  const fields = { minimum: minimumField, maximum: maximumField }
  const [focused, setFocused] = useState<Bound | null>(null)
  /** The field whose text has changed since the record was written. */
  const [typed, setTyped] = useState<Bound | null>(null)
  const [ages, setAges] = useState(() => agesOf(filterObj))
  // Kept apart from `ages` because a keystroke changes the ages alone: the thumbs stay where they
  // are until `show` brings both in line.
  const [stops, setStops] = useState(() => stopsOf(ages))

  // Clearing `typed` also cancels a pending write, since the effect below cleans up its timer when
  // `typed` changes.
  const show = (next: BuildingAges) => {
    setAges(next)
    setStops(stopsOf(next))
    setTyped(null)
  }
  const source = { filterObj, opened }
  // The state is set while rendering, so React renders again before the outdated ages are shown.
  // `readSource` has to be renewed in the same step, or the condition would hold at every render
  // and never settle.
  const [readSource, setReadSource] = useState(source)
  if (filterObj !== readSource.filterObj || opened !== readSource.opened) {
    setReadSource(source)
    // By identity, so that a reset also drops what is typed; a record that holds what the fields show changes nothing.
    if (opened && !isEqual(agesOf(filterObj), ages)) show(agesOf(filterObj))
  }

  // The merge starts from the setter's previous record, so members that other filters have changed
  // in the meantime are kept.
  const write = (next: BuildingAges) => {
    show(next)
    if (opened) setFilterObj((record) => ({ ...record, ...next }))
  }
  // Scrolling is off while a thumb is held, provided the host passes back what `setScrollEnabled`
  // was given. A field left during that time writes nothing here; the end of the touch does it
  // instead.
  const apply = (bound: Bound) => {
    if (scrollEnabled) write(agesInOrder(ages, bound))
  }
  // As an effect event it sees the latest ages and `scrollEnabled` without restarting the timer
  // when only the latter changes. The check by identity counts on `agesInOrder` returning the same
  // object when there is nothing to put right.
  const applyTyped = useEffectEvent(() => {
    // Half a number may cross the other bound; that is put right when the field is left.
    if (typed && agesInOrder(ages, typed) === ages) apply(typed)
  })
  // Each keystroke makes a new `ages` object and so restarts the pause: typing 1 and, 400 ms
  // later, 5 writes 15 once, 1400 ms after the first key, if it doesn't cross the other bound.
  // Closing the menu cancels the timer.
  useEffect(() => {
    if (!typed || !opened) return
    const pause = setTimeout(() => applyTyped(), TYPING_PAUSE)
    return () => clearTimeout(pause)
  }, [typed, ages, opened])
  // Without a dependency list the handle is renewed after each render, so that the host gets the
  // current ages. A typed age is put in order as it would be on leaving the field, but isn't
  // written.
  useImperativeHandle(ref, () => ({ currentAges: () => (typed ? agesInOrder(ages, typed) : ages) }))
  useSwipeBackOff(opened)

  const names = { minimum: t('filters.prices.minimum'), maximum: t('filters.prices.maximum') }
  const members = { minimum: 'building_age_min', maximum: 'building_age_max' } as const
  const field = (bound: Bound) => (
    <BoundField
      ref={fields[bound]}
      name={names[bound]}
      value={ages[members[bound]]}
      isFocused={focused === bound}
      limit={6}
      suffix={t('commons.years.years')}
      align="right"
      borderColor={focused === bound ? AppColors.NAV_BAR_COLOR : AppColors.GRAY_FOR_BODY_BACKGROUND}
      onType={(value) => {
        setAges({ ...ages, [members[bound]]: value })
        setTyped(bound)
      }}
      onFocus={() => {
        setFocused(bound)
        scrollToBuildingAge?.()
      }}
      onBlur={() => {
        // The other field may already have reported its focus, which this blur must not clear.
        setFocused((current) => (current === bound ? null : current))
        if (typed) apply(typed)
      }}
    />
  )
  const stopText = (stop: number) =>
    stop < LAST_STOP
      ? t('commons.years.n_year_short', { value: stop })
      : t('commons.years.n_year_short_last', { value: OLDEST_STOP })

  return (
    <View style={styles.filter}>
      <Pressable
        accessible={false}
        tabIndex={-1}
        onPress={Keyboard.dismiss}
        style={[styles.fields, { marginHorizontal }]}
      >
        {field('minimum')}
        <View style={styles.dash} />
        {field('maximum')}
      </Pressable>
      <View style={{ marginHorizontal }}>
        <RangeSlider
          shape="bar"
          isBlocking
          lastStop={LAST_STOP}
          low={stops.low}
          high={stops.high}
          labels={{ low: names.minimum, high: names.maximum }}
          stopText={stopText}
          onTouchStart={() => setScrollEnabled(false)}
          onChange={(thumb, stop) => {
            // During the drag the ages are only shown; the record gets them once, when the touch
            // ends.
            const next = dragAge(ages, thumb, stop)
            show(next)
            const bound = thumb === 'low' ? 'minimum' : 'maximum'
            // Focus follows the thumb only if a field already has it, so a drag on its own doesn't
            // bring up the keyboard.
            if (focused && focused !== bound) fields[bound].current?.focus()
          }}
          onTouchEnd={(end) => {
            // Scrolling comes back whether or not a thumb was moved. Without an `end`, a typed age
            // that `apply` held back during the touch is written here, so that it isn't lost.
            setScrollEnabled(true)
            if (end) write(dragAge(ages, end.thumb, end.stop))
            else if (typed) write(agesInOrder(ages, typed))
          }}
        />
        <View style={styles.captions}>
          {CAPTIONS.map((age) => (
            <Text key={age} numberOfLines={1} style={TextStyles.caption}>
              {stopText(age)}
            </Text>
          ))}
          <Text numberOfLines={1} style={TextStyles.caption}>
            {stopText(LAST_STOP)}
          </Text>
        </View>
      </View>
    </View>
  )
}

const styles = StyleSheet.create({
  filter: { gap: Spacings.M },
  fields: { flexDirection: 'row', alignItems: 'center', gap: Spacings.S, cursor: 'auto' },
  dash: { width: 10, height: 1, backgroundColor: AppColors.LABEL_GRAY },
  captions: { flexDirection: 'row', justifyContent: 'space-between', marginTop: Spacings.XS },
})
