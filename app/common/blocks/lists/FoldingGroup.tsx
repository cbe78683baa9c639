import { type ReactNode, useDeferredValue } from 'react'
import { StyleSheet, Text, View } from 'react-native'

import { AppColors } from '../../../core/style/AppColors'
import { Spacings } from '../../../core/style/Spacings'
import { TextStyles } from '../../../core/style/TextStyles'
import { withCount } from '../../format/withCount'
import { Touchable } from '../buttons/Touchable'
import { Icon } from '../pictures/Icon'
import { AnimatedCollapsibleContent } from './AnimatedCollapsibleContent'

type Props = {
  name: string
  /** How much of the group is selected. */
  count?: number
  isExpanded: boolean
  onToggle: () => void
  /** Of a narrow bar before the name. */
  color?: string
  /** Of folding and unfolding; longer for much content. */
  duration?: number
  children: ReactNode
}

/** A header that folds away what stands under it. */
export function FoldingGroup({ name, count = 0, isExpanded, onToggle, color, duration, children }: Props) {
  // What starts out folded is built after the rest is on the screen, so that the menu opens at once.
  const isBuilt = useDeferredValue(true, isExpanded)
  const title = withCount(name, count)
  return (
    <View style={styles.group}>
      <Touchable aria-label={title} aria-expanded={isExpanded} onPress={onToggle} style={styles.header}>
        {color ? <View style={[styles.bar, { backgroundColor: color }]} /> : null}
        <Text style={styles.title}>{title}</Text>
        <Icon
          name={isExpanded ? 'chevron-down' : 'chevron-forward'}
          size={16}
          color={AppColors.GRAY_FOR_INACTIVE_COMPONENT}
        />
      </Touchable>
      <AnimatedCollapsibleContent isExpanded={isExpanded} duration={duration}>
        {isBuilt || isExpanded ? children : null}
      </AnimatedCollapsibleContent>
    </View>
  )
}

const styles = StyleSheet.create({
  // Its line lies over the one that a bar above may end in.
  group: { marginTop: -StyleSheet.hairlineWidth },
  header: {
    minHeight: 48,
    flexDirection: 'row',
    alignItems: 'center',
    gap: Spacings.M,
    paddingHorizontal: Spacings.L,
    paddingVertical: Spacings.S,
    borderTopWidth: StyleSheet.hairlineWidth,
    borderTopColor: AppColors.GRAY_FOR_BORDER,
    backgroundColor: AppColors.WHITE,
  },
  bar: { width: 4, height: 22, borderRadius: 2 },
  title: { ...TextStyles.strong, flex: 1 },
})
