/*
 * Turns the description of one question into the matching controls, chosen by its kind. All of
 * them read the same selection and write through the same setter, so an answer given in one group
 * is at once visible to the others. That is how a folded group opens: it watches a member of the
 * selection that another question can set.
 */
import type { ReactNode } from 'react'
import { StyleSheet, Text, View } from 'react-native'

import { AnimatedCollapsibleContent } from '../../common/blocks/lists/AnimatedCollapsibleContent'
import { AppColors } from '../../core/style/AppColors'
import { Spacings } from '../../core/style/Spacings'
import { TextStyles } from '../../core/style/TextStyles'
import { BooleanFilterItem } from '../options/BooleanFilterItem'
import { ButtonList } from '../options/ButtonList'
import type { FilterSetter } from '../options/filterOptions'
import { MinusPlusPicker } from '../options/MinusPlusPicker'
import { OptionGrid } from '../options/OptionGrid'
import type { MoreGroup } from './moreSections'
import type { MoreItem, MoreSelection } from './MoreSelection'

type Selection = { selection: MoreSelection; setSelection: FilterSetter<MoreSelection> }
type Props = Selection & {
  /**
   * The building age is ruled out by type, so the caller has to draw that kind by other means
   * before it gets here.
   */
  group: Exclude<MoreGroup, { kind: 'building_age' }>
  /** Also what is folded away. */
  isComplete: boolean
}

/** One question of the More menu, with its answers. */
export function MoreGroupView({ group, isComplete, selection, setSelection }: Props) {
  // A new kind needs a case of its own; without one the function would return undefined.
  switch (group.kind) {
    // The label stands beside the picker rather than above it, so this kind brings its own row and
    // doesn't use `TitledGroup`.
    case 'stepper':
      return (
        <View style={styles.stepper}>
          <Text style={styles.stepperLabel}>{group.title}</Text>
          <MinusPlusPicker options={group.options} filterObj={selection} setFilterObj={setSelection} />
        </View>
      )
    case 'radios':
      return (
        <TitledGroup title={group.title}>
          <ButtonList options={group.options} filterObj={selection} setFilterObj={setSelection} />
        </TitledGroup>
      )
    case 'checks':
      return (
        <TitledGroup title={group.title}>
          <CheckGrid items={group.items} selection={selection} setSelection={setSelection} />
        </TitledGroup>
      )
    // `group.state` names the member of the selection to watch. The items unfold only while it
    // equals 'included'; any other value, or none, keeps them folded.
    case 'included':
      return (
        <IncludedItems isAsked={selection[group.state] === 'included'} isBuilt={isComplete} title={group.title}>
          <CheckGrid items={group.items} selection={selection} setSelection={setSelection} />
        </IncludedItems>
      )
  }
}

/**
 * The heading is one level below that of `CategoryFrame`, which keeps the outline right for screen
 * readers.
 */
const TitledGroup = ({ title, children }: { title?: string; children: ReactNode }) => (
  <View style={styles.group}>
    {title ? (
      <Text role="heading" aria-level={3} style={styles.title}>
        {title}
      </Text>
    ) : null}
    {children}
  </View>
)

type IncludedProps = { isAsked: boolean; isBuilt: boolean; title: string; children: ReactNode }

/**
 * Folded items are left unbuilt until `isBuilt` allows it, which spares the first render. If they
 * are asked for earlier, they are built at once; once `isBuilt` is true they stay mounted while
 * folded, so that unfolding has nothing left to build.
 */
const IncludedItems = ({ isAsked, isBuilt, title, children }: IncludedProps) => (
  <AnimatedCollapsibleContent isExpanded={isAsked} duration={400} shouldAnimateOpacity containerStyle={styles.group}>
    {isBuilt || isAsked ? (
      <>
        <View style={styles.included}>
          <Text style={TextStyles.caption}>{title}</Text>
          <View style={styles.rule} />
        </View>
        {children}
      </>
    ) : null}
  </AnimatedCollapsibleContent>
)

/**
 * The checks keep no state here; each gets the whole selection along with its own item.
 */
const CheckGrid = ({ items, selection, setSelection }: Selection & { items: MoreItem[] }) => (
  <OptionGrid
    options={items}
    renderOption={(item) => <BooleanFilterItem filter={item} filterObj={selection} setFilterObj={setSelection} />}
  />
)

/**
 * The stepper's label takes all the spare width, which pushes the picker to the right edge.
 */
const styles = StyleSheet.create({
  stepper: {
    minHeight: Spacings.TOUCH_TARGET,
    flexDirection: 'row',
    alignItems: 'center',
    gap: Spacings.M,
    paddingHorizontal: Spacings.L,
    paddingVertical: Spacings.S,
  },
  stepperLabel: { ...TextStyles.body, flex: 1 },
  group: { paddingHorizontal: Spacings.L },
  title: { ...TextStyles.strong, paddingTop: Spacings.M, paddingBottom: Spacings.XS },
  included: { flexDirection: 'row', alignItems: 'center', gap: Spacings.M, paddingVertical: Spacings.S },
  rule: { flex: 1, height: StyleSheet.hairlineWidth, backgroundColor: AppColors.GRAY_FOR_BORDER },
})
