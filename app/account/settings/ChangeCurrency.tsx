/*
 * Lets the user switch the currency in which prices are shown. A tap on an option changes only
 * local state; confirming a different currency opens an alert about exchange rates, and the city
 * store is written once the user agrees there.
 */
import { useState } from 'react'

import { AppConfig } from '../../core/config/AppConfig'
import { CityContext } from '../../core/stores/CityContext'
import { useLocalizationContext } from '../../core/stores/LocalizationContext'
import { hasText } from '../../core/i18n'
import { NavigationHelpers } from '../../core/navigation/NavigationHelpers'
import { ChangeCurrencyAlert } from './ChangeCurrencyAlert'
import { ChoiceScreen } from './ChoiceScreen'

/** The daily rates bring more currencies than the app can show prices in. */
const offeredCurrencies = () =>
  Object.entries(AppConfig.currencyConversion)
    .filter(([, { app_native_support }]) => app_native_support)
    .map(([code]) => code)

export function ChangeCurrency() {
  const { t } = useLocalizationContext()
  // The function is passed and not called, so React runs it for the first render only and the
  // options keep still afterwards.
  const [codes] = useState(offeredCurrencies)
  const [code, setCode] = useState(() => CityContext.getState().currentCurrencyCode)
  const [showOverlay, setShowOverlay] = useState(false)

  const nameOf = (each: string) => {
    // For a code such as USD the key ends in "usd"; without a text for that key the bare code is
    // shown.
    const key = `filters.currency_switcher.${each.toLowerCase()}`
    return hasText(key) ? t(key) : each
  }
  const confirm = () => {
    // Compared with the store at the moment of the press; an unchanged currency needs no warning,
    // so the screen simply closes.
    if (code === CityContext.getState().currentCurrencyCode) NavigationHelpers.pop()
    else setShowOverlay(true)
  }
  const change = () => {
    const { setUserPreferredCurrencyCode, setCurrentCurrencyCode } = CityContext.getState()
    // The choice is stored both as the user's preference and as the currency in use.
    setUserPreferredCurrencyCode(code)
    setCurrentCurrencyCode(code)
    NavigationHelpers.pop()
  }

  return (
    <ChoiceScreen
      title={t('filters.currency_switcher.currency')}
      options={codes.map((id) => ({ id, name: nameOf(id) }))}
      isChosen={(id) => id === code}
      onChoose={setCode}
      confirm={{ title: t('commons.confirm'), onPress: confirm }}
    >
      <ChangeCurrencyAlert showOverlay={showOverlay} setShowOverlay={setShowOverlay} callback={change} />
    </ChoiceScreen>
  )
}
