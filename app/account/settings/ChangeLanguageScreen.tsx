import { delay } from 'es-toolkit'
import { useState } from 'react'

import { useSend } from '../../common/feedback/useSend'
import { getLocale, t } from '../../core/i18n'
import { NavigationHelpers } from '../../core/navigation/NavigationHelpers'
import type { ScreenProps } from '../../core/navigation/RouteParams'
import type { InterfaceLocale } from '../../core/records'
import { AppInitializers } from '../../core/start/AppInitializers'
import { ChoiceScreen } from './ChoiceScreen'

// Traditional Chinese is one choice; the city decides how it is written.
const LANGUAGES: { id: InterfaceLocale; name: string }[] = [
  { id: 'en', name: 'English' },
  { id: 'zh-HK', name: '繁體中文' },
  { id: 'zh-CN', name: '简体中文' },
]

/** For the reload; a mute service would otherwise hold the user here. */
const LONGEST_WAIT_MS = 10_000

type Props = ScreenProps<'ChangeLanguage'> & {
  localizationChange: (locale: InterfaceLocale) => void
}

export function ChangeLanguageScreen({ route, navigation, localizationChange }: Props) {
  const isInitialLoad = route.params?.isInitialLoad === true
  const [locale, setLocale] = useState(getLocale)
  const { isSending, send } = useSend()

  const confirm = () => {
    // Everything loads again, with its names in the new language.
    AppInitializers.reset_state()
    localizationChange(locale)
    if (isInitialLoad) {
      AppInitializers.run_initializers_promise().catch(() => undefined)
      NavigationHelpers.navigate('ChangeCity')
      return
    }
    void send(async () => {
      // After a failure too: the language has changed, and the load starts again by itself.
      await Promise.race([AppInitializers.run_initializers_promise(true), delay(LONGEST_WAIT_MS)]).catch(() => {})
      if (navigation.isFocused()) NavigationHelpers.popToHome()
    })
  }

  return (
    <ChoiceScreen
      title={t('change_language.select_language', { locale })}
      options={LANGUAGES}
      isChosen={(id) => id === (locale === 'zh-TW' ? 'zh-HK' : locale)}
      onChoose={setLocale}
      confirm={{ title: t('commons.confirm', { locale }), onPress: confirm }}
      isWelcome={isInitialLoad}
      isBusy={isSending}
    />
  )
}
