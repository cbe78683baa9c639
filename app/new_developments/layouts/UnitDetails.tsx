/*
 * The full screen for one flat: a carousel of plans, its name and status, its facts, the discounts
 * to choose from and a mortgage section. All data comes in the route params, and `building` may be
 * missing. `useDiscounts` supplies the factor that lowers the price both in `UnitFacts` and for
 * the mortgage. A pressed plan sets `showsPlans`, which opens the gallery on this screen and
 * replaces the carousel's own full-screen view.
 */
import { useState } from 'react'
import { ScrollView, StyleSheet, Text, View } from 'react-native'

import { TopBar } from '../../common/blocks/screen/TopBar'
import { useReading } from '../../common/format/useReading'
import { MortgageSection } from '../../common/mortgage/MortgageSection'
import { unitName } from '../../common/units/unitHistory'
import type { ScreenProps } from '../../core/navigation/RouteParams'
import { useBackHandler } from '../../core/navigation/useBackHandler'
import { AppColors } from '../../core/style/AppColors'
import { Spacings } from '../../core/style/Spacings'
import { TextStyles } from '../../core/style/TextStyles'
import { NewDevelopmentImageGallery } from '../gallery/NewDevelopmentImageGallery'
import { priceFor } from '../rules/prices'
import { useDiscounts } from '../rules/useDiscounts'
import { ChosenDiscounts } from './ChosenDiscounts'
import { planImages } from './floorPlans'
import { PlanCarousel } from './PlanCarousel'
import { StatusTag } from './StatusTag'
import { UnitFacts } from './UnitFacts'
import { useNotice } from './useNotice'

/** Of a flat that has changed hands only the sale is known. */
const WITHOUT_DISCOUNTS = { id: 0, discounts: null }

/** One flat of a new development. */
export function UnitDetails({ route: { params } }: ScreenProps<'UnitDetails'>) {
  const { layout_identifier, item: unit, unitLevelFloorPlans: plans, isTender = false, building, city } = params
  useBackHandler()
  const reading = useReading()
  const notice = useNotice()
  const [showsPlans, setShowsPlans] = useState(false)
  // The hook has to run on each render, so a flat without a building gets a record with no
  // discounts and no condition around the call.
  const { priceFactor, totalRate } = useDiscounts(building ?? WITHOUT_DISCOUNTS)
  // Plans without a URL are gone from this list and those of whole floors stand last, so its order
  // can differ from that of the carousel.
  const images = planImages(plans)
  const { sale_status } = unit
  // A null price leaves out the mortgage section. That is the case in a tender, where no price is
  // fixed, and when `totalRate` is 0.
  const price = isTender || totalRate === 0 ? null : priceFor(reading, unit.listed_price, city, priceFactor)
  // The name may hold a line break, which becomes a space in this heading. Discounts can be chosen
  // only where they would count: the building is known, the flat is for sale and there is no
  // tender. The gallery is mounted only if at least one plan has an image.
  return (
    <View style={styles.screen}>
      <TopBar title={layout_identifier} titleLines={2} />
      <ScrollView style={styles.page}>
        <View {...notice.area}>
          <PlanCarousel
            plans={plans.map(({ url, name }) => ({ url, caption: name }))}
            onPress={() => setShowsPlans(true)}
          />
          <View style={styles.body}>
            <View style={styles.head}>
              <Text role="heading" aria-level={2} numberOfLines={3} style={styles.name}>
                {unitName(unit, reading).replace('\n', ' ')}
              </Text>
              {sale_status ? <StatusTag status={sale_status} /> : null}
            </View>
            <UnitFacts unit={unit} sale={{ city, isTender, priceFactor }} notice={notice} />
            {building && sale_status === 'for_sale' && !isTender ? <ChosenDiscounts building={building} /> : null}
          </View>
          {price === null ? null : <MortgageSection price={price} currency={reading.currency} />}
        </View>
      </ScrollView>
      {images.length > 0 ? (
        <NewDevelopmentImageGallery images={images} isOpen={showsPlans} onOpenChange={setShowsPlans} />
      ) : null}
    </View>
  )
}

const styles = StyleSheet.create({
  screen: { flex: 1, backgroundColor: AppColors.WHITE },
  page: { flex: 1 },
  body: { gap: Spacings.XL, padding: Spacings.L, paddingBottom: Spacings.XL },
  head: { flexDirection: 'row', alignItems: 'flex-start', gap: Spacings.M },
  name: { ...TextStyles.title, flex: 1 },
})
