/*
 * Shows one flat in a bottom sheet: its name and areas, the facts from `UnitFacts`, and thumbnails
 * of the plans that show it. The owner controls the sheet through `unit`: a flat opens it,
 * undefined closes it. `UnitDetailOverlay` remembers the last flat and finds its plans, and
 * `UnitDetail` draws them. A pressed thumbnail opens all of the flat's plans in the `Photos`
 * screen.
 */
import { useState } from 'react'
import { StyleSheet, Text, View } from 'react-native'

import { Touchable } from '../../common/blocks/buttons/Touchable'
import { Icon } from '../../common/blocks/pictures/Icon'
import { Picture } from '../../common/blocks/pictures/Picture'
import { BottomSheet, SheetScrollView } from '../../common/blocks/sheets/BottomSheet'
import { useReading } from '../../common/format/useReading'
import { unitAreas, unitName } from '../../common/units/unitHistory'
import { useLocalizationContext } from '../../core/stores/LocalizationContext'
import { NavigationHelpers } from '../../core/navigation/NavigationHelpers'
import type { DevelopmentUnit, UnitFloorPlan } from '../../core/records'
import { AppColors } from '../../core/style/AppColors'
import { Spacings } from '../../core/style/Spacings'
import { TextStyles } from '../../core/style/TextStyles'
import type { SectionProps } from '../developmentPage'
import { isTender } from '../rules/saleStatus'
import { useDiscounts } from '../rules/useDiscounts'
import { plansOfUnit } from './floorPlans'
import { UnitFacts } from './UnitFacts'
import { useNotice } from './useNotice'

type Props = SectionProps & {
  /** The sheet is open while there is one. */
  unit: DevelopmentUnit | undefined
  /**
   * Runs when the sheet reports that it has closed. The owner should clear `unit` here, because
   * `isOpen` follows `unit` alone and would otherwise stay true.
   */
  onClose: () => void
}

/** The sheet with all about one flat; place it last at the screen's root, or in `OverScreen`. */
export function UnitDetailOverlay({ building, city, unit, onClose }: Props) {
  // Stays while the sheet goes down.
  const [shown, setShown] = useState(unit)
  // Setting state during render lets React start over with the new flat before anything of the old
  // one is drawn. The comparison ends the loop, as on the next pass both are the same object. When
  // `unit` becomes undefined nothing is set, so the content remains for the closing movement.
  if (unit && unit !== shown) setShown(unit)
  // Found here and not in `UnitDetail`, because the height of the sheet depends on it too: 85%
  // with plans, 60% without.
  const plans = shown ? plansOfUnit(shown, building) : []
  return (
    <BottomSheet
      isOpen={Boolean(unit)}
      onOpenChange={(isOpen) => !isOpen && onClose()}
      stops={[plans.length > 0 ? '85%' : '60%']}
    >
      {shown ? <UnitDetail building={building} city={city} unit={shown} plans={plans} /> : null}
    </BottomSheet>
  )
}

type UnitDetailProps = SectionProps & { unit: DevelopmentUnit; plans: readonly UnitFloorPlan[] }

/**
 * `isExact` asks for the price per area with its decimals, such as 12,857.143 where a rounded one
 * reads 12,857. The one `notice` made here serves both the body, through `area`, and the rows in
 * `UnitFacts`.
 */
function UnitDetail({ building, city, unit, plans }: UnitDetailProps) {
  const { t } = useLocalizationContext()
  const reading = useReading()
  const notice = useNotice()
  const { priceFactor } = useDiscounts(building)
  // The `url!` holds because `plansOfUnit` leaves out plans without a URL. Images, captions and
  // thumbnails come from the same list in the same order, so the pressed index fits all three.
  return (
    <SheetScrollView>
      <View {...notice.area} style={styles.body}>
        <View style={styles.head}>
          <Text role="heading" aria-level={1} style={TextStyles.title}>
            {unitName(unit, reading)}
          </Text>
          <View style={styles.size}>
            <Icon name="expand-outline" size={16} color={AppColors.LABEL_GRAY} />
            <Text style={TextStyles.secondary}>{unitAreas(unit, reading)}</Text>
          </View>
        </View>
        <UnitFacts
          unit={unit}
          sale={{ city, isTender: isTender(building.sales_state), priceFactor, isExact: true }}
          notice={notice}
        />
        {plans.length > 0 ? (
          <View>
            <Text role="heading" aria-level={2} style={TextStyles.title}>
              {t('new_development.layout.floor_plan')}
            </Text>
            <View style={styles.plans}>
              {plans.map(({ id, name, url }, index) => (
                <Touchable
                  key={id}
                  aria-label={name || `${t('new_development.layout.floor_plan')} ${index + 1}`}
                  onPress={() =>
                    NavigationHelpers.push('Photos', {
                      index,
                      images: plans.map((plan) => plan.url!),
                      captions: plans.map((plan) => plan.name),
                    })
                  }
                  style={styles.plan}
                >
                  <Picture uri={url} fit="contain" placeholderIcon="image-outline" style={styles.picture} />
                </Touchable>
              ))}
            </View>
          </View>
        ) : null}
      </View>
    </SheetScrollView>
  )
}

/**
 * Two plans fit in a row, each with its own padding. The negative margin of `plans` takes that
 * padding back at the outer edges, so the pictures line up with the text above.
 */
const styles = StyleSheet.create({
  body: { gap: Spacings.XL, padding: Spacings.L, paddingBottom: Spacings.XXL },
  head: { gap: Spacings.XS },
  size: { flexDirection: 'row', alignItems: 'center', gap: Spacings.S },
  plans: { flexDirection: 'row', flexWrap: 'wrap', marginHorizontal: -Spacings.XS, marginTop: Spacings.S },
  plan: { width: '50%', aspectRatio: 1, padding: Spacings.XS },
  picture: {
    flex: 1,
    borderWidth: StyleSheet.hairlineWidth,
    borderColor: AppColors.GRAY_FOR_BORDER,
    borderRadius: Spacings.CORNER_SMALL,
  },
})
