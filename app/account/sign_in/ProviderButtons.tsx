/*
 * Draws a button for each provider it is given, below a line that sets them apart from the email
 * form. It keeps no state: the parent chooses the providers and acts on the press.
 */
import { StyleSheet, Text, View } from 'react-native'

import { Touchable } from '../../common/blocks/buttons/Touchable'
import { Icon } from '../../common/blocks/pictures/Icon'
import type { SocialProvider } from '../../common/forms/signUpButtonNames'
import { useLocalizationContext } from '../../core/stores/LocalizationContext'
import { AppColors } from '../../core/style/AppColors'
import { Spacings } from '../../core/style/Spacings'
import { TextStyles } from '../../core/style/TextStyles'

/**
 * Keyed by SocialProvider, so a provider added to that type does not compile until it has a colour
 * here.
 */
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

/**
 * The label's key is built from both props: google gives login.google_signup when signing up and
 * login.google_sign_in otherwise, so a provider needs both translations.
 */
export function ProviderButtons({ providers, isSignUp, onPress }: Props) {
  const { t } = useLocalizationContext()
  // Without this the "or" would stand there with nothing after it.
  if (providers.length === 0) return null
  return (
    <View style={styles.buttons}>
      <Text style={styles.or}>{t('commons.or')}</Text>
      {providers.map((provider) => (
        <Touchable key={provider} onPress={() => onPress(provider)} style={styles.button}>
          <Icon name={`logo-${provider}`} size={20} color={COLORS[provider]} />
          <Text style={styles.name}>{t(`login.${provider}_${isSignUp ? 'signup' : 'sign_in'}`)}</Text>
        </Touchable>
      ))}
    </View>
  )
}

/**
 * A minimum height instead of a fixed one, and a name that may shrink, let a long translation wrap
 * and the button grow.
 */
const styles = StyleSheet.create({
  buttons: { gap: Spacings.M },
  or: { ...TextStyles.caption, textAlign: 'center' },
  name: { ...TextStyles.strong, flexShrink: 1, textAlign: 'center' },
  button: {
    minHeight: 48,
    flexDirection: 'row',
    alignItems: 'center',
    justifyContent: 'center',
    gap: Spacings.S,
    paddingHorizontal: Spacings.L,
    paddingVertical: Spacings.S,
    borderWidth: 1,
    borderRadius: Spacings.CORNER,
    borderColor: AppColors.GRAY_FOR_BORDER,
  },
})
