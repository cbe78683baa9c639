import type { ReactNode } from 'react'
import { StyleSheet, View } from 'react-native'
import { useSafeAreaInsets } from 'react-native-safe-area-context'

import { useLocalizationContext } from '../../../core/stores/LocalizationContext'
import { NavigationHelpers } from '../../../core/navigation/NavigationHelpers'
import { AppColors } from '../../../core/style/AppColors'
import { Spacings } from '../../../core/style/Spacings'
import { TextSizes } from '../../../core/style/TextSizes'
import { TextStyles } from '../../../core/style/TextStyles'
import { useIsTextStacked } from '../../../core/style/useTextRoom'
import { FittingText } from '../texts/FittingText'
import { IconButton } from '../buttons/IconButton'

export const TOP_BAR_HEIGHT = 44

type Props = {
  title?: string
  /** How much room they take, in icon buttons. Beside more than one a long title takes two lines. */
  rightButtons?: number
  titleLines?: 1 | 2
  /** One screen back when not given; null for a screen that can't be left this way. */
  onBack?: (() => void) | null
  /** Stands in for the back button. */
  left?: ReactNode
  right?: ReactNode
  /** Off where something above already keeps clear of the status bar. */
  isTopLevel?: boolean
}

const goBack = () => NavigationHelpers.navigate('back')

export function TopBar({
  title,
  rightButtons = 1,
  titleLines,
  onBack = goBack,
  left,
  right,
  isTopLevel = true,
}: Props) {
  const { t } = useLocalizationContext()
  const { top } = useSafeAreaInsets()
  const back = onBack ? <IconButton icon="chevron-back" size={26} label={t('commons.back')} onPress={onBack} /> : null
  const side = [styles.side, { minWidth: rightButtons * Spacings.TOUCH_TARGET }]
  const isStacked = useIsTextStacked()
  const lines = titleLines ?? (rightButtons > 1 ? 2 : 1)
  return (
    <View style={[styles.bar, isTopLevel && { paddingTop: top }]}>
      <View style={styles.row}>
        <View style={[side, isStacked && styles.whole]}>{left ?? back}</View>
        <FittingText
          role="heading"
          aria-level={1}
          numberOfLines={lines}
          minimumFontScale={0.8}
          style={[styles.title, lines === 2 && styles.longTitle, isStacked && styles.titleBetween]}
        >
          {title}
        </FittingText>
        <View style={[side, styles.right, isStacked && styles.whole]}>{right}</View>
      </View>
    </View>
  )
}

const styles = StyleSheet.create({
  bar: {
    backgroundColor: AppColors.WHITE,
    borderBottomWidth: StyleSheet.hairlineWidth,
    borderBottomColor: AppColors.GRAY_FOR_BORDER,
  },
  row: { minHeight: TOP_BAR_HEIGHT, flexDirection: 'row', alignItems: 'center' },
  // Both sides grow alike, so the title stays in the middle of the screen.
  side: { flexGrow: 1, flexBasis: 0, flexDirection: 'row', alignItems: 'center' },
  right: { justifyContent: 'flex-end' },
  // A button with a large text takes more than its share, and the title what is left.
  whole: { minWidth: Spacings.TOUCH_TARGET, flexGrow: 0, flexBasis: 'auto' },
  titleBetween: { flex: 1, minWidth: 0, textAlign: 'center' },
  title: { ...TextStyles.title, flexShrink: 1, paddingHorizontal: Spacings.S },
  longTitle: { fontSize: TextSizes.BODY, lineHeight: 19, textAlign: 'center' },
})
