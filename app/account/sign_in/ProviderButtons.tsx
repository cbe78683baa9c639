import { StyleSheet, Text, View } from 'react-native'

import { Touchable } from '../../common/blocks/buttons/Touchable'
import { Icon } from '../../common/blocks/pictures/Icon'
import type { SocialProvider } from '../../common/sign_up/signUpButtonNames'
import { useLocalizationContext } from '../../core/contexts/LocalizationContext'
import { AppColors } from '../../core/style/AppColors'
import { Spacings } from '../../core/style/Spacings'
import { TextSizes } from '../../core/style/TextSizes'

const COLORS: Record<SocialProvider, string> = {
  google: AppColors.GOOGLE_SIGNIN_RED,
  facebook: AppColors.FACEBOOK_BLUE,
  wechat: AppColors.WECHAT_GREEN,
}

type Props = {
  providers: SocialProvider[]
  isSignUp: boolean
  onPress: (provider: SocialProvider) => void
}

export function ProviderButtons({ providers, isSignUp, onPress }: Props) {
  const { t } = useLocalizationContext()
  if (providers.length === 0) return null
  return (
    <View style={styles.buttons}>
      <Text style={styles.or}>{t('commons.or')}</Text>
      {providers.map((provider) => (
        <Touchable key={provider} onPress={() => onPress(provider)} style={styles.button}>
          <Icon name={`logo-${provider}`} size={20} color={COLORS[provider]} />
          <Text style={styles.title}>{t(`login.${provider}_${isSignUp ? 'signup' : 'sign_in'}`)}</Text>
        </Touchable>
      ))}
    </View>
  )
}

const styles = StyleSheet.create({
  buttons: { gap: Spacings.M },
  or: { textAlign: 'center', fontSize: TextSizes.SMALL, color: AppColors.LABEL_GRAY },
  button: {
    minHeight: 48,
    flexDirection: 'row',
    alignItems: 'center',
    justifyContent: 'center',
    gap: Spacings.S,
    borderWidth: 1,
    borderRadius: Spacings.CORNER,
    borderColor: AppColors.GRAY_FOR_BORDER,
  },
  title: { fontSize: TextSizes.BODY, fontWeight: '600', color: AppColors.GRAY_FOR_TEXT_DEFAULT },
})
