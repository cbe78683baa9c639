/*
 * Shows one layout of a building with its plans, a table of its flats, and buttons for discounts
 * and contact. Flats handed over by the route are used as they are; otherwise a wrapper loads
 * them, and both ways give the page the same shape. The page picks out the layout's own flats and
 * derives plans and pictures with their help. One state value names the open sheet, so no two of
 * the gallery, discounts and contact are open together.
 */
import { useState } from 'react'
import { ActivityIndicator, ScrollView, StyleSheet, Text, View } from 'react-native'

import { TopBar } from '../../common/blocks/screen/TopBar'
import { FailedRow } from '../../common/blocks/states/FailedRow'
import { useLocalizationContext } from '../../core/stores/LocalizationContext'
import { NavigationHelpers } from '../../core/navigation/NavigationHelpers'
import type { RouteParams, ScreenProps } from '../../core/navigation/RouteParams'
import { useBackHandler } from '../../core/navigation/useBackHandler'
import type { DevelopmentUnit } from '../../core/records'
import { AppColors } from '../../core/style/AppColors'
import { Spacings } from '../../core/style/Spacings'
import { TextStyles } from '../../core/style/TextStyles'
import { NewDevelopmentContact } from '../contact/NewDevelopmentContact'
import type { DevelopmentUnits } from '../developmentPage'
import { NewDevelopmentImageGallery } from '../gallery/NewDevelopmentImageGallery'
import { useDevelopmentUnits } from '../page/useDevelopmentUnits'
import { DiscountsPopup } from '../prices/DiscountsPopup'
import { liveDiscounts } from '../rules/discounts'
import { agentsOf } from '../rules/pickAgents'
import { isTender } from '../rules/saleStatus'
import { useDiscounts } from '../rules/useDiscounts'
import { planImages, plansOfLayout } from './floorPlans'
import { LayoutBar } from './LayoutBar'
import { unitsOfLayout } from './layouts'
import { PlanCarousel } from './PlanCarousel'
import { UnitTable } from './UnitTable'

type Params = RouteParams['LayoutDetails']

/** One layout of a development: its plans, and every flat built to it. */
export function LayoutDetails({ route: { params } }: ScreenProps<'LayoutDetails'>) {
  useBackHandler()
  const { units: list } = params
  // Only a missing list leads to loading; an empty one counts as known. The loading hook sits in a
  // component of its own because a hook may not be called conditionally, while a component may be
  // rendered so.
  if (!list) return <LayoutWithoutUnits {...params} />
  // Wrapped as a load that has finished. As `hasFailed` is false, the row that would call `retry`
  // does not appear.
  return <LayoutPage {...params} units={{ list, isLoading: false, hasFailed: false, retry: () => undefined }} />
}

/** Opened before its page had the flats, or after they had failed to load. */
const LayoutWithoutUnits = (params: Params) => (
  <LayoutPage {...params} units={useDevelopmentUnits(params.building.id)} />
)

type PageProps = Omit<Params, 'units'> & { units: DevelopmentUnits }

function LayoutPage({ floor_plan: layout, building, city, units }: PageProps) {
  const { t } = useLocalizationContext()
  const [openSheet, setOpenSheet] = useState<'plans' | 'discounts' | 'contact'>()
  const { priceFactor, totalRate } = useDiscounts(building)
  // These three steps build on each other: the flats are needed to find the plans, and the plans
  // to make the pictures. Carousel and gallery therefore start from the same plans.
  const own = unitsOfLayout(layout, units.list)
  const plans = plansOfLayout(layout, own, building)
  const images = planImages(plans)
  // Decides both whether the discount button acts and whether the table gets a rate. Undefined
  // tells the table that there are no live discounts, which a rate of 0 would not.
  const hasDiscounts = liveDiscounts(building.discounts).length > 0
  const sale = { city, isTender: isTender(building.sales_state), priceFactor }

  // Hands over only those of the layout's plans that the flat itself names. With plans 4, 5 and 6
  // and a flat that lists 5, just plan 5 goes along; a flat without a list gets none.
  const openUnit = (item: DevelopmentUnit) =>
    NavigationHelpers.navigate('UnitDetails', {
      layout_identifier: layout.layout_identifier,
      item,
      unitLevelFloorPlans: plans.filter(({ id }) => item.floor_plans?.includes(id)),
      isTender: sale.isTender,
      building,
      city,
    })
  // Makes the open state and its handler for one sheet, to be spread into its props.
  const sheet = (name: typeof openSheet) => ({
    isOpen: openSheet === name,
    // A sheet may clear the state only while it is the current one. If 'discounts' reports its
    // closing after 'contact' has been opened, the state stays 'contact'. The updater form makes
    // sure that the latest value is compared.
    onOpenChange: (isOpen: boolean) =>
      setOpenSheet((current) => (isOpen ? name : current === name ? undefined : current)),
  })
  return (
    <View style={styles.screen}>
      <TopBar title={layout.layout_identifier} titleLines={2} />
      <ScrollView style={styles.page}>
        <PlanCarousel
          plans={plans.map(({ url, name }) => ({ url, caption: name }))}
          onPress={() => setOpenSheet('plans')}
        />
        {layout.building_name ? (
          <Text role="heading" aria-level={2} style={styles.place}>
            {layout.name ? `${layout.building_name} (${layout.name})` : layout.building_name}
          </Text>
        ) : null}
        {units.hasFailed ? (
          <FailedRow onRetry={units.retry} style={styles.state} />
        ) : units.isLoading ? (
          <ActivityIndicator color={AppColors.NAV_BAR_COLOR} style={styles.state} />
        ) : (
          <UnitTable units={own} sale={sale} discount={hasDiscounts ? totalRate : undefined} onOpen={openUnit} />
        )}
      </ScrollView>
      <LayoutBar
        actions={[
          {
            title: t('singular_detail_pages.new_development_discounts.discount_rate'),
            kind: 'outlined',
            isAvailable: hasDiscounts,
            unavailableText: t('new_development.layout.unavailable_discount'),
            // Reached only with live discounts; without them LayoutBar shows the notice instead.
            onPress: () => setOpenSheet('discounts'),
          },
          {
            title: t('commons.contact'),
            isAvailable: agentsOf(building).length > 0,
            unavailableText: t('new_development.layout.unavailable_contact'),
            onPress: () => setOpenSheet('contact'),
          },
        ]}
      />
      {images.length > 0 ? <NewDevelopmentImageGallery images={images} {...sheet('plans')} /> : null}
      <DiscountsPopup building={building} {...sheet('discounts')} />
      <NewDevelopmentContact building={building} city={city} {...sheet('contact')} />
    </View>
  )
}

/**
 * `page` takes the height that is left, so the plans and the table scroll while the bar below
 * stays in place.
 */
const styles = StyleSheet.create({
  screen: { flex: 1, backgroundColor: AppColors.WHITE },
  page: { flex: 1 },
  place: { ...TextStyles.title, padding: Spacings.L, paddingBottom: 0 },
  state: { padding: Spacings.L },
})
