/*
 * Draws a card that introduces the concierge and opens its request form at a tap. The current
 * section decides between the coliving and the serviced apartment variant, and that one choice
 * settles the wording, the address of the regions and the screen opened. The regions are fetched
 * first and handed to the form as a route parameter.
 */
import { StyleSheet, Text, View } from 'react-native'

import { Button } from '../common/blocks/buttons/Button'
import { openPage } from '../common/opening/openPage'
import { useCityContext } from '../core/stores/CityContext'
import { useLocalizationContext } from '../core/stores/LocalizationContext'
import { NavigationHelpers } from '../core/navigation/NavigationHelpers'
import type { ConciergeRegion } from '../core/navigation/RouteParams'
import type { Id } from '../core/records'
import { AppColors } from '../core/style/AppColors'
import { Spacings } from '../core/style/Spacings'
import { TextStyles } from '../core/style/TextStyles'
import { ajax_with_promise } from '../core/web/ajax_with_promise'
import type { Reply } from '../core/web/Reply'
import { serviceAddress } from '../core/web/serviceAddress'
import { ConciergeBell } from './ConciergeBell'

/** Leads to the form by which the concierge searches for the user. */
export function ListViewConciergeBlock() {
  const { t } = useLocalizationContext()
  // Only 'cls' leads to the coliving form; each other section gets the one for serviced
  // apartments.
  const isColiving = useCityContext((state) => state.currentSearchSection === 'cls')
  const cityId = useCityContext((state) => state.currentCity?.id)

  // Asked for at a tap, not when the block shows: few users want the form.
  const openForm = () =>
    openPage(async () => {
      // The navigation is returned as a function instead of being called here, so the regions are
      // at hand before the form opens.
      const regions = await fetchConciergeRegions(isColiving, cityId)
      return () =>
        NavigationHelpers.navigate(isColiving ? 'ColivingSpaceConcierge' : 'ServicedApartmentConcierge', { regions })
    })

  const product = t(isColiving ? 'concierge.products.coliving_space' : 'concierge.products.serviced_apartment')
  return (
    <View style={styles.block}>
      <View style={styles.heading}>
        <ConciergeBell />
        <Text style={styles.title}>{t('concierge.domivera_concierge')}</Text>
      </View>
      <Text style={TextStyles.body}>{t('concierge.introduction', { product })}</Text>
      <Button title={t('concierge.request')} onPress={openForm} />
    </View>
  )
}

/**
 * Gives undefined when the reply, its data or its regions are missing, so the form must cope with
 * having no regions.
 */
async function fetchConciergeRegions(
  isColiving: boolean,
  city_id: Id | undefined,
): Promise<ConciergeRegion[] | undefined> {
  // Path segments put before 'regions': coliving has two, coliving_spaces and concierge, the other
  // variant a single one.
  const concierge = isColiving ? ['coliving_spaces', 'concierge'] : ['serviced_apartment_concierge']
  const url = serviceAddress([...concierge, 'regions'], { city_id })
  return (await ajax_with_promise<Reply<{ regions?: ConciergeRegion[] }>>({ url }))?.data?.regions
}

const styles = StyleSheet.create({
  block: {
    marginHorizontal: Spacings.L,
    marginBottom: Spacings.L,
    padding: Spacings.L,
    gap: Spacings.M,
    borderRadius: Spacings.CORNER,
    backgroundColor: '#EEF2F7',
  },
  heading: { flexDirection: 'row', alignItems: 'center', gap: Spacings.M },
  title: { ...TextStyles.title, flex: 1, color: AppColors.NAV_BAR_COLOR },
})
