import { t } from '../../core/i18n'
import type { TranslationKey } from '../../translations'

export type SocialProvider = 'google' | 'facebook' | 'wechat'

/** Names the buttons that stand for consent, as in 「註冊」、「以Google註冊」 或 「以Facebook註冊」. */
export function signUpButtonNames(
  providers: readonly SocialProvider[],
  dataLocale: string,
  /** Of the button that signs up with an address. */
  emailButton: TranslationKey = 'login.register',
): string {
  const texts: TranslationKey[] = [emailButton, ...providers.map((provider) => `login.${provider}_signup` as const)]
  const names = texts.map((text) => t('commons.quotation_wrapper', { text: t(text) }))
  const comma = dataLocale === 'en' ? ', ' : '、'
  return names
    .map((name, index) => {
      if (index === 0) return name
      return (index === names.length - 1 ? t('login.signup_and_agree.or') : comma) + name
    })
    .join('')
}
