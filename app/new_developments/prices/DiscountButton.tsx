import { useState } from 'react'

import { Button } from '../../common/blocks/buttons/Button'
import { OverScreen } from '../../common/blocks/sheets/SheetLayer'
import { useLocalizationContext } from '../../core/contexts/LocalizationContext'
import type { NewPropertyDevelopment } from '../../core/records'
import { liveDiscounts } from '../rules/discounts'
import { DiscountsPopup } from './DiscountsPopup'

type Props = { building: Pick<NewPropertyDevelopment, 'id' | 'discounts'> }

/** Opens the discounts to choose from; nothing where there are none. */
export function DiscountButton({ building }: Props) {
  const { t } = useLocalizationContext()
  const [isOpen, setIsOpen] = useState(false)
  if (liveDiscounts(building.discounts).length === 0) return null
  return (
    <>
      <Button
        kind="outlined"
        icon="pricetags-outline"
        title={t('singular_detail_pages.new_development_discounts.discount_rate')}
        onPress={() => setIsOpen(true)}
      />
      <OverScreen>
        <DiscountsPopup building={building} isOpen={isOpen} onOpenChange={setIsOpen} />
      </OverScreen>
    </>
  )
}
