/*
 * Builds the consent sentence from translated pieces with the links to the terms and the privacy
 * policy set between them.
 */
import { Text } from 'react-native'

import { signUpButtonNames } from '../../common/forms/signUpButtonNames'
import { WebPageLink } from '../../common/links/WebPageLink'
import { useLocalizationContext } from '../../core/stores/LocalizationContext'
import { TextStyles } from '../../core/style/TextStyles'

/** What a user agrees to by sending. */
export function ConciergeConsent() {
  const { t, dataLocale } = useLocalizationContext()
  // The name is that of the placeholder in the translated text, so the two have to change
  // together.
  const button_names = signUpButtonNames([], dataLocale, 'concierge.form.buttons.send')
  return (
    <Text style={TextStyles.caption}>
      {t('login.signup_and_agree.by_clicking', { button_names })}
      <WebPageLink page="/terms">{t('listing_contact_request.terms_of_use')}</WebPageLink>
      {t('login.signup_and_agree.and')}
      <WebPageLink page="/privacy">{t('listing_contact_request.privacy_policy')}</WebPageLink>
      {t('login.signup_and_agree.and_consent')}
    </Text>
  )
}
