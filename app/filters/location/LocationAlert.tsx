import { useState } from 'react'
import { StyleSheet, Text, View } from 'react-native'

import { Touchable } from '../../common/blocks/buttons/Touchable'
import { CheckRow } from '../../common/blocks/fields/CheckRow'
import { BottomSheet } from '../../common/blocks/sheets/BottomSheet'
import { useCityContext } from '../../core/contexts/CityContext'
import { useLocalizationContext } from '../../core/contexts/LocalizationContext'
import { AppColors } from '../../core/style/AppColors'
import { Spacings } from '../../core/style/Spacings'
import { TextSizes } from '../../core/style/TextSizes'
import { describedLocation, useLocationCounts } from './locationCounts'
import type { LocationRecord } from './locationRecord'
import { isLocationSubcategory } from './LocationSubcategories'

type Props = {
  /** The kind of location whose menu is being opened. */
  currentFilter: string | null
  showOverlay?: boolean
  setShowOverlay: (isShown: boolean) => void
  setShouldHideLocationAlert: (isHidden: boolean) => void
  /** Holds the locations to speak of; the search's own record when not given. */
  filterObj?: LocationRecord
}

/** Warns that choosing one kind of location drops those of another. */
export function LocationAlert({
  currentFilter,
  showOverlay = false,
  setShowOverlay,
  setShouldHideLocationAlert,
  filterObj,
}: Props) {
  const { t } = useLocalizationContext()
  const globalFilter = useCityContext((city) => city.globalFilter)
  const existing = describedLocation(useLocationCounts(filterObj ?? globalFilter))
  const [isIgnored, setIsIgnored] = useState(false)

  const confirm = () => {
    setShouldHideLocationAlert(isIgnored)
    setShowOverlay(false)
  }

  return (
    <BottomSheet
      isOpen={showOverlay}
      onOpenChange={(isOpen) => {
        if (!isOpen) setShowOverlay(false)
      }}
      stops={[300]}
    >
      <View style={styles.heading}>
        <Text role="heading" style={styles.title}>
          {t('commons.alert')}
        </Text>
        <Touchable onPress={confirm} style={styles.confirm}>
          <Text style={styles.confirmText}>{t('commons.confirm')}</Text>
        </Touchable>
      </View>
      <Text style={styles.message}>
        {t('filters.alerts.location_alert', {
          existing_location_label: existing && t(`commons.${existing}`),
          selected_location_label: isLocationSubcategory(currentFilter) ? t(`commons.${currentFilter}`) : '',
        })}
      </Text>
      <CheckRow
        label={t('transactions.alert.ignore')}
        isChecked={isIgnored}
        onPress={() => setIsIgnored((isOn) => !isOn)}
        style={styles.ignore}
      />
    </BottomSheet>
  )
}

const styles = StyleSheet.create({
  heading: { height: Spacings.TOUCH_TARGET, alignItems: 'center', justifyContent: 'center' },
  title: { fontSize: TextSizes.LARGE, fontWeight: '700', color: AppColors.GRAY_FOR_TEXT_DEFAULT },
  confirm: {
    position: 'absolute',
    right: 0,
    height: Spacings.TOUCH_TARGET,
    justifyContent: 'center',
    paddingHorizontal: Spacings.L,
  },
  confirmText: { fontSize: TextSizes.BODY, fontWeight: '600', color: AppColors.HYPERLINK_BLUE },
  message: {
    paddingHorizontal: Spacings.XL,
    paddingVertical: Spacings.XL,
    fontSize: TextSizes.BODY,
    lineHeight: 22,
    textAlign: 'center',
    color: AppColors.GRAY_FOR_TEXT_DEFAULT,
  },
  ignore: { alignSelf: 'center', paddingHorizontal: Spacings.L },
})
