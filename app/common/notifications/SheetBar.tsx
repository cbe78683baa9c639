/*
 * Draws the bar of a page inside the sheet, with a back button on the left and, if wanted, a
 * confirm button on the right. It holds no state: both buttons call what the page passes in, and
 * the back handler gets the same callback as the back button.
 */
import { StyleSheet } from 'react-native'

import { useLocalizationContext } from '../../core/contexts/LocalizationContext'
import { useBackHandler } from '../../core/navigation/useBackHandler'
import { AppColors } from '../../core/style/AppColors'
import { Spacings } from '../../core/style/Spacings'
import { TextButton } from '../blocks/buttons/TextButton'
import { TopBar } from '../blocks/screen/TopBar'

type Props = {
  title: string
  onBack: () => void
  /**
   * Without it the right side stays empty.
   */
  onConfirm?: () => void
  /** Greys the button, which still works. */
  isUnchanged?: boolean
}

/** Heads a page within the sheet that leads back to the sheet's first one. */
export function SheetBar({ title, onBack, onConfirm, isUnchanged }: Props) {
  const { t } = useLocalizationContext()
  // Registered here, so a page that shows this bar needs no back handling of its own, and both
  // ways back end in the same callback.
  useBackHandler(onBack)
  return (
    <TopBar
      isTopLevel={false}
      rightButtons={2}
      title={title}
      left={<TextButton title={t('commons.back')} onPress={onBack} style={styles.side} />}
      right={
        onConfirm ? (
          <TextButton
            title={t('commons.confirm')}
            onPress={onConfirm}
            style={styles.side}
            textStyle={isUnchanged && styles.grey}
          />
        ) : null
      }
    />
  )
}

const styles = StyleSheet.create({
  side: { paddingHorizontal: Spacings.L },
  grey: { color: AppColors.GRAY_FOR_INACTIVE_COMPONENT },
})
