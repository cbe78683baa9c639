import { StyleSheet, Text, useWindowDimensions, View } from 'react-native'

import { useLocalizationContext } from '../../core/contexts/LocalizationContext'
import { useBackHandler } from '../../core/navigation/useBackHandler'
import { AppColors } from '../../core/style/AppColors'
import { Spacings } from '../../core/style/Spacings'
import { TextStyles } from '../../core/style/TextStyles'
import { TextButton } from '../blocks/buttons/TextButton'
import { Icon } from '../blocks/pictures/Icon'
import { TopBar } from '../blocks/screen/TopBar'

type Props = { name: string; onBack: () => void; onConfirm: () => void }

export function UnfollowConfirmation({ name, onBack, onConfirm }: Props) {
  const { t } = useLocalizationContext()
  const { height } = useWindowDimensions()
  useBackHandler(onBack)
  return (
    <View>
      <TopBar
        isTopLevel={false}
        title={t('follows.unfollow')}
        left={<TextButton title={t('commons.back')} onPress={onBack} style={styles.side} />}
        right={<TextButton title={t('commons.confirm')} onPress={onConfirm} style={styles.side} />}
      />
      <View style={[styles.body, { height: height / 4 }]}>
        <Icon name="alert-circle" size={56} color={AppColors.NOTIFICATION_ORANGE} />
        <Text style={styles.question}>{t('follows.confirmation', { area_name: name })}</Text>
      </View>
    </View>
  )
}

const styles = StyleSheet.create({
  side: { paddingHorizontal: Spacings.L },
  body: { alignItems: 'center', justifyContent: 'center', gap: Spacings.M, paddingHorizontal: Spacings.L },
  question: { ...TextStyles.title, textAlign: 'center' },
})
