/*
 * Offers a way into the discounts popup, as a small outlined label or as a full button. Whether
 * the popup is open is held here and passed down with its setter, so the popup can close itself.
 * If the building has no live discounts, neither the button nor the popup is rendered.
 */
import { useState } from 'react'
import { StyleSheet, Text, View } from 'react-native'

import { Button } from '../../common/blocks/buttons/Button'
import { Touchable } from '../../common/blocks/buttons/Touchable'
import { useLocalizationContext } from '../../core/stores/LocalizationContext'
import type { NewPropertyDevelopment } from '../../core/records'
import { AppColors } from '../../core/style/AppColors'
import { Spacings } from '../../core/style/Spacings'
import { TextStyles } from '../../core/style/TextStyles'
import { liveDiscounts } from '../rules/discounts'
import { OverScreen } from '../SheetLayer'
import { DiscountsPopup } from './DiscountsPopup'

/**
 * Only the id and the discounts are asked for, so a caller need not hold a complete record.
 */
type Props = {
  building: Pick<NewPropertyDevelopment, 'id' | 'discounts'>
  /** For the line of a section's title. */
  isSmall?: boolean
}

/** Opens the discounts to choose from; nothing where there are none. */
export function DiscountButton({ building, isSmall }: Props) {
  const { t } = useLocalizationContext()
  // Has to stay above the early return, since React needs the same hooks in the same order on each
  // render, also when the discounts come or go.
  const [isOpen, setIsOpen] = useState(false)
  if (liveDiscounts(building.discounts).length === 0) return null
  const title = t('singular_detail_pages.new_development_discounts.discount_rate')
  const open = () => setIsOpen(true)
  return (
    <>
      {isSmall ? (
        <Touchable onPress={open} style={styles.touch}>
          <View style={styles.small}>
            <Text style={styles.title}>{title}</Text>
          </View>
        </Touchable>
      ) : (
        <Button kind="outlined" icon="pricetags-outline" title={title} onPress={open} />
      )}
      <OverScreen>
        <DiscountsPopup building={building} isOpen={isOpen} onOpenChange={setIsOpen} />
      </OverScreen>
    </>
  )
}

/**
 * The margins of -9 above and below make the touch area take up 18 less in the layout than its
 * full height.
 */
const styles = StyleSheet.create({
  // As high as a finger, yet no higher than the title beside it.
  touch: { height: Spacings.TOUCH_TARGET, justifyContent: 'center', marginVertical: -9 },
  small: {
    minHeight: 32,
    justifyContent: 'center',
    paddingHorizontal: Spacings.M,
    borderWidth: 1,
    borderColor: AppColors.CALL_TO_ACTION,
    borderRadius: Spacings.CORNER_SMALL,
  },
  title: { ...TextStyles.caption, fontWeight: '600', color: AppColors.CALL_TO_ACTION },
})
