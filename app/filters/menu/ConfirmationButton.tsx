import { StyleSheet, View } from 'react-native'
import Animated, { FadeIn } from 'react-native-reanimated'

import { Touchable } from '../../common/blocks/buttons/Touchable'
import { FittingText } from '../../common/blocks/texts/FittingText'
import { useLocalizationContext } from '../../core/stores/LocalizationContext'
import { AppColors } from '../../core/style/AppColors'
import { Spacings } from '../../core/style/Spacings'
import { TextStyles } from '../../core/style/TextStyles'
import { confirmationLabel } from './confirmationLabel'
import { CustomLoadingDots } from './CustomLoadingDots'
import { useLingeringFlag } from './useLingeringFlag'

/** Dots that come and go within a blink would only flicker. */
const LEAST_LOADING_TIME = 500

export type ConfirmationButtonProps = {
  /** How many results the criteria under edit have; left out when that is unknown. */
  resultCount?: number
  resultCountLoading: boolean
  /** Speak of results, not of listings. */
  showResultLabel?: boolean
  buttonsWidth: number
  onPressCallback: () => void
}

export function ConfirmationButton({
  resultCount,
  resultCountLoading,
  showResultLabel = false,
  buttonsWidth,
  onPressCallback,
}: ConfirmationButtonProps) {
  const { t } = useLocalizationContext()
  const showsDots = useLingeringFlag(resultCountLoading, LEAST_LOADING_TIME)
  const label = confirmationLabel(t, resultCount, showResultLabel)
  return (
    <Touchable
      aria-label={label}
      aria-busy={showsDots}
      onPress={onPressCallback}
      style={[styles.button, { width: buttonsWidth }]}
    >
      <View style={styles.content}>
        {showsDots ? (
          <CustomLoadingDots />
        ) : (
          <Animated.View entering={FadeIn.duration(300)}>
            <FittingText style={styles.label}>{label}</FittingText>
          </Animated.View>
        )}
      </View>
    </Touchable>
  )
}

const styles = StyleSheet.create({
  button: {
    minHeight: 40,
    paddingHorizontal: Spacings.S,
    alignItems: 'center',
    justifyContent: 'center',
    borderRadius: Spacings.CORNER_SMALL,
    backgroundColor: AppColors.CALL_TO_ACTION,
  },
  // A browser forgets a click whose pressed element goes away, as the label does when a field loses the focus.
  content: { maxWidth: '100%', pointerEvents: 'none' },
  label: { ...TextStyles.strong, color: AppColors.WHITE },
})
