import { isEqual } from 'es-toolkit'
import { type Ref, useEffect, useImperativeHandle, useRef, useState } from 'react'
import { Keyboard, StyleSheet, type TextInput, View } from 'react-native'

import { Pressable } from '../../common/blocks/buttons/Pressable'
import { NumberFormat } from '../../common/format/NumberFormat'
import { useLocalizationContext } from '../../core/stores/LocalizationContext'
import { useSwipeBackOff } from '../../core/navigation/useSwipeBackOff'
import { AppColors } from '../../core/style/AppColors'
import { Spacings } from '../../core/style/Spacings'
import type { FilterMenuProps } from '../FilterMenuProps'
import { AnimatedMenu } from '../menu/AnimatedMenu'
import { MenuButtons } from '../menu/MenuButtons'
import { BoundField } from './BoundField'
import { type Bound, type Bounds, dragThumb, inOrder, leaveField, moveThumb, type Range, rangeOf } from './rangeRules'
import { RangeSlider, type SliderThumb } from './RangeSlider'

const MENU_HEIGHT = 212

/** The thumbs' touch area reaches beyond their knobs, which end where the fields end. */
const KNOB_INSET = 6

export type RangeHandle<Filter> = {
  /** The record with a bound that is still being typed: for a host that confirms at that moment. */
  withTypedBound: (filter: Filter) => Filter
}

export type RangeMenuProps<Filter> = Omit<FilterMenuProps<Filter>, 'opened' | 'closeCallback'> & {
  ref?: Ref<RangeHandle<Filter>>
  opened?: boolean
  closeCallback?: () => void
  /** As a plain section of a page, which writes every change straight into the record. */
  renderAsSectionOnly?: boolean
  showResultLabel?: boolean
  marginHorizontal?: number
}

type Props<Filter> = Omit<RangeMenuProps<Filter>, 'selectedFilter' | 'city'> & {
  /** What the record holds. */
  bounds: Bounds
  /** Merges new bounds into a record. */
  withBounds: (filter: Filter, bounds: Bounds) => Filter
  /** Between the record's unit and the user's. */
  toShown: (value: number) => number
  toRecord: (value: number) => number
  /** The slider's stops in the user's unit, from 0 to Infinity. */
  options: number[]
  limit: number
  prefix?: string
  suffix?: string
  shownText?: (value: number) => string
}

const converted = (value: number | null, convert: (value: number) => number) => (value ? convert(value) || null : null)

/** Two fields and a slider for a range, as a menu of a filter bar or as a section of a page. */
export function RangeFilter<Filter>({
  ref,
  bounds,
  withBounds,
  toShown,
  toRecord,
  options,
  limit,
  prefix,
  suffix,
  shownText = NumberFormat.number_to_delimited,
  marginHorizontal = Spacings.L,
  setSelectedFilter,
  setTempFilter,
  opened = false,
  closeCallback,
  renderAsSectionOnly = false,
  showResultLabel = false,
  resultCount,
  resultCountLoading = false,
  scrollClamp,
  customFilterTopOffset = 0,
}: Props<Filter>) {
  const { t } = useLocalizationContext()
  const minimumField = useRef<TextInput>(null)
  const maximumField = useRef<TextInput>(null)
  const fields = { minimum: minimumField, maximum: maximumField }
  const [focused, setFocused] = useState<Bound | null>(null)
  /** Whether the field's text has changed since it was entered. */
  const [isTyped, setIsTyped] = useState(false)

  const [minimum, maximum] = bounds.map((bound) => converted(bound, toShown)) as Bounds
  const [range, setRange] = useState(() => rangeOf(minimum, maximum, options))
  const source = { opened, minimum, maximum, options }
  const [readSource, setReadSource] = useState(source)
  if (!isEqual(source, readSource)) {
    setReadSource(source)
    // A bound that comes back as it was written is no news: reading it would disturb what is typed next.
    const isOwn =
      isEqual({ ...source, minimum: null, maximum: null }, { ...readSource, minimum: null, maximum: null }) &&
      isEqual(
        [minimum, maximum],
        boundsOf(range).map((bound) => converted(bound, toShown)),
      )
    if (opened && !isOwn) {
      setRange(rangeOf(minimum, maximum, options))
      if (!readSource.opened) setFocused(null)
    }
  }

  function boundsOf(wanted: Range) {
    // Read back from what is shown, a bound nobody has changed would move by the rounding.
    return [
      wanted.minimum === minimum ? bounds[0] : converted(wanted.minimum, toRecord),
      wanted.maximum === maximum ? bounds[1] : converted(wanted.maximum, toRecord),
    ] as Bounds
  }
  const settle = (next: Range) => {
    setRange(next)
    if (!opened) return
    const merge = (filter: Filter) => withBounds(filter, boundsOf(next))
    setTempFilter?.(merge)
    if (renderAsSectionOnly) setSelectedFilter(merge)
  }
  const drag = (thumb: SliderThumb, position: number) => {
    // The field may not have told yet that it was left.
    const left = focused && isTyped ? leaveField(range, focused, options) : range
    settle((renderAsSectionOnly ? moveThumb : dragThumb)(left, thumb, position, options))
  }
  const reset = () => {
    Keyboard.dismiss()
    setFocused(null)
    settle(rangeOf(null, null, options))
  }
  const confirm = () => {
    const ordered = inOrder(range, focused ?? 'minimum', options)
    setSelectedFilter((filter) => withBounds(filter, boundsOf(ordered)))
    closeCallback?.()
  }

  useImperativeHandle(ref, () => ({
    withTypedBound: (filter) =>
      focused && isTyped ? withBounds(filter, boundsOf(leaveField(range, focused, options))) : filter,
  }))

  useSwipeBackOff(opened)
  useEffect(() => (opened ? () => Keyboard.dismiss() : undefined), [opened])

  const names = { minimum: t('filters.prices.minimum'), maximum: t('filters.prices.maximum') }
  const field = (bound: Bound) => (
    <BoundField
      ref={fields[bound]}
      name={names[bound]}
      value={range[bound]}
      isFocused={focused === bound}
      limit={limit}
      prefix={prefix}
      suffix={suffix}
      shownText={shownText}
      borderColor={focused === bound || range[bound] !== null ? AppColors.NAV_BAR_COLOR : AppColors.BORDER_GRAY2}
      // A minimum of 0 is none; a maximum may be about to become another number.
      onType={(value) => {
        setRange({ ...range, [bound]: bound === 'minimum' ? value || null : value })
        setIsTyped(true)
      }}
      onFocus={() => {
        setFocused(bound)
        setIsTyped(false)
      }}
      onBlur={() => {
        setFocused((current) => (current === bound ? null : current))
        if (opened && isTyped) settle(leaveField(range, bound, options))
      }}
    />
  )
  const stopText = (position: number) => {
    const value = options[position]
    if (!value) return names.minimum
    return Number.isFinite(value) ? [prefix, shownText(value), suffix].filter(Boolean).join(' ') : names.maximum
  }

  const content = (
    <Pressable accessible={false} tabIndex={-1} onPress={Keyboard.dismiss} style={styles.content}>
      <View style={[styles.fields, { marginHorizontal }]}>
        {field('minimum')}
        {field('maximum')}
      </View>
      <View style={{ marginHorizontal: marginHorizontal - KNOB_INSET }}>
        <RangeSlider
          lastStop={options.length - 1}
          low={range.low}
          high={range.high}
          onTouchStart={Keyboard.dismiss}
          onChange={drag}
          labels={{ low: names.minimum, high: names.maximum }}
          stopText={stopText}
        />
      </View>
    </Pressable>
  )

  if (renderAsSectionOnly) return content
  return (
    <AnimatedMenu
      opened={opened}
      scrollClamp={scrollClamp}
      customFilterTopOffset={customFilterTopOffset}
      customFilterHeight={MENU_HEIGHT}
    >
      {content}
      <MenuButtons
        onReset={reset}
        onPressCallback={confirm}
        resultCount={resultCount}
        resultCountLoading={resultCountLoading}
        showResultLabel={showResultLabel}
      />
    </AnimatedMenu>
  )
}

const styles = StyleSheet.create({
  content: { height: 138, paddingTop: Spacings.L, gap: 20, cursor: 'auto' },
  fields: { flexDirection: 'row', gap: Spacings.M },
})
