import type { ReactNode } from 'react'
import { StyleSheet, Text, useWindowDimensions, View } from 'react-native'

import { AppColors } from '../../core/style/AppColors'
import { Spacings } from '../../core/style/Spacings'
import { TextStyles } from '../../core/style/TextStyles'
import { useTextRoom } from '../../core/style/useTextRoom'
import { Touchable } from '../blocks/buttons/Touchable'
import { Icon } from '../blocks/pictures/Icon'

type Props = {
  name: string
  onPress: () => void
  /** Right below the name. */
  subtitle?: ReactNode
  /** At the right, beside the name and the figures. */
  side: ReactNode
  /** The figures, side by side. */
  children: ReactNode
}

const ROOM_FOR_SIDE = 350
const SIDE_WIDTH = 64

const useIsStacked = () => useTextRoom() < ROOM_FOR_SIDE

/** The width that a card of three figures has for them. */
export function useRoomForFigures(): number {
  const cardWidth = useWindowDimensions().width - 3 * Spacings.L
  const aroundFigures = 2 * (Spacings.M + 1) + 2 * Spacings.XS
  return cardWidth - aroundFigures - (useIsStacked() ? 0 : SIDE_WIDTH + Spacings.S)
}

/** A card in `CardPages`: a building's name, which leads to its page, over its figures. */
export function BuildingCard({ name, onPress, subtitle, side, children }: Props) {
  const isStacked = useIsStacked()
  return (
    <View style={[styles.card, isStacked && styles.stacked]}>
      <View style={[styles.main, isStacked && styles.whole]}>
        <Touchable hitSlop={Spacings.S} onPress={onPress} style={styles.heading}>
          <Text numberOfLines={2} style={styles.name}>
            {name}
          </Text>
          <Icon name="chevron-forward" size={14} />
        </Touchable>
        {subtitle}
        <View style={styles.figures}>{children}</View>
      </View>
      <View style={isStacked ? styles.below : styles.side}>{side}</View>
    </View>
  )
}

const styles = StyleSheet.create({
  card: {
    flexDirection: 'row',
    gap: Spacings.S,
    padding: Spacings.M,
    borderWidth: 1,
    borderColor: AppColors.LIGHT_GRAY_SEPARATOR,
    borderRadius: Spacings.CORNER,
    backgroundColor: AppColors.WHITE,
  },
  stacked: { flexDirection: 'column' },
  main: { flex: 1, gap: Spacings.S },
  whole: { flex: 0, flexBasis: 'auto' },
  heading: { alignSelf: 'flex-start', maxWidth: '100%', flexDirection: 'row', alignItems: 'center', gap: Spacings.XS },
  name: { ...TextStyles.strong, flexShrink: 1, fontWeight: '700' },
  figures: { flexDirection: 'row', flexWrap: 'wrap', columnGap: Spacings.XS, rowGap: Spacings.S },
  below: { flexDirection: 'row', gap: Spacings.XL },
  side: { width: SIDE_WIDTH, justifyContent: 'center', gap: Spacings.S },
})
