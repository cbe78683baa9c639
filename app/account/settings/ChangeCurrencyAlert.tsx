import { StyleSheet, Text, View } from 'react-native'

import { TextButton } from '../../common/blocks/buttons/TextButton'
import { BottomSheet, SheetScrollView } from '../../common/blocks/sheets/BottomSheet'
import { FittingText } from '../../common/blocks/texts/FittingText'
import { useLocalizationContext } from '../../core/stores/LocalizationContext'
import { AppColors } from '../../core/style/AppColors'
import { Spacings } from '../../core/style/Spacings'
import { TextStyles } from '../../core/style/TextStyles'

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
  const agree = () => {
    callback()
    close()
  }
  return (
    <BottomSheet isOpen={showOverlay} onOpenChange={setShowOverlay} stops={STOPS}>
      <View style={styles.bar}>
        <TextButton title={t('commons.back')} onPress={close} style={styles.side} />
        <FittingText role="heading" style={styles.title}>
          {t('filters.currency_switcher.alert.title')}
        </FittingText>
        <TextButton title={t('commons.confirm')} onPress={agree} style={[styles.side, styles.right]} />
      </View>
      <SheetScrollView contentContainerStyle={styles.content}>
        <Text style={styles.text}>{t('filters.currency_switcher.alert.body')}</Text>
      </SheetScrollView>
    </BottomSheet>
  )
}

const styles = StyleSheet.create({
  bar: {
    flexDirection: 'row',
    alignItems: 'center',
    paddingHorizontal: Spacings.L,
    borderBottomWidth: StyleSheet.hairlineWidth,
    borderBottomColor: AppColors.GRAY_FOR_BORDER,
  },
  side: { minWidth: 72 },
  right: { alignItems: 'flex-end' },
  title: { ...TextStyles.title, flex: 1, textAlign: 'center' },
  content: { flexGrow: 1, justifyContent: 'center', padding: Spacings.XL },
  text: { ...TextStyles.body, textAlign: 'center' },
})
