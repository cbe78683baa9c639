/*
 * Shows a bottom sheet with a text on exchange rates that the user must agree to. The parent owns
 * whether it is open: back, confirm and the sheet's own closing all report through the same
 * setter, and confirm also runs the parent's callback.
 */
import { StyleSheet, Text } from 'react-native'

import { BottomSheet, SheetScrollView } from '../../common/blocks/sheets/BottomSheet'
import { SheetBar } from '../../common/blocks/sheets/SheetBar'
import { useLocalizationContext } from '../../core/stores/LocalizationContext'
import { Spacings } from '../../core/style/Spacings'
import { TextStyles } from '../../core/style/TextStyles'

/**
 * Kept outside the component so that each render passes the same array.
 */
const STOPS = [300]

type Props = {
  showOverlay: boolean
  setShowOverlay: (isShown: boolean) => void
  /** Runs when the user agrees. */
  callback: () => void
}

/** What to know of the exchange rates before prices are shown in another currency. */
export function ChangeCurrencyAlert({ showOverlay, setShowOverlay, callback }: Props) {
  const { t } = useLocalizationContext()
  const close = () => setShowOverlay(false)
  // The callback runs before the sheet is told to close, so the parent must allow its setter to be
  // called after the callback; in the currency screen that callback has already popped the screen.
  const agree = () => {
    callback()
    close()
  }
  return (
    <BottomSheet isOpen={showOverlay} onOpenChange={setShowOverlay} stops={STOPS}>
      <SheetBar
        title={t('filters.currency_switcher.alert.title')}
        left={{ title: t('commons.back'), onPress: close }}
        right={{ title: t('commons.confirm'), onPress: agree }}
      />
      <SheetScrollView contentContainerStyle={styles.content}>
        <Text style={styles.text}>{t('filters.currency_switcher.alert.body')}</Text>
      </SheetScrollView>
    </BottomSheet>
  )
}

const styles = StyleSheet.create({
  content: { flexGrow: 1, justifyContent: 'center', padding: Spacings.XL },
  text: { ...TextStyles.body, textAlign: 'center' },
})
