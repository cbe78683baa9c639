/*
 * Shows a bottom sheet that names the kind of location already in use and the one being opened,
 * and offers a box to stop further warnings. The caller controls whether the sheet is open.
 * Confirming reports the state of the box and then closes the sheet; dismissing it closes without
 * reporting. The component itself neither reads nor writes the stored wish, so the caller has to
 * do that.
 */
import { useState } from 'react'
import { StyleSheet, Text } from 'react-native'

import { TextButton } from '../../common/blocks/buttons/TextButton'
import { CheckRow } from '../../common/blocks/fields/CheckRow'
import { TopBar } from '../../common/blocks/screen/TopBar'
import { BottomSheet, SheetScrollView } from '../../common/blocks/sheets/BottomSheet'
import { useCityContext } from '../../core/stores/CityContext'
import { useLocalizationContext } from '../../core/stores/LocalizationContext'
import { Spacings } from '../../core/style/Spacings'
import { TextStyles } from '../../core/style/TextStyles'
import { describedLocation, useLocationCounts } from './locationCounts'
import type { LocationRecord } from './locationRecord'
import { isLocationSubcategory } from './LocationSubcategories'

/** Where the user's wish not to be warned again is kept. */
export const LOCATION_ALERT_HIDDEN = 'HIDE_LOCATION_FILTER_ALERT'

/**
 * Visibility is the caller's state: setShowOverlay is called here only with false, and opening the
 * sheet is up to the host.
 */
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
  // The store is read on every render, even when filterObj is given, because hooks can't be called
  // conditionally. filterObj then takes precedence over the store's filter.
  const existing = describedLocation(useLocationCounts(filterObj ?? globalFilter))
  // Lives in this component and not in the sheet's content, so a tick survives a dismissal for as
  // long as the component stays mounted.
  const [isIgnored, setIsIgnored] = useState(false)

  // Reports an unticked box too, as false, so the callback runs on every confirmation and not just
  // when the user wants no more warnings.
  const confirm = () => {
    setShouldHideLocationAlert(isIgnored)
    setShowOverlay(false)
  }

  return (
    <BottomSheet
      isOpen={showOverlay}
      onOpenChange={(isOpen) => {
        // Only closing is passed on; a report that the sheet has opened needs no action, since
        // showOverlay already says so.
        if (!isOpen) setShowOverlay(false)
      }}
      stops={[300]}
    >
      <TopBar
        isTopLevel={false}
        title={t('commons.alert')}
        onBack={null}
        right={<TextButton title={t('commons.confirm')} onPress={confirm} style={styles.confirm} />}
      />
      <SheetScrollView>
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
      </SheetScrollView>
    </BottomSheet>
  )
}

/**
 * The check row is centred as a block beneath the message, whose text is centred as well.
 */
const styles = StyleSheet.create({
  confirm: { paddingHorizontal: Spacings.L },
  message: { ...TextStyles.body, paddingHorizontal: Spacings.XL, paddingVertical: Spacings.XL, textAlign: 'center' },
  ignore: { alignSelf: 'center', paddingHorizontal: Spacings.L },
})
