/*
 * Lets the user pick the unit for areas. A tap only changes the choice held here; it takes effect
 * through the function passed in as a prop, once confirmed. Going back without confirming changes
 * nothing.
 */
import { useState } from 'react'

import { CityContext } from '../../core/stores/CityContext'
import { useLocalizationContext } from '../../core/stores/LocalizationContext'
import { NavigationHelpers } from '../../core/navigation/NavigationHelpers'
import { useBackHandler } from '../../core/navigation/useBackHandler'
import type { AreaSizeUnit } from '../../core/records'
import { ChoiceScreen } from './ChoiceScreen'

/**
 * Shown in this order; each id also needs a translation under commons.
 */
const UNITS: AreaSizeUnit[] = ['sqft', 'sqm', 'ping']

type Props = { setUserPreferredAreaSizeUnit: (unit: AreaSizeUnit) => void }

export function ChangeAreaSizeUnit({ setUserPreferredAreaSizeUnit }: Props) {
  const { t } = useLocalizationContext()
  // Starts from the unit in force, so confirming without a tap keeps it.
  const [unit, setUnit] = useState(() => CityContext.getState().currentAreaSizeUnit)
  useBackHandler()

  const confirm = () => {
    setUserPreferredAreaSizeUnit(unit)
    NavigationHelpers.pop()
  }
  return (
    <ChoiceScreen
      title={t('change_unit.select_unit')}
      options={UNITS.map((id) => ({ id, name: t(`commons.${id}`) }))}
      isChosen={(id) => id === unit}
      onChoose={setUnit}
      confirm={{ title: t('commons.confirm'), onPress: confirm }}
    />
  )
}
