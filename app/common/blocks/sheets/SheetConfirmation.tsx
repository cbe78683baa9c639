/*
 * Shows a question under a `SheetBar` whose left button goes back and whose right one confirms. It
 * keeps no state of its own: the caller does the work in `onConfirm` and reports it through
 * `isBusy`, which lays a `BusyLayer` over the body. The bar lies outside that body, so the way
 * back can still be pressed meanwhile.
 */
import { StyleSheet, Text, useWindowDimensions, View } from 'react-native'

import { useLocalizationContext } from '../../../core/stores/LocalizationContext'
import { AppColors } from '../../../core/style/AppColors'
import { Spacings } from '../../../core/style/Spacings'
import { TextStyles } from '../../../core/style/TextStyles'
import { Icon } from '../pictures/Icon'
import { BusyLayer } from '../states/BusyLayer'
import { SheetScrollView } from './BottomSheet'
import { SheetBar } from './SheetBar'

type Props = {
  title: string
  question: string
  /** "Back" when not given. */
  back?: string
  /** What was confirmed is under way. */
  isBusy?: boolean
  onBack: () => void
  onConfirm: () => void
}

/** A page within a sheet that asks before something is undone. */
export function SheetConfirmation({ title, question, back, isBusy = false, onBack, onConfirm }: Props) {
  const { t } = useLocalizationContext()
  // The window's height, not the sheet's: in a window 800 high the body gets at least 200, and a
  // long question can make it taller.
  const { height } = useWindowDimensions()
  return (
    <SheetScrollView>
      <SheetBar
        title={title}
        left={{ title: back ?? t('commons.back'), onPress: onBack }}
        right={{ title: t('commons.confirm'), onPress: onConfirm }}
      />
      <View style={[styles.body, { minHeight: height / 4 }]}>
        <Icon name="alert-circle" size={56} color={AppColors.NOTIFICATION_ORANGE} />
        <Text style={styles.question}>{question}</Text>
        <BusyLayer isBusy={isBusy} />
      </View>
    </SheetScrollView>
  )
}

const styles = StyleSheet.create({
  body: { alignItems: 'center', justifyContent: 'center', gap: Spacings.M, paddingHorizontal: Spacings.L },
  question: { ...TextStyles.title, textAlign: 'center' },
})
